/*
 * Makes the emblems' portraits and maps each artifact type to its picture. An emblem is built from
 * back to front: a plate in the rim's colour, a smaller one in the field's, then the design from
 * Arms. Of holds the settings that emblems and runes share, so a change there alters both.
 */
using Engine;
using Workshop;
using static Wyrmbinder.Artifact;

namespace Content;

/// <summary>The pictures of all artifacts, and those of the emblems among them.</summary>
public static class ArtifactPictures
{
    public static readonly Portrait
        Wall = Emblem("wall", Arms.Wall), Wolf = Emblem("wolf", Arms.Wolf), Healing = Emblem("healing", Arms.Healing),
        Kelmar = Emblem("kelmar", Arms.Kelmar), Frisel = Emblem("frisel", Arms.Frisel), Oak = Emblem("oak", Arms.Oak), Castle = Emblem("castle", Arms.Castle);

    /// <summary>
    /// Builds a new dictionary at each call. A new artifact type needs its own line here.
    /// </summary>
    public static Dictionary<ArtifactTypes, SpriteName> ByType() => new()
    {
        [ArtifactTypes.AmuletOfWisdom] = AmuletPictures.Wisdom,
        [ArtifactTypes.AmuletOfLife] = AmuletPictures.Life,
        [ArtifactTypes.AmuletOfGold] = AmuletPictures.Gold,
        [ArtifactTypes.AmuletOfRestoration] = AmuletPictures.Restoration,
        [ArtifactTypes.AmuletOfTheHealer] = AmuletPictures.Healer,
        [ArtifactTypes.AmuletOfTheExplorer] = AmuletPictures.Explorer,
        [ArtifactTypes.AmuletOfIron] = AmuletPictures.Iron,
        [ArtifactTypes.RuneOfFire] = RunePictures.Fire,
        [ArtifactTypes.RuneOfIce] = RunePictures.Ice,
        [ArtifactTypes.RuneOfLeech] = RunePictures.Leech,
        [ArtifactTypes.RuneOfTheFighter] = RunePictures.Fighter,
        [ArtifactTypes.RuneOfTheFencer] = RunePictures.Fencer,
        [ArtifactTypes.EmblemOfTheWall] = Wall,
        [ArtifactTypes.EmblemOfTheWolf] = Wolf,
        [ArtifactTypes.EmblemOfHealing] = Healing,
        [ArtifactTypes.EmblemOfKelmar] = Kelmar,
        [ArtifactTypes.EmblemOfFrisel] = Frisel,
        [ArtifactTypes.EmblemOfTheOak] = Oak,
        [ArtifactTypes.EmblemOfTheCastle] = Castle,
    };

    /// <summary>Seen from the front as the <see cref="Icons"/>, and one unit high.</summary>
    internal static Portrait Of(string name, Action<Sculptor> describe) => new(name, describe)
    {
        IsFlat = true, Height = 2, Pixels = (288, 288), ShownAt = 100, Sheet = new("equipment"),
    };

    static Portrait Emblem(string name, Arms arms) => Of("emblem-" + name, s =>
    {
        // The front is towards negative z. With a half depth of 0.1 the rim's face lies at 0, the
        // field's at -0.08, and the design's middle at -0.1, so each stands before the last.
        Plate(0.78f, 0.1f, arms.Rim, shine: 0.7f);
        Plate(0.67f, 0.02f, arms.Field, shine: 0.15f);
        s.Detail(0.01f, () => arms.Design(Embosser.Facing(s, y: 0.08f, z: -0.1f, size: 0.6f)));

        // Straight above, and pointed below.
        void Plate(float half, float z, Colour colour, float shine) => s.Detail(0.01f, () =>
        {
            s.Box("root", new(0, -0.06f, z), new(half, half + 0.14f, 0.1f), 0.08f, colour).Hard().Shining(shine);
            // Two big slanted boxes cut away the lower corners. The offsets 0.67 and 0.76 are
            // about the sine and cosine of 42 degrees, so the cuts meet near x = 0: for a half of
            // 0.78 at about y = -0.99, close to the plate's lower end at -0.98.
            s.BothSides((_, x) => s.Box("root", new(x * 0.67f, -half * 1.25f - 0.76f, 0), new(2, 1, 1), 0, colour).Turned(0, 0, x * 42).Carving().Soft(0.1f));
        });
    });
}
