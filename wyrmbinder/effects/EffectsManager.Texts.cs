using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Floating texts: those of the world hang where something happened, those of a fight lie on a plane of their own before the camera.
public sealed partial class EffectsManager
{
    public enum DamageTextElements { None, Fire, Ice }

    /// <summary>The layer of the fight texts. Only their own camera sees it.</summary>
    public const int TextLayer = 6;

    /// <summary>Of the picture's width and height: what the page leaves free.</summary>
    const float LeftEdge = 0.02f, Buttons = 0.84f, BelowBanners = 0.46f;
    /// <summary>Metres before the player's eye, where hardly anything comes between.</summary>
    const float Ahead = 1;

    readonly TextRoom textRoom = new();
    SceneObject? hint;

    static bool IsTalk => Attention.IsOn(Sight.Talk);
    static bool IsTold => Attention.IsOn(Sight.Talk | Sight.Scene);

    public void AddExperienceText(Vector3 position, string text) => AddToHero(ExperienceText, position, 0.5f, 2, text);
    public void AddHealText(Vector3 position, string text) => AddToHero(HealText, position, 1.1f, 2, text);
    /// <summary>Over his head: there are no banners in a fight, and before his chest are the signs that say which way to step.</summary>
    public void AddCurseText(Vector3 position, string text) => AddToHero(CurseText, position, 2.4f, 0.8f, text, highest: 0.68f);

    /// <summary>Names what was picked up.</summary>
    public void AddCollectText(Vector3 position, string text)
    {
        if (IsTalk) return;
        if (Once(CollectText, position + new Vector3(0, 0.6f, 0), 0.75f) is not { } copy) return;
        Write(copy, text);
        copy.Position = BesideHero(copy.Position, Letters(copy).Area.Width);
    }

    /// <summary>Says something of a thing, however far it is, in letters of the usual size.</summary>
    public void AddHintText(Vector3 position, string text)
    {
        // The letters seem to hang before what they are about, and rise from there, but not to the banners.
        const float Near = 5, Before = 0.5f, Lowest = 0.2f, Highest = 0.38f;
        if (IsTalk || Camera.Main is not { } camera) return;
        var seen = camera.ToViewport(position);
        var depth = MathF.Min(seen.Z, Near) - Before;
        if (Once(HintText, position, 2) is not { } copy) return;
        Write(copy, text);
        // They neither leave the picture nor get under the page's buttons.
        var half = Letters(copy).Area.Width / 2 / WidthAt(camera, depth);
        var x = Math.Clamp(seen.X, LeftEdge + half, MathF.Max(LeftEdge + half, Buttons - half));
        copy.Position = camera.FromViewport(new(x, Math.Clamp(seen.Y, Lowest, Highest), depth)) + camera.Owner.Forward * Before;
        // Nor do they when the view moves on, and no rock or friend comes between them and the player's eye.
        copy.SetParent(camera.Owner);
        var size = Ahead / copy.LocalPosition.Z;
        (copy.LocalPosition, copy.LocalScale) = (size * copy.LocalPosition, new(size));
        // An impatient player taps again.
        hint.OrNone()?.SetActive(false);
        hint = copy;
    }

    public void AddFadeLittleText(Vector3 position, string text, Vector3 scale)
    {
        if (Once(FadeLittleText, position, 0.5f) is not { } copy) return;
        copy.LocalScale = scale;
        Write(copy, text);
    }

    /// <summary>Shows what a blow has cost.</summary>
    /// <param name="damage">What the hero loses comes as a negative number.</param>
    public void AddDamageText(Vector3 position, int damage, bool isCritical = false, bool isPlayerHit = false, bool isCharged = false,
        DamageTextElements element = DamageTextElements.None, bool isWeak = false)
    {
        if (Attention.IsOn(Sight.Teaching)) return;
        var (template, offset, seconds) =
            isCharged ? (PlayerChargedText, default, 1.5f)
            : isPlayerHit ? (PlayerDamageText, new(-1, -1, 0), 0.7f)
            : isCritical ? (CriticalText, new(0, -0.6f, -4), 0.7f)
            : element switch
            {
                DamageTextElements.Ice => (IceDmgText, new(1.3f, -0.55f, -4), 0.7f),
                DamageTextElements.Fire => (FireDmgText, new(1.4f, -0.55f, -4), 0.7f),
                DamageTextElements.None => (DamageText, new Vector3(0, 0, -4), 0.7f),
                _ => default,
            };
        var text = isWeak ? $"{LocalizationsManager.GetLocaleString("weak")}\n{damage}" : Numerals.Of(damage);
        AddToFight(template, position, offset, seconds, text);
    }

    /// <summary>Shows what a blow has cost the shield.</summary>
    public void OnShieldDamage(Character character, int damage, bool absorbed)
    {
        if (damage <= 0 && !absorbed) return;
        AddToFight(absorbed ? AbsorbText : ShieldText, character.Owner.Position, new(-0.5f, -0.6f, 0), 0.832f,
            absorbed ? LocalizationsManager.GetLocaleString("absorb_damage") : Numerals.Of(-damage));
    }

