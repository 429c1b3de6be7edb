/*
 * Builds the popup that shows the achievements on three sheets, one for each world. Create cuts
 * InOrder into three runs and makes a row for each deed; while the sheets are being built, the
 * rows enter their UIDeedItem in the UIDeedsPopup. Titles, medals and the count are only handed
 * over as fields here, with no values set.
 */
using Engine;
using Wyrmbinder;
using static Content.Boxes;
using static Wyrmbinder.GameCenterAchievements;

namespace Content;

/// <summary>The great deeds at a glance: a sheet for each world, and a medal for each that is done.</summary>
public static class DeedsPage
{
    public static SceneObject Create()
    {
        var (list, popup) = (new UIDeedsPopup(), new SceneObject("DeedsPopup"));
        var all = InOrder.ToArray();
        // Both markers have to be in InOrder, sea before fire: IndexOf gives -1 for one that is
        // missing, and the ranges below then throw.
        var (sea, fire) = (Array.IndexOf(all, AchievementType.DefendBaseCamp_ID), Array.IndexOf(all, AchievementType.SurviveSkaeFirstTime_ID));
        var window = Window("AnimatedObj", out var title, Calls(popup, nameof(list.OnCloseClick)),
            Row("Worlds", World("frisel", all[..sea]), World("kelmar", all[sea..fire]), World("skae", all[fire..])).Gap(0.06f),
            Heading("tfCount", out list.tfCount, 22));
        title.Owner.Saying("deeds");
        return popup.Overlaying(list, window.Padded(0.16f, 0.22f).Gap(0.08f).Wide(8.2f));

        SceneObject World(string name, AchievementType[] deeds) =>
            Paper(name, [Heading("Heading", out _, 25, 0x8A2A2E).Saying("worldname_" + name), .. deeds.Select(Deed)])
                .Padded(0.14f, 0.16f).Gap(0).Along(UIBox.Places.Start).Grows();

        SceneObject Deed(AchievementType deed)
        {
            var item = new UIDeedItem { Deed = deed };
            // The sheets are built from left to right, so Items keeps the order of InOrder.
            list.Items.Add(item);
            return Row($"{deed}",
                Picture("Won", ServiceSigns.Medal, 0.38f).As(out item.Won),
                Picture("Open", ServiceSigns.Medal, 0.38f, new(0, 0, 0, 0.16f)).As(out item.Open),
                Paragraph("tfTitle", out item.tfTitle, 17, Skin.Ink).Left().Grows()).Gap(0.06f).Centred().High(0.44f).Having(item);
        }
    }
}
