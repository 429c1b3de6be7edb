using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class KelmarToldWorldTests() : ToldWorldTest("Kelmar", typeof(KelmarSpecificEvents))
{
    internal override Dictionary<string, Func<bool>> AchievementsOffTheWay { get; } = new()
    {
    };

    protected override string[] HasNoTent => ["TP_WreckBeach"];
}
