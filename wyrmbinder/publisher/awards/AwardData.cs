using System.Buffers.Binary;
using Engine;

namespace Wyrmbinder.Publisher;

/// <summary>An award of the portal.</summary>
public record AwardData(uint Id, string Title, string Description);

/// <summary>An award that was given.</summary>
public sealed record AwardDataEventArgs(AwardData AwardData);

/// <summary>An award with its picture, a PNG file.</summary>
public sealed record NotificationData : AwardData
{
    public NotificationData(AwardData award, byte[] bitmapData) : base(award)
    {
        if (bitmapData.Length < 24) throw new FormatException("The picture is too short to have a size.");
        // One whose size is a wrong number would slide for hours, and keep all others waiting.
        Picture = Png.Read(bitmapData) ?? throw new FormatException("The picture is damaged.");
        BitmapData = bitmapData;
        Width = BinaryPrimitives.ReadInt32BigEndian(bitmapData.AsSpan(16));
        Height = BinaryPrimitives.ReadInt32BigEndian(bitmapData.AsSpan(20));
        Log.Info($"-> NotificationData::ExtractDimensionsFromBitmapData - width: {Width}, height: {Height}");
    }

    public byte[] BitmapData { get; }
    internal Picture Picture { get; }
    public int Width { get; }
    public int Height { get; }
}
