/*
 * Makes the things that can be caught. Each property passes its own numbers to Catch, which builds
 * a scene object with the FishData on the root and the model in a child, and returns the FishData.
 * As they are properties and not fields, each reading builds a new object.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.FishData;
using static Wyrmbinder.Item.ItemID;

namespace Content.Kelmar;

/// <summary>How long and how hard each catch fights, and what it pays before its weight is counted. The player pulls with 2.5.</summary>
public static class Catches
{
    /// <summary>
    /// One set that the fish share. Its keys name the bones "body" and "tail" from FishFigures.Fish
    /// and turn them against each other, 9 degrees against 30.
    /// </summary>
    static readonly AnimatorStates moves = new()
    {
        ["Wriggles"] = new Clip("Wriggles", 0.36f, loops: true)
        {
            new Key(0) { ["body"] = new(0, -9, 0), ["tail"] = new(0, 30, 0) },
            new Key(0.18f) { ["body"] = new(0, 9, 0), ["tail"] = new(0, -30, 0) },
        },
    };

    public static FishData WornBoot => Catch(FishTypes.WornBoot, FishFigures.WornBoot, seconds: 4, strength: 1.1f, new FishReward(Gold, 2));
    public static FishData RiverTuna => Catch(FishTypes.RiverTuna, FishFigures.RiverTuna, seconds: 7, strength: 1.5f, new(Gold, 10), new(Xp, 7));
    public static FishData SummerBass => Catch(FishTypes.SummerBass, FishFigures.SummerBass, seconds: 7, strength: 1.6f, new(Gold, 12), new(Xp, 7));
    public static FishData StormscaleTrout =>
        Catch(FishTypes.StormscaleTrout, FishFigures.StormscaleTrout, seconds: 8, strength: 1.8f, new(Gold, 15), new(Xp, 7));
    public static FishData GorgedSalmon => Catch(FishTypes.GorgedSalmon, FishFigures.GorgedSalmon, seconds: 9, strength: 1.9f, new(Gold, 20), new(Xp, 10));
    public static FishData RainbowSeabass =>
        Catch(FishTypes.RainbowSeabass, FishFigures.RainbowSeabass, seconds: 10, strength: 2, new(Potion, 1), new(Xp, 15));
    /// <summary>
    /// The strongest of them, at 2.2, still below the player's pull.
    /// </summary>
    public static FishData Terrorfish => Catch(FishTypes.Terrorfish, FishFigures.Terrorfish, seconds: 11, strength: 2.2f, new(Potion, 1), new(Xp, 15));

    static FishData Catch(FishTypes kind, Sculpt model, float seconds, float strength, params FishReward[] pays)
    {
        var isJunk = kind == FishTypes.WornBoot;
        var body = new SceneObject("Body") { PropKit.Shown(model), new Hooked { Kind = kind } };
        // The boot has neither a "body" nor a "tail" bone for the clip to move, so it gets no
        // animator.
        if (!isJunk) body.Add(new Animator { States = moves, Breathing = 0 });
        var data = new FishData { FishType = kind, FishMaxTime = seconds, FishStrength = strength, IsJunk = isJunk, FishRewards = [.. pays] };
        return new SceneObject($"{kind}") { data, body }.Get<FishData>()!;
    }
}
