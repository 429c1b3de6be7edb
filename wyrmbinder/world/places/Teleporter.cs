using Engine;

namespace Wyrmbinder;

/// <summary>Takes whom the player steers to another place of the world. The places are the objects below it, named "TP_...".</summary>
public sealed class Teleporter : Manager<Teleporter>
{
    /// <param name="fFadeINTime">Seconds until the screen is black.</param>
    /// <param name="fFadeOUTTime">Seconds until it is clear again.</param>
    public void Teleport(string strDestinationName, float fFadeINTime, float fFadeOUTTime, float fStayBlackTime) =>
        Start(BeginTeleport(strDestinationName, fFadeINTime, fFadeOUTTime, fStayBlackTime));

    /// <inheritdoc cref="Teleport"/>
    public IEnumerator<Wait> BeginTeleport(string strDestinationName, float fFadeINTime, float fFadeOUTTime, float fStayBlackTime)
    {
        if (fFadeINTime > 0)
        {
            UIRoot.Instance.FadeToBlack(fFadeINTime);
            yield return Wait.Seconds(fFadeINTime);
        }
        Move(strDestinationName);
        if (fStayBlackTime > 0) yield return Wait.Seconds(fStayBlackTime);
        if (fFadeOUTTime > 0) UIRoot.Instance.FadeToTransparent(fFadeOUTTime);
    }

    /// <summary>Takes a hero who was beaten out of danger: to where his zone says, unless the story has a place for him.</summary>
    public void TeleportToSafety()
    {
        var zone = HabitatsManager.Instance.CurrentHabitat;
        var place = GameData.LastGateName;
        if (!place.Contains("ForcedGate")) place = zone?.deathTeleportTP.OrNone()?.Name ?? place;
        if (Owner.Child(place) == null) place = "TP_BaseCamp";
        if (zone is { deathEvent: not "" }) zone.Owner.SendNamed(zone.deathEvent, required: true);
        Log.Info($"teleporting to {place}");
        Teleport(place, 0, 0, 0);
    }

    void Move(string destination)
    {
        if (Owner.Child(destination) is not { } place)
        {
            Log.Warn($"Teleporter::Teleport --> Destination not found ! ({destination})");
            return;
        }
        var player = WorldGame.Instance.PlayerTransform;
        (player.Position, player.Rotation) = (place.Position, place.Rotation);
        WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
    }

    /// <summary>Remembers where the player comes back.</summary>
    public static void SetLastGate(string name)
    {
        GameData.LastGateName = name;
        DataManager.SavePlayerData();
    }
}
