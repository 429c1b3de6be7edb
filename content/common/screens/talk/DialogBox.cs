/*
 * Builds the two dialog panels, one for a speaker's line and one for a caption, and hands them and
 * their text fields to the DialogsManager. Both start inactive, so nothing shows until one is
 * switched on. A press on either goes from the collider made by Anywhere to PassesOn on the common
 * box, and from there as a message to the UIGenericHUD above. The box therefore has to hang below
 * such a HUD for talk to go on.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Dialog;

namespace Content;

/// <summary>
/// Where talk is read: parchment with the speaker's face for a line, a dark band for a caption. A tap anywhere, Space or Enter
/// goes on. The notice layer, on which it hangs, widens the parchment with the screen.
/// </summary>
public static class DialogBox
{
    // On a screen that is half as wide again as it is high.
    const float Width = 9, Height = 1.45f, TextWidth = 5.85f;
    // Above the buttons of pages, below those of popups.
    const int InputLayer = 8;

    /// <summary>
    /// Rises and Beckons set the whole position, so they are played on inner objects whose own
    /// place is zero; on an object with an offset they would pull it away. Beckons ends where it
    /// begins, so the loop has no jump.
    /// </summary>
    static readonly ObjectClip
        rises = new("Rises", length: 0.3f) { Position = { { 0, new Vector3(0, -1.6f, 0) }, { 0.3f, Vector3.Zero, Ease.Overshoot } } },
        appears = new("Appears", length: 0.25f) { Alpha = { { 0, 0 }, { 0.25f, 1 } } },
        nods = new("Nods", length: 0.22f) { Scale = { { 0, 0.92f }, { 0.22f, 1, Ease.Overshoot } } },
        beckons = new("Beckons", length: 1, Wrap.Loop)
        {
            Position = { { 0, Vector3.Zero }, { 0.5f, new Vector3(0.07f, 0, 0), Ease.InOut }, { 1, Vector3.Zero, Ease.InOut } },
        };

    /// <summary>Both panels, made known to the manager.</summary>
    public static SceneObject Create(DialogsManager dialogs)
    {
        var box = new SceneObject("AnimatedBottomCenterAnchor", at: new(0, -3.2f, -0.6f));
        // The text is made before the panel because the manager and Speech must hold the same
        // field. The pivot at half its height sets it in the middle of the parchment, however many
        // lines it wraps to.
        dialogs.DialogCharText = Skin.Text("", TextWidth, 27, Skin.Ink, Height - 0.3f, wraps: true);
        (dialogs.DialogCharText.alignment, dialogs.DialogCharText.pivot) = (TextAnchor.MiddleLeft, new(0, dialogs.DialogCharText.height / 2));
        dialogs.DialogStoryText = Skin.Text("", 7.4f, 29, Skin.Cream, 1, wraps: true);
        dialogs.DialogStoryText.style = TextStyle.Italic;
        box.Add([dialogs.DialogCharGUI = Speech(box, dialogs.DialogCharText), dialogs.DialogStoryGUI = Caption(box, dialogs.DialogStoryText)]);
        // It has to sit on the box itself, since the buttons of both panels send OnSkip there by
        // name.
        box.Add(new PassesOn());
        // Comes after the panels are added, so that they are already in the box when its layer is
        // set.
        box.SetLayerBelow(Layers.Interface);
        return box;
    }

    /// <summary>
    /// With a width of 9 the left edge is at -4.5. The words begin at 1.25 - 4.5 + 0.85 = -2.4 and
    /// may run to 3.45, which leaves room for the face on the left and the arrow at 4. A change to
    /// TextWidth has to keep clear of both.
    /// </summary>
    static SceneObject Speech(SceneObject box, UITextField words) => new("DialogCharacter", at: new(0, 0.2f + Height / 2, 0), active: false)
    {
        new SceneObject("animation")
        {
            // Neither this player nor the one on the words is set to start by itself, unlike the
            // one in the caption, so whoever shows a line has to play them.
            new ClipPlayer(rises),
            new SceneObject("BG", at: new(-Width / 2, 0, 0))
            {
                new UINineSlice { sprite = Frames.Parchment, coreRect = Frames.PanelCore, width = Width, height = Height, pivot = new(0, Height / 2) },
            },
            new SceneObject("Portraits", at: new(0.15f - Width / 2, 0, 0)) { Enum.GetValues<DialogPortraitTypes>().Skip(1).Select(Speaker) },
            new SceneObject("txtObj", at: new(1.25f - Width / 2, 0, 0))
            {
                new SceneObject("tfDialogTextChar", at: new(0.85f, 0, Skin.Above)) { words, new ClipPlayer(appears) },
            },
            new SceneObject("SkipButton", at: new(Width / 2 - 0.5f, 0, 0)) { Onward(), Anywhere(box) },
        },
    };

    static SceneObject Caption(SceneObject box, UITextField words) => new("DialogStory", at: new(0, 0.7f, 0), active: false)
    {
        new SceneObject("Band", scale: Skin.WholeScreen with { Y = 1.5f }) { new SpriteView(Sprite.White) { Colour = ((Colour)0x0B1020).WithAlpha(0.78f) } },
        new SceneObject("tfDialogTextStory", at: new(0, 0, Skin.Above)) { words, new ClipPlayer(appears) { StartsByItself = true } },
        Anywhere(box),
    };

    /// <summary>
    /// Called for each portrait type but the first, which Skip(1) leaves out. Every mood is built
    /// at once and none is hidden here, so picking the speaker and the mood is left to the code
    /// that shows the line.
    /// </summary>
    static SceneObject Speaker(DialogPortraitTypes who)
    {
        // The name serves both as the object's name in the tree and as the words on the plate, so
        // changing it changes both.
        var name = DialogsManager.NameOf(who);
        return new(name, at: new(0.82f, 0.42f, 3 * Skin.Above))
        {
            new SceneObject("Disc", at: new(0, 0, -Skin.Above), scale: new(1.95f)) { new SpriteView(Frames.LitButton) },
            Enum.GetValues<DialogMoodTypes>().Select(mood => Mood(who, mood)),
            new SceneObject("Name", at: new(0, -0.88f, 2 * Skin.Above))
            {
                Skin.Plate(Frames.Plate, 1.5f, Colour.White, 0.38f),
                Menus.Label("Text", new(0, 0, Skin.Above), name, Menus.Bold("", 1.25f, 22, Skin.Gold, 0.3f)),
            },
        };
    }

    // All stand on the lower edge of the disc, so that a tall hat looks out over it.
    static SceneObject Mood(DialogPortraitTypes who, DialogMoodTypes mood)
    {
        var face = Portraits.Of(who, mood);
        // A taller face is lifted by 0.45 of its height: ShownAt 200 puts its middle at 0.04, and
        // 300 at 0.49. Its lower edge so stays about where the others have theirs.
        return new(mood.ToString(), at: new(0, face.ShownAt / 100 * 0.45f - 0.86f, 0))
        {
            new SpriteView(face), new ClipPlayer(nods) { StartsByItself = true },
        };
    }

    static SceneObject Onward() => new("Onward", at: new(0, 0, Skin.Above))
    {
        new SceneObject("Arrow")
        {
            new ClipPlayer(beckons) { StartsByItself = true },
            new SceneObject("Disc", at: new(0, 0.08f, 0), scale: new(0.62f)) { new SpriteView(Frames.Button) },
            new SceneObject("Sign", at: new(0, 0.08f, Skin.Above), scale: new(0.62f)) { new SpriteView(Icons.Right) },
        },
        FightButtons.KeyCap(Keyboard.Space, radius: 0.42f),
    };

    /// <summary>
    /// The collider is far wider than the panel, so a press beside the parchment counts too. Each
    /// panel has its own, and it works only while that panel is active.
    /// </summary>
    static SceneObject Anywhere(SceneObject box) => new SceneObject("Anywhere")
    {
        new FlatCollider { Size = new(40, 14) },
        new UIButton { inputLayer = InputLayer, onReleaseEvent = { { box, nameof(PassesOn.OnSkip) } } },
    }.AsMain();

    sealed class PassesOn : Component
    {
        /// <summary>
        /// With no UIGenericHUD above, the press is dropped without a sign. Otherwise the message
        /// goes to the HUD's owner and not to the DialogsManager directly.
        /// </summary>
        public void OnSkip(UIButton button) => Owner.GetAbove<UIGenericHUD>()?.Owner.Send(Messages.OnSkipDialogClick, button, required: true);
    }
}
