/*
 * Checks two measures used in defending: how dangerous an attacker is to a given point, and how
 * far ahead a dribbler is to be cut off.
 */
namespace Engine.Tests;

public class DefendingTests
{
    private readonly PitchBench bench = new();

    /// <summary>
    /// Threat runs from -1 to 1. A keeper gets the lowest value at a depth where a forward gets the
    /// highest, so role counts as well as place.
    /// </summary>
    [Theory]
    [InlineData(FormationData.TacticalPos.GK, 40, 0, -1)]
    [InlineData(FormationData.TacticalPos.FC, 40, 10, 1)]
    [InlineData(FormationData.TacticalPos.FC, 40, 32, 0.5857f)] // on the touchline 70 % count
    [InlineData(FormationData.TacticalPos.FC, -20, 0, -1)] // too far away
    public void An_attacker_threatens_the_more_the_nearer_he_is(FormationData.TacticalPos role, float x, float y, float threat)
    {
        cPlayer attacker = bench.HomePlayer(9);
        attacker.currentTacticalPos = role;
        Assert.Equal(threat, attacker.GetThreatLevel(bench.Point(x, y)), 3);
    }

    [Theory]
    [InlineData(45, 2, 0.05f)]
    [InlineData(29, 9, 3)]
    public void A_dribbler_is_cut_off_the_further_ahead_the_more_room_there_is(float x, float apart, float metres)
    {
        cPlayer dribbler = bench.Stand(bench.HomePlayer(9), x);
        // The defender trails the dribbler by the given distance, on the side away from the goal
        // under attack.
        Assert.Equal(metres, dribbler.GetRundownDistance(bench.Stand(bench.AwayPlayer(4), x - apart), 0), 3);
    }
}
