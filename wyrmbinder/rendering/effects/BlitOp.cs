using Engine;

namespace RNX.Core;

public enum BlitOpType { Copy, Blend, Multiply, Add, CopyAlpha, Count }

public enum TextureFormat { RGB24, RGBA32 }

/// <summary>Puts a part of a texture on a part of an <see cref="Image"/>. Both are in pixels from the top left.</summary>
public record struct BlitOp(BlitOpType type, Texture source, Area sourceRect, Area destRect);
