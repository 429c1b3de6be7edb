using Content.Skae;

namespace Tests;

public class FireStrollTests() : StrollTest("Skae", Cinders.Landscape);
