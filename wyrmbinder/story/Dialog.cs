using Engine;

namespace Wyrmbinder;

/// <summary>A line that is said, or a caption. Its object's name is the key of its text.</summary>
public sealed class Dialog : Component
{
    public enum DialogTypes { STORY, CHARACTER }

    public enum DialogPortraitTypes { NONE, YSOLDE, JORY, CORWEN, ORVIN, TOBRIC, GARROW }

    public enum DialogMoodTypes { NORMAL, HAPPY, VERY_HAPPY, SAD, WORRIED, ANGRY }

    public DialogPortraitTypes DialogPortraitType;
    public DialogTypes DialogType;
    public DialogMoodTypes DialogMood;
    /// <summary>What is shown while there is no translation.</summary>
    public string DialogText = "";
    public Dialog? NextDialog;
    /// <summary>Seconds until a caption goes on by itself; with 0 it waits for the player.</summary>
    public float Duration;
    /// <summary>Takes over when the talk ends with this line. The world page then stays away, and no hook is sent.</summary>
    public SceneObject? ObjectToActivate;
    /// <summary>The talk ends behind a black screen.</summary>
    public bool FadeAfterDialog;

    /// <summary>The hook: <see cref="Caller"/> hears <see cref="FunctionName"/>, with <see cref="Params"/> if there are any.</summary>
    public bool TriggerSpecificEvent;
    public SceneObject? Caller;
    public string FunctionName = "", Params = "";
    /// <summary>The moments at which the hook is sent.</summary>
    public bool OnNextDialog, OnShowDialog, OnCloseDialog, OnReactivateHUD;

    /// <summary>The talk ends, but what it belongs to goes on.</summary>
    public bool DontReactivateHUD;
    /// <summary>The screen stays black after the fade.</summary>
    public bool DontFadeOut;

    /// <summary>The words, in the player's language.</summary>
    public string Text
    {
        get
        {
            var key = Owner.Name;
            var text = DialogText == "" ? LocalizationsManager.GetLocaleString(key) : LocalizationsManager.GetLocaleString(key, DialogText);
            return text.StartsWith(key, StringComparison.Ordinal) ? DialogText : text;
        }
    }

    internal void SendHook(bool isItsMoment)
    {
        if (!isItsMoment || !TriggerSpecificEvent || Caller.OrNone() is not { } listener) return;
        if (Params == "") listener.SendNamed(FunctionName);
        else listener.SendNamed(FunctionName, Params);
    }
}
