/*
 * Loads Frisel, keeps some of its things by weak reference only, goes to another world and checks
 * that a memory sweep leaves none of them alive. Each reference is filed under a key, so a failure
 * lists by name what is still being held.
 */
using System.Runtime.CompilerServices;
using Content.Frisel;
using Engine;
using Wyrmbinder;

namespace Tests;

public class LettingGoTests
{
    // The title over the next world has nothing yet that would take the place of what the last one has left in the engine.
    [Theory, InlineData("Yard", false), InlineData("Yard", true), InlineData("Kelmar", false)]
    public void WhatAWorldLoadedGoesWhenItIsLeft(string next, bool inWindow)
    {
        using var game = PlayedGame.Start("Frisel", inWindow);
        game.Frames(8);
        var loaded = Loaded();

        GameManager.LoadWorld(next);
        game.Until(() => Scenes.Current == next);
        game.Frames(8);
        Memory.GiveBackAll();
        Assert.Empty(loaded.Where(thing => thing.Value.IsAlive).Select(thing => thing.Key));
    }

    /// <summary>
    /// Kept out of line so that its temporaries are gone with its own stack frame; inlined, they
    /// could sit in the test's frame and keep a thing alive through the sweep.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static Dictionary<string, WeakReference> Loaded() => new()
    {
        ["ground"] = new(Models.Pieces(Rimewold.Landscape.Ground)[0]),
        ["rock"] = new(Models.Pieces(Rimewold.Landscape.Rocks)[0]),
        ["walls"] = new(Scenes.Find("Cliffs")!.Get<MeshCollider>()!.Triangles),
        ["sound"] = new(Sounds.Get(Pack.Names("sounds/", "frisel")[0]["sounds/".Length..])),
        ["land"] = new(Scenes.Find("Land")),
        ["hero"] = new(WorldGame.Instance.Player),
        ["bones"] = new(Models.Get(Scenes.FindAll<ModelView>().First(static view => view.Pose != null).Model!)!.Skeleton),
        ["quests"] = new(QuestManager.IfAny),
    };
}
