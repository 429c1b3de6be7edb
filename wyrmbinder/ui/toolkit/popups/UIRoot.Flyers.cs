using System.Globalization;
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Texts that fly over the screen, and the prompt that blinks.
public sealed partial class UIRoot
{
    const float BetweenFeedbacks = 0.9f;

    /// <summary>Templates, known by the names of their objects: "SvolazRed", "SvolazCyan", "SvolazGreen", "LocationFlyer".</summary>
    public List<UIFlyer> flyers = [];
    public SceneObject? BlinkFlyerPrefab;

    float lastFlyerTime = -1;
    UIFlyer? locationFlyer, feedback;
    (string Name, Vector3 At)? placeToName;
    SceneObject? blinkObject;

    /// <summary>Says how the fight goes. A second text within a moment is left out.</summary>
    /// <returns>False if it was.</returns>
    public bool LaunchFightFeedbackFlyer(string text, bool bad)
    {
        var now = TimeManager.time;
        if (lastFlyerTime >= 0 && now - lastFlyerTime < BetweenFeedbacks) return false;
        lastFlyerTime = now;
        // The one before would still fade behind it.
        feedback?.Stop();
        feedback = Launch(bad ? "SvolazRed" : "SvolazCyan", text, new(0, 2.25f, 0));
        return true;
    }

    public void LaunchBlockFlyer(string text, Vector3 position) => Launch("SvolazGreen", text, position);

    public void LaunchLocationFlyer(string locationName, Vector3 position)
    {
        locationFlyer?.Stop();
        placeToName = (locationName, position);
        NamePlace();
    }

    /// <summary>A place's name waits until nothing else has its title there, and comes again if something came over it.</summary>
    void NamePlace()
    {
        if (placeToName is not var (name, position)) return;
        if (Manners.PlaceName.MustGo && locationFlyer != null)
        {
            locationFlyer.Stop();
            placeToName = (name, position);
        }
        if (Manners.PlaceName.MustWait || locationFlyer != null) return;
        locationFlyer = Launch("LocationFlyer", name, position);
        UIGenericHUD.FlyerActive = locationFlyer != null;
        if (locationFlyer == null) placeToName = null;
    }

    public void OnFlyerEnded(UIFlyer flyer)
    {
        flyer.onPlay.RemoveTarget(Owner);
        flyer.onEnd.RemoveTarget(Owner);
        if (flyer != locationFlyer) return;
        (locationFlyer, placeToName, UIGenericHUD.FlyerActive) = (null, null, false);
    }

    /// <summary>Asks the player to tap as fast as he can. There is one such prompt at a time.</summary>
    public void LaunchBlinkFlyer(Vector3 position, float visibleDuration, float invisibleDuration, float totalDuration,
        float changeAtTime, float changeOf, int changesTimes)
    {
        if (blinkObject.IsAlive()) return;
        if (BlinkFlyerPrefab == null)
        {
            Log.Error("There is no prompt to blink: set the BlinkFlyerPrefab of the UIRoot.");
            return;
        }
        blinkObject = BlinkFlyerPrefab.Copy(position, Owner.Rotation, under: Owner);
        var pump = blinkObject.Need<UIPumpFlyer>();
        pump.pumpText.Show(LocalizationsManager.GetLocaleString("tap_repeatedly"));
        pump.BlinkSettings(changeOf, changeAtTime, changesTimes);
        Log.Info(string.Create(CultureInfo.InvariantCulture,
            $"START BLINK QUI OnDURATION = {visibleDuration} offDuration = {invisibleDuration}"));
        pump.StartBlink(visibleDuration, invisibleDuration, totalDuration);
    }

    public bool AsksForManyTaps => blinkObject.IsAlive();

    /// <summary>A circle under the prompt says how far the taps have brought him, from 0 to 1.</summary>
    public void ShowTaps(float share)
    {
        if (blinkObject.OrNone() is not { } prompt) return;
        var circle = prompt.Need("PumpCircle");
        circle.SetActive(true);
        circle.Need<UIPumpFlyingButton>().UpdateTapButton(share);
    }

    public void BlinkFinished()
    {
        blinkObject.OrNone()?.SetActive(false);
        blinkObject?.Destroy();
        blinkObject = null;
    }

    UIFlyer? Launch(string name, string text, Vector3 position)
    {
        if (UIManager.Instance.PlayFlyer(name, position, Quaternion.Identity) is not { } flyer) return null;
        flyer.Owner.Need<UITextField>("AnimatedObj/TfFlyerLabel").Show(text);
        flyer.onEnd.RemoveTarget(Owner);
        flyer.onEnd.AddTarget(Owner, nameof(OnFlyerEnded));
        return flyer;
    }
}
