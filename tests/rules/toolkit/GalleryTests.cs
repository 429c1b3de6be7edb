using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The real parts of the interface, as the worlds have them.</summary>
public class GalleryTests : GameTest
{
    void Open(int width = 1280, int height = 720)
    {
        Host.Size = (width, height);
        Scenes.Register("Interface", InterfaceGallery.Build);
        Scenes.Load("Interface");
        Frames(3);
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 720)]
    [InlineData(2520, 1080)]
    public void NothingIsOffTheScreen(int width, int height)
    {
        Open(width, height);
        var camera = UIManager.Instance!.UICamera!;
        var edge = new Vector2(camera.FlatHalfHeight * camera.Aspect, camera.FlatHalfHeight);
        foreach (var flat in Scenes.FindAll<Flat>().Where(f => f.Mask == null && f.Owner.Name != "Backdrop"))
        {
            var (min, max) = flat.Bounds;
            Assert.True(min.X >= -edge.X && min.Y >= -edge.Y && max.X <= edge.X && max.Y <= edge.Y, $"{flat} of {flat.Owner.Parent} reaches from {min} to {max}");
        }
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheDialogsCanBeReadInEveryLanguage()
    {
        Open();
        var (root, manager) = (UIRoot.Instance!, UIManager.Instance!);
        manager.PushPopup("WarningPopup");
        Frames(1);
        var warning = Scenes.FindFirst<UIWarningPopup>()!;
        foreach (var locale in (string[])["en", "es", "it", "fr", "de", "zh_Hans", "zh_Hant"])
        {
            Check(warning.tfText!, "delete_data_confirm");
            Check(warning.tfYes!, "yes");
            Check(warning.tfNo!, "no");

            void Check(UITextField field, string key)
            {
                var text = LocalizationsManager.GetLocaleStringWithLocale(locale, key);
                Assert.NotEqual(key, text);
                field.Show(text);
                var (area, view) = (field.GetTextBounds(), field.Owner.GetBelow<TextView>()!);
                Assert.True(area.Width <= field.width + 0.01f && area.Height <= field.height + 0.01f, $"\"{text}\" leaves its box.");
                Assert.True(view.Size > 0.6f * field.size * field.scaling / 100, $"\"{text}\" is too small to read.");
            }
        }
        manager.PopPopup();
        Assert.False(root.IsAnyPopupOpen());
        Assert.Empty(Errors);
    }

    [Fact]
    public void AQuestionIsAnsweredWithAFinger()
    {
        Open();
        var root = UIRoot.Instance!;
        root.OpenPopup("ConfirmPopup")!.Get<UIConfirmPopup>()!.Setup("Rest here?", Item.ItemID.Gold, 50, "OnRest", "OnLeave", null);
        Frames(30);
        // The page behind can't be touched meanwhile.
        var veiled = UIManager.Instance!.GetButton(new(100, 600));
        Assert.Equal("BlockButton", veiled?.Owner.Name);
        var no = root.Owner.Child("ConfirmPopup/AnimatedObj/CancelButton")!;
        var at = UIManager.Instance!.UICamera!.ToScreen(no.Position);
        Host.Input.Finger(0).Begin(new(at.X, at.Y));
        Host.Input.Finger(0).End();
        Frames(30);
        Assert.False(root.IsAnyPopupOpen());
        Assert.Empty(Errors);
    }
}
