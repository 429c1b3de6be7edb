using Engine;

namespace Wyrmbinder;

/// <summary>
/// A zone of a world, below the <see cref="HabitatsManager"/>. Volumes below it tell it who comes and goes; its air, its sounds
/// and its inhabitants are there while the player is.
/// </summary>
public sealed class Habitat : Component
{
    const float SecondsToFade = 2, SecondsToBeAway = 30;

    List<WorldEntity> worldEntities = [];
    HabitatsManager world = null!;
    bool hasEnteredHabitat, hasLeftHabitat;
    float fogLerpStartTime = -1, lastHere = float.NegativeInfinity;
    string announced = "";
    Colour startFogColor, startTintColor, startVolcanoColor;

    /// <summary>Shown when the player comes in by a gate, unless there is a translation.</summary>
    public string habitatName = "", habitatNameAlternate = "";
    public Colour fogColor = Colour.Clear;
    /// <summary>Half grey leaves the sky as it is.</summary>
    public Colour skyTint = new(0.502f, 0.502f, 0.502f);
    /// <summary>Counts in the world of fire only.</summary>
    public Colour volcanoTint = Colour.Black;
    public float viewDistance = 100;
    public bool hasAtmosfericFx1 = true, hasAtmosfericFx2;
    /// <summary>The view reaches as far on weak machines, and the fog stays as it is in the scene.</summary>
    public bool DontChangeFarClipPlane;
    public HabitatAudio? Audio;
    public float fadeInMusicTime = 1;
    /// <summary>Messages to the zone's own object.</summary>
    public string EnterEvent = "", ExitEvent = "", deathEvent = "";
    /// <summary>Where the hero comes to himself after a defeat here: an object below the <see cref="Teleporter"/>.</summary>
    public SceneObject? deathTeleportTP;

    /// <summary>The player goes out by a gate.</summary>
    public void OnGateLeft() => lastHere = TimeManager.time;

    public void OnCheckEntitiesActivation() => OnCheckEntitiesActivation(null);

    public void OnCheckEntitiesActivation(WorldEntity? exception)
    {
        foreach (var entity in worldEntities)
            if (entity != exception && entity.IsAlive()) entity.CheckActivation(false);
    }

    public void DeactivateAllEntities() => DeactivateAllEntities(null);

    public void DeactivateAllEntities(WorldEntity? exception)
    {
        foreach (var entity in worldEntities)
            if (entity != exception && entity.IsAlive()) entity.Deactivate();
    }

    protected override void WhenCreated()
    {
        world = Owner.Parent.Needed().Need<HabitatsManager>();
        worldEntities = Owner.GetAllBelow<WorldEntity>(inactiveToo: true);
        DeactivateAllEntities();
        LookNamesUp();
    }

    protected override void EachFrame()
    {
        if (fogLerpStartTime <= 0) return;
        var passed = TimeManager.time - fogLerpStartTime;
        world.Fog = Colour.Mix(startFogColor, fogColor, passed / SecondsToFade);
        world.SkyTint = Colour.Mix(startTintColor, skyTint, passed / SecondsToFade);
        world.VolcanoTint = Colour.Mix(startVolcanoColor, volcanoTint, passed / SecondsToFade);
        if (passed >= SecondsToFade) fogLerpStartTime = -1;
    }

    void OnNotifyTriggerEnter()
    {
        world.Owner.Send(Messages.OnSetCurrentHabitat, this, required: true);
        // Until it is left for the first time, its further volumes change nothing.
        if (hasEnteredHabitat && !hasLeftHabitat) return;
        if (EnterEvent != "") Owner.SendNamed(EnterEvent, required: true);
        hasEnteredHabitat = true;
        (startFogColor, startTintColor, startVolcanoColor) = (world.Fog, world.SkyTint, world.VolcanoTint);
        fogLerpStartTime = TimeManager.time;
        OnCheckEntitiesActivation();
    }

    void OnNotifyTriggerExit(bool isSubTrigger)
    {
        if (isSubTrigger) return;
        if (ExitEvent != "") Owner.SendNamed(ExitEvent, required: true);
        (hasEnteredHabitat, hasLeftHabitat) = (false, true);
        DeactivateAllEntities();
    }

    void OnGateEntered(bool isAlternate)
    {
        LookNamesUp();
        var name = isAlternate ? habitatNameAlternate : habitatName;
        // Along the border one comes in again and again.
        var isNews = TimeManager.time - lastHere > SecondsToBeAway || (announced != "" && announced != name);
        (announced, lastHere) = (name, TimeManager.time);
        if (isNews && name != "") UIRoot.Instance.LaunchLocationFlyer(name, new(0, 2.1f, 0));
    }

    void LookNamesUp()
    {
        habitatName = LocalizationsManager.GetLocaleString("habitat_" + Owner.Name, habitatName);
        habitatNameAlternate = LocalizationsManager.GetLocaleString($"habitat_{Owner.Name}_alternate", habitatNameAlternate);
    }
}
