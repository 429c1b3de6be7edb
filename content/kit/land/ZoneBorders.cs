using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Tells zones of any shape that the player comes and goes, as volumes would. They are its children, in the order of its places.</summary>
public sealed class ZoneBorders : Component
{
    /// <summary>Who dithers on a border stays where he was.</summary>
    const float Slack = 1;

    int current = -1;

    public Place[] Places { get; init; } = [];

    protected override void EachStep()
    {
        // Behind the title he is not in the world yet.
        if (WorldGame.IfAny?.PlayerTransform is not { IsActive: true, Position: var at } || Attention.IsOn(Sight.TitleRide)) return;
        var (nearest, least) = (current, current < 0 ? float.MaxValue : Places[current].Away(at.X, at.Z) - Slack);
        for (var i = 0; i < Places.Length; i++)
            if (Places[i].Away(at.X, at.Z, least) is var away && away < least) (nearest, least) = (i, away);
        if (nearest == current) return;
        if (current >= 0) Owner.Children[current].Send(Messages.OnNotifyTriggerExit, false, required: true);
        Owner.Children[current = nearest].Send(Messages.OnNotifyTriggerEnter, required: true);
    }
}
