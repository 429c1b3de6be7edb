using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The quest book, shut and open, the chest of the daily quests, and what else the notices show.</summary>
public static class QuestPictures
{
    static readonly Colour leather = 0xA8392E, paper = 0xF4E9CF, ink = 0x7A5A38, gold = 0xE8B040, wood = 0x96592E;

    public static readonly Portrait Book = Picture("quest-book", yaw: 200, pitch: 8, static s =>
    {
        foreach (var z in (float[])[-0.16f, 0.16f]) s.Box("root", new(0, 0, z), new(0.52f, 0.68f, 0.045f), 0.04f, leather).Hard().Shining(0.3f);
        s.Limb("root", new(-0.48f, -0.52f, 0), new(-0.48f, 0.52f, 0), 0.2f, 0.2f, leather).Hard().Shining(0.3f);
        s.Box("root", default, new(0.47f, 0.62f, 0.13f), 0.02f, paper).Hard();
        s.Limb("root", new(0.04f, 0.38f, -0.21f), new(0.04f, -0.04f, -0.21f), 0.12f, 0.07f, gold).Hard().Shining();
        s.Ball("root", new(0.04f, -0.32f, -0.2f), 0.1f, gold).Hard().Shining();
    });

    public static readonly Portrait OpenBook = Picture("quest-book-open", yaw: 180, pitch: 0, static s =>
    {
        s.Box("root", new(0, -0.03f, 0.16f), new(0.84f, 0.58f, 0.04f), 0.04f, leather).Hard().Shining(0.3f);
        s.BothSides((_, side) =>
        {
            s.Box("root", new(0.39f * side, 0, 0), new(0.37f, 0.52f, 0.07f), 0.06f, paper).Turned(0, 12 * side, 0).Hard();
            foreach (var y in (float[])[0.26f, 0, -0.26f]) s.Limb("root", new(0.18f * side, y, -0.12f), new(0.6f * side, y, -0.12f), 0.04f, 0.04f, ink).Hard();
        });
    });

    public static readonly Portrait ShutChest = Picture("daily-chest", yaw: 205, pitch: 18, static s => Chest(s, isOpen: false));
    public static readonly Portrait OpenChest = Picture("daily-chest-open", yaw: 205, pitch: 18, static s => Chest(s, isOpen: true));

    public static readonly Portrait Tick = Picture("daily-tick", yaw: 180, pitch: 0, static s =>
    {
        s.Limb("root", new(-0.62f, 0, 0), new(-0.2f, -0.5f, 0), 0.16f, 0.2f, 0x3FAE52).Soft(0.02f).Shining(0.4f);
        s.Limb("root", new(-0.2f, -0.5f, 0), new(0.66f, 0.6f, 0), 0.2f, 0.12f, 0x3FAE52).Soft(0.02f).Shining(0.4f);
    });

    public static readonly Portrait Hourglass = Picture("hourglass", yaw: 180, pitch: 0, static s =>
    {
        foreach (var end in (float[])[-1, 1])
        {
            s.Limb("root", default, new(0, 0.42f * end, 0), 0.08f, 0.36f, end < 0 ? gold : 0xCFE6F4).Soft(0.03f).Shining();
            s.Limb("root", new(-0.44f, 0.74f * end, 0), new(0.44f, 0.74f * end, 0), 0.12f, 0.12f, wood).Hard();
        }
    });

    static void Chest(Sculptor s, bool isOpen)
    {
        s.Box("root", new(0, -0.36f, 0), new(0.66f, 0.3f, 0.42f), 0.05f, wood).Hard();
        var (lid, tilt) = isOpen ? (new Vector3(0, 0.36f, 0.5f), 75) : (new Vector3(0, 0.14f, 0), 0);
        s.Box("root", lid, new(0.69f, 0.2f, 0.45f), 0.17f, wood).Turned(tilt, 0, 0).Hard();
        s.BothSides((_, side) =>
        {
            s.Box("root", new(0.42f * side, -0.36f, 0), new(0.08f, 0.33f, 0.45f), 0.05f, gold).Hard().Shining();
            s.Box("root", lid with { X = 0.42f * side }, new(0.08f, 0.23f, 0.48f), 0.07f, gold).Turned(tilt, 0, 0).Hard().Shining();
        });
        if (isOpen) s.Box("root", new(0, -0.05f, 0), new(0.56f, 0.04f, 0.32f), 0.02f, 0x1E1008).Hard();
        else s.Gem("root", new(0, -0.08f, -0.46f), 0.19f, 0x2FB4E0).Hard().Shining().Glowing(0.2f);
    }

    static Portrait Picture(string name, float yaw, float pitch, Action<Sculptor> describe) =>
        new(name, describe) { Yaw = yaw, Pitch = pitch, Middle = default(Vector3), Height = 2, ShownAt = 72 };
}
