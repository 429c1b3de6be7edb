using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Notes what stands where some screens have a notch. Nothing moves it: the game's own screens have none.</summary>
public sealed class IphoneXUiUtility : Component
{
    public enum Orientation { LandscapeLeft, LandscapeRight }

    public const float OFFSET = 0.862f;

    public List<SceneObject> objectToMoveOnTheLeft = [], objectToMoveOnTheRight = [];
    public List<Vector3> objectOntheLeftOriginalPosition = [], objectOntheRigthOriginalPosition = [];
    public bool isIphoneXFamily;
    public Orientation orientation, currentOrientation;
}
