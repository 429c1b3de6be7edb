/*
 * Works out what the amulets make of an amount of gold or experience, by passing it to
 * Carried.Share with the amulet's type; no state is kept here.
 */
using static Wyrmbinder.Artifact;

namespace Wyrmbinder;

/// <summary>Fights bring more gold.</summary>
public static class AmuletOfGold
{
    public static int CalculateIncrease(int iFromValue) => Carried.Share(ArtifactTypes.AmuletOfGold, iFromValue);
}

/// <summary>Fights bring more experience.</summary>
public static class AmuletOfWisdom
{
    public static int CalculateIncrease(int iFromValue) => Carried.Share(ArtifactTypes.AmuletOfWisdom, iFromValue);
}

/// <summary>Fights bring more of both.</summary>
public static class AmuletOfTheExplorer
{
    /// <summary>
    /// Both methods make the same call, so equal amounts of gold and experience are treated alike.
    /// </summary>
    public static int CalculateGoldIncrease(int iFromValue) => Carried.Share(ArtifactTypes.AmuletOfTheExplorer, iFromValue);
    public static int CalculateXpIncrease(int iFromValue) => Carried.Share(ArtifactTypes.AmuletOfTheExplorer, iFromValue);
}
