namespace Wyrmbinder;

/// <summary>Tells how to aim and how to shoot.</summary>
public sealed class UIBowTutorial : Tutorial
{
    public UITextField Title = null!, SecondText = null!, ButtonText = null!;

    public void OnClose()
    {
        GameAudioManager.Instance.PlaySound("click", playInPause: true);
        Next();
        WorldGame.Instance.BowHUD?.SetupForQuest();
    }

    protected override void Begin()
    {
        Write(Title, "tutorial_archery_title");
        Say("tutorial_archery_1_1");
        Write(SecondText, "tutorial_archery_1_2");
        Write(ButtonText, "continue");
    }
}
