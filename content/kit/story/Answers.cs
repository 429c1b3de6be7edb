using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Lets somebody answer a click in the days after the story: with what he thinks of the last thing that was done, and when he is
/// asked again, with what he always says.
/// </summary>
sealed class Answers : Component
{
    const float Longest = 0.3f, Breadth = 0.55f, Earshot = 6, Farthest = 16;

    static readonly Vector3 chest = new(0, 0.9f, 0);

    public required Actor Who;
    /// <summary>The first is what he always says.</summary>
    public required (Quest Deed, Talk Talk)[] Opinions;

    float begunAt = float.NegativeInfinity;
    Talk? said;

    /// <summary>The task that was done last in this world.</summary>
    static string LastDeed
    {
        get => DataManager.GetGenericData(Scenes.Current + nameof(LastDeed), "");
        set => DataManager.SetGenericData(Scenes.Current + nameof(LastDeed), value);
    }

    internal static Direction Remember(string deed) => new(() => LastDeed = deed);

    /// <summary>He is there, near enough, and has time.</summary>
    SceneObject? Listener => WorldGame.CanInteractWithWorld && !Tap.IsPaused
        && Who.Figure is { IsActive: true } figure && IsInEarshot(figure) && QuestManager.IfAny?.HasActiveDailyQuests() == true ? figure : null;

    // A finger that stays longer turns the view.
    protected override void EachFrame()
    {
        var figure = Listener;
        // Where a task is done at him the key does that, and doesn't chat.
        if (figure?.Child("Ear") is { } ear)
        {
            if (!MapIcon.IsGoalAt(figure.Position)) Tap.Await(ear, Farthest);
        }
        // Who is always with him is meant where the key finds nothing else.
        else if (figure != null && Tap.KeyFindsNothing) Answer();
        if (Tap.Phase is not { } phase || phase is not (TouchPhase.Began or TouchPhase.Ended)) return;
        var isMeant = figure != null
            && (Tap.ByKey is { } held ? held.Thing.Parent == figure : Touches.First is { } touch && IsUnder(touch, figure));
        if (phase == TouchPhase.Began) begunAt = isMeant ? Time.Now : float.NegativeInfinity;
        else if (isMeant && Time.Now - begunAt < Longest) Answer();
    }

    void Answer()
    {
        var opinion = Opinions[0].Talk;
        foreach (var (deed, talk) in Opinions)
            if (deed.Owner.Name == LastDeed) opinion = talk;
        said = said == opinion ? Opinions[0].Talk : opinion;
        DialogsManager.IfAny?.ShowDialog(said.First, null);
    }

    static bool IsInEarshot(SceneObject figure) =>
        WorldGame.IfAny?.PlayerTransform is { } player && Vector3.DistanceSquared(figure.Position + chest, player.Position) <= Earshot * Earshot;

    /// <summary>Neither a button, nor the land, nor something to be picked up is meant.</summary>
    static bool IsUnder(Touch touch, SceneObject figure)
    {
        if (!WorldGame.IsValidInput || Camera.Main is not { } camera) return false;
        var body = figure.Position + chest;
        var (from, direction) = camera.RayThrough(touch.Position);
        var ahead = Vector3.Dot(body - from, direction);
        return ahead is > 0 and < Farthest && Vector3.Distance(from + direction * ahead, body) < Breadth
            && (Physics.Ray(from, direction, Farthest, Tap.Felt) is not { } hit || hit.Collider.Owner.Parent == figure
                || (hit.Collider.Owner.Layer != Layers.Tappable && Vector3.Distance(from, hit.Point) > ahead - Breadth));
    }
}
