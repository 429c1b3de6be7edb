using System.Numerics;
using Engine;

namespace Content;

/// <summary>What the hero carries on his back: an empty scabbard, and in a peaceful scene all his arms.</summary>
static class OnHisBack
{
    static readonly Vector3 slung = new(62, -90, 0);

    public static SceneObject Create() => new("chest")
    {
        new OnBone("chest"),
        Scabbard(),
        new SceneObject("Arms", active: false)
        {
            Scabbard(),
            new SceneObject("Sword", at: Hilt, angles: slung) { new ModelView(Weapons.Sword), new SameAs { Other = "handR/Sword" } },
            new SceneObject("Shield", at: new(0, 0.02f, -0.175f), yaw: -90) { new ModelView(Weapons.Shield), new SameAs { Other = "foreL/Shield" } },
        },
    };

    static Vector3 Hilt => new(0.22f, 0.27f, -0.145f);

    static SceneObject Scabbard() => new("Scabbard", at: Hilt, angles: slung) { new ModelView(Weapons.Scabbard) };

    /// <summary>Runes and emblems change what he has in his hands.</summary>
    sealed class SameAs : Component
    {
        public required string Other;

        protected override void WhenEnabled() => Get<ModelView>()!.Model = Owner.GetAbove<Animator>()?.Owner.Child(Other)?.Get<ModelView>()?.Model ?? Get<ModelView>()!.Model;
    }
}
