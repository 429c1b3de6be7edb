using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content.Kelmar;

/// <summary>
/// On a sea battle that can't be won. Whether the boat breaks, the hero falls or the player gives up: he wakes on the same
/// shore, and the story goes on.
/// </summary>
public sealed class Shipwreck : Component
{
    const string Voyage = "20_TakeTheBoatToSeaFixed", Shore = "TP_Stranded";
    const float BreaksBelow = 0.3f;

    BattleData? battle;

    public void OnLost() => GameplaysManager.IfAny?.Owner.Send(Messages.OnSurrenderPlayerButton, required: true);

    protected override void WhenCreated() => battle = Owner.GetBelow<BattleData>(inactiveToo: true);

    // Nobody has to pay for a revive in a fight that is lost.
    protected override void EachFrame()
    {
        if (battle is { ChangeCondIdx: 0 } && GameplaysManager.IfAny is { CurrentGameplayType: GameplayTypes.Fight } rules && rules.CurrentBattleData == battle
            && GameManager.IfAny?.playerGO.Get<Character>() is { IsDead: false } hero && hero.Hp < BreaksBelow * hero.HpMax)
            battle.Owner.Send(Messages.OnForceChangeGameplay, required: true);
    }

    void OnPlayerSurrendered() => GameManager.IfAny?.Start(WakeAshore(Owner));

    static IEnumerator<Wait> WakeAshore(SceneObject voyage)
    {
        if (QuestManager.IfAny is not { } quests || !quests.IsActive(Scenes.Find(Voyage)?.Get<Quest>())) yield break;
        // The picture is black by now, and stays so until he is on his feet.
        yield return Wait.Seconds(0.5f);
        Teleporter.SetLastGate(Shore);
        Teleporter.IfAny?.Teleport(Shore, 0, 0, 0);
        yield return Wait.Until(static () => GameplaysManager.IfAny?.CurrentBattleData == null);
        voyage.Get<KelmarSpecificEvents>()?.CompleteKelmarQuest2();
        // What he was given for standing up is gone again.
        EffectsManager.IfAny?.ClearTexts();
        voyage.SetActive(false);
    }
}
