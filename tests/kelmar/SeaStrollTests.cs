/*
 * Runs the stroll test over the landscape of Shallows, with TP_OpenSeaBattle named as elsewhere.
 */
using Content.Kelmar;

namespace Tests;

public class SeaStrollTests() : StrollTest("Kelmar", Shallows.Landscape)
{
    protected override string[] Elsewhere => ["TP_OpenSeaBattle"];
}
