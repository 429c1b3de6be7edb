namespace Wyrmbinder;

/// <summary>A popup that does not come at any time.</summary>
interface IPatientPopup
{
    /// <summary>It would cover what the player is at.</summary>
    bool MustWait { get; }

    /// <summary>Asked when its turn has come: it is not wanted any more.</summary>
    bool IsCalledOff() => false;
}
