using Engine;

namespace Wyrmbinder;

/// <summary>In the world of the sea, the pirates' music holds while a quest lasts, also when the game is started in the middle of it.</summary>
public sealed class PiratesQuestMusic : Component
{
    public Quest? theQuest;

    static bool IsAtSea => Scenes.Current == "Kelmar";

    public void PlayPiratesMusic()
    {
        if (IsAtSea) GameAudioManager.Instance?.PlayTemporaryMusic("music_pirates_battle", 0.71f);
    }

    public void StopPiratesMusic()
    {
        if (IsAtSea) GameAudioManager.Instance?.StopTemporaryMusic();
    }

    protected override void WhenStarted()
    {
        if (IsAtSea) Start(PlayIfUnderWay());
    }

    IEnumerator<Wait> PlayIfUnderWay()
    {
        yield return Wait.Seconds(2);
        if (theQuest != null && QuestManager.Instance?.IsActive(theQuest) == true) PlayPiratesMusic();
    }
}
