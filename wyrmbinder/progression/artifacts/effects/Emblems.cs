using Engine;

namespace Wyrmbinder;

/// <summary>An artifact that is worn on the shield.</summary>
public abstract class Emblem<T> : ArtifactBehaviour<T> where T : Emblem<T>
{
    public override void EnableArtifactBehaviour()
    {
        RefreshLimits();
        Looks?.EnableShieldEmblem(m_pArtifact.ArtifactType);
    }

    public override void DisableArtifactBehaviour()
    {
        RefreshLimits();
        Looks?.DisableShieldEmblem();
    }
}

/// <summary>Now and then the shield takes a blow without a scratch.</summary>
public sealed class EmblemOfTheWall : Emblem<EmblemOfTheWall>
{
    /// <summary>What is left of the damage to the shield.</summary>
    public static int CheckActivation(int currentShieldDamage)
    {
        if (!EnabledAbility || value1 < Chance.Range(0, 100)) return currentShieldDamage;
        GameAudioManager.Instance.PlaySound("emblem_wall", 1);
        EffectsManager.Instance.OnCriticalFlash();
        EffectsManager.Instance.OnShieldDamage(WorldGame.Instance.PlayerChar, 0, true);
        return 0;
    }
}

/// <summary>The shield holds its second value more, and a perfect block may come its third earlier.</summary>
public sealed class EmblemOfTheWolf : Emblem<EmblemOfTheWolf>;

/// <summary>So many blocks in a hundred heal, by something between its other two values.</summary>
public sealed class EmblemOfHealing : Emblem<EmblemOfHealing>;

/// <summary>In the world of Kelmar a block wears the shield so much less.</summary>
public sealed class EmblemOfKelmar : Emblem<EmblemOfKelmar>;

/// <summary>In the world of Frisel a block wears the shield so much less.</summary>
public sealed class EmblemOfFrisel : Emblem<EmblemOfFrisel>;

/// <summary>The shield holds so much more.</summary>
public sealed class EmblemOfTheOak : Emblem<EmblemOfTheOak>;

/// <summary>The hero can have its first value more health, and his shield holds its second more.</summary>
public sealed class EmblemOfTheCastle : Emblem<EmblemOfTheCastle>;
