using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>On what glitters for a <see cref="Job"/>: a touch counts when the player's hands have done what it asks for.</summary>
sealed class Errand : Component, IToBeDone
{
    const float Margin = 0.15f;

    public required Job Job;
    public required Site Site;

    List<ModelView> views = [];
    Colour[] colours = [];

    public void Do(Action isDone)
    {
        if (!WorldGame.CanInteractWithWorld || Hands.OfThePlayer is not { } hands)
        {
            GiveBack();
            return;
        }
        hands.Do(new(Job.Craft, Owner.Position with { Y = Job.Place.At.Y }, Job.From, Begins, Lands: () => Finish(isDone), GiveBack));
    }

    protected override void WhenStarted()
    {
        if (Job.On is not { } thing) return;
        views = thing.GetAllBelow<ModelView>(inactiveToo: true);
        colours = [.. views.Select(static view => view.Tint)];
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var view in views) (min, max) = (Vector3.Min(min, view.Bounds.Min), Vector3.Max(max, view.Bounds.Max));
        if (views.Count == 0) return;
        Get<SphereCollider>()?.Destroy();
        Owner.Add(new BoxCollider { Size = max - min + new Vector3(2 * Margin), Centre = (min + max) / 2 - Owner.Position, IsTrigger = true });
    }

    protected override void EachFrame()
    {
        var light = 1.25f + 0.2f * MathF.Sin(Time.Now * 4);
        for (var i = 0; i < views.Count; i++) views[i].Tint = new(colours[i].R * light, colours[i].G * light, colours[i].B * light, colours[i].A);
    }

    protected override void WhenDisabled()
    {
        for (var i = 0; i < views.Count; i++) views[i].Tint = colours[i];
    }

    void Begins()
    {
        foreach (var direction in Job.With) direction.Run();
    }

    void Finish(Action isDone)
    {
        Site.Count(Job);
        isDone();
    }

    // Whoever leaves the world in the middle of it takes the thing along.
    void GiveBack()
    {
        if (Get<InteractiveObject>() is { } thing) thing.InteractionsCount++;
    }
}
