/*
 * Handles the buttons that lead from the map to a world, the store, the options or out of the
 * game. Handlers that open another page or popup go through Accepts, which drops the press while
 * IsBusy holds and otherwise clicks. Play either closes the map or runs StartGameFromMap on the
 * GameManager, where IsFading keeps further presses out until the change is done.
 */
using Engine;

namespace Wyrmbinder;

// The ways off the map.
public sealed partial class UIWorldMapPage
{
    const float Fade = 0.5f;

    public void Signal_OnPlayButtonRelease(UIButton button)
    {
        // Without a chosen door there is no world to start, so the press ends here without a
        // click.
        if (IsBusy || currentDoor?.Owner.Name is not { } world) return;
        var isPlayed = IsHere(world) && Attention.IsOn(Sight.Road);
        if (isPlayed && btClose.IsShown()) Signal_OnCloseButtonRelease(button);
        // Where it outlives the page.
        else if (Accepts()) GameManager.Instance.Start(StartGameFromMap(world));
    }

    public void Signal_OnCloseButtonRelease(UIButton button)
    {
        if (Accepts()) UIManager.Instance.GoToPage("WorldHUD");
    }

    public void Signal_OnGoldPlusRelease(UIButton button)
    {
        if (Accepts()) Store.Open(UIStorePopup.StoreTypes.Coins);
    }

    public void Signal_OnGemsPlusRelease(UIButton button)
    {
        if (Accepts()) Store.Open(UIStorePopup.StoreTypes.Gems);
    }

    public void Signal_OnOptionsButtonRelease(UIButton button)
    {
        if (Accepts()) UIManager.Instance.PushPopup("OptionsPopup");
    }

    public void Signal_ShowAchievementsRelease(UIButton button)
    {
        Click();
        Wyrmbinder_Social.IfAny?.ShowAchievements();
    }

    void OnBackButtonAction()
    {
        // As on the title, from which he came.
        if (!btClose.IsShown()) Wyrmbinder_BackButtonManager.QuitGame();
    }

    /// <summary>Answers a button with a click, unless something else is under way.</summary>
    bool Accepts()
    {
        if (!IsBusy) Click();
        return !IsBusy;
    }

    /// <summary>
    /// Only the beginning is compared, so a scene whose name goes on after the world's name still
    /// counts as that world. Upper and lower case must match.
    /// </summary>
    static bool IsHere(string world) => Scenes.Current.StartsWith(world, StringComparison.Ordinal);

    static IEnumerator<Wait> StartGameFromMap(string world)
    {
        IsFading = true;
        UIRoot.Instance.FadeToBlack(Fade);
        yield return Wait.Seconds(Fade);
        if (IsHere(world))
        {
            WorldGame.Instance.StartPage.BeginHere();
            yield return Wait.Seconds(0.3f);
            // A prologue that waits behind the veil opens it when it is ready.
            if (CutscenesManager.IfAny is not { IsLocked: true }) UIRoot.Instance.FadeToTransparent(Fade);
        }
        else
        {
            // Progress and quests are written before the load, while the world being left is still
            // there.
            DataManager.SavePlayerData();
            QuestManager.Instance.SaveActiveQuests();
            GameManager.LoadWorld(world, passesTitle: true);
        }
        IsFading = false;
    }
}
