namespace Tests;

public class KelmarDaysTests() : DaysTest("Kelmar", "Daily_Kelmar", "Kelmar in his bed");
