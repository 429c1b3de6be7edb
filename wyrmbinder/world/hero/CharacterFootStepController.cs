/*
 * Turns the contacts of a walking figure into footsteps. WhenTouched drops contacts too soon after
 * or too near the last step, finds out what ground was met, and hands its kind and point to Step,
 * which chooses a sound and then, separately, an effect. The time and place of the last accepted
 * step carry over between contacts.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Makes the steps of somebody who walks heard, and seen where the ground gives way.
/// What that is, its tag says, or its <see cref="Underfoot"/>.
/// </summary>
public sealed class CharacterFootStepController : Component
{
    const float SecondsApart = 0.3f, MetresApart = 0.3f;

    Mover m_pController = null!;
    Vector3 m_kPrevStepPos;
    float m_fStepTimer;

    protected override void WhenCreated() => m_pController = Need<Mover>();

    protected override void WhenTouched(in Contact contact)
    {
        if (!IsOn || !m_pController.IsOnGround) return;
        var (now, place) = (TimeManager.time, Owner.Position);
        // Both limits must be passed, so standing still stays silent. Distances are compared as
        // squares: 0.2 metres gives 0.04, less than 0.09, and the contact is dropped.
        if (now - m_fStepTimer < SecondsApart || Vector3.DistanceSquared(place, m_kPrevStepPos) < MetresApart * MetresApart) return;
        (m_fStepTimer, m_kPrevStepPos) = (now, place);
        // The tag serves only where there is no Underfoot; even an empty answer from At is kept.
        var (ground, point) = contact.Other.Get<Underfoot>()?.At(contact.Point) ?? (contact.Other.Owner.Tag, contact.Point);
        Step(ground, point);
    }

    void Step(string ground, Vector3 point)
    {
        var isBurnt = World.Current.IsBurnt;
        // The first match wins, so burnt dirt has to stand before plain dirt. An unknown tag
        // yields an empty name, which plays nothing.
        var (sound, variants, volume) = ground switch
        {
            "" or "Untagged" or "Default" or "Ash" => ("Player/footstep_generic", 6, 0.5f),
            "Dirt" when isBurnt => ("Player/footstep_generic", 6, 0.55f),
            "Snow" => ("Player/footstep_snow", 5, 0.65f),
            "Wood" => ("Player/footsteps_wood", 4, 1),
            "Cavern" => ("Player/footsteps_cavern", 4, 1),
            "Sand" => ("Player/footstep_sand", 5, 0.25f),
            "Water" => ("Player/footstep_water", 6, 0.85f),
            "Grass" => ("Player/footstep_grass", 6, 0.25f),
            "Dirt" => ("Player/footstep_dirt", 6, 0.7f),
            "Rock" => ("Player/footstep_rock", 6, 0.7f),
            _ => ("", 0, 0),
        };
        if (sound != "") GameAudioManager.Instance.PlaySoundRange(sound, variants, volume);

        var effects = EffectsManager.Instance;
        switch (ground)
        {
            case "Snow": effects.AddPuff(point + Owner.Forward * 0.5f); break;
            case "Sand": effects.AddPuff(point); break;
            case "Water": effects.AddWaterSplashLittle(point + Owner.Forward * 0.8f); break;
            case "Ash": effects.AddAshPuff(point); break;
            case "Dirt" when isBurnt && !WorldGame.IsCompanionPlayed: effects.AddPuff(point + Owner.Forward * 0.2f); break;
        }
    }
}
