using Engine;

namespace Wyrmbinder;

// Buttons for those who make the game.
public sealed partial class UIWorldHUD
{
    public SceneObject[] CheatsStuff = [];

    // Unlike the flag, so that the first frame hides them.
    bool cheats = true;

    public static bool Cheats { get; set; }

    public void OnCheatMoney(UIButton button)
    {
        GameData.AddGems(5000, false);
        GameData.AddGold(5000, false, false);
    }

    public void OnCheatExp(UIButton button) => GameData.AddExp((int)(GameData.PlayerExpNext * 0.35f));
    public void OnCheatQuest(UIButton button) => QuestManager.Instance.DebugCompleteQuest();

    void ApplyCheats()
    {
        if (cheats == Cheats) return;
        cheats = Cheats;
        foreach (var button in CheatsStuff) button.SetActive(cheats);
        Preferences.Set("Cheats", cheats ? 1 : 0);
        Preferences.Save();
    }
}
