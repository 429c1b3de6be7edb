using Engine;

namespace Wyrmbinder;

/// <summary>Knows in which of its zones the player is, and gives the world that zone's air, view and music.</summary>
public sealed class HabitatsManager : Manager<HabitatsManager>
{
    const float NearView = 85;

    float defaultFogEnd = 85;
    Air? air;
    SkaeEffects? fire;
    Colour skyOfScene;

    /// <summary>What is in the air of some zones and not of others: snow, ash.</summary>
    public Particles? atmosfericFx1, atmosfericFx2;

    /// <summary>None until he has been in one.</summary>
    public Habitat? CurrentHabitat { get; private set; }

    internal Colour Fog
    {
        get => air.OrNone()?.SkyBelow ?? Colour.Black;
        set { if (air.IsAlive()) air.SkyBelow = value; }
    }

    /// <summary>Half grey leaves the sky of the scene as it is.</summary>
    internal Colour SkyTint
    {
        get;
        set
        {
            field = value;
            if (air.IsAlive())
                air.SkyAbove = new(Twice(skyOfScene.R * value.R), Twice(skyOfScene.G * value.G), Twice(skyOfScene.B * value.B));

            static float Twice(float share) => Math.Min(1, share * 2);
        }
    } = new(0.5f, 0.5f, 0.5f);

    internal Colour VolcanoTint
    {
        get => fire == null ? default : (Colour)fire.VolcanoMat.Get("_Tint");
        set
        {
            if (fire == null) return;
            foreach (var material in (ReadOnlySpan<Material?>)[fire.VolcanoMat, fire.VolcanoShiftMat, fire.VolcanoSmokeMat])
                material?.Set("_Tint", value);
        }
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        (air, fire) = (Scenes.FindFirst<Air>(), SkaeEffects.IfAny);
        if (air != null) (skyOfScene, defaultFogEnd) = (air.SkyAbove, air.FogEnd);
    }

    void OnSetCurrentHabitat(Habitat habitat)
    {
        if (habitat == CurrentHabitat) return;
        CurrentHabitat = habitat;
        if (atmosfericFx1 != null) atmosfericFx1.Emits = habitat.hasAtmosfericFx1;
        if (atmosfericFx2 != null) atmosfericFx2.Emits = habitat.hasAtmosfericFx2;
        ShowAsFarAs(habitat);
        GameAudioManager.Instance.FadeInTime = habitat.fadeInMusicTime;
        GameAudioManager.Instance.PlayOpenWorldMusic();
    }

    // What is too far to be drawn has to be lost in the fog.
    void ShowAsFarAs(Habitat habitat)
    {
        var far = habitat.DontChangeFarClipPlane || UIPreloader.isHighQuality ? habitat.viewDistance : NearView;
        if (Camera.Main is { } camera) camera.Far = far;
        if (air.IsAlive()) air.FogEnd = habitat.DontChangeFarClipPlane ? defaultFogEnd : far;
    }

    /// <summary>A battle has the zone to itself.</summary>
    void OnInitBattle(BattleData battle) => CurrentHabitat?.DeactivateAllEntities(battle.Owner.Parent?.Get<WorldEntity>());

    void OnCheckActivationCurrentHabitat() => CurrentHabitat?.OnCheckEntitiesActivation();
    void OnCheckActivationCurrentHabitatException(WorldEntity exception) => CurrentHabitat?.OnCheckEntitiesActivation(exception);
}
