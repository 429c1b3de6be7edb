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
    readonly SceneObject beast, field, source, target;
    readonly SceneObject places = new("positions");

    public Battlefield(string name, Fighter fighter, SceneObject beast, bool hasBand)
    {
        (this.name, Fighter, this.beast, HasBand) = (name, fighter, beast, hasBand);
        field = new($"battle_{name}") { new LogicsManager(), places, beast };
        places.LocalPosition = new(0, 0, -Apart);
        beast.LocalRotation = Angles.Turn(180);
        HeroPlace = Place(new("firstPlayerPos"));
        BeastPlace = Place(new("firstBeastPos", at: new(0, 0, Apart), yaw: 180));
        source = Place(new("camSource", at: fighter.Framing.From));
        target = Place(new("camTarget", at: fighter.Framing.To));
    }

    public Fighter Fighter { get; }
    public Manner Manner => Fighter.Manner;
    /// <summary>Metres between the hero and the beast.</summary>
    public float Apart => Fighter.Framing.Apart;
    public bool HasBand { get; }
    public SceneObject Beast => beast;
    public SceneObject HeroPlace { get; }
    public SceneObject BeastPlace { get; }

    /// <summary>The beast is heard.</summary>
    public CutsceneData HisVoice => Sound(Fighter.Voice().beastGroan[0].Name);

    /// <summary>For one who does not die: so many seconds after he is beaten he is gone, without the puff of the dead.</summary>
    public void BeastIsGoneAfter(float seconds)
    {
        var fighter = beast.Get<Character>()!;
        (fighter.deadDelay, fighter.hasDeadFx) = (seconds, false);
    }

    /// <summary>Something that goes with the fight to where it takes place.</summary>
    public SceneObject Place(SceneObject place)
    {
        places.Add(place);
        return place;
    }

    /// <summary>The camera moves to another view of the two.</summary>
    public CutsceneData Film(Vector3 from, Vector3 to, float seconds, EasingTypes easing = EasingTypes.EaseInOutQuad) =>
        Glide(Place(View("view", from, to)), seconds, easing);

    /// <summary>It comes round to the hero's right, low enough to make the beast look large.</summary>
    public CutsceneData FromTheSide(float seconds, EasingTypes easing = EasingTypes.EaseInOutQuad)
    {
        var (_, from, to, _) = Fighter.Framing;
        return Film(from: new(from.X * 1.45f, 1.3f, from.Z * 0.4f), to: to with { Z = Apart * 0.55f }, seconds, easing);
    }

    /// <summary>The hero stops and draws, the script shows him his enemy, and the camera comes back to his shoulder.</summary>
    public Cutscene Intro(float seconds, params (float At, CutsceneData What)[] script) => Write("cut_intro", new() { totalDuration = seconds, nextGameplay = GameplayTypes.Fight },
    [
        (0, HeroTo(HeroPlace, seconds: 0.4f)),
        (0, Hero(Swordplay.Draw)),
        // On the road he ran before the camera, and hid whom he ran into.
        (0, Film(Fighter.Framing.From, to: Fighter.Framing.To with { Z = Apart }, seconds: 0, EasingTypes.None)),
        .. script,
        .. BackToTheDuel(until: seconds),
    ]);

    /// <summary>Between two slices.</summary>
    public Cutscene Interlude(float seconds, params (float At, CutsceneData What)[] script) =>
        Write("cut_interlude", new() { totalDuration = seconds, nextGameplay = GameplayTypes.Fight, mustChangeSlice = true },
            [.. EndsTheBlow(), (0, Tell(Place(RisingMusic.Until(seconds)), nameof(RisingMusic.OnRoundEnds))), .. script, .. BackToTheDuel(until: seconds)]);

    /// <summary>Out of the duel, into another way to play.</summary>
    public Cutscene TurnInto(GameplayTypes mode, float seconds, params (float At, CutsceneData What)[] script) =>
        Write("cut_turn", new() { totalDuration = seconds, nextGameplay = mode }, [.. EndsTheBlow(), .. script]);

    /// <summary>And back into the same slice.</summary>
    public Cutscene TurnBack(float seconds, params (float At, CutsceneData What)[] script) =>
        Write("cut_back", new() { totalDuration = seconds, nextGameplay = GameplayTypes.Fight }, [.. script, .. BackToTheDuel(until: seconds)]);

    /// <summary>The script lets the beast fall; the hero raises his sword, and the camera goes where it follows him on the road.</summary>
    public Cutscene Victory(float seconds, params (float At, CutsceneData What)[] script)
    {
        var last = Place(View("view", from: new(0, 1.6f, -5.2f), to: new(0, 1.6f, 0)));
        last.Add(new RoomBehindHim { Hero = HeroPlace });
        return Write("cut_end", new() { totalDuration = seconds, nextGameplay = GameplayTypes.OpenWorld },
        [
            .. EndsTheBlow(),
            .. script,
            (seconds - 1.7f, Hero(Swordplay.Cheer)),
            (seconds - 1.25f, Tell(last, nameof(RoomBehindHim.OnFightEnds))),
            (seconds - 1.2f, Glide(last, seconds: 1.2f)),
            (seconds - 1.2f, Zoom(to: 45, seconds: 1.2f, EasingTypes.EaseInOutQuad)),
        ]);
    }

    /// <summary>The spawner with the whole battle below it. The first slice begins after the intro.</summary>
    internal SceneObject Create(Vector3 at, float yaw, MonsterSpawner spawner, BattleData battle)
    {
        (battle.mainBeastGO, battle.positionsContainer, battle.firstPlayerPos, battle.firstBeastPos) = (beast, places, HeroPlace, BeastPlace);
        foreach (var slice in battle.slices)
        {
            (slice.cameraSource, slice.cameraTarget, slice.playerPosTr, slice.beastPosTr) = (source, target, HeroPlace, BeastPlace);
            (slice.playerIdleData, slice.beastIdleData) = (Swordplay.Stance.AsStance, Manner.Stance.AsStance);
        }
        battle.cameraFOV = Fighter.Framing.FieldOfView;
        field.Add(battle);

        spawner.battleTrigger = new("trigger", layer: Layers.Volumes) { new BattleTrigger(), new SphereCollider { Radius = Reach, IsTrigger = true } };
        spawner.wanderArea = new("wander_area", scale: new(Strolls, 1, Strolls));
        return new($"MonsterSpawner({name})", at, yaw) { spawner, new MapIcon { Sprite = MapSigns.Beast }, spawner.battleTrigger, spawner.wanderArea, field };
    }

    // The shake begins just after the cut-scene that the blow leads to.
    (float, CutsceneData)[] EndsTheBlow() =>
        [(0, Hero(JoryFights.EndBlow)), (0.01f, Tell(Place(new("aftershock") { new Aftershock() }), nameof(Aftershock.OnBlowEnds)))];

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
