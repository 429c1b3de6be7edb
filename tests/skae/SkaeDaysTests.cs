namespace Tests;

public class SkaeDaysTests() : DaysTest("Skae", "Daily_FlameBird", "Skae in her nest");
