using Engine;
using static Wyrmbinder.Dialog;

namespace Content;

/// <summary>How people talk with their hands: a clip for each mood of a line, and some that a cut-scene may ask for.</summary>
public static class Gestures
{
    public static readonly Clip Explain = new("Explain", length: 2.6f, loops: true)
    {
        Offering(0, reach: 0, nod: 0),
        Offering(0.4f, reach: 1, nod: 7),
        Offering(0.8f, reach: 0.5f, nod: -3),
        Offering(1.2f, reach: 1.2f, nod: 6),
        Offering(1.9f, reach: 0.9f, nod: -4),
        Offering(2.6f, reach: 0, nod: 0),
    };

    public static readonly Clip Beam = new("Beam", length: 1.6f, loops: true) { Open(0, 0), Open(0.8f, 1), Open(1.6f, 0) };
    public static readonly Clip Rejoice = new("Rejoice", length: 0.7f, loops: true) { ArmsUp(0, 0), ArmsUp(0.35f, 1), ArmsUp(0.7f, 0) };
    public static readonly Clip Droop = new("Droop", length: 3, loops: true) { Hanging(0, -1), Hanging(1.5f, 1), Hanging(3, -1) };
    public static readonly Clip Fret = new("Fret", length: 1.5f, loops: true) { Wringing(0, -1), Wringing(0.75f, 1), Wringing(1.5f, -1) };
    public static readonly Clip Scold = new("Scold", length: 0.5f, loops: true) { Fist(0, 0), Fist(0.25f, 1), Fist(0.5f, 0) };

    public static readonly Clip Wave = new("Wave", length: 2)
    {
        new Key(0),
        Waving(0.35f, -1),
        Waving(0.6f, 1),
        Waving(0.85f, -1),
        Waving(1.1f, 1),
        Waving(1.4f, -1),
        new Key(2),
    };

    /// <summary>There, straight ahead.</summary>
    public static readonly Clip Point = new("Point", length: 2.4f) { new Key(0), Pointing(0.4f, Ease.Out), Pointing(1.8f, Ease.Flow), new Key(2.4f) };

    /// <summary>Picks something up with the left hand, or puts it down, after 0.7 seconds.</summary>
    public static readonly Clip Stoop = Motion.Once([(0, Posture.AtEase), (0.6f, Crouching), (0.8f, Crouching), (1.4f, Posture.AtEase)]);

    /// <summary>Shows what is in the left hand, and stays so.</summary>
    public static readonly Clip HoldUp = Motion.Once([(0, Posture.AtEase), (0.45f, Showing(1.08f), Ease.Out), (0.8f, Showing(1))]);

    /// <summary>Has something small in both hands, before his chest, and looks at it.</summary>
    public static readonly Clip Cradle = Motion.Loop([(0, Cradling(0)), (1.6f, Cradling(1)), (3.4f, Cradling(0))]);

    /// <summary>At something tall, or at the sky.</summary>
    public static readonly Clip LookUp = Motion.Loop([(0, Gazing(-1)), (2.2f, Gazing(1)), (4.4f, Gazing(-1))]);

    /// <summary>Stands still, and does not smile. It is for those whose face has the bones of a <see cref="Mien"/>.</summary>
    public static readonly Clip Grieve = Motion.Loop([(0, Subdued(0)), (2, Subdued(1)), (4, Subdued(0))]);

    /// <summary>Walks, and would rather not.</summary>
    public static readonly Clip Trudge = Motion.Loop([.. from moment in (Moment[])[.. Walking.Steps] select moment with { Posture = Heavily(moment.Posture!) }]);

    /// <summary>Grieves on a seat that is 0.45 m high, with his arms on his knees. The place is the ground below it.</summary>
    public static readonly Clip Mourn = Motion.Loop([(0, Bowed(0)), (2.2f, Bowed(1)), (5, Bowed(0))]);

