/*
 * Draws one achievement as a row and pays out its reward. Init ties the row to its achievement and
 * has to come first, since the other methods read m_pAchievement. Refresh redraws the row from the
 * achievement's own state, so a change is made there first and drawn afterwards. OnCollectClick
 * works in that order, then tells the UIAchievementsMenu above it to stay open for a moment and to
 * update its percentage.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>One row of the achievements menu: the tier that is counted now, the cup for those before it, and its reward.</summary>
public sealed class UIAchievementItem : Component
{
    const float collectAnimTime = 0.32f;

    public SceneObject Stars = null!, Star1 = null!, Star2 = null!, Star3 = null!, CompleteIcon = null!;
    public SceneObject CupGhost = null!, CupBronze = null!, CupSilver = null!, CupGold = null!;
    public UITextField AchiTitleText = null!, AchiDescText = null!;
    public UIBar AchiBar = null!;
    public UIBitmapTextField AchiStatusText = null!, RewardAmountText = null!;
    /// <summary>What is shown while the player counts towards a target, and what when he has reached it.</summary>
    public SceneObject Progress = null!, Reward = null!;
    public SceneObject GoldIcon = null!, GemIcon = null!, PotionIcon = null!;
    public Particles Particles = null!;

    Achievement m_pAchievement = null!;

    public Achievement GetAchievement() => m_pAchievement;

    public void Init(Achievement kAchi)
    {
        m_pAchievement = kAchi;
        Refresh();
    }

    public void Refresh()
    {
        var achievement = m_pAchievement;
        var tier = achievement.GetCurrentStep();
        AchiTitleText.text = LocalizationsManager.GetLocaleString("achievement_name_" + tier.ID);
        AchiDescText.text = tier.GetLocalizedDescription();

        // The cap is written back to the tier, not just drawn: with 12 counted of 10, CurrentStep
        // becomes 10 and the text reads 10/10.
        tier.CurrentStep = Math.Min(tier.CurrentStep, tier.TotalSteps);
        AchiBar.Init(tier.CurrentStep, tier.TotalSteps);
        AchiStatusText.text = $"{tier.CurrentStep}/{tier.TotalSteps}";
        // A tier of a single step gets no progress display.
        Progress.SetActive(tier is { TotalSteps: > 1, CanCollect: false, IsCompleted: false });
        CompleteIcon.SetActive(achievement.IsCompleted());
        ShowReward(tier);
        ShowCup(achievement);
    }

    public void OnCollectClick(UIButton pButton)
    {
        // The flags change right after the payment, so a second click finds CanCollect false on
        // this tier. The local holds on to the paid tier for Save, even if GetCurrentStep has
        // moved on by then.
        if (m_pAchievement.GetCurrentStep() is not { CanCollect: true } tier) return;
        Pay(tier);
        (tier.CanCollect, tier.IsCompleted) = (false, true);
        Refresh();
        tier.Save();

        Particles.Play();
        // Picked after the flags have changed and by the same rule as in ShowCup, so the clip
        // plays on the cup that is now visible.
        Cup(m_pAchievement).Need<ClipPlayer>().Replay("CupBounce@");
        GameAudioManager.Instance.PlaySound("Interface/reward_achievement");
        var menu = Owner.GetComponentInParents<UIAchievementsMenu>().Needed();
        menu.StartCollectAnimation(collectAnimTime);
        menu.UpdateUI(bUpdateScroller: false);
    }

    // One reward must not earn the next.
    static void Pay(AchievementData tier)
    {
        switch (tier.RewardType)
        {
            case Item.ItemID.Gold: GameData.AddGold(tier.RewardAmount, countForAchievement: false, countForQuest: false); break;
            case Item.ItemID.Gem: GameData.AddGems(tier.RewardAmount, countForAchievement: false); break;
            case Item.ItemID.Potion: GameData.AddPotions(tier.RewardAmount); break;
        }
    }

    void ShowReward(AchievementData tier)
    {
        Reward.SetActive(tier.CanCollect);
        RewardAmountText.text = $"{tier.RewardAmount}";
        GoldIcon.SetActive(tier.RewardType == Item.ItemID.Gold);
        GemIcon.SetActive(tier.RewardType == Item.ItemID.Gem);
        PotionIcon.SetActive(tier.RewardType == Item.ItemID.Potion);
    }

    void ShowCup(Achievement achievement)
    {
        foreach (var cup in (ReadOnlySpan<SceneObject>)[CupGhost, CupBronze, CupSilver, CupGold]) cup.SetActive(cup == Cup(achievement));
        Stars.SetActive(achievement.Steps.Count > 1);
        Star1.SetActive(achievement.Collected >= 1);
        Star2.SetActive(achievement.Collected >= 2);
        Star3.SetActive(achievement.IsCompleted());
    }

    /// <summary>
    /// Completion is asked first: one collected tier gives gold if the achievement is completed by
    /// it, and bronze if more are to come.
    /// </summary>
    SceneObject Cup(Achievement achievement) =>
        achievement.IsCompleted() ? CupGold : achievement.Collected switch { 0 => CupGhost, 1 => CupBronze, _ => CupSilver };
}
