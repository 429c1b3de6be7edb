/*
 * Runs the checks of DaysTest with the three names given here.
 */
namespace Tests;

public class DaysTests() : DaysTest("Frisel", "Daily_Frisel", "Frisel asleep");
