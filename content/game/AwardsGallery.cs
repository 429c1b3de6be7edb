/*
 * Plays the portal's side of the talk with the award service. Portal makes itself the current host
 * page, adds the service to the API beside it and starts it; what the service asks then comes in
 * through Call, and Say sends the answer back as a page message. One award is given at the start
 * and another whenever Space goes down.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using Wyrmbinder.Publisher;

namespace Content;

/// <summary>The toasts of the publisher's awards, with a page that stands in for the portal: Space gives an award.</summary>
public static class AwardsGallery
{
    public static IEnumerable<SceneObject> Build() =>
    [
        WorldInterface.Build(new SceneObject("Gallery")
        {
            new UIPage { showOnAwake = true },
            new SceneObject("Backdrop", at: new(0, 0, 1), scale: new(20, 6.4f, 1)) { new SpriteView(Sprite.White) { Colour = 0x8FA3C4 } },
            Titles.Game(at: new(0, 1, 0)),
            new SceneObject("Hint", at: new(0, -1, 0)) { Skin.Text("Space gives an award", 5) },
        }),
        new(nameof(PlovistaAPI)) { new PlovistaAPIManager { dontDestroyOnLoad = false }, new Portal() },
    ];

    sealed class Portal : Component, IHostPage
    {
        const int Width = 264, Height = 60;
        const string Layout = """
            {"start": {"x": 0.85, "y": 0}, "slots": {"0": {"rel_pixel_y": 40}, "1": {"rel_pixel_y": 108}, "2": {"rel_pixel_y": 176}}}
            """;

        readonly PlovistaAwards awards = new();
        uint given;

        public string Address => "https://portal.example/wyrmbinder";

        public event Action<PageMessage>? Said;

        public void Call(string function, params object[] arguments)
        {
            if (arguments is [PlovistaAwards.AWARDS_INIT, _]) Say(NoticeID.AWARD_INITIALIZED, Layout);
            // The id comes from given, not from the arguments, so given has to rise before
            // GiveAward is called. The first award gets two rings, the fourth five, and the fifth
            // begins again with one.
            if (arguments is [AwardsAPI.AWARDS_GIVE_AWARD, _])
                Say(NoticeID.AWARD_GIVEN, $$"""{"id": {{given}}, "bitmapString": "{{Convert.ToBase64String(Png.Write(Plaque(1 + (int)given % 5)))}}"}""");
        }

        protected override void WhenStarted()
        {
            // Comes before Init and GiveAward, because their calls are to be answered by this
            // page.
            HostPage.Current = this;
            Get<PlovistaAPI>()!.AddService(awards);
            awards.Init();
            awards.GiveAward(++given);
        }

        protected override void EachFrame()
        {
            if (Keyboard.Space.WentDown) awards.GiveAward(++given);
        }

        /// <summary>
        /// The message names its receiver by object and method, so the owner has to bear the name
        /// of PlovistaAPI. The id stands on a line of its own before the JSON.
        /// </summary>
        void Say(string id, string json) => Said?.Invoke(new(Address, Owner.Name, nameof(PlovistaAPI.OnJSNotification), $"{id}\n{json}"));

        // Gold rings on dark blue, in a gold edge.
        static Picture Plaque(int rings) => new(Width, Height, [.. Enumerable.Range(0, Width * Height).SelectMany(i =>
        {
            var at = new Vector2(i % Width - Width / 2 + 0.5f, i / Width - Height / 2 + 0.5f);
            // Distance to an edge with corners of radius 14, negative inside; the gold edge is
            // where it rises above about -3.5.
            var outside = Vector2.Max(Vector2.Abs(at) - new Vector2(Width / 2 - 14, Height / 2 - 14), default).Length() - 14;
            // Distance to the nearest circle of radius 15. The centres lie 44 apart about the
            // middle: for three rings at -44, 0 and 44.
            var offRing = Enumerable.Range(0, rings).Min(ring => MathF.Abs((at - new Vector2((ring - (rings - 1) / 2f) * 44, 0)).Length() - 15));
            var gold = Math.Clamp(MathF.Max(outside + 3.5f, 4 - offRing), 0, 1);
            var colour = Vector3.Lerp(new(22, 34, 78), new(240, 200, 90), gold);
            return (byte[])[(byte)colour.X, (byte)colour.Y, (byte)colour.Z, (byte)(255 * Math.Clamp(0.5f - outside, 0, 1))];
        })]);
    }
}
