using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What says that it is time to answer a blow, and how: arrows to the safe side, or a shield, with a sound of its own.</summary>
public sealed class WarningSign
{
    // It hangs close before the camera, where nobody can step in front of it. Its size is a share of the picture's height.
    const float Near = 1.6f, Size = 0.13f, Grows = 0.07f, Highest = 0.75f;

    readonly SpriteView view = new();
    readonly SceneObject body;
    float shownFor;
    /// <summary>-1 if the middle of the picture lies to the left of the limb, or else 1.</summary>
    int middle;
    Vector3 place;

    public WarningSign(SceneObject body)
    {
        this.body = body;
        body.Add(new SceneObject("Warning", active: false) { view });
    }

    public bool IsShown => view.Owner.IsActive;
    public Vector3 Place => view.Owner.Position;
    /// <summary>Where it tells the hero to step: -1 to his left, 1 to his right, 0 for the shield.</summary>
    public int Side { get; private set; }

    /// <param name="limb">What strikes.</param>
    /// <param name="follows">It stays beside the limb. The strike takes that away, and the sign stays where it was read first.</param>
    /// <param name="face">It may stand over a body, but not over this.</param>
    public void Show(int side, Vector3 limb, float radius, bool follows, Vector3 face)
    {
        if (Camera.Main is not { } camera) return;
        var isNew = !view.Owner.IsActive;
        if (isNew || follows) place = side == 0 ? Above(camera.ToViewport(face), camera.ToViewport(limb)) : camera.ToViewport(limb);
        if (isNew) Appear(side);
        shownFor += TimeManager.deltaTime;
        Stand(camera, radius);
    }

    public void Hide() => view.Owner.SetActive(false);

    static Vector3 Above(Vector3 face, Vector3 limb) =>
        MathF.Abs(face.X - limb.X) < Size && face.Y > limb.Y && face.Y < limb.Y + 2 * Size ? limb with { Y = face.Y } : limb;

    void Appear(int side)
    {
        (Side, shownFor, middle) = (side, 0, place.X > 0.5f ? -1 : 1);
        view.Sprite = side == 0 ? WarningSigns.Shield : WarningSigns.Arrows;
        view.Owner.SetActive(true);
        GameAudioManager.Instance?.PlaySound(side == 0 ? WarningSounds.Gong.Name : WarningSounds.Whistle.Name, 1, 0.7f * side);
    }

    void Stand(Camera camera, float radius)
    {
        var beat = MathF.Sin(shownFor * 16);
        var height = 2 * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2));
        var clear = radius / (height * MathF.Max(place.Z, 1)) + Size * 0.6f;
        // Over a weapon that is held high there is no room, so there it stands beside it, towards the middle.
        var aside = Side != 0 ? Side * (clear + 0.008f * beat) : place.Y + clear <= Highest ? 0 : middle * clear;
        var x = Math.Clamp(place.X + aside / camera.Aspect, 0.05f, 0.95f);
        // At the right edge the hits are counted, and it passes above them.
        var aboveHits = Math.Min(0.72f, 0.72f - 4 * (0.8f - x));
        var at = new Vector3(x, Math.Clamp(place.Y + (Side == 0 ? clear : 0), Math.Max(0.25f, aboveHits), Highest), Near);
        // It begins large enough to be seen at once.
        var size = Size * height * Near * (0.6f + 0.4f * Math.Min(shownFor / Grows, 1)) * (Side == 0 ? 1 + 0.08f * beat : 1);
        view.Owner.Position = camera.FromViewport(at);
        view.Owner.Rotation = camera.Owner.Rotation * Angles.Rotation(0, 0, Side < 0 ? 180 : 0);
        view.Owner.LocalScale = new(size / body.Scale.X);
    }
}
