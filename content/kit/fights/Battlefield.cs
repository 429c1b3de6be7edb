using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>
/// What all fights have in common: a beast that waits, the places of the duel, and how it begins and ends. Places are seen
/// from the hero, who looks along z; they are moved to wherever he meets the beast.
/// </summary>
public sealed class Battlefield
{
    /// <summary>Who comes this near to the middle has to fight.</summary>
    public const float Reach = 6.5f;
    /// <summary>The side of the square in which a beast strolls.</summary>
    const float Strolls = 5;

    readonly string name;
    readonly SceneObject beast, field, heroPlace, source, target;
    readonly SceneObject places = new("positions");

    /// <param name="apart">Metres between the hero and the beast.</param>
    /// <param name="from">Where the duel is filmed from, and <paramref name="to"/> what is in the middle of the picture.</param>
    public Battlefield(string name, SceneObject beast, float apart, Vector3 from, Vector3 to)
    {
        (this.name, this.beast) = (name, beast);
        field = new($"battle_{name}") { new LogicsManager(), places, beast };
        places.LocalPosition = new(0, 0, -apart);
        beast.LocalRotation = Angles.Turn(180);
        heroPlace = Place(new("firstPlayerPos"));
        BeastPlace = Place(new("firstBeastPos", at: new(0, 0, apart), yaw: 180));
        source = Place(new("camSource", at: from));
        target = Place(new("camTarget", at: to));
    }

    public SceneObject BeastPlace { get; }

    /// <summary>Something that goes with the fight to where it takes place.</summary>
    public SceneObject Place(SceneObject place)
    {
        places.Add(place);
        return place;
    }

    /// <summary>The camera moves to another view of the two.</summary>
    public CutsceneData Film(Vector3 from, Vector3 to, float seconds, EasingTypes easing = EasingTypes.EaseInOutQuad) =>
        Glide(Place(View("view", from, to)), seconds, easing);

    /// <summary>The hero stops and draws, the script shows him his enemy, and the camera comes behind his shoulder.</summary>
    public Cutscene Intro(float seconds, params (float At, CutsceneData What)[] script) => Write("cut_intro", new() { totalDuration = seconds, nextGameplay = GameplayTypes.Fight },
    [
        (0, HeroTo(heroPlace, seconds: 0.4f)),
        (0, Hero(JoryFights.DrawSword)),
        .. script,
        .. BackToTheDuel(until: seconds),
    ]);

    /// <summary>Between two slices.</summary>
    public Cutscene Interlude(float seconds, params (float At, CutsceneData What)[] script) =>
        Write("cut_interlude", new() { totalDuration = seconds, nextGameplay = GameplayTypes.Fight, mustChangeSlice = true },
            [(0, Hero(JoryFights.EndBlow)), .. script, .. BackToTheDuel(until: seconds)]);

    /// <summary>The script lets the beast fall; the hero raises his sword, and the camera goes where it follows him on the road.</summary>
    public Cutscene Victory(float seconds, params (float At, CutsceneData What)[] script) => Write("cut_end", new() { totalDuration = seconds, nextGameplay = GameplayTypes.OpenWorld },
    [
        (0, Hero(JoryFights.EndBlow)),
        .. script,
        (seconds - 1.7f, Hero(JoryFights.Cheer)),
        (seconds - 1.2f, Film(from: new(0, 1.6f, -5.2f), to: new(0, 1.6f, 0), seconds: 1.2f)),
        (seconds - 1.2f, Zoom(to: 45, seconds: 1.2f, EasingTypes.EaseInOutQuad)),
    ]);

    /// <summary>The spawner with the whole battle below it. The first slice begins after the intro.</summary>
    public SceneObject Create(Vector3 at, float yaw, MonsterSpawner spawner, BattleData battle, params SceneObject[] others)
    {
        (battle.mainBeastGO, battle.positionsContainer, battle.firstPlayerPos, battle.firstBeastPos) = (beast, places, heroPlace, BeastPlace);
        foreach (var slice in battle.slices)
        {
            (slice.cameraSource, slice.cameraTarget, slice.playerPosTr, slice.beastPosTr) = (source, target, heroPlace, BeastPlace);
            (slice.playerIdleData, slice.beastIdleData, slice.shuffleMoveSequences) = (JoryFights.Stance, beast.Get<Character>()!.idleData, true);
        }
        field.Add(battle);
        field.Add(others);

        spawner.battleTrigger = new("trigger", layer: Layers.Volumes) { new BattleTrigger(), new SphereCollider { Radius = Reach, IsTrigger = true } };
        spawner.wanderArea = new("wander_area", scale: new(Strolls, 1, Strolls));
        return new($"MonsterSpawner({name})", at, yaw) { spawner, new MapIcon { Sprite = MapSigns.Beast }, spawner.battleTrigger, spawner.wanderArea, field };
    }

    (float, CutsceneData)[] BackToTheDuel(float until) =>
        [(until - 1.1f, HandOver(source, target, seconds: 1.05f)), (until - 1.1f, Zoom(to: -1, seconds: 1.05f, EasingTypes.EaseInOutQuad))];

    Cutscene Write(string title, Cutscene cutscene, (float At, CutsceneData What)[] script)
    {
        var written = new SceneObject(title) { cutscene };
        foreach (var (at, what) in script) written.Add(at, what);
        field.Add(written);
        return cutscene;
    }
}
