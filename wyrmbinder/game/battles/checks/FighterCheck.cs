/*
 * Holds the hero, a beast or a minion against the body that plays their moves, and gives back each
 * problem as a line of text. BattleCheck asks for Hero, Beast, Minions or Modes; the first three
 * build a MoveCheck around the body and hand what they find to Of, which adds the problems of the
 * modes. Fields finds the moves by reflection among the public fields of a component, so a new
 * public field is checked without a change here. An empty field counts as no problem, because
 * MoveCheck finds no parts in null.
 */
using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>What a fighter lacks, or his body can't do, of the moves that he brings to every battle.</summary>
static class FighterCheck
{
    public static IEnumerable<string> Hero(PlayerFightLogic hero)
    {
        var check = new MoveCheck(hero.Owner);
        var moves = Fields(hero);
        // The two effects pass only below 0: 0 is already reported, and -1 is not.
        return Of(hero.Owner,
        [
            .. moves.SelectMany(move => check.Plays(move.Value, move.Field)),
            .. moves.Where(static move => move.Value is AttackMoveData { effect: >= 0 } or AttackMoveData { beingBlockedEffect: >= 0 })
                .Select(static move => $"{move.Field}: effect and beingBlockedEffect are for beasts, and must be below 0"),
            .. Body(hero.Owner, check),
        ]);
    }

    public static IEnumerable<string> Beast(SceneObject beast)
    {
        // Ends here because a MoveCheck without an Animator knows no animations and would pass
        // over wrong names in silence.
        if (beast.Get<BeastFightLogic>() is not { } logic || beast.GetBelow<Animator>(inactiveToo: true) == null)
            return [$"{beast.Name}: a beast needs a BeastFightLogic and an Animator"];
        var check = new MoveCheck(beast);
        // Fields does not look inside a move, so the counter within blockMoveData has to be asked
        // for by itself.
        return Of(beast, [.. Body(beast, check), .. AllMoves(beast, check),
            .. check.Counters(logic.blockMoveData, nameof(logic.blockMoveData))]);
    }

    public static IEnumerable<string> Minions(BattleData battle)
    {
        var (left, right) = MinionPool.Instance.Pair(battle.minionType);
        return [.. Minion(battle, battle.minionLeft, left), .. Minion(battle, battle.minionRight, right)];
    }

    static IEnumerable<string> Minion(BattleData battle, SceneObject? slot, SceneObject? borrowedBody)
    {
        // An empty slot is reported by the Stage of BattleCheck, so it adds nothing here.
        if (slot == null) return [];
        // The moves stand on the slot, but the borrowed body has to play them; the slot is its own
        // body only if the pool gives none.
        var check = new MoveCheck(borrowedBody ?? slot);
        var director = battle.Get<MinionFightDirector>();
        // The moves of the director are held against this one body, so a clip that both bodies
        // lack is reported for both.
        return Of(slot,
        [
            .. Slot(battle, slot, hasBody: (borrowedBody ?? slot).GetBelow<Animator>(inactiveToo: true) != null),
            .. Body(slot, check),
            .. AllMoves(slot, check),
            .. (director == null ? [] : Fields(director)).SelectMany(move => check.Plays(move.Value, move.Field)),
            .. (slot.Get<MinionFightLogic>()?.minionAttacks ?? [])
                .SelectMany(blow => check.BeastMakes(blow, isChained: false, nameof(MinionFightLogic.minionAttacks))),
            .. (slot.Get<MinionQteLogic>()?.deathsByCut ?? [])
                .SelectMany(death => check.Plays(death.Value, nameof(MinionQteLogic.deathsByCut))),
        ]);
    }

    static IEnumerable<string> Slot(BattleData battle, SceneObject slot, bool hasBody)
    {
        if (slot.IsActiveSelf) yield return "it is active before it is called, and will never find its body";
        if (slot.Parent != battle.Owner || !slot.Name.Contains("minion"))
            yield return "it must be a direct child of its battle, with \"minion\" in its name";
        // Only a scene has a pool to ask.
        if (!hasBody && GameManager.IfAny != null) yield return $"the MinionPool has no body of the minionType {battle.minionType}";
    }

    /// <summary>What runs in one mode only must name that mode, and needs somebody to switch it.</summary>
    public static IEnumerable<string> Modes(SceneObject thing)
    {
        var logics = thing.Components.OfType<Logic>().ToArray();
        // A thing without any Logic has nothing to switch, so it needs no LogicsManager.
        if (logics.Length > 0 && thing.Get<LogicsManager>() == null)
            yield return $"{thing.Name}: without a LogicsManager it never hears of a fight";
        foreach (var logic in logics.Where(static logic => logic.gameplayType == GameplayTypes.None))
            yield return $"{thing.Name}: gameplayType of its {logic.GetType().Name} is None, so that never runs";
    }

    /// <summary>
    /// If either component is missing, that is the one problem told, and the moves of the Character
    /// are not looked at.
    /// </summary>
    static IEnumerable<string> Body(SceneObject fighter, MoveCheck check) =>
        fighter.Get<Character>() is { } character && fighter.Get<CharacterAnimator>() != null
        ? Fields(character).SelectMany(move => check.Plays(move.Value, move.Field))
        : ["a fighter needs a Character and a CharacterAnimator"];

    static IEnumerable<string> AllMoves(SceneObject fighter, MoveCheck check) =>
        fighter.Components.OfType<Logic>().SelectMany(Fields).SelectMany(move => check.Plays(move.Value, move.Field));

    /// <summary>Every field that takes a move or a reaction, so that one which is added later is checked too.</summary>
    static (string Field, object? Value)[] Fields(Component owner) =>
    [
        .. owner.GetType().GetFields()
            .Where(static field => field.FieldType.IsAssignableTo(typeof(MoveData)) || field.FieldType == typeof(HitData))
            .Select(field => (field.Name, field.GetValue(owner))),
    ];

    /// <summary>
    /// Modes names the thing itself, so only the other problems get the name put before them.
    /// </summary>
    static IEnumerable<string> Of(SceneObject fighter, IEnumerable<string> problems) =>
        [.. Modes(fighter), .. problems.Select(problem => $"{fighter.Name}: {problem}")];
}
