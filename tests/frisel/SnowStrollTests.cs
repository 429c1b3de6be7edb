using Content.Frisel;

namespace Tests;

public class SnowStrollTests() : StrollTest("Frisel", Rimewold.Landscape)
{
    protected override string[] Leafy => ["fir-", "larch", "reeds"];
}
