using Engine;

namespace Tests;

public class NeedsTests : GameTest
{
    sealed class Lantern : Component
    {
        public SceneObject Flame = null!;
        public SceneObject Handle { get; set; } = null!;
        public SceneObject? Moth { get; set; }
        public string Maker { get => field ??= "Orvin"; set; }
    }

    [Fact]
    public void WhatAComponentLacksIsNamedWhenItComesIntoTheGame()
    {
        Needs.StandIn = null;
        var (flame, handle) = (new SceneObject("Flame"), new SceneObject("Handle"));
        var porch = Scenes.Add(new("Porch") { new Lantern { Flame = flame, Handle = handle } });
        Assert.Empty(Errors);
        porch.Add(new SceneObject("Step") { new Lantern { Flame = flame } });
        porch.Add(new Lantern { Handle = handle });
        Assert.Equal(["Step.Lantern: Handle is missing.", "Porch.Lantern: Flame is missing."], Errors);
    }
}
