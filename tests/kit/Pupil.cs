using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A player who does what the lesson on the screen says, with the keys that it names.</summary>
public sealed class Pupil(PlayedGame game)
{
    public static string Lesson => TutorialsManager.IfAny?.ActiveTutorialName ?? "";
    static bool IsAtFullSpeed => Scenes.FindFirst<Content.FullSpeedLesson>() != null;

    /// <summary>Goes on until the lesson that is shown now, or the first half of it, has made room.</summary>
    public void Learn(float within = 40)
    {
        var (lesson, isRehearsal, end) = (Lesson, IsAtFullSpeed, game.Host.Now + within);
        while (Lesson == lesson && IsAtFullSpeed == isRehearsal)
        {
            Assert.True(game.Host.Now < end, $"The lesson \"{lesson}\" does not end.");
            Try(lesson);
        }
    }

    void Try(string lesson)
    {
        switch (lesson)
        {
            case "UseShield_Tutorial": Hold(Keyboard.S, 6); break;
            case "Evade_Tutorial" when IsAtFullSpeed: AnswerTheSigns(); break;
            case "Evade_Tutorial": game.Press(game.Find("LeftArrowButton").Get<UIButton>()!.State == UIButton.StateType.Normal ? Keyboard.A : Keyboard.D); break;
            case "Attack_Tutorial" or "TutorialComplete" or "Bow_Tutorial" or "BowIcon_Tutorial": game.Press(Keyboard.Space); break;
            case "ChargedAttack_Tutorial": Hold(Keyboard.Space, 1.8f); break;
            case "Potion_Tutorial": game.Press(Keyboard.E); break;
            case "RunButton_Tutorial": Hold(Keyboard.W, 1); break;
            case "MoveCamera_Tutorial": Hold(Keyboard.D, 0.5f); break;
            case "QuestMenu_Tutorial": game.Press(Keyboard.Enter); break;
            case "Swipe_Tutorial": game.Swipe(-1, -1); break;
            case "BowExplosive_Tutorial": game.Press(Keyboard.Q); break;
            default: Assert.Fail($"No key does what \"{lesson}\" asks."); break;
        }
        game.Wait(0.1f);

        void AnswerTheSigns()
        {
            var newcomer = new Newcomer(reaction: 0.35f, holds: false);
            game.Until(() =>
            {
                newcomer.Play();
                return Lesson != lesson;
            }, within: 30);
            Fingers.LetGo();
        }

        void Hold(Keyboard key, float seconds)
        {
            var end = game.Host.Now + seconds;
            game.Hold(key, () => game.Until(() => game.Host.Now >= end || Lesson != lesson));
        }
    }
}
