/*
 * Sets up the smallest scene in which the beast's entrance can play: land, weather, camera, both
 * fighters and the managers. Build places the hero in front of the beast, writes the script for
 * that spot and hands script and battle to the Prompter. When the scene starts, the Prompter sends
 * them to the managers, which sets the cut-scene going.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The beast's entrance by itself, to look at.</summary>
public static class EntranceStage
{
    /// <summary>Begins the cut-scene as a battle does.</summary>
    sealed class Prompter : Component
    {
        public BattleData? Battle;
        public Cutscene? Plays;

        protected override void WhenStarted()
        {
            // Both messages go to the object that holds all three managers, the battle before the
            // cut-scene. Instance must be set by now, or this line throws.
            var managers = CutscenesManager.Instance!.Owner;
            managers.Send("OnInitBattle", Battle!);
            managers.Send("OnPlayCutscene", Plays!);
        }
    }

    public static IEnumerable<SceneObject> Build()
    {
        const float yaw = 190;
        var mark = FriselLand.At(0.9f, 1.5f);
        // Straight ahead of the beast by Apart. Only X and Z are used later, as the land gives the
        // height.
        var hero = mark + Vector3.Transform(Vector3.UnitZ * FriselEntrance.Apart, Angles.Turn(yaw));
        // Both are relative to the beast's mark, for they become children of "positions"; the
        // source is 3.4 behind the hero.
        SceneObject source = new("source", at: new(0.9f, 2.1f, FriselEntrance.Apart + 3.4f)), target = new("target", at: new(0, 1.6f, 0));

        var beast = FriselBeast.Create("Frisel", mark, yaw);
        beast.Add(new Character { id = Character.ID.Frisel, idleData = new("Frisel_idle") { animName = "Frisel_idle" } });
        beast.Add(new CharacterAnimator());
        beast.Add(new CharacterScriptedMovement());
        var battle = new BattleData { mainBeastGO = beast };
        var script = FriselEntrance.Write(mark, yaw, source, target);
        return
        [
            .. FriselCorner.Build(),
            .. SnowSenses.Create(),
            new("Main Camera", tag: "MainCamera")
            {
                new Camera { Layers = ~Layers.Mask(Layers.Interface, EffectsManager.TextLayer) },
                new Listener(), Weather.Snowfall(), new CameraManager(), new CutsceneCamera(),
            },
            JoryFights.Create(FriselLand.At(hero.X, hero.Z), yaw + 180),
            beast,
            new("Battle") { battle, script, new SceneObject("positions", mark, yaw) { source, target } },
            new("GameManagers", tag: "GameManagers") { new GameManager(), new GameplaysManager(), new CutscenesManager() },
            new("Prompter") { new Prompter { Battle = battle, Plays = script.Get<Cutscene>() } },
        ];
    }
}
