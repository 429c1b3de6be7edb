using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The interface has one place for the icon of all wolves, and one for all goblins. Whoever fights puts his own there.</summary>
public sealed class Likeness : Component
{
    public SpriteName? Icon;

    void OnInitBattle() => UIRoot.Instance?.SetEnemyIco(Get<Character>()!.id, Icon);
}
