using System.Runtime.CompilerServices;
using Content.Frisel;
using Engine;
using Wyrmbinder;

namespace Tests;

public class LettingGoTests
{
    [Theory, InlineData(false), InlineData(true)]
    public void WhatAWorldLoadedGoesWhenItIsLeft(bool inWindow)
    {
        using var game = PlayedGame.Start("Frisel", inWindow);
        game.Frames(8);
        var loaded = Loaded();

        GameManager.LoadWorld("Yard");
        game.Until(() => Scenes.Current == "Yard");
        game.Frames(8);
        Memory.GiveBackAll();
        Assert.Empty(loaded.Where(thing => thing.Value.IsAlive).Select(thing => thing.Key));
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static Dictionary<string, WeakReference> Loaded() => new()
    {
        ["ground"] = new(Models.Pieces(Rimewold.Landscape.Ground)[0]),
        ["rock"] = new(Models.Pieces(Rimewold.Landscape.Rocks)[0]),
        ["sound"] = new(Sounds.Get(Pack.Names("sounds/", "frisel")[0]["sounds/".Length..])),
        ["land"] = new(Scenes.Find("Land")),
        ["hero"] = new(WorldGame.Instance!.Player),
        ["quests"] = new(QuestManager.Instance),
    };
}
