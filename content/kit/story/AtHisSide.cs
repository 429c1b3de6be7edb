using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>After a fight the companion is left between the hero and the camera. Before the two talk she steps up to him.</summary>
static class AtHisSide
{
    const float Beside = 1.5f;

    public static readonly Direction StepUp = new(static () =>
    {
        if (WorldGame.Instance is not { PlayerChar.Owner: { } hero, YsoldeNPC: { Owner: { } her } companion } || companion.IsControlledByPlayer()) return;
        foreach (var side in (float[])[Beside, -Beside])
        {
            var place = hero.Position + hero.Right * side - hero.Forward * 0.4f;
            if (Physics.Ray(place + Vector3.UnitY, -Vector3.UnitY, 2, Layers.Mask(WorldCamera.GroundLayer)) is not { } ground) continue;
            GameManager.Instance?.playerGO?.Get<CharacterScriptedMovement>()?.OnSetScriptedMovement(her, new("Mark", ground.Point, hero.Angle.Y));
            return;
        }
    });
}
