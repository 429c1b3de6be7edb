using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.LessonParts;

namespace Content;

/// <summary>The lessons of a fight. Each shows only the button that it teaches, where the battle page has it.</summary>
static class FightTutorials
{
    public static Tutorial Shield(string then)
    {
        var lesson = new UIUseShieldTutorial { NextTutorial = then, LockCamera = true, PauseGame = true };
        var page = Page("UseShield_Tutorial", lesson);
        var button = Calling(page, nameof(lesson.TutorialShieldPress), nameof(lesson.TutorialShieldRelease));
        return lesson.Showing(
            Banner(Words(out lesson.Text), Steps(3, out lesson.TutorialSteps)),
            InPlaceOf(static page => page.shieldButton, static page => page.alt_shieldButton,
                Taught("ShieldButton", button, Icons.Shield, 1.05f, Controls.Block, out lesson.HelpObject)));
    }

    public static Tutorial Evade(string then)
    {
        var lesson = new UIEvadeTutorial { SecondHalf = AtFullSpeed(then), LockCamera = true };
        var page = Page("Evade_Tutorial", lesson);
        lesson.ArrowLeftButton = Calling(page, nameof(lesson.TutorialEvadeLeftPress));
        lesson.ArrowRightButton = Calling(page, nameof(lesson.TutorialEvadeRightPress));
        var left = Taught("LeftArrowButton", lesson.ArrowLeftButton, Icons.Left, 1.05f, Controls.EvadeLeft, out lesson.ArrowLeftHelp);
        var right = Taught("RightArrowButton", lesson.ArrowRightButton, Icons.Right, 1.05f, Controls.EvadeRight, out lesson.ArrowRightHelp);
        // A right hand would be cut off by the edge of the screen.
        lesson.ArrowRightHelp.At(-lesson.ArrowRightHelp.LocalPosition.X, lesson.ArrowRightHelp.LocalPosition.Y).LocalScale = new(-1, 1, 1);
        return lesson.Showing(
            Banner(Words(out lesson.Text), Steps(3, out lesson.TutorialSteps)),
            InPlaceOf(static page => page.leftArrowButton, static page => page.alt_leftArrowButton, left),
            InPlaceOf(static page => page.rightArrowButton, static page => page.alt_rightArrowButton, right));
    }

    /// <summary>It lies over the battle page, whose buttons are used from now on.</summary>
    static Tutorial AtFullSpeed(string then)
    {
        var lesson = new FullSpeedLesson { NextTutorial = then, LockCamera = true, Save = false };
        Overlay("Evade_Tutorial at full speed", lesson);
        var banner = Banner(Boxes.Column("Told", Words(out lesson.Text), Steps(2, out lesson.TutorialSteps)).Gap(0.06f).Centred()).AtMost(2.9f).Anchored(-1, -1);
        // Above the hero's buttons. The signs appear beside fists, and so higher.
        banner.Get<UIBox>()!.Shift = new(0.12f, 1.45f);
        return lesson.Showing(banner);
    }

    public static Tutorial Attack(string then)
    {
        var lesson = new UIAttackTutorial { NextTutorial = then, LockCamera = true };
        var page = Page("Attack_Tutorial", lesson);
        return WithSword(lesson, blows: 5, Calling(page, nameof(lesson.TutorialAttackPress), nameof(lesson.TutorialAttackRelease)));
    }

    public static Tutorial Charge(string then)
    {
        var lesson = new UIChargedAttackTutorial { NextTutorial = then, LockCamera = true };
        var page = Page("ChargedAttack_Tutorial", lesson);
        return WithSword(lesson, blows: 1, Calling(page, nameof(lesson.TutorialChargedAttackPress), nameof(lesson.TutorialChargedAttackRelease)));
    }

    public static Tutorial Potion()
    {
        var lesson = new UIPotionTutorial { LockCamera = true, PauseGame = true };
        var page = Page("Potion_Tutorial", lesson);
        var health = FightGauges.Hero("PlayerHealthBar", default);
        lesson.HealthBar = health.Need<UIHealthBar>();
        // It answers the release, or the battle page's own button would find a finger on it.
        var drink = Taught("PotionsButton", Calling(page, null, nameof(lesson.TutorialPotion)), Icons.Potion, 0.9f, Controls.Potion, out lesson.HelpObject);
        return lesson.Showing(
            // Beside the bar, and not before the beast. At the bottom stands, and stays, what the fight said last.
            Banner(Words(out lesson.Text)).AtMost(4.6f).Anchored(1, 1),
            InPlaceOf(static page => page.playerHealthBar, null, health),
            InPlaceOf(static page => page.potions?.Get<UIPotions>(), null, drink));
    }

    public static Tutorial Swipe()
    {
        // The way that the first minion always asks for.
        var lesson = new UISwipeTutorial { LockCamera = true, HelpObject = Dragging(new(-0.8f, -0.8f)).At(0.8f, -0.1f) };
        Overlay("Swipe_Tutorial", lesson);
        return lesson.Showing(Banner(Words(out _).Saying("tutorial_swipe")).AtMost(5.4f).Anchored(0, -1), lesson.HelpObject);
    }

    static Tutorial WithSword(FightTutorial lesson, int blows, UIButton button) => lesson.Showing(
        Banner(Words(out lesson.Text), Steps(blows, out lesson.TutorialSteps)),
        InPlaceOf(static page => page.swordButton, static page => page.alt_swordButton,
            Taught("SwordButton", button, Icons.Sword, 1.2f, Controls.Strike, out lesson.HelpObject, isRed: true)));

    static SceneObject InPlaceOf(Func<UIIngamePage, Component?> usual, Func<UIIngamePage, Component?>? other, SceneObject thing)
    {
        thing.Add(new StandsIn { Usual = usual, Other = other ?? usual });
        return thing;
    }

    /// <summary>Keeps its object where the battle page has its own, in the layout that the player has chosen.</summary>
    sealed class StandsIn : Component
    {
        public Func<UIIngamePage, Component?>? Usual, Other;

        float distanceToEdge, side, height;

        // The battle page has just made room, and does not follow the window while it is away.
        protected override void WhenCreated()
        {
            if (WorldGame.IfAny?.BattleHUD is not { } page || (UIIngamePage.alternateControls ? Other : Usual)?.Invoke(page) is not { } model) return;
            var at = model.Owner.Position - page.Owner.Position;
            (side, distanceToEdge, height) = (MathF.Abs(at.X) < 0.1f ? 0 : MathF.Sign(at.X), HalfWidth - MathF.Abs(at.X), at.Y);
            EachFrame();
        }

        protected override void EachFrame() => Owner.LocalPosition = new Vector3(side * (HalfWidth - distanceToEdge), height, 0);

        static float HalfWidth => UIManager.IfAny?.UICamera is { } camera ? camera.FlatHalfHeight * camera.Aspect : 0;
    }
}
