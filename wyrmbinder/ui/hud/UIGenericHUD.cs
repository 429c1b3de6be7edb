using Engine;

namespace Wyrmbinder;

/// <summary>Short notices over every page.</summary>
public sealed class UIGenericHUD : Component
{
    /// <summary>The offer to tell friends of a success.</summary>
    public SceneObject? ShareOnFBObj;

    /// <summary>Ends a cut-scene at once.</summary>
    public SceneObject? SkipCutsceneButton;

    /// <summary>The template of the menu that shows a piece of an artifact.</summary>
    public SceneObject? ArtifactCollectedMenu;

    /// <summary>A flash over the whole screen.</summary>
    public SceneObject? BloomAnimObject;

    static UIGenericHUD() => Game.Forgotten += static () => FlyerActive = false;

    /// <summary>The name of a place flies by.</summary>
    public static bool FlyerActive { get; set; }

    /// <summary>Shows a piece that the player has just got. It is his already.</summary>
    public void CollectedArtifact(Artifact.ArtifactTypes eType)
    {
        if (ArtifactCollectedMenu?.Copy() is not { } menu) return;
        menu.Name = nameof(ArtifactCollectedMenu);
        UIRoot.Instance?.Owner.Add(menu);
        menu.SetActive(true);
        menu.Send("Setup", eType);
    }

    public void ShowBloomAnim()
    {
        if (BloomAnimObject == null) return;
        BloomAnimObject.SetActive(false);
        BloomAnimObject.SetActive(true);
        GameUtils.DisableAfterAnim(BloomAnimObject);
    }
}
