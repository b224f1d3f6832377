using ME;

namespace VisualEngine;

/// <summary>
/// The chance of the picture. Its generator runs on across rollbacks and matches and never moves the simulation.
/// </summary>
public static class EventModifiersUtility
{
    public const int k_RandomNumberSeed = 0;

    private static DeterministicRandom Generator =>
        DeterministicRandoms.EventModifiers ??= new DeterministicRandom(k_RandomNumberSeed);

    public static float GetRandomFloat(float upperRange) => Generator.Float() * upperRange;

    /// <summary>Below the range, but any number for a range of 0: test for an empty list first.</summary>
    public static int GetRandomInt(int upperRange) => Generator.Int(upperRange);

    public static int GetPlayerID(int teamId, int playerNumber) => teamId == 0 ? playerNumber : (playerNumber + 1) * 256;
}
