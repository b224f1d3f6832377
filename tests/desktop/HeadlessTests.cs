/*
 * Plays seeds 11, 12 and 11 in one process; the match between must leave nothing behind that
 * changes the repeat.
 */
using Desktop;
using ME;

public class HeadlessTests
{
    [Fact]
    public void PlaysTheSameMatchTwiceInOneRun()
    {
        MatchReport first = HeadlessCommand.Play(11), between = HeadlessCommand.Play(12), again = HeadlessCommand.Play(11);
        Assert.Equal(first.Hash, again.Hash);
        Assert.NotEqual(first.Hash, between.Hash);
        Assert.Equal((first.Home, first.Away), (again.Home, again.Away));
    }
}
