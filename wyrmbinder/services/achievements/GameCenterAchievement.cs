using Engine;

namespace Wyrmbinder;

public sealed partial class GameCenterAchievements
{
    /// <summary>One deed: how far it is, and whether the platform has heard of it.</summary>
    public sealed class GameCenterAchievement(string id, AchievementType type, float levelToReach, string titleTag)
    {
        bool done;

        public string id { get; } = id;
        public AchievementType type { get; } = type;
        public float Counter { get; set; }
        public bool Sent { get; set; }

        public bool Done
        {
            get => done;
            set => Preferences.Set(id + "_d", (done = value) ? 1 : 0);
        }

        public string LocalizedTitle => LocalizationsManager.GetLocaleString(titleTag);
        public float Perc => done ? 100 : Counter / levelToReach * 100;

        public void Update(float increaseQuantity)
        {
            if (done)
            {
                if (!Sent) sendProgress();
                return;
            }
            Counter += increaseQuantity;
            (Sent, done) = (false, levelToReach <= Counter);
            if (done) sendProgress();
            save();
            // Most deeds can't be done again, so none may wait for the end of the game to reach the disk.
            if (done) Preferences.Save();
        }

        public void load() =>
            (done, Counter, Sent) = (Preferences.Get(id + "_d", 0) == 1, Preferences.Get(id + "_c", 0f),
                Preferences.Get(id + "_s", 0) == 1);

        public void save()
        {
            Preferences.Set(id + "_d", done ? 1 : 0);
            Preferences.Set(id + "_c", Counter);
            Preferences.Set(id + "_s", Sent ? 1 : 0);
        }

        public void sendProgress()
        {
            if (Perc > 0) Wyrmbinder_Social.Instance.ReportAchievementDone(type, Perc);
        }
    }
}
