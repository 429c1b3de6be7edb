/*
 * Flies the camera along a clip when the steered character enters. WhenEntered starts Show on
 * WorldGame, which locks the input, places the figures through TakePlaces, waits for the clip,
 * gives control back and ends with Finish. The static IsInPanorama is shared by the viewpoints and
 * keeps a second flight from starting during the first.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>A viewpoint. Who steps on it gets a flight of the camera over the land, once.</summary>
public sealed class Panorama : Component
{
    /// <summary>
    /// Place is looked for within the object's name, and the first match wins, so "LavicFields_2"
    /// would count too. Achievement goes to AddStep exactly as spelled here.
    /// </summary>
    static readonly (string Place, string Achievement)[] famous =
    [
        ("SnapjawSight", "DiscoverSnapjawSight"),
        ("FrostwindRiver", "DiscoverFrostwindRiver"),
        ("BattlefieldTower", "DiscoveEagleViewBattlefieldTower"),
        ("LavicFields", "DiscoveEagleViewLavicFields"),
    ];

    /// <summary>Moves the camera through the world.</summary>
    public ObjectClip PanoramaCamAnimation = null!;
    /// <summary>Where the two stand meanwhile, if it matters.</summary>
    public SceneObject? playerForcedTr, YsoldeForcedTr;
    /// <summary>It is there again each time that the world is entered.</summary>
    public bool DontSave;
    public bool DestroyAfter;
    public string panoramaSound = "Interface/eagle_view";

    /// <summary>
    /// Being static, the flag outlives the scene; left true, it would block the viewpoints of the
    /// next.
    /// </summary>
    static Panorama() => Scenes.Ended += static () => IsInPanorama = false;

    public static bool IsInPanorama { get; set; }

    /// <summary>The text whose key is the name of its object.</summary>
    public string PanoramaName => LocalizationsManager.GetLocaleString(Owner.Name);

    protected override void WhenStarted()
    {
        if (!DontSave && Owner.Was("Watched")) Owner.Destroy();
    }

    protected override void WhenEntered(Collider other)
    {
        if (IsInPanorama || !other.Owner.IsSteered) return;
        Owner.Child("panorama_fx").Needed().SetActive(false);
        WorldGame.Instance.Start(Show(WorldGame.Instance));
    }

    IEnumerator<Wait> Show(WorldGame hub)
    {
        var eye = hub.Cam.Owner;
        IsInPanorama = true;
        // The flag is cleared even if an exception ends the flight.
        try
        {
            Cutaway.Begin();
            GameAudioManager.Instance.PlayMusic(panoramaSound, 1);
            TakePlaces(hub, eye);
            hub.GenericHUD.ShowPanoramaNotice(PanoramaName);

            // The ClipPlayer stays on the camera, so a later flight uses it again.
            var flight = eye.Get<ClipPlayer>() ?? eye.Add<ClipPlayer>();
            flight.Clip = PanoramaCamAnimation;
            flight.Play();
            yield return Cutaway.Hold(PanoramaCamAnimation.Length);
            flight.Stop();
        }
        finally { IsInPanorama = false; }

        Cutaway.End();
        // Takes back the StayStill from TakePlaces, so that the companion follows again.
        if (YsoldeForcedTr != null && hub.YsoldeNPC?.Need<Follower>() is { } follower)
            (follower.TeleportInstant, follower.StayStill) = (true, false);
        Finish();
    }

    void TakePlaces(WorldGame hub, SceneObject eye)
    {
        hub.Player.State = WorldPlayer.States.IDLE;
        if (playerForcedTr is { } place)
        {
            var player = hub.PlayerTransform;
            (player.Position, player.Rotation) = (place.Position, place.Rotation);
            // Two units back from the player's new position, against the forward of the viewpoint
            // and not of the place.
            eye.Position = player.Position - Owner.Forward * 2;
            hub.Cam.SetLook(place.Angle.Y, 0);
        }
        // A companion whom the player is steering is not moved.
        if (YsoldeForcedTr is not { } beside || hub.YsoldeNPC is not { } companion || WorldGame.IsCompanionPlayed) return;
        var follower = companion.Need<Follower>();
        (follower.StayStill, follower.TeleportInstant) = (true, false);
        (companion.Owner.Position, companion.Owner.Rotation) = (beside.Position, beside.Rotation);
    }

    void Finish()
    {
        // Without a match, Array.Find returns the default tuple, whose Achievement is null, and
        // nothing is counted.
        if (Array.Find(famous, view => Owner.Name.Contains(view.Place)).Achievement is { } id) AchievementsManager.Instance.AddStep(id, 1);
        // Remembered only after the flight, so one that was broken off can be seen again.
        if (!DontSave) Owner.Remember("Watched");
        if (DestroyAfter) Owner.Destroy();
        else Owner.SetActive(false);
    }
}
