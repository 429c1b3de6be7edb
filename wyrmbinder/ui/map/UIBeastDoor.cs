using Engine;

namespace Wyrmbinder;

/// <summary>The door to one world on the map. Its object has the name of that world's scene.</summary>
public sealed class UIBeastDoor : Component
{
    public enum DoorStates { ComingSoon, Available, OpeningAnimating, Opened, Selected }

    public WorldType worldType;
    /// <summary>The clip with which it bursts.</summary>
    public string Explosion = "ShieldDoorExplosion";
    public UIWorldMapPage map { get; internal set; } = null!;
    public UIButton doorButton = null!, unlockButton = null!;
    public SceneObject ShieldSelected = null!, ShieldNormal = null!, Light = null!, ComingSoonObj = null!;
    /// <summary>The beast that looks out of the open door, its name below, and its shadow on the closed one.</summary>
    public SceneObject IconBeast = null!, BeastName = null!, BeastSymbol = null!;
    public ClipPlayer GateAnim = null!, PadlockAnim = null!;
    public Particles PadlockFX = null!, DoorExplosionFX = null!;

    public DoorStates doorState { get; private set; }

    public void SetState(DoorStates s)
    {
        doorState = s;
        var (isOpen, isSelected) = (s is DoorStates.Opened or DoorStates.Selected, s == DoorStates.Selected);
        ShieldSelected.SetActive(isSelected);
        Light.SetActive(isSelected);
        ShieldNormal.SetActive(!isSelected);
        IconBeast.SetActive(isOpen);
        BeastName.SetActive(isOpen);
        GateAnim.Owner.SetActive(!isOpen);
        PadlockAnim.Owner.SetActive(!isOpen);
        BeastSymbol.SetActive(s == DoorStates.Available);
        ComingSoonObj.SetActive(s == DoorStates.ComingSoon);
        // The first door opens by itself.
        unlockButton.Owner.SetActive(s == DoorStates.Available && worldType != World.First.Type);
    }

    public void StartOpeningAnimation() => Start(Open());

    IEnumerator<Wait> Open()
    {
        SetState(DoorStates.OpeningAnimating);
        Play(PadlockAnim, "PadlockPulse");
        yield return Play(GateAnim, "ShieldDoorPulse");

        GameAudioManager.Instance.PlaySound("Interface/artifact_unlock");
        PadlockFX.Play();
        DoorExplosionFX.Play();
        IconBeast.SetActive(true);
        Play(GateAnim, Explosion);
        yield return Play(PadlockAnim, "padlock_anim");

        SetState(DoorStates.Selected);
        map.DoorAnimPlayed(Owner.Name);
    }

    static Wait Play(ClipPlayer player, string clip)
    {
        player.Replay(clip);
        return Wait.Seconds(player[clip].Length);
    }
}
