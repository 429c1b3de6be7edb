namespace Content;

public static class OwnPace
{
    /// <summary>Also in the hardest battles his blows take their time. So what a player has learnt of them holds, and it pays to look.</summary>
    public static Duel AtHisOwnPace(this Duel duel) => duel with
    {
        Adds = (field, battle) =>
        {
            duel.Adds?.Invoke(field, battle);
            battle.HellAccelerateAnim = false;
        },
    };
}
