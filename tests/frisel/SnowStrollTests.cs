/*
 * Runs the inherited stroll tests over Rimewold's landscape in the Frisel world.
 */
using Content.Frisel;

namespace Tests;

public class SnowStrollTests() : StrollTest("Frisel", Rimewold.Landscape);
