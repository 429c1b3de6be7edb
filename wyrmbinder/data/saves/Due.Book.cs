using System.Globalization;
using Engine;
using static Wyrmbinder.Artifact;

namespace Wyrmbinder;

// All that is owed in a world is one entry of the saved game: "gems,gold,experience,potions,piece" for each, with ";" between.
public sealed partial class Due
{
    static readonly List<Due> open = [];
    static string key = "";

    static Due() => Game.Forgotten += open.Clear;

    /// <summary>Reads what a world still owes, and pays it once the player is back on the road, where he sees it come.</summary>
    internal static void Load(WorldGame world)
    {
        open.Clear();
        key = $"Dues_{world.CurrentWorld}";
        foreach (var entry in DataManager.GetGenericData(key, "").Split(';')) Read(entry.Split(','));
        if (open.Count > 0) world.Start(PayOnTheRoad(world, [.. open]));
    }

    static void Read(string[] fields)
    {
        if (fields is not [var gems, var gold, var experience, var potions, var piece]) return;
        Owe(Amount(gold), Amount(gems), Amount(potions), Amount(experience),
            Enum.TryParse<ArtifactTypes>(piece, out var type) ? type : ArtifactTypes.None);

        static int Amount(string text) =>
            int.TryParse(text, CultureInfo.InvariantCulture, out var amount) ? Math.Min(amount, GameData.MAX_VAL) : 0;
    }

    static IEnumerator<Wait> PayOnTheRoad(WorldGame world, Due[] dues)
    {
        do yield return Wait.Frame;
        while (!world.HUD.Owner.IsActiveSelf);
        foreach (var due in dues) due.Pay();
    }

    static void Save() => DelayedCallsManager.Call(Write);

    static void Write()
    {
        open.RemoveAll(static due => due.amounts.Max() == 0);
        DataManager.SetGenericData(key, string.Join(';', open.Select(static due => $"{string.Join(',', due.amounts[..^1])},{due.Piece}")));
    }
}
