/*
 * Fills the map's numbers: the purse, and three percentages with their average for the chosen
 * world. RefreshMap reads the purse from GameData, and the IPurseDisplay calls reuse it when
 * something is won. FillWorldDatas depends on currentDoor, so it has to run again after another
 * door is selected.
 */
using Engine;

namespace Wyrmbinder;

// What the player owns, and how much of the chosen world he has seen.
public sealed partial class UIWorldMapPage : IPurseDisplay
{
    /// <summary>One of the things that make a world complete.</summary>
    public sealed class Share
    {
        public UITextField Label = null!;
        public UIBitmapTextField Percent = null!;
        public UIBar Bar = null!;

        internal void Show(string key, int percent)
        {
            // The translated label holds a "$" where the translated name of the share goes.
            Label.Show(Text("label").Replace("$", Text(key)));
            Percent.text = LocalizationsManager.Percent(percent);
            Bar.SetValue(percent, 100);
        }
    }

    public UIBitmapTextField tfGems = null!, tfGold = null!, tfPotions = null!;
    public Particles FxAddGold = null!, FxAddGems = null!;
    public UITextField tfWorldName = null!, tfWorldProgress = null!;

    public Share Achievements { get; } = new();
    public Share Treasures { get; } = new();
    public Share Equipment { get; } = new();

    public void RefreshMap()
    {
        tfGems.text = $"{GameData.Gems}";
        tfGold.text = $"{GameData.Gold}";
        tfPotions.text = $"{GameData.Potions}";
    }

    public void FillWorldDatas()
    {
        // With no door chosen the old texts stay as they are.
        if (currentDoor is not { worldType: var world, Owner.Name: var name }) return;
        var achievements = AchievementsManager.Instance.GetCompletedAchievementsPercent(world);
        var (treasures, equipment) = (TreasuresPercent(name), Math.Min(100, GameData.GetCompletedEquipPercent(world)));
        Achievements.Show("achievements", achievements);
        Treasures.Show("treasures", treasures);
        Equipment.Show("equipment", equipment);
        tfWorldName.Show(Text($"{name.ToLowerInvariant()}_world_name"));
        // Dividing by 3f keeps the fraction, which is then rounded up: 50, 25 and 1 make 76 / 3 =
        // 25.33, shown as 26.
        tfWorldProgress.Show(LocalizationsManager.Percent((int)MathF.Ceiling((achievements + treasures + equipment) / 3f)));
    }

    void IPurseDisplay.ShowGold(int won) => ShowPurse(won, FxAddGold);
    void IPurseDisplay.ShowGems(int won) => ShowPurse(won, FxAddGems);
    void IPurseDisplay.ShowPotions(int won) => RefreshMap();
    void IPurseDisplay.ShowExp() { }

    /// <summary>
    /// The amount won only decides whether sparks fly. The number shown is the whole balance, so
    /// nothing is added twice.
    /// </summary>
    void ShowPurse(int won, Particles sparks)
    {
        RefreshMap();
        if (won > 0) sparks.Play();
    }

    static int TreasuresPercent(string world)
    {
        var all = WyrmbinderDataLoader.Instance.WorldsDataDictionary.GetValueOrDefault("world_" + world.ToLowerInvariant()).treasuresCount;
        // Multiplying first keeps the whole-number division useful: 7 of 30 is 700 / 30 = 23,
        // rounded down. A world that counts no treasures gives 0 instead of dividing by zero.
        return all > 0 ? Math.Clamp(DataManager.GetNumber(world + "TreasuresCollected") * 100 / all, 0, 100) : 0;
    }
}
