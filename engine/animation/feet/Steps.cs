using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Where the feet of a clip stand. It is drawn in a few postures, and between them a foot would glide from one place to the next, or hang
/// a little over the ground: here it stands as long as the leg reaches, and then it steps. The <see cref="StepPlanner"/> finds that out
/// when the game is built.
/// </summary>
/// <param name="stands">Those of each leg, in their order.</param>
/// <param name="carries">Whether his feet carry him, at equal times from the start of the clip to its end.</param>
/// <param name="passes">How fast the ground goes back below somebody who walks on the spot.</param>
sealed class Steps(float length, Vector3 passes, bool[] carries, Stand[][] stands)
{
    /// <summary>So many seconds after it has left the ground a foot moves as it was drawn.</summary>
    const float Parts = 0.12f;
    /// <summary>Who gets up drags his feet: they rise no higher than this.</summary>
    const float Dragged = 0.04f;

    /// <summary>Whether his feet carry him at a moment, and he doesn't walk on the spot.</summary>
    public bool Carry(float time) => passes == default && carries[(int)MathF.Round(time / length * (carries.Length - 1))];

    /// <summary>Takes the feet of a drawn posture to their places.</summary>
    public void Take(Skeleton skeleton, float time, Span<Quaternion> turns, Vector3 shift)
    {
        skeleton.Turn(turns, shift);
        for (var i = 0; i < stands.Length; i++)
        {
            if (stands[i].Length == 0) continue;
            var (leg, drawn) = (skeleton.Legs[i], skeleton.Legs[i].Tread(skeleton, time));
            var (further, higher, flat) = Further(stands[i], drawn, leg.Clears);
            if (further.LengthSquared() > 1e-7f || MathF.Abs(higher) > 0.001f || flat > 0)
                leg.Reach(skeleton, turns, further, higher, flat);
        }
    }

    /// <summary>Whether a foot is on the ground, or as free as it was drawn.</summary>
    public static bool IsDown(Stand[] feet, float time, float length) =>
        feet.Length > 0 && Find(feet, time, length) is var (stand, _, now) && now <= stand.To;

    /// <summary>
    /// The last stand that has begun, the one after it, and the time on the clock of both: a loop may go round in between.
    /// </summary>
    static (Stand Now, Stand Next, float Time) Find(Stand[] feet, float time, float length)
    {
        if (time < feet[0].From) time += length;
        var i = feet.Length - 1;
        while (i > 0 && feet[i].From > time) i--;
        return (feet[i], i + 1 < feet.Length ? feet[i + 1] : feet[0] with { From = feet[0].From + length }, time);
    }

    /// <summary>How far a foot has to go from where it was drawn, and how flat it lies there.</summary>
    (Vector3 Further, float Higher, float Flat) Further(Stand[] feet, Tread drawn, float clears)
    {
        var (stand, next, time) = Find(feet, drawn.At, length);
        // Two ways to count to the end of a clip may differ by a hair.
        if (time <= stand.To + 0.0001f) return stand.IsFree ? default : (To(stand.At(time)), -drawn.Height, 1);

        // It leaves the ground as that passes, and comes to it so. In between it moves as it was drawn, or steps.
        var seconds = next.From - stand.To;
        var parts = MathF.Min(seconds / 2, Parts);
        var (leaves, lands) = (stand.IsFree ? 0 : Near(time - stand.To), next.IsFree ? 0 : Near(next.From - time));
        var further = stand.Steps ? To(Vector3.Lerp(stand.Ends, next.Begins, Ease.InOut.Apply((time - stand.To) / seconds))) : default;
        further = Vector3.Lerp(further, To(stand.Ends + passes * (time - stand.To)), leaves);
        further = Vector3.Lerp(further, To(next.Begins - passes * (next.From - time)), lands);
        var higher = MathF.Max(-stand.Rises * leaves - next.Lands * lands, -drawn.Height);
        if (stand.Floats || next.Floats) return (further, higher, 0);
        var far = Away(next.Begins, stand.Ends);
        if (!stand.Steps) far = MathF.Max(far, 2 * MathF.Min(Away(drawn.Place, stand.Ends), Away(drawn.Place, next.Begins)));
        var high = clears + MathF.Min(Feet.Arches * far, stand.IsFree || next.IsFree ? Dragged : float.MaxValue);
        var up = MathF.Sin(MathF.PI / 2 * MathF.Min(MathF.Min(time - stand.To, next.From - time) / parts, 1));
        return (further, MathF.Max(high * up - drawn.Height, higher), MathF.Max(leaves, lands));

        static float Away(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Y - b.Y).Length();
        Vector3 To(Vector3 place) => Leg.Shortest(place - drawn.Place);
        float Near(float away) => 1 - Ease.InOut.Apply(MathF.Min(away / parts, 1));
    }

    public void Write(BinaryWriter to)
    {
        foreach (var number in (float[])[length, passes.X, passes.Y, passes.Z]) to.Write(number);
        to.Write(carries.Length);
        to.Write(MemoryMarshal.AsBytes(carries.AsSpan()));
        to.Write(stands.Length);
        foreach (var leg in stands)
        {
            to.Write(leg.Length);
            to.Write(MemoryMarshal.AsBytes(leg.AsSpan()));
        }
    }

    public static Steps Read(BinaryReader from)
    {
        var (length, passes) = (from.ReadSingle(), new Vector3(from.ReadSingle(), from.ReadSingle(), from.ReadSingle()));
        var carries = Several<bool>();
        var stands = new Stand[from.ReadInt32()][];
        for (var leg = 0; leg < stands.Length; leg++) stands[leg] = Several<Stand>();
        return new(length, passes, carries, stands);

        T[] Several<T>() where T : struct
        {
            var all = new T[from.ReadInt32()];
            from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(all.AsSpan()));
            return all;
        }
    }
}
