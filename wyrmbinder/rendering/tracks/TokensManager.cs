using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Knows the pieces of track that are enabled, and finds the one under a place by going outward along their links.</summary>
public sealed class TokensManager : Manager<TokensManager>
{
    readonly IntrusiveList<Token> tokens = [];
    readonly HashSet<int> visitedTokens = [];
    readonly Queue<Token> queue = [];
    readonly TokenHit[] hitsBuffer = new TokenHit[1];

    /// <summary>The layers of the pieces' colliders, by which a search begins that has no piece to begin at.</summary>
    public uint tokensMask;
    /// <summary>How far beyond its ends and its edges one is still on a piece.</summary>
    public float longitudinalExt = 1e-5f, trasversalExt = 1e-5f;

    public IEnumerable<Token> Tokens => tokens;

    public void AddToken(Token token) => tokens.Add(token);
    public void RemoveToken(Token token) => tokens.Remove(token);

    /// <inheritdoc cref="GetTokens"/>
    public bool GetToken(Vector3 worldPos, out TokenHit hit, Token? startToken = null, TrackBranch? trackBranch = null,
        int branchMask = -1, Vector3? worldUp = null)
    {
        var isFound = GetTokens(worldPos, hitsBuffer, startToken, trackBranch, exitAtFirstHit: true, branchMask, worldUp) > 0;
        hit = isFound ? hitsBuffer[0] : default;
        return isFound;
    }

    /// <summary>Finds what lies under a place, the pieces nearest along the track first.</summary>
    /// <param name="startToken">Where to begin; best the piece that was found last.</param>
    /// <param name="trackBranch">Only pieces of this branch count.</param>
    /// <param name="branchMask">Only pieces count whose branch has one of these bits, or that have no branch.</param>
    public int GetTokens(
        Vector3 worldPos, TokenHit[] hits, Token? startToken = null, TrackBranch? trackBranch = null,
        bool exitAtFirstHit = false, int branchMask = -1, Vector3? worldUp = null)
    {
        var (up, count) = (worldUp ?? Vector3.UnitY, 0);
        visitedTokens.Clear();
        queue.Clear();
        Visit(startToken ?? (trackBranch is { Count: > 0 } ? trackBranch[0] : Feel(worldPos, -up) ?? Feel(worldPos, up)));
        while (count < hits.Length && !(exitAtFirstHit && count > 0) && queue.TryDequeue(out var token))
        {
            token.WorldToToken(worldPos, up, out var along, out var across);
            var isOnIt = along >= -longitudinalExt && along <= 1 + longitudinalExt && MathF.Abs(across) <= 1 + trasversalExt;
            var isWanted = (trackBranch == null || trackBranch == token.TrackBranch)
                && (token.TrackBranch == null || (token.TrackBranch.mask & branchMask) != 0);
            if (isOnIt && isWanted)
            {
                token.TokenToWorld(along, across, out var position, out var tangent);
                hits[count++] = new(token, position, tangent, along, across);
            }
            foreach (var next in token.nextLinks) Visit(next);
            foreach (var previous in token.prevLinks) Visit(previous);
        }
        return count;
    }

    Token? Feel(Vector3 from, Vector3 direction) =>
        Physics.Sphere(from - 2 * direction, 0.01f, direction, 200, tokensMask)?.Collider.Get<Token>();

    void Visit(Token? token)
    {
        if (token != null && visitedTokens.Add(token.UniqueId)) queue.Enqueue(token);
    }
}
