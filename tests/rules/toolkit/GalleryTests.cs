/*
 * The gallery scene is loaded at a chosen screen size and its real elements are examined or used.
 * Open must come first in each test, because the popups, text fields and managers that are looked
 * up belong to that scene. Problems found along the way are collected in Errors, which each test
 * expects to be empty at its end.
 */
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>The real parts of the interface, as the worlds have them.</summary>
public class GalleryTests : GameTest
{
    void Open(int width = 1280, int height = 720)
    {
        // The size is set before the scene is built, so the first layout is already made for it.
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
        // Masked pictures may reach beyond the edge because they are cut off, and the backdrop is
        // left out by name.
        ScreenEdges.EncloseAll(Scenes.FindAll<Flat>().Where(f => f.Mask == null && f.Owner.Name != "Backdrop"));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("Delete everything you have saved? It can't be brought back.", "Invulnerability")]
    [InlineData("¿Borrar todo lo que has guardado? No se podrá recuperar.", "Irresponsabilidades")]
    [InlineData("Cancellare tutto ciò che hai salvato? Non si potrà recuperare.", "Incondizionatamente")]
    [InlineData("Supprimer tout ce que vous avez sauvegardé ? C'est irréversible.", "Approvisionnements")]
    [InlineData("Alle gespeicherten Daten löschen? Das kann nicht rückgängig gemacht werden.", "Wiederherstellungszauber")]
    [InlineData("要删除所有保存的数据吗？删除后将无法恢复。", "伤害提升百分之五十")]
    [InlineData("要刪除所有儲存的資料嗎？刪除後將無法復原。", "傷害提升百分之五十")]
    public void EveryLanguageStaysInItsBoxAndCanBeRead(string question, string longestWord)
    {
        Open();
        UIManager.Instance.PushPopup("WarningPopup");
        Frames(1);
        Check(Scenes.FindFirst<UIWarningPopup>()!.tfText!, question, smallest: 0.6f);
        // The long word goes into every field, even tiny ones, so only the box is checked here;
        // the question must also keep 60 percent of its intended size.
        foreach (var field in Scenes.FindAll<UITextField>()) Check(field, longestWord, smallest: 0);
        Assert.Empty(Errors);

        static void Check(UITextField field, string text, float smallest)
        {
            field.Show(text);
            var (area, view) = (field.GetTextBounds(), field.Owner.GetBelow<TextView>()!);
            // A width above zero makes sure that something was drawn at all; 0.01 allows for
            // rounding.
            Assert.True(area.Width > 0 && area.Width <= field.width + 0.01f && area.Height <= field.height + 0.01f, $"\"{text}\" leaves its box in {field.Owner.Parent}.");
            Assert.True(view.Size >= smallest * field.size * field.scaling / 100, $"\"{text}\" is too small to read in {field.Owner.Parent}.");
        }
    }

    [Fact]
    public void AQuestionIsAnsweredWithAFinger()
    {
        Open();
        var root = UIRoot.Instance;
        // There is no one to receive the answer, and the popup must close all the same.
        root.OpenPopup("ConfirmPopup")!.Get<UIConfirmPopup>()!.Setup("Rest here?", Item.ItemID.Gold, 50, "OnRest", "OnLeave", null);
        Frames(30);
        // The page behind can't be touched meanwhile.
        var veiled = UIManager.Instance.GetButton(new(100, 600));
        Assert.Equal("BlockButton", veiled?.Owner.Name);
        var no = root.Owner.Child("ConfirmPopup/AnimatedObj/CancelButton")!;
        // Fingers work in pixels, so the button's world position goes through the interface
        // camera.
        var at = UIManager.Instance.UICamera!.ToScreen(no.Position);
        Host.Input.Finger(0).Begin(new(at.X, at.Y));
        Host.Input.Finger(0).End();
        Frames(30);
        Assert.False(root.IsAnyPopupOpen());
        Assert.Empty(Errors);
    }
}
