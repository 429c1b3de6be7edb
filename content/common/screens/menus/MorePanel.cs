/*
 * Builds the corner button of the title page, the panel that unfolds above it and a hidden line
 * for the version. Create writes the panel, the alert badge and the version line into the title's
 * fields, where the title's own code can reach them. Handlers are called on page by names taken
 * from title, so the two must belong together.
 */
using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>A small button in the corner of the title, out of which unfolds all that is around the game.</summary>
static class MorePanel
{
    /// <summary>
    /// Closing ends by switching the panel off, while opening only scales it up from 0.4 and
    /// switches nothing on.
    /// </summary>
    static readonly ObjectClip
        opens = new("MoarPanelOpen@", length: 0.25f) { Scale = { { 0, 0.4f }, { 0.25f, 1, Ease.Overshoot } } },
        closes = new("MoarPanelClose@", length: 0.15f) { Scale = { { 0, 1 }, { 0.15f, 0, Ease.In } }, Active = { { 0, true }, { 0.15f, false } } };

    public static SceneObject Create(UIStartPage title, SceneObject page)
    {
        return Column("MoarStuff",
            Panel("MoarPanel",
                Entry("MoarNews", QuestPictures.OpenBook, "news", nameof(title.OnMoarNews)).Holding(Badge("numBadge")),
                Entry("MoarAchi", ServiceSigns.Medal, "deeds", nameof(title.OnMoarAchi)),
                Entry("MoarHelp", ServiceSigns.Question, "web_help_title", nameof(title.OnMoarHelp)),
                Entry("MoarPlovista", Icons.Sword, "more_games", nameof(title.OnMoarPlovista)),
                Entry("MoarCredits", Icons.Shield, "privacy", nameof(title.OnMoarCredits)))
                .Padded(0.16f).Gap(0.06f).AtLeast(2.2f).AtMost(width: 2.6f).Having(new ClipPlayer(opens, closes)).As(out title.MoarPanel),
            Round("MoarButton", Calls(page, nameof(title.OnMoarClick)), ServiceSigns.Dots, 0.72f, sound: null)
                .Holding(Badge("Alert").As(out title.alertIcon)),
            Line("tfVersion", out title.tfVersion, 14).Hidden())
            .Across(UIBox.Places.End).Anchored(1, -1).OnLayer(1);

        // Name, text key and handler are independent of each other: MoarCredits, for one, shows
        // the text for privacy.
        SceneObject Entry(string name, Portrait sign, string key, string handler) =>
            Button(name, Calls(page, handler), Picture("Sign", sign, 0.36f), Label("Text", key, 22).Left().Grows()).Gap(0.1f).Centred().Silent();
    }

    /// <summary>Says how much is unread.</summary>
    static SceneObject Badge(string name) =>
        Stack(name, Picture("Disc", Frames.RedButton, 0.38f), Number("numTextfield", out _, 0.18f)).Centred().Pinned(1, 1, new(-0.1f, -0.1f));
}
