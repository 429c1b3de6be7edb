namespace Tests;

public class KelmarDaysTests() : DaysTest("Kelmar", "Daily_Kelmar", "Kelmar asleep");
