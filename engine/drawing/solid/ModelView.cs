using System.Numerics;

namespace Engine;

/// <summary>Shows a model where its object is.</summary>
public sealed class ModelView : Component
{
    internal static readonly List<ModelView> All = [];

    public ModelView() { }
    public ModelView(ModelName model) => Model = model;

    public ModelName? Model { get; set; }
    public Colour Tint { get; set; } = Colour.White;
    public bool CastsShadow { get; set; } = true;

    /// <summary>For each bone, the way from the model as sculpted to the model as posed. Whoever animates the figure fills it.</summary>
    internal Matrix4x4[]? Pose { get; set; }

    protected internal override void WhenEnabled() => All.Add(this);
    protected internal override void WhenDisabled() => All.Remove(this);
}
