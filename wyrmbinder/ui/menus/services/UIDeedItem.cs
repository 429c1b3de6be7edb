using Engine;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

/// <summary>A line of the list of deeds.</summary>
public sealed class UIDeedItem : Component
{
    const float Pale = 0.72f;

    public AchievementType Deed;
    public UITextField tfTitle = null!;
    /// <summary>One of the two is shown.</summary>
    public SceneObject Won = null!, Open = null!;

    public void Show(GameCenterAchievement record)
    {
        Won.SetActive(record.Done);
        Open.SetActive(!record.Done);
        tfTitle.color = tfTitle.color.WithAlpha(record.Done ? 1 : Pale);
        tfTitle.Show(record.LocalizedTitle);
    }
}
