using Engine;

namespace Wyrmbinder;

/// <summary>Where a world has raiders, their music holds while a quest lasts, also when the game is started in the middle of it.</summary>
public sealed class PiratesQuestMusic : Component
{
    public Quest? theQuest;

    public void PlayPiratesMusic()
    {
        if (World.Current.RaidMusic is { } music) GameAudioManager.Instance.PlayTemporaryMusic(music, 0.71f);
    }

    public void StopPiratesMusic()
    {
        if (World.Current.RaidMusic != null) GameAudioManager.Instance.StopTemporaryMusic();
    }

    protected override void WhenStarted()
    {
        if (World.Current.RaidMusic != null) Start(PlayIfUnderWay());
    }

    IEnumerator<Wait> PlayIfUnderWay()
    {
        yield return Wait.Seconds(2);
        if (theQuest != null && QuestManager.Instance.IsActive(theQuest)) PlayPiratesMusic();
    }
}
