using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Boxes;

namespace Content;

/// <summary>Says at the foot of the battle page how to answer a target or an arrow, with a finger and with keys.</summary>
public sealed class QtePrompts : Component
{
    const float CapScale = 1.5f;

    SceneObject arrow = null!, tap = null!, pump = null!, swipe = null!, up = null!, down = null!, and = null!, left = null!, right = null!;

    public static SceneObject Create(SceneObject arrow)
    {
        arrow.Add(new UISwipeKeys());
        var prompts = new QtePrompts
        {
            arrow = arrow, up = Cap(Keyboard.W), down = Cap(Keyboard.S), left = Cap(Keyboard.A), right = Cap(Keyboard.D), and = Line("And", out var plus),
        };
        plus.text = "+";
        prompts.tap = Prompt("Tap", "qte_tap", Cap(Keyboard.Space));
        prompts.pump = Prompt("Pump", "qte_pump", Cap(Controls.Strike));
        prompts.swipe = Prompt("Swipe", "qte_swipe", prompts.up, prompts.down, prompts.and, prompts.left, prompts.right);
        return new("QtePrompts") { prompts, prompts.tap, prompts.pump, prompts.swipe };
    }

    static SceneObject Prompt(string name, string text, params SceneObject[] keys) =>
        Row(name, [Label("Text", text, 26), .. keys]).On(Frames.Panel).Padded(0.26f, 0.14f).Anchored(0, -1).Hidden();

    static SceneObject Cap(Keyboard key)
    {
        var cap = FightButtons.KeyCap(key, radius: 0.02f);
        cap.LocalScale = new(CapScale);
        return new SceneObject($"{key}") { cap }.Sized((key == Keyboard.Space ? 0.62f : 0.26f) * CapScale, 0.26f * CapScale);
    }

    protected override void EachFrame()
    {
        tap.SetActive(UIRoot.IfAny?.WaitingButton != null);
        pump.SetActive(UIRoot.IfAny?.AsksForManyTaps == true);
        // The first arrow comes with a lesson, which says the same.
        swipe.SetActive(arrow.IsActiveSelf && !Attention.IsOn(Sight.Teaching));
        if (!arrow.IsActiveSelf) return;
        var way = Vector3.Round(arrow.Up);
        up.SetActive(way.Y > 0);
        down.SetActive(way.Y < 0);
        and.SetActive(way.X != 0 && way.Y != 0);
        left.SetActive(way.X < 0);
        right.SetActive(way.X > 0);
    }
}
