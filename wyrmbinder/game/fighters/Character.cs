using System.Numerics;
using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// How a fighter is: the hero, a beast or a minion. It holds his strength and his move, and tells those around him what
/// becomes of both. What his body does is the matter of the <see cref="CharacterAnimator"/> beside it.
/// </summary>
public sealed partial class Character : Component
{
    /// <summary>How long a dead beast lies there.</summary>
    public float deadDelay = 3;
    public bool hasDeadFx = true;
    public Vector3 deadFxOffset;

    public StunAnimData? stunAnimData;
    /// <summary>How the hero staggers when his blow is blocked.</summary>
    public GenericAnimData? beingBlockedData;
    public GenericAnimData? idleData;

    /// <summary>Keeps the fighter at his place of the fight.</summary>
    public bool updateTransform = true;

    /// <summary>A minion's body, shown and hidden as a whole.</summary>
    public SceneObject? rootTr;

    CharacterAnimator charAnimator = null!;
    BattleData? currentBattleData;
    float deadTime = -1;
    bool isDead, deadFxShown;

    /// <summary>Everybody but the hero. A minion is also a beast.</summary>
    public bool IsBeast { get; private set; }
    public bool IsMinion { get; private set; }
    public bool IsLeftMinion { get; private set; }

    public BattleData? CurrentBattleData => currentBattleData;
    public float DeadTime => deadTime;
    public float ReviveTime { get; private set; } = -1;

    /// <summary>How far the hero has drawn back for his blow: 0 to 3, or -1 for a plain one.</summary>
    public int PowerChargeLevel { get; set; } = -1;

    static float Now => TimeManager.time;
    static SceneObject Rules => GameplaysManager.Instance.Owner;
    static Character Hero => GameManager.Instance.playerGO.Need<Character>();

    protected override void WhenCreated()
    {
        if (id == ID.Undefined) Log.Warn($"id of Character {Owner.Name} is Undefined , please set it in the inspector!");
        charAnimator = Need<CharacterAnimator>();
        IsBeast = !Owner.IsHero;
        IsMinion = Owner.Name.Contains("minion");
        if (!IsMinion) return;
        IsLeftMinion = Owner.Name.Contains("_left");
        currentBattleData = Owner.Parent.Needed().Need<BattleData>();
    }

    protected override void EachFrame()
    {
        // A lesson over a fallen hero would keep him from being asked whether he goes on.
        if (potionHintTime.IsDue() && !isDead) TutorialsManager.IfAny?.ShowTutorial("Potion_Tutorial");
        if (isDead && IsBeast) Vanish();
        else if (updateTransform && !IsMinion && GameplaysManager.Instance.CurrentGameplayType == GameplayTypes.Fight
            && currentBattleData.OrNone()?.CurrentSliceData is { } slice && (IsBeast ? slice.beastPosTr : slice.playerPosTr) is { } place)
            (Owner.Position, Owner.Rotation) = (place.Position, place.Rotation);
    }

    void OnInitBattle(BattleData battle) => (currentBattleData, deadFxShown, knowsHeIsProtected) = (battle, false, false);

    public bool IsDead
    {
        get => isDead;
        set
        {
            if (value && IsBeast && !Hero.isDead) Fall();
            isDead = value;
        }
    }

    void Fall()
    {
        // A quest is about the chief, whose kind they often are.
        if (!IsMinion) QuestManager.IfAny?.Notify(Messages.KilledEnemy, id, allQuests: false);
        if (id == ID.FishPirate) QuestManager.IfAny?.Notify(Messages.CollectItem, Item.ItemID.PirateSword, allQuests: false);
        if (!isBoss)
        {
            AchievementsManager.Instance.AddStep("KillLesserMobs", 1);
            if (Hero.PowerChargeLevel > 0) FightFeedback.Count("Fatality", QuestStep.GenericTaskTypes.PowerFinishAnyLevel);
        }
        (deadTime, deadFxShown) = (Now, false);
    }

    void Vanish()
    {
        if (deadTime <= 0) return;
        if (hasDeadFx && !deadFxShown && Now - deadTime > deadDelay - 0.65f)
        {
            deadFxShown = true;
            EffectsManager.Instance.AddDeathEffect(Owner.PointToWorld(deadFxOffset));
        }
        if (Now - deadTime <= deadDelay) return;
        deadTime = -1;
        Owner.SetActive(false);
    }

    void OnRevive(bool restoreHealth)
    {
        if (restoreHealth) SetHp(HpMax, HpMax);
        (isDead, ReviveTime) = (false, Now);
    }
}
