using System.Numerics;

namespace Engine;

/// <summary>Flames point along their way, or up; clouds are lit from above and rest on their place.</summary>
public enum Speck { Round, Star, Flame, Cloud }

/// <summary>
/// Many small things that are born, drift and fade: snow, sparks, dust, smoke. They fly along the object's forward axis.
/// <code>
/// new Particles { Burst = 24, Speed = (3, 7), Cone = 60, Life = (0.2f, 0.5f), Size = 0.05f, Gravity = 9, Glow = 1, Colour = 0xFFC040 }
/// </code>
/// </summary>
public sealed partial class Particles : Flat, IColoured
{
    // Their birth.
    /// <summary>Off, none are born; the living go on.</summary>
    public bool Emits { get; set; } = true;
    /// <summary>How many are born each second.</summary>
    public float Rate { get; set; }
    /// <summary>How many are born at once when it is played.</summary>
    public int Burst { get; set; }
    /// <summary>For how many seconds they are born; 0 for as long as it plays.</summary>
    public float Lasts { get; set; }
    public Source From { get; set; }
    /// <summary>How many degrees they stray from the object's forward axis; 180 is everywhere.</summary>
    public float Cone { get; set; }
    public Between Speed { get; set; }

    // Their looks.
    public Speck Speck { get; set; }
    /// <summary>Shown instead of specks.</summary>
    public Sprite? Sprite { get; set; }
    public Between Life { get; set; } = 1;
    /// <summary>The width at birth.</summary>
    public Between Size { get; set; } = 0.1f;
    /// <summary>How many times as wide they are in the end.</summary>
    public float Growth { get; set; } = 1;
    /// <summary>The colour at birth.</summary>
    public Colour Colour { get; set; } = Colour.White;
    /// <summary>The colour they turn to, if another.</summary>
    public Colour? LastColour { get; set; }
    /// <summary>The shares of their life in which they appear and vanish.</summary>
    public float FadeIn { get; set; }
    public float FadeOut { get; set; } = 0.5f;
    /// <summary>From 0, which covers what is behind, to 1, which adds light to it.</summary>
    public float Glow { get; set; }
    /// <summary>From 0 for a soft edge to 1 for a clear one.</summary>
    public float Hardness { get; set; }
    /// <summary>The share of them that is seen, when what they rise from fades.</summary>
    public float Shown { get; set; } = 1;
    /// <summary>Draws them out along their way, by what they fly in so many seconds.</summary>
    public float Streak { get; set; }
    /// <summary>Degrees they turn in a second.</summary>
    public Between Spin { get; set; }

    // Their way.
    /// <summary>Downwards, in metres per second each second.</summary>
    public float Gravity { get; set; }
    /// <summary>How quickly the air slows them: at 1 they lose two thirds of their speed each second.</summary>
    public float Drag { get; set; }
    /// <summary>Carries them all along, in metres per second.</summary>
    public Vector3 Wind { get; set; }
    /// <summary>How fast they meander sideways.</summary>
    public float Sway { get; set; }
    /// <summary>They stay with their object when it moves.</summary>
    public bool Follows { get; set; }

    // Their time.
    /// <summary>Plays whenever its object is switched on.</summary>
    public bool PlaysWhenEnabled { get; set; } = true;
    /// <summary>Begins as if it had played for a while.</summary>
    public bool StartsFull { get; set; }
    /// <summary>Goes on while the game is paused or slowed.</summary>
    public bool InRealTime { get; set; }
}
