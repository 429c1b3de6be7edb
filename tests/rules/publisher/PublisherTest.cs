/*
 * Makes Page the current host page before Api enters the scene, so derived tests start with the
 * two already connected.
 */
using Engine;
using Wyrmbinder.Publisher;

namespace Tests;

/// <summary>The publisher's client in a scripted page.</summary>
public abstract class PublisherTest : GameTest
{
    private protected readonly ScriptedPage Page = new();
    protected readonly PlovistaAPI Api = new();

    protected PublisherTest()
    {
        HostPage.Current = Page;
        Scenes.Add(new SceneObject(ScriptedPage.Bridge) { Api });
    }
}
