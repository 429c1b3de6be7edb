/*
 * Lets one sleeping knight at a time get up when disturbed. Each frame either listens for a reason
 * to wake somebody or, while one is up, plays him through. A single awake body serves all
 * sleepers: it takes the place of the woken one, whose armour is hidden meanwhile. The field
 * seconds counts the time since the last change, first the act and then the pause.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Skae.KnightPoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>
/// Some knights who sleep side by side. Who runs close past one of them, or shoots at him, wakes him for a moment: he gets up,
/// looks who is there, and forgets it again.
/// </summary>
public sealed class LightSleepers : Component
{
    const float Earshot = 3.4f, Running = 2, Flying = 20, Pause = 2.5f;

    /// <summary>
    /// First and last pose are the same, kneeling. The times in Watch, 0.8, 3 and 3.4, follow these
    /// keys and must move with them.
    /// </summary>
    static readonly Act stirs = new(
    [
        (0, Kneeling(1, 2.4f)), (0.3f, Kneeling(1, -2), Out), (0.9f, Standing()), (1.2f, Brandishing(0.4f), Out), (2, Brandishing(0.3f)),
        (2.4f, Standing(0.4f, -1)), (3, Standing(0.6f, 1)), (3.7f, Standing(2.8f, 0.4f)), (4.3f, Kneeling(0.92f), In), (4.45f, Kneeling(1.04f), Out), (5, Kneeling(1, 2.4f)),
    ]);

    readonly SceneObject awake = EternalKnight.Fighter.Body("Awake", begins: stirs, moves: stirs);
    SceneObject[] sleepers = [];
    SleepingKnights.Ear[] ears = [];
    SceneObject? woken;
    Vector3 playerWas;
    float seconds = Pause;

    public static SceneObject Among(SceneObject[] sleepers)
    {
        var watch = new LightSleepers { sleepers = sleepers };
        watch.awake.SetActive(false);
        return new("Light sleepers") { watch, watch.awake };
    }

    /// <summary>
    /// Ears and sleepers share their index, and each sleeper must have an Ear.
    /// </summary>
    protected override void WhenStarted() => ears = [.. sleepers.Select(static sleeper => sleeper.GetBelow<SleepingKnights.Ear>(inactiveToo: true)!)];

    protected override void EachFrame()
    {
        if (WorldGame.IfAny?.PlayerTransform is not { } player) return;
        seconds += Time.Delta;
        var speed = Vector3.Distance(player.Position, playerWas) / MathF.Max(Time.Delta, 0.001f);
        // Kept up to date while somebody is awake too, or the next speed would be measured over
        // several frames.
        playerWas = player.Position;
        if (woken != null) Watch(woken, player);
        else if (seconds > Pause && Attention.IsOn(Sight.Road)) Listen(player, speed);
    }

    void Listen(SceneObject player, float speed)
    {
        for (var i = 0; i < sleepers.Length; i++)
        {
            var sleeper = sleepers[i];
            if (!sleeper.IsActive) continue;
            // A heard shot wakes him at any distance. Otherwise the player must be within 3.4 and
            // move at 2 to 20; faster counts as flying.
            if (!ears[i].HasHeard && (speed is < Running or > Flying || Vector3.DistanceSquared(player.Position, sleeper.Position) > Earshot * Earshot)) continue;
            ears[i].HasHeard = false;
            Wake(sleeper);
            return;
        }
    }

    void Wake(SceneObject sleeper)
    {
        (woken, seconds) = (sleeper, 0);
        (awake.Position, awake.Rotation) = (sleeper.Position, sleeper.Rotation);
        ShowAwake(true);
        awake.Get<Animator>()!.Play(stirs.Name, 0);
        GameAudioManager.Instance.PlaySound(KnightCries.Clatters[0].Name);
    }

    void Watch(SceneObject sleeper, SceneObject player)
    {
        var (isUp, way) = (seconds is > 0.8f and < 3, (player.Position - awake.Position) with { Y = 0 });
        // Between 3 and 3.4 seconds he holds still, then turns back to how he slept.
        if (isUp || seconds > 3.4f) awake.Rotation = Quaternion.Slerp(awake.Rotation, isUp && way.LengthSquared() > 0.01f ? Angles.Look(way) : sleeper.Rotation, MathF.Min(1, 4 * Time.Delta));
        if (seconds < stirs.Motion.Length) return;
        GameAudioManager.Instance.PlaySound(KnightCries.Sighs[1].Name, 0.6f);
        ShowAwake(false);
        (woken, seconds) = (null, 0);
    }

    void ShowAwake(bool isUp)
    {
        // Needs woken, so it is set before showing and cleared only after hiding.
        woken!.Child("Armour")!.SetActive(!isUp);
        awake.SetActive(isUp);
    }

    protected override void WhenDisabled()
    {
        // Gives the sleeper his armour back if this stops halfway.
        if (woken != null) ShowAwake(false);
        woken = null;
    }
}
