using Engine;

namespace Wyrmbinder;

/// <summary>The bodies of a world's minions, a left and a right one of each kind. A battle borrows a pair.</summary>
public sealed class MinionPool : Manager<MinionPool>
{
    public enum MinionType { None, TypeA, TypeB, TypeC, TypeD }

    public SceneObject? typeALeft, typeARight, typeBLeft, typeBRight, typeCLeft, typeCRight, typeDLeft, typeDRight;

    public (SceneObject? Left, SceneObject? Right) Pair(MinionType type) => type switch
    {
        MinionType.None => default,
        MinionType.TypeB => (typeBLeft, typeBRight),
        MinionType.TypeC => (typeCLeft, typeCRight),
        MinionType.TypeD => (typeDLeft, typeDRight),
        _ => (typeALeft, typeARight),
    };
}
