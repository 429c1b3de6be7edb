using System.Numerics;

namespace Engine;

/// <summary>
/// Where the feet of a clip stand. It is drawn in a few postures, and between them a foot would glide from one place to the next, or hang
/// a little over the ground: here it stands as long as the leg reaches, and then it steps.
/// </summary>
sealed class Steps
{
    const float Seconds = 1 / 30f;
    /// <summary>A foot this low is on the ground; and one that hangs over it is meant to be there, unless it swings as he walks.</summary>
    const float Touches = 0.03f, Hangs = 0.2f;
    /// <summary>Whose hips lean further than this falls, or lies.</summary>
    const float Upright = 0.5f;
    /// <summary>Slower than this nobody walks.</summary>
    const float Walks = 0.2f;
    /// <summary>So many seconds after it has left the ground a foot moves as it was drawn; for the first part of them it only goes up.</summary>
    const float Parts = 0.12f, Up = 0.25f;
    /// <summary>Below 1 a step rises more quickly than it goes ahead.</summary>
    const float Steep = 0.7f;
    /// <summary>Nobody who moves for longer than two seconds hurries.</summary>
    const int Most = 60;
    /// <summary>Each foot chooses its steps twice: the first time it can't know yet when the others take theirs.</summary>
    const int Rounds = 2;
    /// <summary>So many moments before he falls, his feet hold on to nothing.</summary>
    const int Soon = 5;

    readonly Leg[] legs;
    readonly Stand[][] stands;
    readonly bool[] isUpright;
    readonly float length;
    readonly Vector3 passes;

    /// <param name="draw">Writes the posture of a second, and says how far the body is moved in it.</param>
    public Steps(Clip clip, Skeleton skeleton, Func<float, Span<Quaternion>, Vector3> draw)
    {
        (legs, length) = (skeleton.Legs, clip.Length);
        var moments = Math.Min((int)MathF.Ceiling(length / Seconds), Most) + 1;
        var drawn = Array.ConvertAll(legs, _ => new Tread[moments]);
        var turns = new Quaternion[skeleton.Bones.Length];
        for (var i = 0; i < moments; i++)
        {
            var time = length * i / (moments - 1);
            skeleton.Turn(turns, draw(time, turns));
            var floats = clip.FloatsAt(time);
            var isStanding = !floats && clip.UnderAt(time) <= 0 && Vector3.Transform(Vector3.UnitY, skeleton.PosedTurns[0]).Y > Upright;
            for (var leg = 0; leg < legs.Length; leg++)
            {
                var tread = legs[leg].Tread(skeleton, time);
                if (i > 0) tread = tread with { Place = drawn[leg][i - 1].Place + Leg.Shortest(tread.Place - drawn[leg][i - 1].Place) };
                drawn[leg][i] = tread with { IsUpright = isStanding && !legs[leg].Sits(tread), Floats = floats };
            }
        }
        passes = clip.Loops ? Passing(drawn) : default;
        isUpright = [.. Enumerable.Range(0, moments).Select(i => Array.Exists(drawn, treads => treads[i].IsUpright))];

        var isInTheAir = new bool[legs.Length, moments];
        for (var leg = 0; leg < legs.Length; leg++)
            for (var i = 0; i < moments; i++)
            {
                var treads = drawn[leg];
                var isDown = treads[i].Height < Touches || (treads[i].Height < Hangs && GoesWithTheGround(i));
                treads[i] = treads[i] with { Stands = isDown && treads[i].IsUpright };
                isInTheAir[leg, i] = !treads[i].Stands;

                bool GoesWithTheGround(int i) =>
                    passes == default || Vector3.Distance(treads[Math.Min(i + 1, moments - 1)].Since(treads[Math.Max(i - 1, 0)]), passes) < passes.Length() / 2;
            }
        stands = new Stand[legs.Length][];
        // One foot after the other, if there is time for it.
        for (var round = 0; round < Rounds; round++)
            for (var leg = 0; leg < legs.Length; leg++)
            {
                var treads = drawn[leg];
                for (var i = 0; i < moments; i++)
                {
                    var others = isUpright[Math.Min(i + Soon, moments - 1)] ? OthersDown(i) : legs.Length;
                    treads[i] = treads[i] with { Holds = 2 * others < legs.Length, IsLast = others == 0 };
                }
                stands[leg] = new Footfalls(legs[leg], passes).Of(treads, clip.Loops);
                for (var i = 0; i < moments; i++)
                    isInTheAir[leg, i] = !treads[i].Stands || stands[leg].Length == 0 || (Find(stands[leg], treads[i].At) is var (stand, _, time) && time > stand.To);

                int OthersDown(int i)
                {
                    var down = 0;
                    for (var other = 0; other < legs.Length; other++)
                        if (other != leg && !isInTheAir[other, i]) down++;
                    return down;
                }
            }
    }

