using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>The shape of a <see cref="Token"/>.</summary>
public enum TokenType { Rect, Curve }

/// <summary>A place on a <see cref="Token"/>, in the world and in the token's own measures.</summary>
public readonly record struct TokenHit(Token? token, Vector3 position, Vector3 tangent, float longitudinal, float trasversal);

/// <summary>
/// A piece of track that begins at its object and leads along z: straight, or an arc. On it, "longitudinal" goes from 0 at its
/// start to 1 at its end, and "trasversal" from -1 at its left edge to 1 at its right.
/// </summary>
public sealed partial class Token : IntrusiveListNode<Token>
{
    static int uniqueIdCounter;

    Matrix4x4 matWorld = Matrix4x4.Identity, matInvWorld = Matrix4x4.Identity;
    Box bounds;

    public TokenType type;
    public float lengthOrRadius, width;
    /// <summary>In degrees.</summary>
    public float arcAngle;
    /// <summary>1 turns left, -1 right.</summary>
    public float curveDir;
    public List<Token> prevLinks = [], nextLinks = [];

    public int UniqueId { get; } = uniqueIdCounter++;

    public TrackBranch? TrackBranch { get; private set; }
    public int TrackBranchIndex { get; private set; } = -1;
    public bool IsTrackToken => TrackBranchIndex != -1;

    /// <summary>What an arc turns around.</summary>
    public Vector3 Center => Vector3.Transform(Pivot, matWorld);
    public Vector3 Normal => matWorld.GetYAxis();

    public float Length
    {
        get => type == TokenType.Rect ? lengthOrRadius : float.DegreesToRadians(arcAngle) * lengthOrRadius;
        set
        {
            if (type == TokenType.Rect) lengthOrRadius = value;
            else arcAngle = float.RadiansToDegrees(value / lengthOrRadius);
        }
    }

    Vector3 Pivot => new(-curveDir * lengthOrRadius, 0, 0);

    protected override void WhenCreated() => RecalculateBounds();
    protected override void WhenEnabled() => TokensManager.IfAny?.AddToken(this);
    protected override void WhenDisabled() => TokensManager.IfAny?.RemoveToken(this);

    public void LinkToTrack(TrackBranch branch, int index) => (TrackBranch, TrackBranchIndex) = (branch, index);
    public void RemoveFromTrack() => (TrackBranch, TrackBranchIndex) = (null, -1);

    /// <summary>Has to be called after its object was moved.</summary>
    public void OnMove()
    {
        (matWorld, matInvWorld) = (Owner.ToWorld, Owner.ToWorld.GetFastInverse());
        bounds = ComputeWorldBounds();
    }

    /// <summary>Has to be called after its shape was changed.</summary>
    public void RecalculateBounds()
    {
        OnMove();
        var local = ComputeLocalBounds();
        if (Get<BoxCollider>() is { } box) (box.Centre, box.Size) = (local.Centre, 2 * local.Extents);
    }

    public void TokenToWorld(float longitudinal, float trasversal, out Vector3 pos, out Vector3 tang)
    {
        var (point, ahead) = At(longitudinal, trasversal);
        (pos, tang) = (Vector3.Transform(point, matWorld), Vector3.TransformNormal(ahead, matWorld));
    }

    public void WorldToToken(Vector3 worldPos, out float longitudinal, out float trasversal) =>
        WorldToToken(worldPos, Vector3.UnitY, out longitudinal, out trasversal);

    /// <summary>Where on the piece something stands that is above or below it. Beside the piece the measures go on.</summary>
    public void WorldToToken(Vector3 worldPos, Vector3 worldUp, out float longitudinal, out float trasversal)
    {
        var onPlane = worldPos + worldUp * Vector3.Dot(matWorld.Translation - worldPos, Normal) / Vector3.Dot(Normal, worldUp);
        var point = Vector3.Transform(onPlane, matInvWorld) with { Y = 0 };
        if (type == TokenType.Rect)
        {
            (longitudinal, trasversal) = (point.Z / lengthOrRadius, 2 * point.X / width);
            return;
        }
        // Counted from the middle of the arc, so that also one of more than half a turn has one answer.
        var spoke = point - Pivot;
        var turned = float.RadiansToDegrees(MathF.Atan2(spoke.Z, curveDir * spoke.X));
        longitudinal = 0.5f + float.Ieee754Remainder(turned - arcAngle / 2, 360) / arcAngle;
        trasversal = curveDir * 2 * (spoke.Length() - lengthOrRadius) / width;
    }

    public Box GetWorldBounds() => bounds;
    public Box ComputeWorldBounds() => BoundsIn(matWorld);
    public Box ComputeLocalBounds() => BoundsIn(Matrix4x4.Identity);

    (Vector3 Point, Vector3 Ahead) At(float longitudinal, float trasversal)
    {
        var across = new Vector3(width * trasversal / 2, 0, 0);
        if (type == TokenType.Rect) return (across with { Z = lengthOrRadius * longitudinal }, Vector3.UnitZ);
        var turn = Angles.Turn(-arcAngle * curveDir * longitudinal);
        return (Pivot + Vector3.Transform(across - Pivot, turn), Vector3.Transform(Vector3.UnitZ, turn));
    }

    // An arc bulges most at its ends, and wherever it runs along an axis of that space.
    Box BoundsIn(Matrix4x4 space)
    {
        var heading = curveDir * float.RadiansToDegrees(MathF.Atan2(space.M31, space.M33));
        var (min, max, first) = (new Vector3(float.MaxValue), new Vector3(float.MinValue), (heading + 360) % 90);
        for (var quarter = -1; quarter <= 4; quarter++)
            for (var edge = -1; edge <= 1; edge += 2)
            {
                var along = type == TokenType.Rect ? quarter : (first + 90 * quarter) / arcAngle;
                var point = Vector3.Transform(At(Math.Clamp(along, 0, 1), edge).Point, space) with { Y = 0 };
                (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
            }
        return Box.Between(min, max);
    }
}
