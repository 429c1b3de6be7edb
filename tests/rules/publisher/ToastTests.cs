/*
 * Shows award toasts from the page's notices up to their return to the pool. The constructor adds
 * the awards service to the client; "award_initialized" then brings the start point and the slots,
 * and "award_given" an award with its picture. The tests run frames and read the toasts' states
 * and places.
 */
using System.Numerics;
using Engine;
using Wyrmbinder.Publisher;

namespace Tests;

public class ToastTests : PublisherTest
{
    const string ThreeSlots = """{"start":{"x":0,"y":"1"},"slots":{"1":{"rel_pixel_x":140,"rel_pixel_y":-110},"0":{"rel_pixel_y":-40},"2":{"rel_pixel_x":420}}}""";

    readonly PlovistaAwards awards = new();

    public ToastTests() => Api.AddService(awards);

    static List<AwardNotification> Toasts => Scenes.FindAll<AwardNotification>(inactiveToo: true);
    static string States => string.Join(' ', Toasts.Select(static toast => toast.StateMachine.CurrentState!.Id));

    static (int, int) Pixel(Vector3 at) => ((int)MathF.Round(at.X * 1280), (int)MathF.Round(at.Y * 720));

    void Give(int id) =>
        Page.Notify("award_given", $$"""{"id":{{id}},"bitmapString":"{{Convert.ToBase64String(Png.Write(new(264, 60, new byte[264 * 60 * 4])))}}"}""");

    [Fact]
    public void FourAwardsShareThreeSlotsAlsoIfTheyCameBeforeThem()
    {
        for (var id = 1; id <= 4; id++) Give(id);
        Frames(10);
        Page.Notify("award_initialized", ThreeSlots);
        Frames(80);
        Assert.Equal("showing showing showing waiting_for_slot", States);
        // Offsets count from the start point, here the pixel (0, 720): slot 1 lies at 0 + 140 and
        // 720 - 110 = 610. Slot 0 names no x and gets 140, slot 2 names no y and gets -40. The
        // fourth toast waits outside the screen.
        Assert.Equal([(140, 680), (140, 610), (420, 680), (-142, 760)], Toasts.Select(static toast => Pixel(toast.Owner.Position)));

        // Stopped time must not count for the toasts. All four are done after 80 + 52 + 240 = 372
        // running frames, so if these 300 counted, none would still be moving below.
        Time.Scale = 0;
        Frames(300);
        Time.Scale = 1;
        Frames(52);
        Assert.Equal("moving_out moving_out showing moving_in", States);
        Frames(240);
        Assert.All(Toasts, static toast => Assert.True(toast.IsAvailable && !toast.Owner.IsActive));
        Assert.Equal(UpdatePoolId.NONE, awards.Updateable.currentUpdatePool);
    }

    [Fact]
    public void OneWhoseSlotIsWhereItStartsComesBackToo()
    {
        Page.Notify("award_initialized", """{"wait":0.2,"start":{"x":0.5,"y":0.5},"slots":{"0":{}}}""");
        Give(1);
        Frames(5);
        Assert.Equal("showing available", States);
        Frames(20);
        Assert.Equal("available available", States);
    }

    [Theory]
    [InlineData("award_initialized", """{"slots":{"0":{},"2":{}}}""")]
    [InlineData("award_given", "[]")]
    [InlineData("award_given", """{"id":1,"bitmapString":"not base64"}""")]
    [InlineData("award_given", """{"id":1,"bitmapString":"AAAA"}""")]
    [InlineData("award_given", """{"id":1,"bitmapString":"iVBORw0KGgoAAAANSUhEUn////9/////CAYAAAA="}""")] // two thousand million pixels wide
    public void WhatIsMalformedChangesNothing(string id, string json)
    {
        // Valid slots come first, so the four available toasts at the end show that a bad notice
        // has left them as they were.
        Page.Notify("award_initialized", ThreeSlots);
        awards.AwardGiven += (_, _) => Assert.Fail("It was given.");
        Page.Notify(id, json);
        Frames(5);
        Assert.Single(Errors);
        Assert.Equal("available available available available", States);
    }
}
