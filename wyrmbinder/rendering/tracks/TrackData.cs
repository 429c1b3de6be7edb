using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Knows which piece of track its object is on, and how far along.</summary>
public sealed class TrackData : Component
{
    TokenHit lastTokenHit;

    /// <summary>Positions count from its start and go round. Without one they are those of the branch.</summary>
    public Track? track;
    public int branchesMask = -1;
    public bool alwaysUpdate = true;
    /// <summary>Takes the place of the body that carries the object.</summary>
    public bool useRigidbodyPosition;
    /// <summary>Takes the place of this one instead.</summary>
    public SceneObject? anchor;

    /// <summary>Like the position, it stays what it last was while the object is beside the track.</summary>
    public TrackBranch? TrackBranch { get; private set; }
    public float TrackPosition { get; private set; }

    public bool IsOnToken => Token != null;
    public bool IsOnTrack => TrackBranch != null;
    public Token? Token => lastTokenHit.token;
    public float Longitudinal => lastTokenHit.longitudinal;
    public float Trasversal => lastTokenHit.trasversal;
    public Vector3 TokenPosition => lastTokenHit.position;
    public Vector3 TokenTangent => lastTokenHit.tangent;

    protected override void WhenStarted() => UpdateTrackData();

    protected override void EachFrame()
    {
        if (alwaysUpdate) UpdateTrackData();
    }

    public void ForceUpdate() => UpdateTrackData();
    public void ResetData() => (TrackBranch, TrackPosition, lastTokenHit) = (null, 0, default);

    public void UpdateTrackData()
    {
        var measured = anchor ?? (useRigidbodyPosition ? Owner.GetAbove<RigidBody>().Needed().Owner : Owner);
        if (!TokensManager.Instance.GetToken(measured.Position, out lastTokenHit, Token, branchMask: branchesMask)) return;
        if (Token!.TrackBranch is not { } branch) return;
        var position = branch.GetTrackPosition(Token, Longitudinal);
        (TrackBranch, TrackPosition) = (branch, track?.Wrap(position - track.GetStartOffset()) ?? position);
    }
}
