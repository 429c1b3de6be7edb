using Engine;
using static Content.CraftPoses;
using static Engine.Ease;

namespace Content;

/// <summary>What people do with their hands, besides fighting. Whoever has the bones of a human can do it.</summary>
public static class Crafts
{
    /// <summary>A small bow and a hand.</summary>
    public static readonly Craft Picks = new([(0, AtRest), (0.24f, Stooping(1), Out), (0.34f, Stooping(0.96f)), (0.62f, AtRest)], Lands: 0.26f)
    {
        Sound = ThingSounds.Pluck, Reach = 0.35f,
    };

    /// <summary>Lays both hands on it, and tries.</summary>
    public static readonly Craft Handles = new([(0, AtRest), (0.22f, Handling(0.4f), Out), (0.42f, Handling(1)), (0.58f, Handling(0.5f)), (0.9f, AtRest)], Lands: 0.4f);

    public static readonly Craft Knocks = new(
    [
        (0, AtRest), (0.2f, Knocking(0), Out), (0.3f, Knocking(1), In), (0.4f, Knocking(0.2f)), (0.5f, Knocking(1), In), (0.62f, Knocking(0.3f)), (0.9f, AtRest),
    ], Lands: 0.5f);

    /// <summary>With all his weight: a trunk, a rock.</summary>
    public static readonly Craft Heaves = new(
    [
        (0, AtRest), (0.24f, Heaving(0), Out), (0.44f, Heaving(1), In), (0.6f, Heaving(1.14f), Out), (0.78f, Heaving(1)), (1.1f, AtRest),
    ], Lands: 0.46f)
    { Reach = 0.5f };

    /// <summary>From the ground, and down where it belongs.</summary>
    public static readonly Craft Lifts = new(
    [
        (0, AtRest), (0.26f, Grasping, Out), (0.36f, Grasping), (0.62f, Bearing(1), Out), (0.78f, Bearing(0.9f)), (0.98f, Grasping, In), (1.3f, AtRest),
    ], Lands: 0.94f);

    public static readonly Craft Hammers = new(
    [
        (0, AtRest), (0.22f, Hammering(1), Out), (0.32f, Hammering(0), In), (0.36f, Hammering(0)), (0.52f, Hammering(1.1f), Out), (0.62f, Hammering(0), In),
        (0.72f, Hammering(0.1f)), (1, AtRest),
    ], Lands: 0.62f)
    { Tool = Tools.Hammer };

    /// <summary>On an anvil.</summary>
    public static readonly Craft Forges = new(
    [
        (0, AtRest), (0.22f, Forging(1), Out), (0.32f, Forging(0), In), (0.36f, Forging(0)), (0.52f, Forging(1.1f), Out), (0.62f, Forging(0), In), (0.72f, Forging(0.1f)), (1, AtRest),
    ], Lands: 0.62f)
    { Tool = Tools.Hammer, Sound = ThingSounds.Metal };

    /// <summary>Round, through, and tight: the way he was taught.</summary>
    public static readonly Craft Ties = new(
    [
        (0, AtRest), (0.18f, Tying(0, 1), Out), (0.32f, Tying(0.1f, -1)), (0.46f, Tying(0, 1)), (0.62f, Tying(1, 0), In), (0.78f, Tying(0.9f, 0)), (1.05f, AtRest),
    ], Lands: 0.62f)
    { Tool = Tools.Rope, Sound = ThingSounds.Pluck };

    /// <summary>A rope from above, hand over hand.</summary>
    public static readonly Craft Hauls = new(
    [
        (0, AtRest), (0.2f, Hauling(0), Out), (0.42f, Hauling(1), In), (0.58f, Hauling(0).Mirrored), (0.8f, Hauling(1).Mirrored, In), (1.15f, AtRest),
    ], Lands: 0.78f);

    public static readonly Craft Digs = new(
    [
        (0, AtRest), (0.2f, Digging(0, 0), Out), (0.36f, Digging(1, 0), In), (0.48f, Digging(1.05f, 0)), (0.7f, Digging(0, 1), Out), (0.82f, Digging(0.1f, 0.9f)), (1.15f, AtRest),
    ], Lands: 0.62f)
    { Tool = Tools.Shovel, Sound = ThingSounds.Impacts[0] };

    public static readonly Craft Pours = new(
    [
        (0, Pouring(0)), (0.2f, Pouring(0)), (0.46f, Pouring(1)), (0.9f, Pouring(1.08f)), (1.15f, Pouring(0)),
    ], Lands: 0.6f)
    { Tool = Tools.Bucket, Sound = ThingSounds.Pluck };

    /// <summary>Puts something into its hole, and presses until it holds.</summary>
    public static readonly Craft Fits = new(
    [
        (0, AtRest), (0.24f, Fitting(0), Out), (0.46f, Fitting(1), In), (0.66f, Fitting(1.06f)), (1, AtRest),
    ], Lands: 0.48f)
    { Sound = ThingSounds.Stone };

    internal static Craft[] All => [Picks, Handles, Knocks, Heaves, Lifts, Hammers, Forges, Ties, Hauls, Digs, Pours, Fits];

    /// <summary>Adds their states to those of a figure.</summary>
    public static AnimatorStates WithCrafts(this AnimatorStates states)
    {
        foreach (var craft in All) states[craft.State] = Motion.Once(craft.Motion, craft.State);
        return states;
    }
}
