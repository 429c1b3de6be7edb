using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>What a step has gathered, tied on the back of whom the player steers until it is needed.</summary>
sealed class Load : Component
{
    /// <summary>From a chest bone back to what it lies on: a scabbard, a quiver or a scarf that flies up as he runs, or the shield when that is slung as well.</summary>
    const float OnHisBack = 0.285f, OnHisShield = 0.3f;
    /// <summary>From his chest bone up to the lowest pieces, and from these to the highest. Above that would be his head.</summary>
    const float Lowest = -0.2f, Highest = 0.24f;
    /// <summary>Tied together, they take so much of their own size.</summary>
    const float Tight = 0.8f, Snug = 0.95f;
    /// <summary>Of two that have room beside each other.</summary>
    const float Broadest = 0.36f;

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
            if (isOver || !Attention.IsOn(Sight.Road)) return 0;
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
        var bearer = WorldGame.IfAny?.PlayerTransform.GetBelow<Animator>(inactiveToo: true);
        if (bearer == null) return;
        if (pack == null) Tie();
        if (pack!.Parent?.Parent != bearer.Owner)
        {
            pack.SetParent(bearer.Bone("chest"), keepWorldPlace: false);
            slungShield = bearer.Owner.Child("chest/Arms/Shield");
        }
        pack.LocalPosition = new(0, Lowest, slungShield is { IsActive: true } ? -OnHisShield : -OnHisBack);
        for (var i = 0; i < pieces.Count; i++) pieces[i].SetActive(i < count);
    }

    /// <summary>
    /// In rows of two, a little crooked: side by side, or if they are too long for that, one upon the other. Each lies with its long side
    /// across his back, and touches what is below it.
    /// </summary>
    void Tie()
    {
        pack = new("Load");
        var (turn, min, max) = AcrossHisBack();
        var (middle, size) = ((min + max) / 2, max - min);
        var row = MathF.Min(Tight * size.Y, Highest / Math.Max(1, (All - 1) / 2));
        for (var i = 0; i < All; i++)
        {
            var (right, outwards) = size.X < Broadest ? ((i % 2 - 0.5f) * Snug * size.X, 0) : (i % 2 * 0.05f, i % 2 * Tight * size.Z);
            var at = new Vector3(right - middle.X, i / 2 * row - min.Y, -max.Z - outwards);
            pieces.Add(new SceneObject("Piece", at, angles: new(0, turn + i * 37 % 9 - 4, i * 53 % 11 - 5), scale: new(Size), active: false) { new ModelView(Piece) });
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
