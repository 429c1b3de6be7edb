using Engine;

namespace Workshop;

/// <summary>A public static field of this kind lets the studio photograph its class, in all its clips.</summary>
public interface IFigure
{
    SceneObject ToLookAt();
}
