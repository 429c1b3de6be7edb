/*
 * Keeps an object's place relative to its parent and works out its world matrix and rotation only
 * when they are read. A changed local value calls MarkMoved, which flags the object and what is
 * below it; the next read goes through Refresh, which brings the parents up to date as well. World
 * setters convert to local values, so the local fields stay the only source.
 */
using System.Numerics;

namespace Engine;

// Where an object is. x points right, y up, z forward; angles are degrees.
public sealed partial class SceneObject
{
    Vector3 localPosition, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 toWorld = Matrix4x4.Identity;
    Quaternion worldRotation = Quaternion.Identity;
    bool moved = true;
    int version;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set { if (localPosition != value) { localPosition = value; MarkMoved(); } }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set { if (localRotation != value) { localRotation = value; MarkMoved(); } }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set { if (localScale != value) { localScale = value; MarkMoved(); } }
    }

    /// <summary>Pitch, yaw and roll, each from 0 to 360 when read.</summary>
    public Vector3 LocalAngles
    {
        get => Angles.Of(LocalRotation);
        set => LocalRotation = Angles.Rotation(value);
    }

    public Vector3 Angle
    {
        get => Angles.Of(Rotation);
        set => Rotation = Angles.Rotation(value);
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = parent == null ? value : parent.PointToLocal(value);
    }

    public Quaternion Rotation
    {
        get { Refresh(); return worldRotation; }
        // Takes the parent's turn out: below a parent turned by 90 degrees, 120 around the same
        // axis is stored as 30.
        set => LocalRotation = parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(parent.Rotation) * value);
    }

    /// <summary>The size in the world, of all parents together.</summary>
    public Vector3 Scale => parent == null ? localScale : localScale * parent.Scale;

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Matrix4x4 ToWorld { get { Refresh(); return toWorld; } }

    /// <summary>Another number whenever the object or a parent has moved. Each reader remembers the last one it saw.</summary>
    public int PlaceVersion { get { Refresh(); return version; } }

    public Vector3 PointToWorld(Vector3 point) => Vector3.Transform(point, ToWorld);
    /// <summary>
    /// With a scale of 0 on an axis there is no inverse, and the point comes back unchanged.
    /// </summary>
    public Vector3 PointToLocal(Vector3 point) =>
        Vector3.Transform(point, Matrix4x4.Invert(ToWorld, out var back) ? back : Matrix4x4.Identity);
    /// <summary>
    /// Only turns, so unlike a point, a direction is neither scaled nor shifted.
    /// </summary>
    public Vector3 DirectionToWorld(Vector3 direction) => Vector3.Transform(direction, Rotation);

    public void LookAt(Vector3 point) => LookAt(point, Vector3.UnitY);

    public void LookAt(Vector3 point, Vector3 up)
    {
        var direction = point - Position;
        // Nearer than 0.00001 there is no usable direction, and the rotation stays.
        if (direction.LengthSquared() > 1e-10f) Rotation = Angles.Look(direction, up);
    }

    /// <summary>Turns around one of the object's own axes.</summary>
    public void Turn(Vector3 axis, float degrees) => LocalRotation = Quaternion.Normalize(localRotation * Angles.About(axis, degrees));

    public void TurnAround(Vector3 point, Vector3 axis, float degrees)
    {
        // Turning by 180 degrees around Y through the origin takes (2, 0, 0) to (-2, 0, 0).
        var turn = Angles.About(axis, degrees);
        (Position, Rotation) = (point + Vector3.Transform(Position - point, turn), turn * Rotation);
    }

    /// <summary>Physics sets this to hear once that the object moved.</summary>
    internal bool TellsPhysics;

    void MarkMoved()
    {
        // Refresh also refreshes the parents, so nothing up to date hangs below something flagged.
        // Everything below is flagged already, and the walk can stop here.
        if (moved) return;
        moved = true;
        if (TellsPhysics)
        {
            // Cleared before the call: Physics has to set it again to hear of a later move.
            TellsPhysics = false;
            Physics.NoteMoved(this);
        }
        foreach (var child in children) child.MarkMoved();
    }

    void Refresh()
    {
        if (!moved) return;
        moved = false;
        version++;
        // The left factor acts first: scale, rotation, position, then the parent's matrix.
        toWorld = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        toWorld.Translation = localPosition;
        worldRotation = localRotation;
        if (parent == null) return;
        // Reading ToWorld refreshes the parent, so this must come before its worldRotation field
        // is used.
        toWorld *= parent.ToWorld;
        worldRotation = Quaternion.Normalize(parent.worldRotation * localRotation);
    }
}
