namespace Wyrmbinder;

/// <summary>Fights bring more experience.</summary>
public sealed class AmuletOfWisdom : ArtifactBehaviour<AmuletOfWisdom>
{
    public static int CalculateIncrease(int iFromValue) => ShareOf(iFromValue);
}

/// <summary>Fights bring more gold.</summary>
public sealed class AmuletOfGold : ArtifactBehaviour<AmuletOfGold>
{
    public static int CalculateIncrease(int iFromValue) => ShareOf(iFromValue);
}

/// <summary>Fights bring more of both.</summary>
public sealed class AmuletOfTheExplorer : ArtifactBehaviour<AmuletOfTheExplorer>
{
    public static int CalculateGoldIncrease(int iFromValue) => ShareOf(iFromValue);
    public static int CalculateXpIncrease(int iFromValue) => ShareOf(iFromValue);
}

/// <summary>The hero can have so much more health.</summary>
public sealed class AmuletOfLife : ArtifactBehaviour<AmuletOfLife>
{
    public override void EnableArtifactBehaviour() => RefreshLimits();
    public override void DisableArtifactBehaviour() => RefreshLimits();
}

/// <summary>In a fight a potion heals so much more.</summary>
public sealed class AmuletOfTheHealer : ArtifactBehaviour<AmuletOfTheHealer>;

/// <summary>A fight that is won heals, by something between its first two values.</summary>
public sealed class AmuletOfRestoration : ArtifactBehaviour<AmuletOfRestoration>
{
    public static bool EnabledRestoration => EnabledAbility;
}

/// <summary>Every blow that gets through hurts so much less.</summary>
public sealed class AmuletOfIron : ArtifactBehaviour<AmuletOfIron>;
