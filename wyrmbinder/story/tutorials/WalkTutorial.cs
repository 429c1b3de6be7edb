using Engine;

namespace Wyrmbinder;

/// <summary>A lesson in getting about. It makes room for all that happens in the world, and comes back afterwards.</summary>
public abstract class WalkTutorial : Tutorial
{
    internal override bool HasItsMoment => Attention.IsOn(Sight.Road) && !Manners.WalkingLesson.MustWait;

    internal override bool IsPatient => true;

    protected static WorldPlayer Hero => WorldGame.Instance.Player.Needed();
    protected static WorldCamera View => WorldGame.Instance.Cam.Needed();

    protected void Finish()
    {
        Hero.Stop();
        Next();
    }
}
