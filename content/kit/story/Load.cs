using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>What a step has gathered, tied on the back of whom the player steers until it is needed.</summary>
public sealed class Load : Component
{
    /// <summary>From a chest bone back to what it lies on: a scabbard, a quiver or a scarf that flies up as he runs, or the shield when that is slung as well.</summary>
    const float OnHisBack = 0.285f, OnHisShield = 0.3f;
    /// <summary>From his chest bone up to the lowest pieces, and from these to the highest. Above that would be his head.</summary>
    const float Lowest = -0.2f, Highest = 0.24f;
    /// <summary>Tied together, they take so much of their own size.</summary>
    const float Tight = 0.8f, Snug = 0.95f;
    /// <summary>Of two that have room beside each other.</summary>
    const float Broadest = 0.36f;

    /// <summary>What holds them to his back: two rolls, a board, and a strap over each shoulder. It begins at his chest bone.</summary>
    public static readonly Sculpt Frame = new("carrying-frame", cell: 0.01f, triangles: 240, static s =>
    {
        Colour board = 0x8A5A34, roll = 0xC8AE84, strap = 0x41251A;
        foreach (var y in (float[])[-0.14f, 0.12f])
            s.Limb("root", new(-0.13f, y, -0.19f), new(0.13f, y, -0.19f), 0.075f, 0.075f, roll).Squashed(1, 0.8f, 1).Hard();
        foreach (var x in (float[])[-0.11f, 0, 0.11f])
            s.Box("root", new(x, 0, -OnHisBack + 0.02f), new(0.045f, 0.24f, 0.015f), 0.01f, board).Hard();
        s.BothSides((_, x) => s.Ring("root", new(x * 0.1f, 0.06f, -0.04f), 0.17f, 0.013f, strap).Squashed(1, 1.7f, 1).Turned(0, 0, 90).Hard());
    });

    readonly List<SceneObject> pieces = [];
    SceneObject? pack, slungShield;
    int shown;

    public required QuestStep Gathered;
    public required ModelName Piece;
    /// <summary>Of each piece, which lies across his back.</summary>
    public float Size = 0.45f;
    /// <summary>The work that it is for: each click takes some of it. Without one it goes when its quest is done.</summary>
    public QuestStep? UsedFor;
    /// <summary>One more is won when this is done.</summary>
    public Quest? LastFrom;

    int All => Gathered.ItemToCollectCount + (LastFrom == null ? 0 : 1);

    int Count
    {
        get
        {
            var quest = Gathered.GetQuest();
            var isOver = UsedFor is { } work ? work.IsCompleted || work.GetQuest().IsCompleted : quest.IsCompleted;
            // Nobody fights with it on his back.
            if (isOver || Foe.IsFaced || !Attention.IsOn(Sight.Road | Sight.Stage)) return 0;
            var asked = Gathered.ItemToCollectCount;
            var left = Gathered.IsCompleted || quest.IsCompleted ? asked : Math.Min(asked, Gathered.ItemsCollected);
            if (LastFrom is { IsCompleted: true }) left++;
            return UsedFor == null ? left : left - All * UsedFor.InteractedCount / UsedFor.InteractTimes;
        }
    }

    protected override void EachFrame()
    {
        var count = Count;
        if (count == 0 && shown == 0) return;
        shown = count;
        var bearer = Double.Shown ?? WorldGame.IfAny?.PlayerTransform.GetBelow<Animator>(inactiveToo: true);
        if (bearer == null) return;
        if (pack == null) Tie();
        if (pack!.Parent?.Parent != bearer.Owner)
        {
            pack.SetParent(bearer.Bone("chest"), keepWorldPlace: false);
            slungShield = bearer.Owner.Child("chest/Arms/Shield");
        }
        pack.LocalPosition = new(0, Lowest, slungShield is { IsActive: true } ? -OnHisShield : -OnHisBack);
        pack.SetActive(count > 0);
        for (var i = 0; i < pieces.Count; i++) pieces[i].SetActive(i < count);
    }

    /// <summary>
    /// In rows of two, a little crooked: side by side, or if they are too long for that, one upon the other. Each lies with its long side
    /// across his back, and touches what is below it.
    /// </summary>
    void Tie()
    {
        pack = new("Load") { new SceneObject("Frame", at: new(0, -Lowest, OnHisBack)) { new ModelView(Frame) { CastsShadow = false } } };
        var (turn, min, max) = AcrossHisBack();
        var (middle, size) = ((min + max) / 2, max - min);
        var row = MathF.Min(Tight * size.Y, Highest / Math.Max(1, (All - 1) / 2));
        for (var i = 0; i < All; i++)
        {
            var (right, outwards) = size.X < Broadest ? ((i % 2 - 0.5f) * Snug * size.X, 0) : (i % 2 * 0.05f, i % 2 * Tight * size.Z);
            var at = new Vector3(right - middle.X, i / 2 * row - min.Y, -max.Z - outwards);
            pieces.Add(new SceneObject("Piece", at, angles: new(0, turn + i * 37 % 9 - 4, i * 53 % 11 - 5), scale: new(Size), active: false) { new ModelView(Piece) { CastsShadow = false } });
            pack.Add(pieces[i]);
        }
    }

    (float Turn, Vector3 Min, Vector3 Max) AcrossHisBack()
    {
        var (min, max) = Measured(0);
        return max.Z - min.Z <= max.X - min.X ? (0, min, max) : (90, Measured(90).Min, Measured(90).Max);
    }

    (Vector3 Min, Vector3 Max) Measured(float turn) => new SceneObject("Sample", yaw: turn, scale: new(Size)) { new ModelView(Piece) }.Get<ModelView>()!.Bounds;
}
