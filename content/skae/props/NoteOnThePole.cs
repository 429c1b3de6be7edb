using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>"Moved, no address", for bats. Ysolde has put it there with an arrow.</summary>
static class NoteOnThePole
{
    /// <summary>Who looks at it looks at a place before the pole.</summary>
    const float Before = 0.6f;
    const float High = 1.75f, Bark = 0.26f;

    public static readonly Sculpt Model = new("note-on-the-pole", cell: 0.012f, triangles: 160, s =>
    {
        s.Box("root", default, new(0.2f, 0.25f, 0.012f), 0.008f, 0xF2E6C8).Turned(0, 0, 5).Hard();
        for (var line = 0; line < 4; line++)
            s.Box("root", new(line == 3 ? -0.05f : 0, 0.13f - 0.08f * line, 0.012f), new(line == 3 ? 0.08f : 0.14f, 0.012f, 0.01f), 0, 0x4A3A38).Turned(0, 0, 5).Painting().Hard();
    });

    /// <param name="pole">Looking at who is to read it.</param>
    public static SceneObject Create(Spot pole) => new("Note on the pole", pole.Moved(0, Before).OnGround(), pole.Yaw, active: false)
    {
        new SceneObject("Paper", new(0, High, Bark - Before)) { new ModelView(Model) { IsLookedAt = true } },
        new SceneObject("Arrow", new(0, High + 0.17f, Bark - Before - 0.06f), angles: new(8, 172, 0)) { new ModelView(Arrows.Plain) { IsLookedAt = true } },
    };
}
