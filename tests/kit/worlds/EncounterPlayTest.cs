using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>What a world's duels turn into, played with the keys that the screen names. A window leaves pictures of it.</summary>
/// <param name="folder">Of pictures/.</param>
public abstract class EncounterPlayTest(string folder)
{
    protected PlayedGame game = null!;
    int pictures;

    protected static GameplaysManager Rules => GameplaysManager.Instance;
    protected static Character Hero => GameManager.Instance.playerGO.Get<Character>()!;
    protected static Character Beast => Rules.CurrentBattleData!.mainBeastGO!.Get<Character>()!;

    protected PlayedGame Begin(string arena, bool inWindow)
    {
        game = PlayedGame.Start(arena, inWindow);
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight || UIManager.Instance.FrontPopup != null, within: 15);
        UIManager.Instance.FrontPopup?.Get<UIFightBoostPopup>()?.Signal_OnBtContinueRelease();
        game.Until(static () => Rules.CurrentGameplayType == GameplayTypes.Fight);
        return game;
    }

    protected static void Wound(int to) => Beast.Owner.Send(Messages.OnHealthDamage, Beast.Hp - Beast.HpMax * to / 100);

    protected void Look(string what, params float[] waits)
    {
        foreach (var seconds in waits)
        {
            game.Wait(seconds);
            game.TakePicture($"{folder}/{what}-{++pictures:00}");
        }
    }

    protected void PressForTargets(int count)
    {
        for (var i = 0; i < count; i++)
        {
            game.Until(static () => Prompts.Target != null);
            game.Press(Keyboard.Space);
        }
    }

    protected void PressForArrow(string what)
    {
        game.Until(static () => Prompts.Arrow != null);
        Look(what, 0.3f);
        var way = Prompts.Arrow!.Value;
        var (across, upright) = (way.X < 0 ? Keyboard.A : Keyboard.D, way.Y < 0 ? Keyboard.Down : Keyboard.Up);
        if (way.X != 0 && way.Y != 0) game.Hold(across, () => game.Press(upright));
        else game.Press(way.X != 0 ? across : upright);
    }
}
