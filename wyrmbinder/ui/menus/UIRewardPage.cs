using System.Numerics;
using Engine;
using static Wyrmbinder.Artifact;
using static Wyrmbinder.Item;

namespace Wyrmbinder;

/// <summary>
/// What the player has won, in up to five circles that he taps. Each reward waits here until he has taken all of it, whatever
/// comes between: the page may be covered or closed, and shows what is left the next time.
/// </summary>
public sealed partial class UIRewardPage : Component, IRewardPage, IPatientPopup
{
    public UIRewardElement artifactElement = null!;
    public UIRewardElement goldElement = null!, gemsElement = null!, potionsElement = null!, xpElement = null!;
    public UITextField tfTitle = null!, tfQuestTitle = null!;
    public SceneObject QuestTitleObj = null!;
    /// <summary>The template of what floats over an amount that grows.</summary>
    public SceneObject IncreaseTextObject = null!;
    /// <summary>What bursts over the title.</summary>
    public SceneObject Fireworks = null!;

    /// <summary>All rewards that wait, the next one first.</summary>
    public List<RewardDatas> rewardDatas { get; } = [];
    /// <summary>The one on the page.</summary>
    public RewardDatas? currentRD { get; private set; }

    readonly List<UIRewardElement> activeObjects = [];
    readonly Dictionary<UIRewardElement, Vector3> places = [];
    string m_strCustomTitle = "", m_strCustomSubTitle = "";
    bool closed;

    /// <summary>The fishing page has a catch on it, and waits until the page is closed.</summary>
    public bool IsFishReward { get; set; }

    /// <summary>
    /// Every source of rewards hands them over here, and the page comes as soon as it may. The coins doubler and the amulets are
    /// added here, and nowhere else.
    /// </summary>
    public void PushRewardDatas(RewardDatas reward)
    {
        // No chest holds experience.
        if (reward.rewardType == RewardTypes.Treasure) reward[ItemID.Xp] = 0;
        AddBonuses(reward);
        var place = rewardDatas.FindIndex(waiting => waiting.rewardType > reward.rewardType);
        rewardDatas.Insert(place < 0 ? rewardDatas.Count : place, reward);
        if (!MustWait(reward)) UIRoot.Instance.OpenPopup(Owner.Name);
        else UIRoot.Instance.Start(AskAgain(UIRoot.Instance));
    }

    /// <summary>The first whose time has come.</summary>
    RewardDatas? Next => rewardDatas.Find(static reward => !MustWait(reward));

    static bool MustWait(RewardDatas reward) => reward.rewardType switch
    {
        RewardTypes.MagicChest or RewardTypes.Fishing => false,
        RewardTypes.Quest => Manners.ErrandsPay.MustWait,
        _ => Manners.RoadsPay.MustWait,
    };

    bool IPatientPopup.MustWait => Manners.RewardPage.MustWait;

    bool IPatientPopup.IsCalledOff()
    {
        if (rewardDatas.Count == 0 || Next != null) return false;
        UIRoot.Instance.Start(AskAgain(UIRoot.Instance));
        return true;
    }

    void IRewardPage.Show(Due won, float delay)
    {
        if (!Owner.IsActive) Need<UIAnimatedPopup>().Delay = delay;
        PushRewardDatas(new()
        {
            rewardType = RewardTypes.Fight, dGoldWon = won[ItemID.Gold], dGemsWon = won[ItemID.Gem], dPotionsWon = won[ItemID.Potion],
            dXpWon = won[ItemID.Xp], eArtifactWon = won.Piece,
        });
        won.Settle();
    }

    /// <summary>The texts of a reward of the type Custom.</summary>
    public void SetText(string strTitle, string strSubtitle)
    {
        (m_strCustomTitle, m_strCustomSubTitle) = (strTitle, strSubtitle);
        tfTitle.Show(strTitle);
        tfQuestTitle.Show(strSubtitle);
    }

    public void UpdateRewardQuestTitle(string Title)
    {
        if (QuestTitleObj.IsActive) tfQuestTitle.Show(Title);
    }

    protected override void WhenCreated()
    {
        IncreaseTextObject.SetActive(false);
        foreach (var kind in Due.Kinds)
            places[Circle(kind)] = Circle(kind).Owner.LocalPosition;
    }

    public void OnShow(UIPopup popup)
    {
        // A pause had covered it while it was closing.
        if (Need<UIAnimatedPopup>().IsClosing) return;
        closed = false;
        currentRD = Next ?? rewardDatas.FirstOrDefault();
        // What would be lost on him is not promised. The reward before this one may have brought him to the highest level.
        if (!GameData.CanLearn) currentRD?[ItemID.Xp] = 0;
        ShowCircles();
        if (currentRD == null) Log.Error("THIS SHOULD NEVER HAPPEN");
        else
        {
            WriteTitles(currentRD);
            Count(currentRD);
        }
    }

    protected override void EachFrame()
    {
        if (closed) return;
        foreach (var circle in activeObjects)
            if (!circle.animFinished) return;
        (closed, IsFishReward) = (true, false);
        if (currentRD is { rewardType: RewardTypes.Fight }) WorldGame.IfWorld?.Player.GoIdle();
        if (currentRD != null) rewardDatas.Remove(currentRD);
        UIRoot.Instance.ClosePopup(Owner.Name);
        Wyrmbinder_RateItManager.IfAny?.RateItRequest();
    }

    protected override void WhenDisabled()
    {
        RemoveIncreaseObjects();
        activeObjects.Clear();
        if (rewardDatas.Count > 0 && UIRoot.IfAny is { IsOn: true } root) root.Start(AskAgain(root));
    }

    /// <summary>A showing that was cut short used up its turn. The clock of a paused game holds this back until it goes on.</summary>
    IEnumerator<Wait> AskAgain(UIRoot root)
    {
        yield return Wait.Seconds(0.1f);
        while (rewardDatas.Count > 0 && Next == null) yield return Wait.Frame;
        if (rewardDatas.Count > 0 && !root.IsOpen(Owner.Name)) root.OpenPopup(Owner.Name);
    }

    void ShowCircles()
    {
        activeObjects.Clear();
        foreach (var kind in Due.Kinds)
        {
            var circle = Circle(kind);
            // Switched off first, so that a circle that was tapped the last time is whole again.
            circle.Owner.SetActive(false);
            if (!(currentRD?[kind] > 0)) continue;
            circle.circle?.Enabled = true;
            WriteAmount(kind);
            circle.Owner.SetActive(true);
            activeObjects.Add(circle);
        }
        for (var i = 0; i < activeObjects.Count; i++)
            activeObjects[i].Owner.LocalPosition = activeObjects.Count switch
            {
                1 => new(0, 0.43f, 0),
                2 => new(i == 0 ? -1.4f : 1.4f, 0.43f, 0),
                3 => new(-2.2f + 2.2f * i, i == 1 ? 0.43f : 0.28f, 0),
                _ => places[activeObjects[i]],
            };
    }

    void WriteAmount(ItemID kind) =>
        Circle(kind).tfNumber.text = kind == ItemID.Artifact ? Text("artifact_fragment") : $"{currentRD?.Counted(kind)}";

    UIRewardElement Circle(ItemID kind) => kind switch
    {
        ItemID.Gold => goldElement,
        ItemID.Gem => gemsElement,
        ItemID.Potion => potionsElement,
        ItemID.Xp => xpElement,
        _ => artifactElement,
    };
}
