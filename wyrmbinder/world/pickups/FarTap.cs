using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Answers a tap on something that is still too far away to be taken. A finger that stays longer turns the view.</summary>
struct FarTap
{
    const float Longest = 0.3f, Breadth = 0.6f, Farthest = 40;

    static float answeredAt;

    float begunAt;

    static FarTap() => Game.Forgotten += static () => answeredAt = 0;

    /// <summary>Asked once a frame, as long as the thing is out of reach.</summary>
    /// <param name="mask">What a finger feels, if it has to touch a collider of the thing.</param>
    /// <param name="reach">For a thing that is always asked, how far from the camera it can still be taken.</param>
    public void Answer(SceneObject thing, uint mask = 0, float reach = 0)
    {
        Tap.Await(thing, reach);
        if (Tap.Phase is not { } phase || phase is not (TouchPhase.Began or TouchPhase.Ended)) return;
        if (mask == 0 ? !IsMeant(thing) : Tap.Under(phase, mask, Farthest) != thing) return;
        if (reach > 0 && Tap.Under(phase, mask, reach) == thing) return;
        if (phase == TouchPhase.Began) begunAt = Time.Now;
        // Things that grow together are asked one after another, and he may have meant one before them that he could reach.
        else if (Time.Now - begunAt < Longest && answeredAt != Time.Now && Tap.LastFelt < begunAt)
        {
            answeredAt = Time.Now;
            EffectsManager.Instance.AddHintText(thing.Position, LocalizationsManager.GetLocaleString("too_far"));
        }
    }

    static bool IsMeant(SceneObject thing) =>
        Tap.ByKey is { } held ? held.Thing == thing : Touches.First is { } touch && IsUnder(touch, thing.Position + Vector3.UnitY * 0.3f);

    /// <summary>Neither a button nor the land hides it.</summary>
    static bool IsUnder(Touch touch, Vector3 thing)
    {
        if (Camera.Main is not { } camera || !WorldGame.IsValidInput) return false;
        var (from, direction) = camera.RayThrough(touch.Position);
        var ahead = Vector3.Dot(thing - from, direction);
        return ahead is > 0 and < Farthest && Vector3.Distance(from + direction * ahead, thing) < Breadth + ahead * 0.02f
            && !Physics.IsBlocked(from, thing, Layers.Mask(WorldCamera.GroundLayer));
    }
}
