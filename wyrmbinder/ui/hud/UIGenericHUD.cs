using Engine;

namespace Wyrmbinder;

/// <summary>Short notices over every page.</summary>
public sealed class UIGenericHUD : Component
{
    /// <summary>The offer to tell friends of a success.</summary>
    public SceneObject? ShareOnFBObj;

    /// <summary>Ends a cut-scene at once.</summary>
    public SceneObject? SkipCutsceneButton;

    static UIGenericHUD() => Game.Forgotten += static () => FlyerActive = false;

    /// <summary>The name of a place flies by.</summary>
    public static bool FlyerActive { get; set; }
}
