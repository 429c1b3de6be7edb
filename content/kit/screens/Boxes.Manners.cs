using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

// What can be said of any box. Each word gives the box back, so that a line describes it whole.
public static partial class Boxes
{
    // What is pinned lies over all that is nested in the box below it.
    const float Over = -0.3f;

    extension(SceneObject box)
    {
        public SceneObject Gap(float gap) => box.With(it => it.Gap = gap);
        public SceneObject Padded(float sides, float? ends = null) => box.With(it => it.Padding = new(sides, ends ?? sides));
        public SceneObject Wide(float width) => box.With(it => it.Fixed.X = width);
        public SceneObject High(float height) => box.With(it => it.Fixed.Y = height);

        /// <summary>Also makes a box of any object that is drawn around its middle.</summary>
        public SceneObject Sized(float width, float height) => box.With(it => it.Fixed = new(width, height));

        public SceneObject AtLeast(float width = 0, float height = 0) => box.With(it => it.Least = new(width, height));
        public SceneObject AtMost(float width = float.MaxValue, float height = float.MaxValue) => box.With(it => it.Most = new(width, height));

        /// <summary>It takes what the others leave. Several with the same share are equally long.</summary>
        public SceneObject Grows(float share = 1) => box.With(it => it.Share = share);

        /// <summary>Its children keep their own breadth instead of filling it, and stand there.</summary>
        public SceneObject Across(UIBox.Places place) => box.With(it => it.Across = place);
        public SceneObject Centred() => box.Across(UIBox.Places.Middle);

        /// <summary>Its children begin at that end instead of gathering in the middle.</summary>
        public SceneObject Along(UIBox.Places place) => box.With(it => it.Along = place);

        /// <summary>Hangs it inside an edge or corner of its box, or of the screen: (-1, -1) is bottom left, (1, 1) top right.</summary>
        public SceneObject Anchored(float x, float y, float margin = 0.15f) =>
            box.With(it => (it.Anchor, it.Shift) = (new(x, y), new Vector2(x, y) * -margin));

        /// <summary>Pins its middle to such a place of its box, in front of all else, as a badge.</summary>
        public SceneObject Pinned(float x, float y, Vector2 shift = default)
        {
            box.LocalPosition += new Vector3(0, 0, Over);
            return box.With(it => (it.Anchor, it.Straddles, it.Shift) = (new(x, y), true, shift));
        }

        /// <summary>Lays one of the sheets of <see cref="Frames"/> behind it.</summary>
        public SceneObject On(SpriteName sheet, Colour? colour = null, string name = "Back")
        {
            var back = new UINineSlice { sprite = sheet, coreRect = Frames.PanelCore, color = colour ?? Colour.White };
            return box.With(it =>
            {
                box.Add(new SceneObject(name, at: new(0, 0, it.Backs.Count * Skin.Above / 2)) { back });
                it.Backs.Add(back);
            });
        }

        /// <summary>A text begins at the left.</summary>
        public SceneObject Left() => box.Aligned(TextAnchor.MiddleLeft);

        public SceneObject Aligned(TextAnchor alignment)
        {
            box.Get<UITextField>()?.alignment = alignment;
            box.Get<UIBitmapTextField>()?.alignment = alignment;
            return box;
        }

        /// <summary>A text always says the same, by its key.</summary>
        public SceneObject Saying(string key) => box.Having(new Translated { Key = key });

        public SceneObject Having(Component component)
        {
            box.Add(component);
            return box;
        }

        /// <summary>Puts more children into it: for those that need the box, or what is on it, to be there first.</summary>
        public SceneObject Holding(params SceneObject[] children)
        {
            foreach (var child in children) child.LocalPosition += new Vector3(0, 0, Inward);
            box.Add(children);
            return box;
        }

        /// <summary>Gives all buttons in it a layer: on a page one below <see cref="PopupParts.Veil"/>, so that popups cover them.</summary>
        public SceneObject OnLayer(int layer)
        {
            foreach (var button in box.GetAllBelow<UIButton>(inactiveToo: true)) button.inputLayer = layer;
            return box;
        }

        /// <summary>Keeps it in a field or variable on the way.</summary>
        public SceneObject As(out SceneObject field) => field = box;

        public SceneObject Hidden()
        {
            box.SetActive(false);
            return box;
        }

        SceneObject With(Action<UIBox> change)
        {
            change(box.Get<UIBox>() ?? box.Add<UIBox>());
            return box;
        }
    }
}
