using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class TapTests : WorldTest
{
    const int Touchable = 20;

    readonly Ear ear = new();
    readonly OnTapEvent chest = new() { PlayerDistance = 6.2f, Mask = Layers.Mask(Touchable) };
    static readonly Vector3 place = new(0, 0.5f, 4);

    void Put(params Component[] more)
    {
        Walk();
        var thing = new SceneObject("Thing", place, layer: Touchable) { ear, new BoxCollider() };
        foreach (var component in more) thing.Add(component);
        Scenes.Add(thing);
        Frames(2);
    }

    public static TheoryData<string, Action> Reasons => new()
    {
        { "too far", () => Hero.Owner.Position = new(0, 0, -3) },
        { "behind something", () => Scenes.Add(new("Fence", at: new(0, 1, 2), layer: Touchable) { new BoxCollider { Size = new(4, 4, 0.1f) } }) },
        { "under a button", () => Pages.Owner.Add(new SceneObject("Button", layer: Layers.Interface) { new FlatCollider { Size = new(5) }, new UIButton() }) },
        { "paused", () => TimeManager.Instance.MasterSource!.Pause() },
        { "locked", () => Hub.LockInput() },
    };

    [Theory, MemberData(nameof(Reasons))]
    public void ATapIsHeardFromNearByAlone(string reason, Action happens)
    {
        Put(chest);
        Press(place);
        Press(place + new Vector3(2, 0, 0));
        Assert.Equal(["tap"], ear.Heard);
        happens();
        Frames(1);
        Press(place);
        Assert.True(ear.Heard.Count == 1, reason);
    }

    [Fact]
    public void OfLeversInARowTheOneThatIsClickedMoves()
    {
        Walk();
        var (clicked, nearer) = (new Ear(), new Ear());
        foreach (var (lever, at) in ((Ear, Vector3)[])[(clicked, place), (nearer, place + new Vector3(0.6f, 0, -1))])
            Scenes.Add(new SceneObject("Lever", at, layer: Touchable)
            {
                lever, new OnTapEvent { PlayerDistance = 6.2f, Mask = Layers.Mask(Touchable) }, new SphereCollider { Radius = 0.85f, IsTrigger = true },
            });
        Frames(2);
        Press(place);
        Assert.Equal((1, 0), (clicked.Heard.Count, nearer.Heard.Count));
    }

    sealed class Question(SceneObject popup) : Component
    {
        void OnTap() => popup.SetActive(true);
    }

    [Fact]
    public void WhatATapOpensDoesNotHearIt()
    {
        var answer = new UIButton();
        var popup = new SceneObject("Answer", layer: Layers.Interface) { new FlatCollider { Size = new(5) }, answer };
        Put(chest, new Question(popup));
        answer.onPressedEvent.AddTarget(ear.Owner, "Knock");
        Pages.Owner.Add(popup);
        popup.SetActive(false);
        Press(place);
        Expect.All((true, "tap"), (popup.IsActive, string.Join(' ', ear.Heard)));
        // He reads it first.
        Frames(40);
        Press(place);
        Assert.Equal(["tap", "knock"], ear.Heard);
    }

    [Fact]
    public void ASignalHearsTheHeroOnly()
    {
        Things.Add(static () => new("Ysolde", at: new(0, 0, 1)) { new Ysolde() });
        var bag = new OnTapSignal { PlayerDistance = 6.2f, Mask = Layers.Mask(Touchable) };
        Put(chest, bag);
        bag.OnTap.AddTarget(bag.Owner, "Knock");
        Press(place);
        Assert.Equal(["tap", "knock"], ear.Heard);
        Hub.YsoldeNPC!.SetControlledByPlayer(true);
        Frames(1);
        Press(place);
        Assert.Equal(["tap", "knock", "tap"], ear.Heard);
    }
}
