using Workshop;
using static Wyrmbinder.Dialog;

namespace Content;

// His face when he talks.
public static partial class Jory
{
    public static Features Features => new(skin, Iris: 0x2F66A0, Brows: hair);

    /// <summary>All of him that a portrait shows.</summary>
    public static void Bust(Sculptor s, DialogMoodTypes? mood)
    {
        build.Bones(s);
        s.Bone("cloth", "chest", new(0, 1.25f, -0.1f));
        Body(s);
        Arms(s);
        Skull(s);
        Features.Show(s, mood);
        Hair(s);
    }
}
