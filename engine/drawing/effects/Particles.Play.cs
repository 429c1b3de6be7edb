using System.Numerics;

namespace Engine;

public sealed partial class Particles
{
    struct Particle
    {
        public Vector3 Position, Velocity;
        /// <summary>The share of its life that is over, and how much is added each second.</summary>
        public float Age, Ageing;
        public float Size, Turn, Spin;
        public Vector2 Sway;
    }

    // In seconds. Whoever leaps further sees the same.
    const float LongestStep = 0.1f, LongestLeap = 60;

    Particle[] living = [];
    int count;
    bool plays, isMovedByHand;
    float played, owed;
    Vector3 before;
    (Vector3 Min, Vector3 Max) reach;
    Dice dice;
    static uint made;

    // Rules wait for the last of them, so the same game has to have the same ones.
    static Particles() => Game.Forgotten += static () => made = 0;

    public int Count => count;

    static bool IsUnseen => Game.Host is { IsBlind: true };

    /// <summary>Some live, or more will be born.</summary>
    public bool IsPlaying => count > 0 || (plays && Rate > 0 && (Lasts <= 0 || played < Lasts));

    /// <summary>Begins anew, with everything below its object; those that live go on.</summary>
    public void Play() => EachBelow(Owner, static (p, _) => p.PlayAlone(), 0);

    /// <summary>No more are born, here and below; those that live go on.</summary>
    public void Stop() => EachBelow(Owner, static (p, _) => p.plays = false, 0);

    /// <summary>Takes away all that live, here and below.</summary>
    public void Clear() => EachBelow(Owner, static (p, _) => p.count = 0, 0);

    /// <summary>Moves them on by hand, here and below. From then on they move only so, until they are played again.</summary>
    public void Simulate(float seconds) => EachBelow(Owner, static (p, seconds) =>
    {
        p.isMovedByHand = true;
        p.Advance(seconds);
    }, seconds);

    static void EachBelow(SceneObject top, Action<Particles, float> act, float value)
    {
        for (var i = 0; i < top.Components.Count; i++)
            if (top.Components[i] is Particles found) act(found, value);
        for (var i = 0; i < top.Children.Count; i++)
            if (top.Children[i].IsActiveSelf) EachBelow(top.Children[i], act, value);
    }

    void PlayAlone()
    {
        if (!IsOn) return;
        (plays, isMovedByHand, played, owed, before) = (true, false, 0, 0, Owner.Position);
        if (StartsFull && count == 0) Advance(Life.Most);
        if (Emits) for (var i = 0; i < Burst; i++) GiveBirth(Owner.Position);
        FindReach();
    }

    protected internal override void WhenCreated()
    {
        base.WhenCreated();
        dice = new(++made);
    }

    protected internal override void WhenEnabled()
    {
        base.WhenEnabled();
        if (PlaysWhenEnabled) PlayAlone();
    }

    protected internal override void WhenDisabled()
    {
        base.WhenDisabled();
        (plays, count) = (false, 0);
    }

    protected internal override void EachFrameLast()
    {
        if (!isMovedByHand) Advance(InRealTime ? Time.RealDelta : Time.Delta);
    }

    void Advance(float seconds)
    {
        if (seconds <= 0) return;
        for (var left = Math.Min(seconds, LongestLeap); left > 0; left -= LongestStep)
        {
            var step = Math.Min(left, LongestStep);
            Move(step);
            if (plays && Emits && (Lasts <= 0 || played < Lasts)) GiveBirths(step);
            played += step;
        }
        before = Owner.Position;
        FindReach();
    }

    void Move(float seconds)
    {
        if (IsUnseen)
        {
            // All that can be told is how many they are.
            for (var i = count - 1; i >= 0; i--)
                if ((living[i].Age += living[i].Ageing * seconds) >= 1) living[i] = living[--count];
            return;
        }
        var kept = MathF.Exp(-Drag * seconds);
        // All meander in circles, each from its own beginning.
        var (sin, cos) = MathF.SinCos(played);
        (sin, cos) = (sin * Sway, cos * Sway);
        var born = count;
        count = 0;
        for (var i = 0; i < born; i++)
        {
            living[i].Age += living[i].Ageing * seconds;
            if (living[i].Age >= 1) continue;
            // They stay in line: one that is before another remains so.
            if (count < i) living[count] = living[i];
            ref var one = ref living[count++];
            one.Velocity *= kept;
            one.Velocity.Y -= Gravity * seconds;
            var sway = new Vector3(one.Sway.X * cos + one.Sway.Y * sin, 0, one.Sway.Y * cos - one.Sway.X * sin);
            one.Position += (one.Velocity + Wind + sway) * seconds;
            one.Turn += one.Spin * seconds;
        }
    }

    void GiveBirths(float seconds)
    {
        owed += Rate * seconds;
        var births = (int)owed;
        owed -= births;
        // Along the way of a moving object, not in a heap at its end.
        var here = Owner.Position;
        for (var i = 0; i < births; i++) GiveBirth(Vector3.Lerp(before, here, (i + 1f) / births));
    }

    void GiveBirth(Vector3 at)
    {
        if (count == living.Length) Array.Resize(ref living, Math.Max(count * 2, Burst + (int)(Rate * Life.Most) + 8));
        var place = Owner.ToWorld;
        living[count++] = new()
        {
            Position = Vector3.TransformNormal(From.Draw(ref dice), place) + (Follows ? default : at),
            Velocity = Vector3.TransformNormal(dice.Around(Cone) * dice.Draw(Speed), place),
            Ageing = 1 / Math.Max(0.001f, dice.Draw(Life)),
            Size = dice.Draw(Size),
            Spin = dice.Draw(Spin),
            Turn = Spin == 0 && Speck != Speck.Cloud ? 0 : dice.Share() * 360,
            Sway = dice.Across(),
        };
    }

    /// <summary>The box around all that live.</summary>
    void FindReach()
    {
        if (IsUnseen) return;
        var (min, max) = count == 0 ? default : (living[0].Position, living[0].Position);
        for (var i = 1; i < count; i++) (min, max) = (Vector3.Min(min, living[i].Position), Vector3.Max(max, living[i].Position));
        var margin = new Vector3(Size.Most * Math.Max(1, Growth) * Scale);
        reach = (min - margin, max + margin);
    }

    float Scale => Vector3.TransformNormal(Vector3.UnitY, Owner.ToWorld).Length();
}
