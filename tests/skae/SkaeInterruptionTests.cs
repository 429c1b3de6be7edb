namespace Tests;

public class SkaeInterruptionTests() : InterruptionTest("Skae");