    /// <summary>Eats on a seat as high as that, out of what is in the left hand.</summary>
    public static readonly Clip Sup = Motion.Loop([(0, Eating(0)), (0.7f, Eating(0)), (1.15f, Eating(1)), (1.5f, Eating(1)), (2, Eating(0)), (2.9f, Eating(0))]);

    const string Shows = "_showing";

    static readonly (string State, Clip Clip, (string, Bend)[] Face)[] byMood =
    [
        ("Talk_normal", Explain, Mien.Friendly), ("Talk_happy", Beam, Mien.Cheerful), ("Talk_veryHappy", Rejoice, Mien.Glad),
        ("Talk_sad", Droop, Mien.Grave), ("Talk_worried", Fret, Mien.Worried), ("Talk_angry", Scold, Mien.Angry),
    ];

    /// <param name="isShowing">He goes on to <see cref="HoldUp"/> what is in his left hand, and has the other one to talk with.</param>
    public static string StateOf(DialogMoodTypes mood, bool isShowing = false) => byMood[(int)mood].State + (isShowing ? Shows : "");

    /// <summary>Adds the states that a <see cref="Talker"/> plays, and those that any scene may ask of a person.</summary>
    /// <param name="hasMien">His face has the bones of a <see cref="Mien"/>, and shows what he feels.</param>
    public static AnimatorStates WithTalk(this AnimatorStates states, bool hasMien = false)
    {
        var armHeldUp = new Posture { ArmL = Showing(1).ArmL }.At(0, Ease.Flow);
        foreach (var (state, clip, face) in byMood)
        {
            var gesture = hasMien ? Wearing(face, clip) : clip;
            (states[state], states[state + Shows]) = (gesture, gesture.Holding(armHeldUp));
        }
        foreach (var clip in (Clip[])[Stoop, HoldUp, Cradle, LookUp, Sup]) states[clip.Name] = clip;
        return states;
    }

    static Clip Wearing((string, Bend)[] face, Clip gesture)
    {
        var clip = new Clip(gesture.Name, gesture.Length, gesture.Loops) { new Posture { Face = face }.At(0, Ease.Flow) };
        foreach (Key key in gesture) clip.Add(key);
        return clip;
    }

    static Posture Crouching => new()
    {
        Shift = new(0, -0.36f, -0.08f),
        Trunk = [26, 16, (12, 14, 0)],
        Head = [0, -4],
        ArmL = [(-64, 0, -4), -10],
        ArmR = [(-10, 0, 16), -50],
        Legs = [(-96, 10, 4), 108, -38],
    };

    static Posture Showing(float high) => new()
    {
        Trunk = [0, -3, (-5, 8, -3)],
        Head = [-4, (-12, -22, 0)],
        ArmL = [(-104 * high, -34, 0), -34],
        ArmR = [(10, 0, 12), -20],
    };

    static Posture Cradling(float breath) => new()
    {
        Trunk = [0, 2, 4 - 2 * breath],
        Head = [8, (15 - 2 * breath, 0, 5)],
        Arms = [(-13 - 2 * breath, -34, 5), -78, (0, 50, 0)],
    };

    static Posture Subdued(float breath) => new() { Trunk = [0, 2, 3 - 2 * breath], Head = [2, 2 + breath], Face = Mien.Grave };

    static Posture Heavily(Posture step) => step with { Trunk = [step.Trunk[0], 5, 7], Head = [6, 10], Face = Mien.Grave };

    static Posture Bowed(float breath) => new()
    {
        Shift = new(0, -0.24f, 0),
        Trunk = [6, 16, 14 - 3 * breath],
        Head = [10, (10 - 2 * breath, 0, 0)],
        Arms = [(-42, -12, -4), -46],
        Legs = [(-84, 9, 0), 78],
        Face = Mien.Grave,
    };

    static Posture Eating(float spoon) => new()
    {
        Shift = new(0, -0.24f, 0),
        Trunk = [4, 8, 6 + 2 * spoon],
        Head = [4, 12 - 8 * spoon],
        ArmL = [(-34, -22, 6), -76],
        ArmR = [(-26 - 30 * spoon, -24, 2), -84 - 34 * spoon, 0],
        Legs = [(-84, 9, 0), 78],
    };

