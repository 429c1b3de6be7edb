using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The page of a fight in a small world: a hero who writes down what the player asks of him, and a beast.</summary>
public abstract class HudTest : SavedWorldTest
{
    protected readonly List<string> Heard = [];
    protected readonly Character Hero = new() { id = Character.ID.Jory }, Beast = new() { id = Character.ID.Frisel };
    protected readonly BattleData Battle = new();
    protected readonly UIStorePopup Shop = new();
    protected readonly SceneObject Page = BattlePage.Create(), SaveMe = FightPopups.SaveMe(), Blessings = FightPopups.FightBoost();

    protected UIIngamePage Fight => Page.Get<UIIngamePage>()!;
    protected static UIManager Pages => UIManager.Instance;

    /// <summary>What the hero and the rules were told since the last question.</summary>
    protected string News()
    {
        var news = string.Join(", ", Heard);
        Heard.Clear();
        return news;
    }

    protected void Begin(int slices = 1, int width = 1280, int height = 720)
    {
        Battle.slices = [.. Enumerable.Range(0, slices).Select(_ => new SliceData { beastMaxHealth = 100 })];
        Things.Add(() => new("Player", tag: "Player") { Hero, new Ear { Heard = Heard } });
        Things.Add(() => new("Battle") { Battle, new SceneObject("beast") { Beast, new Ear() } });
        Things.Add(() => new("Rules") { new GameplaysManager(), new Ear { Heard = Heard } });
        Things.Add(() => WorldInterface.Build(
            [Page, SaveMe, Blessings, new SceneObject("StorePopup") { Shop, new UIPopup() }, new SceneObject("PausePopup") { new UIPopup() }]));
        Enter("Frisel");
        Host.Size = (width, height);
        Frames(1);
        Battle.mainBeastGO = Beast.Owner;
        Beast.SetHp(100, 100);
        Hero.SetHp(60, 120);
        Pages.GoToPage("IngamePage");
        foreach (var listener in (SceneObject[])[GameplaysManager.Instance.Owner, Page]) listener.Send(Messages.OnInitBattle, Battle);
        Frames(1);
        Heard.Clear();
    }

    /// <summary>What of the fight's buttons is to be seen.</summary>
    protected string Shown => string.Join(" ", Page.GetAllBelow<UIButton>().Select(b => b.Owner.Name).Where(n => n is not "Plate"));

    protected void Own(int gold = 0, int gems = 0, int potions = 0)
    {
        GameData.AddGold(gold - GameData.Gold, false, false);
        GameData.AddGems(gems - GameData.Gems, false);
        GameData.Potions = potions;
    }

    protected void Release(SceneObject button)
    {
        var at = Pages.UICamera!.ToScreen(button.Position);
        Host.Input.Finger(0).Begin(new(at.X, at.Y));
        Host.Input.Finger(0).End();
        Frames(2);
    }

    sealed class Ear : Component
    {
        public List<string> Heard = [];

        void OnEvadeRequest(Character.EvadeDirections side) => Heard.Add($"evade {side}");
        void OnEvadeRelease(Character.EvadeDirections side) => Heard.Add($"end of evade {side}");
        void OnBlockRequest() => Heard.Add("block");
        void OnBlockRelease() => Heard.Add("end of block");
        void OnSwordRequest() => Heard.Add("strike");
        void OnSwordRelease() => Heard.Add("end of strike");
        void OnPotionUsed() => Heard.Add("drink");
        void OnRevivePlayer() => Heard.Add("revive");
        void OnSurrenderPlayerButton() => Heard.Add("retreat");
        void OnSliceChanged() { }
        void OnNotifyPlayerRevive() { }
        void OnActivateSwordBooster() => Heard.Add("sword");
        void OnActivateShieldBooster() => Heard.Add("shield");
        void OnActivateArmorBooster() => Heard.Add("armour");
        void OnBoosterSkip() => Heard.Add("begin");
    }
}
