using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// How much health a fighter has. What he loses stays in sight behind the bar for a moment and then runs out, while a light
/// at the end of the bar fades.
/// </summary>
public sealed class UIHealthBar : Component
{
    /// <summary>The screen for which the bar is made; on a wider one it is longer.</summary>
    const float MadeForAspect = 1.5f;
    const float Border = 0.1f, barDecorationOffsetX = 0.05f;
    /// <summary>Seconds that a loss stays in sight, and that the light swells and fades.</summary>
    const float LossStays = 0.6f, barLightScaleTime = 0.3f, barLightAlphaTime = 0.7f;

    // Those that a scene does not name are the frame on the bar's own object and its children of these names.
    public UINineSlice barFrame { get => field ??= Need<UINineSlice>(); set; }
    public UINineSlice barBG { get => field ??= Owner.Need<UINineSlice>("BarBG"); set; }
    public UINineSlice barFill { get => field ??= Owner.Need<UINineSlice>("BarFill"); set; }
    public UINineSlice barFake { get => field ??= Owner.Need<UINineSlice>("BarFake"); set; }
    public UITextField barText { get => field ??= Owner.Need<UITextField>("BarText"); set; }
    /// <summary>The light where the bar ends.</summary>
    public SpriteView barLight = null!;
    /// <summary>What lies behind the text. It looks like a button that can't be pressed.</summary>
    public UIButton? barTextBG;
    /// <summary>An ornament at the far end of the frame.</summary>
    public SceneObject barDecoration = null!;
    /// <summary>The face of a beast.</summary>
    public SpriteView? charIco;

    Character? charRef;
    bool charRefIsPlayer;
    float baseFrameWidth, laidOutFor, maxBarWidth;
    /// <summary>When he was hit last, until that loss has run out.</summary>
    float? lostAt;
    /// <summary>How much more than the time of a frame runs out in it.</summary>
    float dtAdder;

    static float Aspect => Screen.Height > 0 ? Screen.Width / (float)Screen.Height : MadeForAspect;

    /// <summary>A fighter without health has none of it.</summary>
    float HealthWidth => charRef is { HpMax: > 0 } ? maxBarWidth * charRef.Hp / charRef.HpMax : 0;

    float LightAlpha
    {
        get => barLight.Colour.A;
        set => barLight.Colour = barLight.Colour.WithAlpha(value);
    }

    public void InitBar(Character? ch, bool refIsPlayer)
    {
        (charRef, charRefIsPlayer) = (ch, refIsPlayer);
        ResetBar();
    }

    public void SetReferences() => maxBarWidth = barBG.width;

    protected override void WhenCreated()
    {
        SetReferences();
        FitScreen();
    }

    protected override void WhenEnabled()
    {
        SetReferences();
        EndLoss();
        MoveLight();
        barTextBG?.State = UIButton.StateType.Disabled;
    }

    /// <summary>Makes the bar as long as the screen allows.</summary>
    void FitScreen()
    {
        if (baseFrameWidth == 0) baseFrameWidth = barFrame.width;
        laidOutFor = Aspect;
        barFrame.width = baseFrameWidth * laidOutFor / MadeForAspect;
        maxBarWidth = barFrame.width - Border;
        foreach (var part in (ReadOnlySpan<UINineSlice>)[barFill, barBG, barFake])
            part.width = maxBarWidth;
        barDecoration.LocalPosition = barDecoration.LocalPosition with { X = maxBarWidth + barDecorationOffsetX };
        MoveLight();
        barLight.Owner.SetActive(true);
    }

    /// <summary>Shows the fighter as he is now.</summary>
    public void ResetBar()
    {
        if (laidOutFor != Aspect) FitScreen();
        SetWidth(barFill, charRef == null ? maxBarWidth : HealthWidth);
        EndLoss();
        MoveLight();
        if (charRefIsPlayer) WriteHealth();
        else if (charRef != null)
        {
            barText.text = charRef.CharacterName;
            charIco?.Sprite = charRef.Icon ?? UIRoot.Instance.GetEnemyIco(charRef.id);
        }
    }

    /// <summary>Follows a change of the fighter's health.</summary>
    public void UpdateBar()
    {
        if (charRef == null) return;
        var width = Math.Clamp(HealthWidth, 0, maxBarWidth);
        SetWidth(barFill, width);
        MoveLight();
        if (width < barFake.width) (lostAt, dtAdder, LightAlpha) = (TimeManager.time, 0, 1);
        else SetWidth(barFake, width);
        if (charRefIsPlayer) WriteHealth();
    }

    protected override void EachFrame()
    {
        if (laidOutFor != Aspect) ResetBar();
        if (lostAt is { } hit) ShowLoss(TimeManager.time - hit, TimeManager.deltaTime);
    }

    void ShowLoss(float seconds, float passed)
    {
        SetLightScale(seconds < barLightScaleTime ? RNXEasing.EaseInOutCirc(seconds, 1, 1, barLightScaleTime) : 1);
        if (seconds <= LossStays) return;
        LightAlpha = RNXEasing.EaseInCubic(MathF.Min(seconds - LossStays, barLightAlphaTime), 1, -1, barLightAlphaTime);
        // It runs out faster and faster.
        if (dtAdder == 0) dtAdder = passed;
        SetWidth(barFake, barFake.width - passed - dtAdder);
        dtAdder += 0.03f * passed;
        if (barFake.width <= barFill.width) EndLoss();
    }

    void EndLoss()
    {
        lostAt = null;
        SetWidth(barFake, barFill.width);
        LightAlpha = 0;
        SetLightScale(1);
    }

    void MoveLight()
    {
        var fill = barFill.Owner.LocalPosition;
        barLight.Owner.LocalPosition = new(fill.X + barFill.width, fill.Y, barLight.Owner.LocalPosition.Z);
    }

    void SetLightScale(float scale) => barLight.Owner.LocalScale = new(scale);
    void WriteHealth() => barText.text = charRef == null ? "" : $"{charRef.Hp}/{charRef.HpMax}";

    static void SetWidth(UINineSlice part, float width)
    {
        part.width = width;
        part.Owner.SetActive(width > 0);
    }
}
