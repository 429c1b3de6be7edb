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
    bool charRefIsPlayer, barIsUpdating;
    float baseFrameWidth, laidOutFor, maxBarWidth;
    float fakeBarResizeTimer = -1, dtAdder;
    float barLightStartScaleTime = -1, barLightStartAlphaTime = -1;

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
        SetWidth(barFake, barFill.width);
        LightAlpha = 0;
        MoveLight();
        SetLightScale(1);
        barLightStartScaleTime = barLightStartAlphaTime = -1;
        barTextBG?.State = UIButton.StateType.Disabled;
    }

    protected override void WhenDisabled() => (barIsUpdating, fakeBarResizeTimer) = (false, -1);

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
        (barIsUpdating, fakeBarResizeTimer) = (false, -1);
        if (laidOutFor != Aspect) FitScreen();
        var width = charRef == null ? maxBarWidth : HealthWidth;
        SetWidth(barFill, width);
        SetWidth(barFake, width);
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
        var (width, shown) = (Math.Clamp(HealthWidth, 0, maxBarWidth), barFake.width);
        SetWidth(barFill, width);
        MoveLight();
        if (width < shown)
        {
            (fakeBarResizeTimer, barIsUpdating) = (TimeManager.time, false);
            LightAlpha = 1;
            (barLightStartScaleTime, barLightStartAlphaTime) = (TimeManager.time, -1);
        }
        else SetWidth(barFake, width);
        if (charRefIsPlayer) WriteHealth();
    }

    protected override void EachFrame()
    {
        if (laidOutFor != Aspect) ResetBar();
        var (now, passed) = (TimeManager.time, TimeManager.deltaTime);
        if (fakeBarResizeTimer > 0 && now - fakeBarResizeTimer > LossStays)
        {
            (fakeBarResizeTimer, dtAdder, barIsUpdating) = (-1, passed, true);
            LightAlpha = 1;
            barLightStartAlphaTime = now;
        }
        if (barIsUpdating) Shrink(passed);
        if (LightAlpha > 0) FadeLight(now);
    }

    void Shrink(float passed)
    {
        var (goal, width) = (barFill.width, barFake.width);
        if (width <= goal)
        {
            barIsUpdating = false;
            width = goal;
            LightAlpha = 0;
        }
        else
        {
            width -= passed + dtAdder;
            dtAdder += 0.03f * passed;
        }
        SetWidth(barFake, Math.Clamp(width, 0, maxBarWidth));
    }

    void FadeLight(float now)
    {
        var (swelling, fading) = (now - barLightStartScaleTime, now - barLightStartAlphaTime);
        SetLightScale(barLightStartScaleTime >= 0 && swelling < barLightScaleTime ? RNXEasing.EaseInOutCirc(swelling, 1, 1, barLightScaleTime) : 1);
        if (barLightStartAlphaTime >= 0 && fading < barLightAlphaTime) LightAlpha = RNXEasing.EaseInCubic(fading, 1, -1, barLightAlphaTime);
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
