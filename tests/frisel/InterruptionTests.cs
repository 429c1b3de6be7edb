/*
 * Puts the Frisel world through the tests inherited from InterruptionTest.
 */
namespace Tests;

public class InterruptionTests() : InterruptionTest("Frisel");
