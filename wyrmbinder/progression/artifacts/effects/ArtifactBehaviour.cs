using Engine;

namespace Wyrmbinder;

/// <summary>What happens when the hero puts an artifact on or takes it off.</summary>
public abstract class ArtifactBehaviour
{
    protected Artifact m_pArtifact = null!;

    protected static ArtifactsGfxManager? Looks => WorldGame.IfWorld?.Player.ArtifactsGfxManager;

    public void SetArtifact(Artifact pArtifact) => m_pArtifact = pArtifact;

    public virtual void EnableArtifactBehaviour() { }
    public virtual void DisableArtifactBehaviour() { }

    /// <summary>Tells the hero how much health and shield he can have now. What he has is cut off there, never filled up.</summary>
    protected static void RefreshLimits()
    {
        if (WorldGame.Instance.PlayerChar is not { HpMax: > 0 } hero) return;
        var rules = GameplaysManager.Instance;
        hero.Owner.Send(Messages.OnResetHealthOnlyMax, rules.MaxPlayerHealthBasedOnRank());
        var shield = rules.MaxPlayerShieldBasedOnRank();
        hero.OnSetShieldEnergy(Math.Min(hero.ShieldEnergy, shield), shield);
    }
}

/// <summary>
/// The behaviour of the artifact whose type is called as <typeparamref name="T"/> is. Fights and rewards ask the class:
/// <c>damage -= AmuletOfIron.value1</c>. All values are 0 while it is not worn.
/// </summary>
public abstract class ArtifactBehaviour<T> : ArtifactBehaviour where T : ArtifactBehaviour<T>
{
    static readonly Artifact.ArtifactTypes type = Enum.Parse<Artifact.ArtifactTypes>(typeof(T).Name);

    public static bool EnabledAbility => Worn != null;

    public static int value1 => Worn?.GetValue1() ?? 0;
    public static int value2 => Worn?.GetValue2() ?? 0;

    /// <summary>With its fraction, since it may be seconds.</summary>
    public static float value3 => Worn?.Values?.Value3 ?? 0;

    protected static Artifact? Worn => ArtifactsManager.Instance.Worn(type);

    /// <summary>What it adds to an amount, where its first value is a percentage.</summary>
    protected static int ShareOf(int amount) => (int)MathF.Ceiling(Math.Max(value1, 0) * amount / 100f);
}
