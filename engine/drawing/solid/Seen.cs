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
        public float Radius, Size;
    }

    const int FramesToRest = 60, MostBones = 64;

    ModelName? model;
    Material? material;
    int place = int.MinValue;
    long movedIn = -FramesToRest, posedIn = -1;
    Vector4[] bones = [];

    /// <summary>Where it is in the list of all.</summary>
    public int Index;
    public Piece[] Pieces { get; private set; } = [];
    public Instance Place;
    /// <summary>Moves or was moved lately; the rest of the world stands still and has its shadows drawn once.</summary>
    public bool Moves { get; private set; }

    /// <summary>Looks at the object again, once a frame.</summary>
    public void Refresh(ModelView view)
    {
        if (view.Model != model || view.SharedMaterial != material) Replace(view);
        var now = view.Owner.PlaceVersion;
        if (now != place)
        {
            if (place != int.MinValue) movedIn = Frame.Number;
            place = now;
            var toWorld = view.Owner.ToWorld;
            Place = new(toWorld);
            var size = MathF.Sqrt(Math.Max(new Vector3(toWorld.M11, toWorld.M12, toWorld.M13).LengthSquared(),
                Math.Max(new Vector3(toWorld.M21, toWorld.M22, toWorld.M23).LengthSquared(), new Vector3(toWorld.M31, toWorld.M32, toWorld.M33).LengthSquared())));
            foreach (ref var piece in Pieces.AsSpan())
                (piece.Centre, piece.Radius, piece.Size) = (Vector3.Transform(piece.Batch.Centre, toWorld), piece.Batch.Radius * size, size);
        }
        Place.Tint = view.Tint;

        var moves = view.Pose != null || Frame.Number - movedIn < FramesToRest;
        if (moves == Moves) return;
        Moves = moves;
        Shadows.Forget();
    }

    void Replace(ModelView view)
    {
        (model, material, place) = (view.Model, view.SharedMaterial, int.MinValue);
        Pieces = model == null ? [] : [.. Models.Pieces(model).Select(m => new Piece { Batch = material.BatchOf(m) })];
        Shadows.Forget();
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
