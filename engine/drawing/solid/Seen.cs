using System.Numerics;

namespace Engine;

/// <summary>What the drawing keeps of a model in the scene from frame to frame.</summary>
sealed class Seen
{
    /// <summary>A model in its place: the whole, or one tile of a ground.</summary>
    public struct Piece
    {
        public Batch Batch;
        public Vector3 Centre;
        /// <summary>Half of the box around it, along the axes of the world.</summary>
        public Vector3 Half;
        public float Radius, Size;
    }

    const int FramesToRest = 60, MostBones = 64;

    ModelName? name;
    Model? model;
    Material? material;
    int place = int.MinValue, shape;
    long movedIn = -FramesToRest, posedIn = -1;
    Vector4[] bones = [];
    // The layer on which it is in the map of still shadows, if it is.
    int? castsOn;
    Hills? hills;

    /// <summary>Where it is in the list of all.</summary>
    public int Index;
    public Piece[] Pieces { get; private set; } = [];
    public Instance Place;
    public Tracks.Foot[] Feet = [];
    /// <summary>Moves or was moved lately; the rest of the world stands still and has its shadows drawn once.</summary>
    public bool Moves { get; private set; }

    /// <summary>Looks at the object again, once a frame.</summary>
    public void Refresh(ModelView view)
    {
        if (view.Model != name || view.SharedMaterial != material) Replace(view);
        var now = view.Owner.PlaceVersion;
        if (now != place || (model != null && model.Version != shape))
        {
            if (place != int.MinValue && !view.IsStatic) movedIn = Frame.Number;
            (place, shape) = (now, model?.Version ?? 0);
            Put(view.Owner.ToWorld);
        }
        Place.Tint = view.Tint;
        Moves = view.Pose != null || Frame.Number - movedIn < FramesToRest;
        Cast(!Moves && view.CastsShadow ? view.Owner.Layer : null);
    }

    /// <summary>Its still shadow goes from where it was.</summary>
    public void Leave() => Cast(null);

    /// <summary>What it hides, if it is a ground.</summary>
    public Hills? AsHills(ModelView view) =>
        Moves || Pieces.Length == 0 ? null : hills ??= new(Pieces.Select(static piece => piece.Batch.Model), view.Owner.ToWorld);

    void Cast(int? layer)
    {
        if (layer == castsOn) return;
        castsOn = layer;
        foreach (ref readonly var piece in Pieces.AsSpan()) Shadows.Forget(piece.Centre, piece.Radius);
    }

    void Put(in Matrix4x4 toWorld)
    {
        Leave();
        (Place, hills) = (new(toWorld), null);
        var size = MathF.Sqrt(Math.Max(toWorld.X.LengthSquared(), Math.Max(toWorld.Y.LengthSquared(), toWorld.Z.LengthSquared())));
        foreach (ref var piece in Pieces.AsSpan())
        {
            var half = piece.Batch.Half;
            (piece.Centre, piece.Radius, piece.Size) = (Vector3.Transform(piece.Batch.Centre, toWorld), half.Length() * size, size);
            piece.Half = HalfIn(toWorld, half);
        }
    }

    /// <summary>Half of the box around a box that was turned, along the axes of the world.</summary>
    public static Vector3 HalfIn(in Matrix4x4 toWorld, Vector3 half) =>
        Vector4.Abs(toWorld.X).AsVector3() * half.X + Vector4.Abs(toWorld.Y).AsVector3() * half.Y
            + Vector4.Abs(toWorld.Z).AsVector3() * half.Z;

    void Replace(ModelView view)
    {
        Leave();
        (name, material, place) = (view.Model, view.SharedMaterial, int.MinValue);
        var models = name == null ? [] : Models.Pieces(name);
        if (Pieces.Length != models.Length) Pieces = new Piece[models.Length];
        for (var i = 0; i < models.Length; i++) Pieces[i] = new() { Batch = material.BatchOf(models[i]) };
        model = models.Length == 1 ? models[0] : null;
    }

    /// <summary>Three rows for each bone, from the model as sculpted to the world as posed.</summary>
    public ReadOnlySpan<Vector4> Bones(ModelView view)
    {
        var pose = view.Pose!;
        var count = Math.Min(pose.Length, MostBones);
        if (posedIn == Frame.Number) return bones.AsSpan(0, count * 3);
        posedIn = Frame.Number;
        if (bones.Length < count * 3) bones = new Vector4[count * 3];
        var toWorld = view.Owner.ToWorld;
        for (var i = 0; i < count; i++)
        {
            var bone = new Instance(pose[i] * toWorld);
            (bones[i * 3], bones[i * 3 + 1], bones[i * 3 + 2]) = (bone.X, bone.Y, bone.Z);
        }
        return bones.AsSpan(0, count * 3);
    }
}
