using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// The branches below its object, measured by one track position that goes on over all forks.
/// <see cref="Build"/> it once all pieces are there.
/// </summary>
public sealed class Track : Component
{
    readonly Dictionary<TrackBranch, BranchNode> branchNodes = [];
    readonly Stack<BranchNode> open = [];
    readonly HashSet<BranchNode> seen = [];
    float[] startOffsets = [];
    TrackBranch[] rootBranches = [];

    /// <summary>Each stands on a piece. Track positions count from the first.</summary>
    public SceneObject[] startTransforms = [];

    public Token[] startTokens { get; private set; } = [];
    public float Length { get; private set; }

    protected override void WhenCreated()
    {
        foreach (var node in Owner.GetAllBelow<BranchNode>()) branchNodes[node.Branch] = node;
    }

    public float GetStartOffset() => startOffsets.Length == 0 ? 0 : startOffsets[0];
    public float GetStartOffset(int index) => startOffsets[index];
    public TrackBranch GetRootBranch(int index = 0) => rootBranches[index];
    public BranchNode GetRootNode(int index = 0) => branchNodes[rootBranches[index]];
    public BranchNode? GetNodeFromBranch(TrackBranch? branch) => branch == null ? null : branchNodes.GetValueOrDefault(branch);

    /// <param name="isDynamic">Begins with one empty branch, to which code adds.</param>
    public void Build(bool isDynamic)
    {
        if (isDynamic)
        {
            (startTokens, startOffsets, rootBranches, Length) = ([], [], [CreateBranch(null).Branch], 0);
            return;
        }
        var starts = Array.ConvertAll(startTransforms, static start =>
            TokensManager.Instance.GetToken(start.Position, out var hit) && hit.token!.IsTrackToken ? hit
            : throw new InvalidOperationException($"No piece of a branch lies under {start.Name}."));
        startTokens = Array.ConvertAll(starts, static start => start.token!);
        rootBranches = Array.ConvertAll(startTokens, static token => token.TrackBranch!);
        foreach (var node in branchNodes.Values) node.Initialize();
        LineUp();
        startOffsets = Array.ConvertAll(starts,
            static start => start.token!.TrackBranch!.GetTrackPosition(start.token, start.longitudinal));
        for (var i = 0; i < starts.Length; i++) Log.Info($"startOffsets[{i}] = {startOffsets[i]}");
        UpdateLength();
    }

    public BranchNode CreateBranch(BranchNode? parent)
    {
        var node = new BranchNode();
        Owner.Add(new SceneObject("Branch") { node });
        node.Initialize(isDynamic: true, parent);
        return branchNodes[node.Branch] = node;
    }

    public bool RemoveBranch(BranchNode node) => branchNodes.Remove(node.Branch);

    public void UpdateLength() => Length = branchNodes.Values.Select(static node => node.EndTrackPosition).DefaultIfEmpty().Max();

    public void Clear()
    {
        (startTokens, startOffsets, rootBranches, Length) = ([], [], [], 0);
        branchNodes.Clear();
    }

    /// <summary>
    /// The piece at a track position and the place on it, looked for from a branch on and only in those that have a bit of the mask.
    /// </summary>
    public Token? EvaluateAt(TrackBranch firstBranch, float trackPos, float trasversal, int mask, out Vector3 pos, out Vector3 tang)
    {
        var position = Wrap(GetStartOffset() + trackPos);
        Begin(branchNodes[firstBranch]);
        while (open.TryPop(out var node))
        {
            if (node.Branch.Count > 0 && position >= node.StartTrackPosition && position <= node.EndTrackPosition)
                return node.Branch.EvaluateAt(position, trasversal, out pos, out tang);
            foreach (var previous in node.PrevLinks) Offer(previous, mask);
            foreach (var next in node.NextLinks) Offer(next, mask);
        }
        (pos, tang) = (default, default);
        return null;
    }

    /// <summary>Takes a position that is less than a lap off the track back onto it.</summary>
    internal float Wrap(float position) => position < 0 ? position + Length : position > Length ? position - Length : position;

    // The branches of a fork all count as long as the longest, so that they meet again at one position.
    void LineUp()
    {
        rootBranches[0].startLength = 0;
        Begin(GetRootNode());
        while (open.TryPop(out var node))
            foreach (var next in node.NextLinks.Where(seen.Add))
            {
                next.Branch.LengthScale = node.NextLinks.Max(static sibling => sibling.Branch.Length) / next.Branch.Length;
                next.Branch.startLength = MathF.Max(next.StartTrackPosition, node.EndTrackPosition);
                open.Push(next);
            }
    }

    void Begin(BranchNode first)
    {
        open.Clear();
        seen.Clear();
        seen.Add(first);
        open.Push(first);
    }

    void Offer(BranchNode node, int mask)
    {
        if ((node.mask & mask) != 0 && seen.Add(node)) open.Push(node);
    }
}
