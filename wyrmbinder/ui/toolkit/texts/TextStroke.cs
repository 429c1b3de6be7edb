using Engine;

namespace Wyrmbinder;

/// <summary>Keeps a text behind another one the same, in its own colour.</summary>
public sealed class TextStroke : Component
{
    public UITextField? RealText, Stroke;
    public Colour StrokeColor = Colour.Black;

    protected override void WhenCreated()
    {
        if (RealText == null || Stroke == null) Log.Warn($"TextStroke on object [ {Owner.Name} ] is missing references!");
    }

    protected override void EachFrame() => Follow();

    public void OnLanguageChanged(string strLang) => Follow();

    void Follow()
    {
        if (!RealText.IsAlive() || !Stroke.IsAlive()) return;
        Stroke.text = RealText.text;
        ((IColoured)Stroke).Colour = StrokeColor.WithAlpha(StrokeColor.A * RealText.color.A);
    }

    protected override void WhenDisabled()
    {
        if (Stroke.IsAlive()) Stroke.text = "";
    }
}
