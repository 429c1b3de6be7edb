using Engine;

namespace Wyrmbinder;

/// <summary>
/// A row of dots of which some are lit. Below its child "Dots" are "Dot0", "Dot1" and so on, each with an "On" that may play a
/// clip, and an "Off".
/// </summary>
public sealed class UIDotsBar : Component
{
    readonly List<SceneObject> dots = [];
    int startTotalDots;
    float spacing;

    public void Init()
    {
        dots.Clear();
        while (Owner.Child($"Dots/Dot{dots.Count}") is { } dot) dots.Add(dot);
        startTotalDots = dots.Count;
        spacing = dots.Count > 1
            ? dots[1].LocalPosition.X - dots[0].LocalPosition.X
            : Owner.Need<SpriteView>("Dots/Dot0/On").Sprite?.Bounds.Width ?? 0;
    }

    /// <summary>Lights the first dots, and shows so many at all.</summary>
    public void SetBar(int activeNum, int maxActive, bool bShowDotsAnim)
    {
        if (dots.Count == 0) Init();
        for (var i = 0; i < dots.Count; i++)
        {
            dots[i].Need("On").SetActive(i < activeNum);
            dots[i].Need("Off").SetActive(i < maxActive);
        }
        if (bShowDotsAnim && activeNum > 0 && activeNum <= dots.Count) ClipOf(dots[activeNum - 1])?.Play();
    }

    /// <summary>Shows all dots as they are when their clips are over.</summary>
    public void SkipAnim()
    {
        if (dots.Count == 0) Init();
        foreach (var dot in dots)
        {
            if (ClipOf(dot) is not { Current: { } clip } player) continue;
            clip.Time = clip.Length;
            player.Sample();
        }
    }

    /// <summary>Makes room for more dots in the same width. There are never fewer than the scene has.</summary>
    public void ModifyDotsNumber(int newDotsNumber)
    {
        if (dots.Count == 0) Init();
        if (dots.Count == 0 || newDotsNumber <= Math.Max(startTotalDots, dots.Count)) return;
        var narrower = (float)dots.Count / newDotsNumber;
        spacing *= narrower;
        foreach (var dot in dots) dot.LocalScale = dot.LocalScale with { X = dot.LocalScale.X * narrower };
        while (dots.Count < newDotsNumber)
        {
            var copy = dots[^1].Copy();
            copy.Name = $"Dot{dots.Count}";
            dots[0].Parent!.Add(copy);
            dots.Add(copy);
        }
        for (var i = 1; i < dots.Count; i++)
            dots[i].LocalPosition = dots[i].LocalPosition with { X = dots[0].LocalPosition.X + i * spacing };
    }

    static ClipPlayer? ClipOf(SceneObject dot) => dot.Need("On").Get<ClipPlayer>();
}