    /// <summary>Whether his feet carry him at a moment, and he doesn't walk on the spot.</summary>
    public bool Carry(float time) => passes == default && isUpright[(int)MathF.Round(time / length * (isUpright.Length - 1))];

    /// <summary>Takes the feet of a drawn posture to their places.</summary>
    public void Take(Skeleton skeleton, float time, Span<Quaternion> turns, Vector3 shift)
    {
        skeleton.Turn(turns, shift);
        for (var leg = 0; leg < legs.Length; leg++)
        {
            if (stands[leg].Length == 0) continue;
            var drawn = legs[leg].Tread(skeleton, time);
            var (further, higher, flat) = Further(leg, drawn);
            if (further.LengthSquared() > 1e-7f || MathF.Abs(higher) > 0.001f || flat > 0) legs[leg].Reach(skeleton, turns, further, higher, flat);
        }
    }

    /// <summary>The last stand that has begun, the one after it, and the time on the clock of both: a loop may go round in between.</summary>
    (Stand Now, Stand Next, float Time) Find(Stand[] feet, float time)
    {
        if (time < feet[0].From) time += length;
        var i = feet.Length - 1;
        while (i > 0 && feet[i].From > time) i--;
        return (feet[i], i + 1 < feet.Length ? feet[i + 1] : feet[0] with { From = feet[0].From + length }, time);
    }

    (Vector3 Further, float Higher, float Flat) Further(int leg, Tread drawn)
    {
        var (stand, next, time) = Find(stands[leg], drawn.At);
        // Two ways to count to the end of a clip may differ by a hair.
        if (time <= stand.To + 0.0001f) return stand.IsFree ? default : (To(stand.At(time)), -drawn.Height, 1);

        // It leaves the ground as that passes, and comes to it so. In between it moves as it was drawn, or steps.
        var seconds = next.From - stand.To;
        var part = (time - stand.To) / seconds;
        var (leaves, lands) = (stand.IsFree ? 0 : Near(time - stand.To), next.IsFree ? 0 : Near(next.From - time));
        var further = stand.Steps ? To(Vector3.Lerp(stand.Ends, next.Begins, Ease.InOut.Apply(part))) : default;
        further = Vector3.Lerp(further, To(stand.Ends + passes * (time - stand.To)), leaves);
        further = Vector3.Lerp(further, To(next.Begins - passes * (next.From - time)), lands);
        var higher = MathF.Max(-stand.Rises * leaves - next.Lands * lands, -drawn.Height);
        if (stand.Floats || next.Floats) return (further, higher, 0);
        var far = Away(next.Begins, stand.Ends);
        if (!stand.Steps) far = MathF.Max(far, 2 * MathF.Min(Away(drawn.Place, stand.Ends), Away(drawn.Place, next.Begins)));
        // Who gets up drags his feet.
        var high = legs[leg].Clears + MathF.Min(0.1f * far, stand.IsFree || next.IsFree ? 0.04f : 0.4f * seconds);
        var up = MathF.Min(MathF.Min(time - stand.To, next.From - time) / MathF.Min(seconds / 2, Parts), 1);
        return (further, MathF.Max(high * MathF.Pow(MathF.Sin(MathF.PI / 2 * up), Steep) - drawn.Height, higher), MathF.Max(leaves, lands));

        static float Away(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Y - b.Y).Length();
        Vector3 To(Vector3 place) => Leg.Shortest(place - drawn.Place);
        float Near(float away) => 1 - Ease.InOut.Apply(Math.Clamp((away / MathF.Min(seconds / 2, Parts) - Up) / (1 - Up), 0, 1));
    }

    /// <summary>Who walks on the spot has the ground pass below him, evenly.</summary>
    static Vector3 Passing(Tread[][] drawn)
    {
        var speeds = new List<Vector3>();
        foreach (var treads in drawn)
            for (var i = 1; i < treads.Length; i++)
                if (treads[i].Height < Touches && treads[i - 1].Height < Touches) speeds.Add(treads[i].Since(treads[i - 1]));
        if (speeds.Count == 0) return default;
        var (aside, ahead) = (Middle(static speed => speed.X), Middle(static speed => speed.Y));
        if (MathF.Max(MathF.Abs(aside), MathF.Abs(ahead)) < Walks) return default;
        return MathF.Abs(aside) > MathF.Abs(ahead) ? new(aside, 0, 0) : new(0, ahead, 0);

        float Middle(Func<Vector3, float> of) => speeds.Select(of).Order().ElementAt(speeds.Count / 2);
    }
}
