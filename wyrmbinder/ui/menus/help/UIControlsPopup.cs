/*
 * Fills in whichever lesson fields a popup has, then plays its opening clip and a click. The
 * static helpers also serve popups that do not derive from this class: Greet for the opening,
 * Watched for the end.
 */
using Engine;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>A popup that says how the game is played. Each has the fields of what it teaches.</summary>
public abstract class UIControlsPopup : Component
{
    public UITextField tfTitle = null!;
    public UITextField? tfMovementsTitle, tfRun, tfCamera;
    public UITextField? tfCombatTitle, tfEvade, tfBlock, tfAttack, tfHoldToCharge;

    protected virtual string Title => GetLocaleString("web_tutorial_title");

    protected override void WhenEnabled()
    {
        tfTitle.Show(Title);
        // Fields left null are skipped, so one table serves popups that teach different keys.
        foreach (var (taught, key) in ((UITextField?, string)[])[
            (tfMovementsTitle, "web_help_movements"), (tfRun, "web_help_run"), (tfCamera, "web_help_camera"),
            (tfCombatTitle, "web_help_combat"), (tfEvade, "web_help_evade"), (tfBlock, "web_help_block"),
            (tfAttack, "web_help_attack"), (tfHoldToCharge, "web_help_charged_attack")])
            taught?.Show(GetLocaleString(key));
        Greet(Owner);
    }

    internal static void Greet(SceneObject popup)
    {
        // The popup needs a ClipPlayer at AnimatedObj, whichever class it is.
        popup.Need<ClipPlayer>("AnimatedObj").Replay("QuestMenuOpen@");
        GameAudioManager.Instance.PlaySound("Interface/click", playInPause: true);
    }

    /// <summary>It has been read, and the saved game notes that.</summary>
    internal static void Watched(string flag)
    {
        SoundClosed();
        // The flag is set before the save, so that the save includes it.
        DataManager.SetGenericData(flag, true);
        DataManager.SavePlayerData();
    }

    protected static void SoundClosed() => GameAudioManager.Instance.PlaySound("Interface/close_quest_popup", playInPause: true);
}
