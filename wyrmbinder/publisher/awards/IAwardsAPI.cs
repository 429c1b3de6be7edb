namespace Wyrmbinder.Publisher;

/// <summary>The awards that the portal keeps for the player.</summary>
public interface IAwardsAPI
{
    void Init();
    void Init(string awardConfigId);
    void ShowAward(uint awardId);
    void GiveAward(uint awardId);
    void HasAward(uint awardId);
}

/// <summary>Where the toasts of awards appear.</summary>
public static class AwardsConfigID
{
    public const string BOTTOM_STACKED = "bottom_stacked", TOP_STACKED = "top_stacked";
}
