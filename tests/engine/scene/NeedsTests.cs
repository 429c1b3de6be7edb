/*
 * Checks that a component's unset members are reported by name when it comes into play, and that a
 * failed lookup throws with a message saying what was sought.
 */
using Engine;

namespace Tests;

public class NeedsTests : GameTest
{
    sealed class Lantern : Component
    {
        public SceneObject Flame = null!;
        public SceneObject Handle { get; set; } = null!;
        /// <summary>
        /// May be null by its type, so leaving it unset is no error.
        /// </summary>
        public SceneObject? Moth { get; set; }
        /// <summary>
        /// Fills itself when read, so it does not count as missing.
        /// </summary>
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
        // A property and a field are both noticed, each under its object and component.
        Assert.Equal(["Step.Lantern: Handle is missing.", "Porch.Lantern: Flame is missing."], Errors);
    }

    [Fact]
    public void WhatItLooksForInVainIsNamedToo()
    {
        Needs.StandIn = null;
        var porch = new SceneObject("Porch") { new Lantern { Flame = new("Flame"), Handle = new("Handle") } };
        Assert.Same(porch.Get<Lantern>(), porch.Need<Lantern>());
        string SaidWhen(Action looking) => Assert.Throws<InvalidOperationException>(looking).Message;
        Assert.Equal("The Camera of Porch is missing.", SaidWhen(() => porch.Need<Camera>()));
        // The message repeats the source text of the call, so renaming the variable porch changes
        // it.
        Assert.Equal("porch.Child(\"Step\") is missing.", SaidWhen(() => porch.Child("Step").Needed()));
    }
}