    static Posture Gazing(float side) => new()
    {
        Trunk = [0, -3, -5],
        Head = [(-10, 5 * side, 0), (-20, 10 * side, 0)],
    };

    static Key Offering(float at, float reach, float nod) => new(at)
    {
        ["chest"] = new(2 * reach, -6 * reach, 0), ["head"] = new(nod, 5 * reach, -3 * reach),
        ["armR"] = new(-16 - 14 * reach, 12 + 22 * reach, 6), ["foreR"] = new(-82 + 18 * reach, 0, 0), ["handR"] = new(0, 60 * reach, 0),
        ["armL"] = new(-4, 0, -6), ["foreL"] = new(-24 - 14 * reach, 0, 0),
    };

    static Key Open(float at, float wide) => new(at)
    {
        ["chest"] = new(-5, 0, 4 * wide - 2), ["head"] = new(-7, 0, 12 * wide - 6),
        ["armL"] = new(-18, -35 - 15 * wide, -16), ["foreL"] = new(-70 + 12 * wide, 0, 0), ["handL"] = new(0, -60, 0),
        ["armR"] = new(-18, 35 + 15 * wide, 16), ["foreR"] = new(-70 + 12 * wide, 0, 0), ["handR"] = new(0, 60, 0),
    };

    static Key ArmsUp(float at, float high) => new(at)
    {
        ["spine"] = new(-2 - 4 * high, 0, 0), ["chest"] = new(-6, 0, 0), ["head"] = new(-8 - 8 * high, 0, 0),
        ["armL"] = new(-105 - 35 * high, -40, 0), ["foreL"] = new(-60 + 45 * high, 0, 0),
        ["armR"] = new(-105 - 35 * high, 40, 0), ["foreR"] = new(-60 + 45 * high, 0, 0),
    };

    static Key Hanging(float at, float shake) => new(at)
    {
        // Whoever hides his face can't show what he feels.
        ["spine"] = new(5, 0, 0), ["chest"] = new(10 + shake, 0, 0), ["neck"] = new(4, 0, 0), ["head"] = new(-6, 9 * shake, 4 * shake),
        ["armL"] = new(-14, 0, 5), ["foreL"] = new(-4, 0, 0),
        ["armR"] = new(-14, 0, -5), ["foreR"] = new(-4, 0, 0),
    };

    static Key Wringing(float at, float side) => new(at)
    {
        ["chest"] = new(6, 6 * side, 0), ["head"] = new(2, 24 * side, 0),
        ["armL"] = new(-26, 38, -4), ["foreL"] = new(-92 + 8 * side, 0, 0),
        ["armR"] = new(-26, -38, 4), ["foreR"] = new(-92 - 8 * side, 0, 0),
    };

    static Key Fist(float at, float shake) => new(at)
    {
        ["spine"] = new(5, 0, 0), ["chest"] = new(4 + 2 * shake, -10, 0), ["head"] = new(-6 + 4 * shake, 10, 0),
        ["armR"] = new(-62, 14, 0), ["foreR"] = new(-100 + 34 * shake, 0, 0),
        ["armL"] = new(16, 70, -34), ["foreL"] = new(-80, 0, 0),
    };

    static Key Waving(float at, float side) => new(at)
    {
        ["chest"] = new(-3, 0, 5), ["head"] = new(-5, 0, 5),
        ["armR"] = new(-15, 0, 112 + 8 * side), ["foreR"] = new(0, 0, 36 + 26 * side),
    };

    static Key Pointing(float at, Ease ease) => new(at, ease)
    {
        ["chest"] = new(2, -18, 0), ["head"] = new(-4, 16, 0),
        ["armR"] = new(-96, 22, 0), ["foreR"] = new(-4, 0, 0),
        ["armL"] = new(10, 0, -6),
    };
}
