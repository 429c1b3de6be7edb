using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content;

/// <summary>What a step has gathered, tied on the back of whom the player steers until it is needed.</summary>
sealed class Load : Component
{
    /// <summary>Between his shoulders, as a chest bone has them.</summary>
    static readonly Vector3 slung = new(0, -0.2f, -0.3f);
    /// <summary>From the lowest pieces to the highest. Above that would be his head.</summary>
    const float Highest = 0.24f;

    readonly List<SceneObject> pieces = [];
    SceneObject? pack;
    int shown;

    public required QuestStep Gathered;
    public required ModelName Piece;
    /// <summary>Of each piece, which lies across his back.</summary>
    public float Size = 0.45f;
    /// <summary>The work that it is for: each click takes some of it. Without one it goes when its quest is done.</summary>
    public QuestStep? UsedFor;

    int Count
    {
        get
        {
            var quest = Gathered.GetQuest();
            var isOver = UsedFor is { } work ? work.IsCompleted || work.GetQuest().IsCompleted : quest.IsCompleted;
            if (isOver || GameplaysManager.IfAny?.CurrentGameplayType != GameplaysManager.GameplayTypes.OpenWorld) return 0;
            var all = Gathered.ItemToCollectCount;
            var left = Gathered.IsCompleted || quest.IsCompleted ? all : Math.Min(all, Gathered.ItemsCollected);
            return UsedFor == null ? left : left - all * UsedFor.InteractedCount / UsedFor.InteractTimes;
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
            pack.LocalPosition = slung;
        }
        for (var i = 0; i < pieces.Count; i++) pieces[i].SetActive(i < count);
    }

    void Tie()
    {
        pack = new("Load");
        var row = MathF.Min(0.4f * Size, Highest / Math.Max(1, (Gathered.ItemToCollectCount - 1) / 2));
        for (var i = 0; i < Gathered.ItemToCollectCount; i++)
        {
            // In rows of two, a little crooked.
            pieces.Add(new SceneObject("Piece", new(i % 2 * 0.05f, i / 2 * row, -i % 2 * 0.42f * Size), angles: new(0, i * 37 % 9 - 4, i * 53 % 11 - 5), scale: new(Size), active: false) { new ModelView(Piece) });
            pack.Add(pieces[i]);
        }
    }
}