    // The plane of the fight texts is 6.4 high and as wide as the screen: 9.6 on one of 960 × 640. No text leaves it, or gets
    // among the buttons at the bottom.
    void AddToFight(SceneObject? template, Vector3 position, Vector3 offset, float seconds, string text)
    {
        if (Camera.Main is not { } camera) return;
        const float Height = 6.4f, Margin = 0.6f, Buttons = 1.5f;
        var (seen, halfWidth) = (camera.ToViewport(position), Height / 2 * camera.Aspect);
        var place = new Vector3((seen.X * 2 - 1) * halfWidth, seen.Y * Height, seen.Z) + offset;
        var free = textRoom.Take(place.AsVector2(), least: new(Margin - halfWidth, Buttons),
            most: new(halfWidth - Margin, Height - Margin), seconds);
        Write(Often(template, new Vector3(free, place.Z), seconds), text);
    }

    /// <summary>Takes away what hangs before the player's eye and over things, for now faces are to be seen.</summary>
    public void ClearTexts()
    {
        foreach (var place in (SceneObject?[])[Effects.EffectsPlaceholder, Camera.Main?.Owner])
            foreach (var thing in place?.Children ?? [])
                if (IsText(thing)) thing.SetActive(false);
    }

    // They hang right before the player's eye, where he sees the hero now: neither a head nor the picture's edge covers them when
    // the view moves on. They are as large as over the hero's head, but never larger than he usually has them.
    static void AddToHero(SceneObject? template, Vector3 position, float above, float seconds, string text, float highest = 0.42f)
    {
        // To the left is the count of a fight's hits.
        const float Usual = 4.5f, Lowest = 0.2f, Side = 0.29f;
        if (IsTold) return;
        var copy = Often(template, position + new Vector3(0, above, 0), seconds);
        Write(copy, text);
        if (copy == null || Camera.Main is not { } camera) return;
        var seen = camera.ToViewport(copy.Position);
        var size = Ahead / MathF.Max(seen.Z, Usual);
        copy.SetParent(camera.Owner);
        copy.Position = camera.FromViewport(new(Math.Clamp(seen.X, Side, 1 - Side), Math.Clamp(seen.Y, Lowest, highest), Ahead));
        copy.LocalScale = new(size);
        LiftOthers(copy, camera, line: 0.27f * size);
    }

    /// <summary>
    /// Several may come at once. Those that hang there already move up as far as it takes, the oldest highest,
    /// or go before they reach the banners.
    /// </summary>
    static void LiftOthers(SceneObject newest, Camera camera, float line)
    {
        const float Banners = 0.5f;
        // Those below it have risen already, by about a line, and would lie on it until it has too.
        var (lowest, free) = (HeightOf(newest) - 2.2f * line, HeightOf(newest) + line);
        // The last one was hung up last.
        for (var i = camera.Owner.Children.Count - 1; i >= 0; i--)
        {
            if (camera.Owner.Children[i] is not { IsActive: true } other || other == newest || !IsText(other) || HeightOf(other) <= lowest)
                continue;
            other.LocalPosition += Vector3.UnitY * MathF.Max(0, free - HeightOf(other));
            free = HeightOf(other) + line;
            if (camera.ToViewport(other.Position).Y > Banners) other.SetActive(false);
        }

        // Its letters are soon as high above it as those of the others.
        static float HeightOf(SceneObject text) => text.LocalPosition.Y;
    }

    static bool IsText(SceneObject thing) => thing.Name == Instance.ExperienceText.Name || thing.Name == Instance.HealText.Name
        || thing.Name == Instance.CurseText.Name || thing.Name == Instance.CollectText?.Name || thing.Name == Instance.HintText?.Name;

    /// <summary>Over his head his own numbers rise at the same moment.</summary>
    static Vector3 BesideHero(Vector3 place, float width)
    {
        const float Numbers = 0.9f;
        if (Camera.Main is not { } camera || Hero is not { } hero) return place;
        var (seen, own) = (camera.ToViewport(place), camera.ToViewport(hero.Position));
        if (seen.Z <= 0 || own.Z <= 0) return place;
        var room = (width / WidthAt(camera, seen.Z) + Numbers / WidthAt(camera, own.Z)) / 2;
        var half = width / 2 / WidthAt(camera, seen.Z);
        var x = MathF.Abs(seen.X - own.X) > room ? seen.X : own.X + (seen.X < own.X ? -room : room);
        // Where the page's buttons or the picture's edge would hide it, it hangs on his other side.
        if (x + half > Buttons || x - half < LeftEdge) x = own.X + (x < own.X ? room : -room);
        return camera.FromViewport(seen with { X = x, Y = MathF.Min(seen.Y, BelowBanners) });
    }

    /// <summary>How many metres the picture shows from side to side, so far away.</summary>
    static float WidthAt(Camera camera, float depth) => 2 * depth * MathF.Tan(camera.FieldOfView * MathF.PI / 360) * camera.Aspect;

    static void Write(SceneObject? copy, string text)
    {
        if (copy != null) Letters(copy).Text = text;
    }

    static TextView Letters(SceneObject copy) => copy.GetBelow<TextView>().Needed();
}
