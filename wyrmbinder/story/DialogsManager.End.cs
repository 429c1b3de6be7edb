using Engine;

namespace Wyrmbinder;

// The end of a talk. Whoever hears of it may begin the next talk, a cut-scene or a fight at once, and that one then has the screen.
public sealed partial class DialogsManager
{
    bool FadesAfter(Dialog line) => line.FadeAfterDialog || LeadsToScene;

    IEnumerator<Wait> End(Dialog line)
    {
        var (showing, caller, cutscene) = (showings, currentDialogCallerGO, CutscenesManager.Instance.Showing);
        // The scene may begin with a talk of its own.
        var (fades, staysDark) = (FadesAfter(line), line.DontFadeOut || LeadsToScene);
        stage = Stage.Ends;
        if (fades)
        {
            UIRoot.Instance.FadeToBlack(1);
            SkipButton.SetActive(false);
            yield return Wait.Seconds(1);
        }
        if (showing == showings)
        {
            DialogCount = 0;
            HidePanels();
        }
        QuestManager.Instance.Notify(Messages.CompleteDialog, line, false);
        caller.OrNone()?.Send(Messages.CompleteDialog, line);

        var successor = line.ObjectToActivate.OrNone();
        if (successor != null) TakeOver(successor);
        else Close(line);
        if (showing == showings)
        {
            if (successor != null) IsInDialog = false;
            else if (line.DontReactivateHUD && !mustClose) stage = Stage.KeepsWorld;
            else Start(ReturnHud(line, cutscene));
        }

        if (!fades) yield break;
        yield return Wait.Seconds(0.2f);
        if (!staysDark) UIRoot.Instance.FadeToTransparent(1);
    }

    static void TakeOver(SceneObject successor)
    {
        successor.SetActive(true);
        // A volume that appears around somebody who stands still has to notice him.
        WorldGame.Instance.Player.GetController()?.Move(new(0, 0, 0.01f));
    }

    static void Close(Dialog line)
    {
        if (line is { TriggerSpecificEvent: true, OnCloseDialog: true, Caller: not null, Params: "" })
            Log.Info($"CALLING UNLOCK {line.Owner.Name}");
        line.SendHook(line.OnCloseDialog);
    }

    /// <param name="cutscene">The showing that the talk belongs to. No later one ends with it.</param>
    IEnumerator<Wait> ReturnHud(Dialog line, int? cutscene)
    {
        var showing = showings;
        stage = Stage.Ends;
        if (FadesAfter(line)) QuestManager.Instance.QuestMenuDelay = 1.5f;
        line.SendHook(line.OnReactivateHUD);
        yield return Wait.Seconds(FadesAfter(line) ? 0 : 0.25f);
        if (showing != showings) yield break;

        IsInDialog = false;
        WorldGame.Instance.UnlockInput();
        var cutscenes = CutscenesManager.Instance;
        if (cutscenes.InCutscene() && cutscenes.Showing != cutscene) yield break;
        var hub = WorldGame.Instance;
        if (hub.BowHUD != null && Ysolde.BowEnabled) hub.BowHUD.Owner.SetActive(true);
        else if (!hub.BattleHUD.IsShown()) hub.HUD.Owner.SetActive(true);
        MasterCartographerIcon.RefreshMasterCartographerIcons();
        hub.OrvinNPC.OrNone()?.SetActive(false);
        cutscenes.EndCutscene();
    }
}
