using System.Numerics;

namespace Engine;

/// <summary>Shows a model where its object is.</summary>
public sealed partial class ModelView : Component
{
    internal static readonly List<ModelView> All = [];
    /// <summary>Those of them that moved lately, as of this picture.</summary>
    internal static readonly List<ModelView> Moving = [];

    Material? own;

    public ModelView() { }
    public ModelView(ModelName model) => Model = model;

    public ModelName? Model { get; set; }
    /// <summary>Multiplies the model's colours; an alpha below 1 lets the things behind it shine through.</summary>
    public Colour Tint { get; set; } = Colour.White;
    public bool CastsShadow { get; set; } = true;
    /// <summary>The player looks for it, so it is drawn as exactly as a figure is.</summary>
    public bool IsLookedAt { get; set; }
    /// <summary>Towards so many metres from the camera it shrinks away, and right before it too. For what is small and many.</summary>
    public float SeenWithin { get; set; } = float.PositiveInfinity;
    /// <summary>For the ground of a world: what lies behind its hills is not drawn.</summary>
    public bool HidesWhatIsBehind { get; set; }
    /// <summary>It is promised to stay where it is, as what has light baked onto it must.</summary>
    public bool IsStatic { get; set; }
    /// <summary>Which set of atlases its baked light is in; -1 for none.</summary>
    public int LightmapIndex { get; set; } = -1;

    /// <summary>
    /// The scale (x, y) and offset (z, w) that lead from its lightmap coordinates into the atlas. It is a value of its own material.
    /// </summary>
    public Vector4 LightmapPlace
    {
        get => SharedMaterial.Get("lightmapPlace");
        set => Material.Set("lightmapPlace", value);
    }

    /// <summary>What all models with this material have in common: setting a value of it changes them all.</summary>
    public Material SharedMaterial { get; set; } = Material.Plain;

    /// <summary>A copy of the material for this model alone, made when it is first asked for.</summary>
    public Material Material => own == SharedMaterial ? own : SharedMaterial = own = SharedMaterial.Copy();

    /// <summary>The box around it in the world.</summary>
    public (Vector3 Min, Vector3 Max) Bounds
    {
        get
        {
            var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (var piece in Model == null ? [] : Models.Pieces(Model))
                for (var i = 0; i < 8; i++)
                {
                    var (a, b) = piece.Bounds;
                    var corner = Owner.PointToWorld(new((i & 1) == 0 ? a.X : b.X, (i & 2) == 0 ? a.Y : b.Y, (i & 4) == 0 ? a.Z : b.Z));
                    (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner));
                }
            return min.X > max.X ? (Owner.Position, Owner.Position) : (min, max);
        }
    }

    /// <summary>For each bone, the way from the model as sculpted to the model as posed. Whoever animates the figure fills it.</summary>
    internal Matrix4x4[]? Pose { get; set; }

    /// <summary>What the drawing knows of it.</summary>
    internal Seen Seen { get; } = new();

    protected internal override void WhenEnabled()
    {
        Seen.Index = All.Count;
        All.Add(this);
    }

    protected internal override void WhenDisabled()
    {
        // The last one takes its place: objects far from the player are switched all the time, and nobody needs an order.
        All[Seen.Index] = All[^1];
        All[Seen.Index].Seen.Index = Seen.Index;
        All.RemoveAt(All.Count - 1);
        Seen.Leave();
    }
}
