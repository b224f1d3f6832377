/*
 * Checks two ways of settling a draw with tables of scores: kicks from the spot, and the sum of
 * two legs.
 */
namespace Engine.Tests.Core;

public class ShootoutTests
{
    /// <summary>
    /// Rounds count from zero. At 3-0 in round 2 the second side has three kicks left before its
    /// turn (leg 0) but two after it (leg 1), too few to draw level.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 2, 0, -1)] // the second side may still reach three
    [InlineData(3, 0, 2, 1, 0)]
    [InlineData(0, 2, 2, 1, -1)]
    [InlineData(0, 3, 2, 1, 1)]
    [InlineData(5, 4, 5, 0, -1)] // sudden death is judged when the round is complete
    [InlineData(6, 5, 5, 1, 0)]
    [InlineData(5, 6, 5, 1, 1)]
    [InlineData(6, 6, 5, 1, -1)]
    public void It_ends_as_soon_as_one_side_cannot_be_caught(int first, int second, int round, int leg, int winner) =>
        Assert.Equal(winner, Shootout.Winner(first, second, round, leg));

    /// <summary>
    /// A 1-0 home win after a first leg of 1-0 is a tie, because the first leg's home goals belong
    /// to the side now away: 1+0 against 0+1.
    /// </summary>
    [Theory]
    [InlineData(2, 2, false, 0, 1, true, TeamID.UNDEFINED)]
    [InlineData(1, 2, false, 5, 0, false, TeamID.AWAY)]
    [InlineData(1, 0, true, 1, 0, true, TeamID.UNDEFINED)]
    [InlineData(1, 0, true, 0, 0, false, TeamID.HOME)]
    [InlineData(2, 1, true, 2, 0, false, TeamID.AWAY)]
    public void Two_legs_are_added_up_though_the_sides_swap_grounds(
        int home, int away, bool isLeg2, int leg1Home, int leg1Away, bool tied, TeamID winner) =>
        Assert.Equal((tied, winner), cMatch.scoresTied(home, away, isLeg2, leg1Home, leg1Away));
}
