using Engine;

namespace Wyrmbinder;

/// <summary>Owns a branch of the <see cref="Track"/> above it, and knows the branches before and after.</summary>
public sealed class BranchNode : Component
{
    /// <summary>The first leads to the last by first links. A branch that is laid by code has neither.</summary>
    public Token? startToken, endToken;

    public int mask { get => Branch.mask; set => Branch.mask = value; }

    public TrackBranch Branch { get; } = new();
    public Track ParentTrack { get; private set; } = null!;
    /// <summary>Nothing follows its last piece.</summary>
    public bool NoThrough { get; private set; }
    /// <summary>Its last piece leads back to its first.</summary>
    public bool Loop { get; private set; }

    public List<BranchNode> PrevLinks { get; private set; } = [];
    public List<BranchNode> NextLinks { get; private set; } = [];

    public float StartTrackPosition => Branch.startLength;
    public float EndTrackPosition => Branch.End;

    protected override void WhenCreated()
    {
        ParentTrack = Owner.Parent.Needed().Need<Track>();
        if (startToken == null && endToken == null) return;
        for (var token = startToken; Branch.Count == 0 || Branch[Branch.Count - 1] != endToken; token = token.nextLinks.FirstOrDefault())
        {
            if (token == null || token.TrackBranch == Branch)
                throw new InvalidOperationException("The first piece of this branch does not lead to its last.");
            Branch.PushBackToken(token);
        }
        NoThrough = endToken.nextLinks.Count == 0;
        Loop = startToken!.prevLinks.Contains(endToken) && endToken.nextLinks.Contains(startToken);
    }

    protected override void WhenDestroyed() => ParentTrack.RemoveBranch(this);

    /// <summary>
    /// Finds its neighbours by the links of its pieces; a dynamic one is emptied instead, and begins where its parent ends.
    /// </summary>
    public void Initialize(bool isDynamic = false, BranchNode? parent = null)
    {
        if (!isDynamic)
        {
            (PrevLinks, NextLinks) = Branch.Count == 0
                ? ([], []) : (NodesOf(Branch[0].prevLinks), NodesOf(Branch[Branch.Count - 1].nextLinks));
            return;
        }
        Branch.Clear();
        (NoThrough, Loop, PrevLinks, NextLinks) = (false, false, [], []);
        if (parent == null) return;
        AddPrevLink(parent);
        parent.AddNextLink(this);
        Branch.startLength = parent.StartTrackPosition + parent.Branch.Length;
    }

    public void AddPrevLink(BranchNode node) => PrevLinks.Add(node);
    public void AddNextLink(BranchNode node) => NextLinks.Add(node);

    /// <summary>The last link takes its place.</summary>
    public bool RemovePrevLink(BranchNode node) => Remove(PrevLinks, node);
    /// <inheritdoc cref="RemovePrevLink"/>
    public bool RemoveNextLink(BranchNode node) => Remove(NextLinks, node);

    List<BranchNode> NodesOf(List<Token> tokens) =>
        [.. tokens.Select(token => ParentTrack.GetNodeFromBranch(token.TrackBranch)).OfType<BranchNode>()];

    static bool Remove(List<BranchNode> links, BranchNode node)
    {
        var index = links.IndexOf(node);
        if (index < 0) return false;
        links[index] = links[^1];
        links.RemoveAt(links.Count - 1);
        return true;
    }
}
