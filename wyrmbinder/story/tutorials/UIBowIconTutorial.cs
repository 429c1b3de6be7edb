namespace Wyrmbinder;

/// <summary>Tells that the bow can be raised from now on.</summary>
public sealed class UIBowIconTutorial : Tutorial
{
    public UITextField Title = null!, ButtonText = null!;

    // The quest book may be about to open, and would cover it.
    internal override bool IsPatient => true;

    public void OnClose()
    {
        GameAudioManager.Instance.PlaySound("click", playInPause: true);
        Next();
    }

    protected override void Begin()
    {
        Write(Title, "tutorial_archery_title");
        Say("tutorial_archery_2");
        Write(ButtonText, "continue");
    }
}
