using Engine;

namespace Wyrmbinder;

/// <summary>A word of praise after a row of lessons.</summary>
public sealed class UITutorialComplete : Tutorial
{
    public UITextField ButtonText = null!;

    static UITutorialComplete() => Scenes.Ended += static () => CompleteText = "";

    /// <summary>What the next one says, in place of the usual words.</summary>
    public static string CompleteText { get; set; } = "";

    public void OnContinue()
    {
        GameAudioManager.Instance.PlaySound("Interface/click", playInPause: true);
        Next();
    }

    protected override void Begin()
    {
        if (CompleteText == "") Say("tutorial_complete");
        else Text.Needed().Show(CompleteText);
        CompleteText = "";
        Write(ButtonText, "continue");
    }
}
