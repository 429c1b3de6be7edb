using System.Numerics;

namespace Wyrmbinder;

/// <summary>Pieces of track in a row, with no fork between them.</summary>
public sealed class TrackBranch : IComparable<TrackBranch>
{
    /// <param name="startLength">From the start of the branch to that of the piece, not scaled.</param>
    readonly record struct BranchToken(Token? token, float startLength) : IComparable<BranchToken>
    {
        public int CompareTo(BranchToken other) => startLength.CompareTo(other.startLength);
    }

    readonly List<BranchToken> branchTokens = [];

    /// <summary>The track position at which it begins.</summary>
    public float startLength;
    public int mask = -1;

    /// <summary>That of its pieces together, not scaled.</summary>
    public float Length { get; private set; }
    /// <summary>Track positions to a metre: a short cut is stretched to the length of the way round.</summary>
    public float LengthScale { get; set; } = 1;

    public int Count => branchTokens.Count;
    public Token this[int index] => branchTokens[index].token!;

    internal float End => startLength + Length * LengthScale;

    public void PushBackToken(Token token)
    {
        branchTokens.Add(new(token, 0));
        Relink();
    }

    public void PushFrontToken(Token token)
    {
        startLength -= token.Length;
        branchTokens.Insert(0, new(token, 0));
        Relink();
    }

    public Token PopFrontToken()
    {
        var first = this[0];
        PopFrontTokens(1);
        return first;
    }

    public void PopFrontTokens(int count) => startLength += Remove(0, count);

    public Token PopBackToken()
    {
        var last = this[Count - 1];
        Remove(Count - 1, 1);
        return last;
    }

    public void Clear() => Remove(0, Count);

    /// <summary>The piece at a track position, and the place on it. Where two meet it is the one that ends.</summary>
    public Token EvaluateAt(float offset, float trasversal, out Vector3 pos, out Vector3 tang)
    {
        var way = (offset - startLength) / LengthScale;
        var found = branchTokens.BinarySearch(new(null, way));
        var (token, start) = branchTokens[Math.Clamp((found < 0 ? ~found : found) - 1, 0, Count - 1)];
        token!.TokenToWorld((way - start) / token.Length, trasversal, out pos, out tang);
        return token;
    }

    public float GetTrackPosition(Token token, float longitudinal) =>
        startLength + LengthScale * (branchTokens[token.TrackBranchIndex].startLength + token.Length * longitudinal);

    public int CompareTo(TrackBranch? other) => other == null ? 1 : startLength.CompareTo(other.startLength);

    // Returns the length that has gone.
    float Remove(int first, int count)
    {
        var before = Length;
        foreach (var (token, _) in branchTokens.GetRange(first, count)) token!.RemoveFromTrack();
        branchTokens.RemoveRange(first, count);
        Relink();
        return before - Length;
    }

    void Relink()
    {
        Length = 0;
        for (var i = 0; i < Count; i++)
        {
            this[i].LinkToTrack(this, i);
            branchTokens[i] = new(this[i], Length);
            Length += this[i].Length;
        }
    }
}
