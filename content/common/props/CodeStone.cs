/*
 * Sets up a stone that shows the code for an artifact. For builds the object and gives one
 * TextView both to the component and to the Code child. The text is filled in when WhenStarted
 * looks up the code by the artifact's name and fits it to the stone.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>A standing stone with the picture of an artifact, and below it the code that unlocks it, whatever the settings say that is.</summary>
public sealed class CodeStone : Component
{
    /// <summary>
    /// The slab's front is at z 0.22, so the picture and the digits at 0.24 are just clear of it.
    /// </summary>
    const float Face = 0.24f;

    public static readonly Sculpt Stone = new("code-stone", cell: 0.03f, triangles: 700, s =>
    {
        Colour rock = 0x343C50;
        s.Box("root", new(0, 0.7f, 0), new(0.68f, 0.9f, 0.22f), 0.16f, rock).Soft(0.1f);
        s.Limb("root", new(-0.12f, 1.4f, 0), new(-0.34f, 2.35f, 0), 0.56f, 0.16f, rock).Squashed(1, 1, 0.38f).Soft(0.1f);
        s.Limb("root", new(0.42f, 1.1f, -0.05f), new(0.56f, 1.85f, -0.05f), 0.34f, 0.13f, 0x444C60).Squashed(1, 1, 0.55f).Soft(0.05f);
        s.Limb("root", new(-0.66f, 0.2f, -0.08f), new(-0.8f, 1.05f, -0.1f), 0.3f, 0.13f, 0x444C60).Soft(0.05f);
        // The hollow behind the digits begins at 0.33 - 0.14 = 0.19, so it goes 0.03 deep into the
        // slab.
        s.Box("root", new(0, 0.66f, Face + 0.09f), new(0.54f, 0.24f, 0.14f), 0.06f, 0x10141E).Carving().Hard();
        foreach (var (x, z, size) in ((float, float, float)[])[(-0.72f, 0.2f, 0.26f), (0.75f, 0.1f, 0.32f), (0.42f, 0.36f, 0.16f)])
            s.Ball("root", new(x, 0.04f, z), size, 0x505870).Squashed(1, 0.8f, 1).Soft(0.04f);
    });

    public Artifact.ArtifactTypes Unlocks;
    public TextView? Digits;

    /// <summary>It is read from where its yaw points.</summary>
    public static SceneObject For(Artifact.ArtifactTypes artifact, Vector3 at, float yaw)
    {
        var digits = new TextView { Font = Font.Bold, Size = 0.38f, Anchor = TextAnchor.MiddleCentre, Colour = 0x9CF8E4 };
        return new($"CodeStone({artifact})", at, yaw)
        {
            new CodeStone { Unlocks = artifact, Digits = digits }, new ModelView(Stone),
            new BoxCollider { Size = new(1.4f, 2, 0.5f), Centre = new(0, 1, 0) },
            new SceneObject("Picture", at: new(0, 1.36f, Face), yaw: 180, scale: new(0.8f)) { new SpriteView(ArtifactPictures.ByType()[artifact]) },
            new SceneObject("Code", at: new(0, 0.66f, Face), yaw: 180) { digits },
            new SceneObject("Glimmer", at: new(0, 0.4f, 0.2f)) { EffectKit.Motes(0x40F0D0, rate: 5, width: 1.3f, speed: 0.6f) },
        };
    }

    protected override void WhenStarted()
    {
        Digits!.Text = UISecretCodesMenu.CodeOf($"{Unlocks}");
        // The width can only be measured once the text is set. Long codes shrink and short ones
        // keep their size: a width of 1.25 gives 0.38 * 0.8 = 0.304. The hollow is 1.08 wide, so a
        // width of 1 fits.
        Digits.Size *= MathF.Min(1, 1 / Digits.Area.Width);
    }
}
