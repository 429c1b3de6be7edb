using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Where a critter goes, and how it keeps to the ground.
public sealed partial class Critter
{
    const uint Ground = 1 << WorldCamera.GroundLayer, InTheWay = Ground | 1 << Layers.Default;
    /// <summary>The square of the distance at which it has come near enough to its goal.</summary>
    const float NearEnough = 5;

    Vector3 m_kFixedPos, m_kNextPos, frightenedAt;

    void BeginRun()
    {
        m_kNextPos = ChooseStroll();
        figure.Speed = 1.25f;
        if (!runNoLoop) figure.CrossFadeFor("run", 0.1f);
        if (isRunSound3D && runSound != "") Owner.Send(Messages.Run3DSound, runSoundDelay);
        else Sound(runSound, runSoundVolume, runSoundDelay);
    }

    void Run(float seconds)
    {
        var hasLanded = runNoLoop && movable && figure.Current is { Progress: >= 1 } leap && leap.Is("run");
        var isThere = ((m_kNextPos - Owner.Position) with { Y = 0 }).LengthSquared() <= NearEnough;
        if (isThere || hasLanded || (movable && !Step())) State = haveToEscape ? States.ESCAPE : States.IDLE;
        else if (!movable && seconds > 0.2f) Leap("run");
    }

    void BeginFlight()
    {
        (haveToEscape, frightenedAt) = (false, Owner.Position);
        m_kNextPos = StayOnEscape ? Owner.Position - new Vector3(0, 0.45f, 0) : ChooseFlight();
        if (!runNoLoop) figure.CrossFadeFor("escape", 0.1f);
        Sound(escapeSound, escapeSoundVolume, escapeSoundDelay);
    }

    void Flee(float seconds)
    {
        if (seconds > 0.1f) figure.Speed = 1.8f;
        if (seconds > 0.1f && !movable) Leap("escape");
        if (movable && StayOnEscape) Owner.Position = Owner.Position.Towards(m_kNextPos, SPEED * TimeManager.deltaTime);
        else if (movable) Step();

        if (seconds <= EscapeDelay) return;
        Escape();
        figure.Speed = 1;
    }

    void Leap(string state)
    {
        movable = true;
        figure.Play(state, 0);
    }

    /// <summary>Goes on for a frame. False before a wall, a trunk or an edge.</summary>
    bool Step()
    {
        var (from, delta) = (Owner.Position, TimeManager.deltaTime);
        var to = from.Towards(m_kNextPos with { Y = from.Y }, SPEED * delta);
        Owner.TurnTo(m_kNextPos - from, 6 * delta);

        var head = new Vector3(0, 0.3f, 0);
        if (Physics.Ray(from + head, to - from, 0.3f, InTheWay) != null) return false;
        if (Physics.Ray(to + head, -Vector3.UnitY, 1, Ground) is not { } ground) return false;
        Owner.Position = ground.Point + new Vector3(0, Height, 0);
        return true;
    }

    Vector3 ChooseStroll()
    {
        if (nextPosDistMin <= 0) return AroundHome(1.5f, 3.5f);

        var here = Owner.Position;
        if (Vector3.DistanceSquared(here, m_kFixedPos) < 1) return AroundHome(nextPosDistMin, nextPosDistMax);
        return here + Direction(AroundHome(1.5f, 3.5f) - here) * Chance.Range(nextPosDistMin, nextPosDistMax);
    }

    Vector3 AroundHome(float least, float most)
    {
        return m_kFixedPos + Owner.Forward * EitherWay() + Owner.Right * EitherWay();

        float EitherWay() => Chance.Range(least, most) * (Chance.Range(0, 2) * 2 - 1);
    }

    Vector3 ChooseFlight()
    {
        var away = Direction(Owner.Position - WorldGame.Instance.PlayerTransform.Position);
        var aside = Vector3.Cross(away, Vector3.UnitY) * Chance.Range(-1.25f, 1.25f);
        return Owner.Position + Direction(away + aside) * Chance.Range(2.75f, 5);
    }

    Vector3 Direction(Vector3 way) => way.X == 0 && way.Z == 0 ? Owner.Forward : Vector3.Normalize(way with { Y = 0 });
}
