using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// Nobody speaks with his hands who has a sword in them: while there is talk among friends, the hero's arms are on his back, and in a
/// scene they stay there.
/// </summary>
sealed class FreeHands : Component
{
    SceneObject sword = null!, shield = null!, scabbard = null!, onHisBack = null!;
    bool areFree, hadShield;

    protected override void WhenCreated() => (sword, shield, scabbard, onHisBack) =
        (Owner.Child("handR/Sword")!, Owner.Child("foreL/Shield")!, Owner.Child("chest/Scabbard")!, Owner.Child("chest/Arms")!);

    protected override void EachFrame()
    {
        var isAmongFriends = Attention.IsOn(Sight.Talk) || (areFree && Attention.IsOn(Sight.Cutscene));
        var areWanted = isAmongFriends && GameplaysManager.IfAny != null && !Foe.IsFaced;
        // Whoever else gave him his sword meanwhile did not know that he talks.
        if (areWanted ? !sword.IsActiveSelf : !areFree) return;
        if (areWanted && !areFree) hadShield = shield.IsActiveSelf;
        areFree = areWanted;
        sword.SetActive(!areFree);
        shield.SetActive(!areFree && hadShield);
        scabbard.SetActive(!areFree);
        onHisBack.SetActive(areFree);
    }
}
