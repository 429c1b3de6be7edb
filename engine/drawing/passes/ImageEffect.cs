namespace Engine;

/// <summary>What a camera keeps beside its picture, for its effects to read.</summary>
public enum Kept { Nothing, Depth, DepthAndNormals }

/// <summary>Beside a camera: changes its picture before it is shown. Several follow each other in the order of their object.</summary>
public abstract class ImageEffect : Component
{
    static readonly Finish normals = new("normals", "m.colour = m.normal * 0.5 + 0.5;") { LightsItself = true };

    /// <summary>Has to cover all of the destination.</summary>
    protected abstract void Apply(Camera camera, Canvas source, Canvas destination);

    internal static bool AreOn(Camera camera)
    {
        for (var i = 0; i < camera.Owner.Components.Count; i++)
            if (camera.Owner.Components[i] is ImageEffect { IsOn: true }) return true;
        return false;
    }

    /// <summary>The camera's picture after all its effects, on a borrowed canvas.</summary>
    internal static Canvas Draw(Camera camera, int width, int height)
    {
        var facing = camera.Keeps == Kept.DepthAndNormals ? Canvas.Borrow(width, height) : null;
        if (facing != null)
        {
            (var own, camera.Replacement) = (camera.Replacement, normals);
            camera.DrawOn(facing);
            camera.Replacement = own;
        }
        var first = Canvas.Borrow(width, height);
        camera.DrawOn(first);
        Material.Everywhere.Set("depthMap", camera.Keeps == Kept.Nothing ? null : first.Depth);
        Material.Everywhere.Set("normalMap", facing);
        Material.Everywhere.Set("nearShare", camera.FlatHalfHeight > 0 ? -1 : camera.Near / camera.Far);

        var picture = first;
        for (var i = 0; i < camera.Owner.Components.Count; i++)
        {
            if (camera.Owner.Components[i] is not ImageEffect { IsOn: true } effect) continue;
            var next = Canvas.Borrow(width, height);
            effect.Apply(camera, picture, next);
            // The first holds the depth for all.
            if (picture != first) picture.GiveBack();
            picture = next;
        }
        first.GiveBack();
        facing?.GiveBack();
        return picture;
    }
}
