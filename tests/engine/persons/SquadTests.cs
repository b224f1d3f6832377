/*
 * Checks how a squad accepts line-up changes and cards and takes them back. A change goes through
 * three steps: requestChanges judges it and leaves it pending, doPendingInstructions carries it
 * out, and update brings the squad to a given time. invalidateFuture then undoes what happened
 * from a given time on.
 */
namespace Engine.Tests.Persons;

public class SquadTests
{
    private readonly cSquad squad = new HeadlessMatch(FixtureMaker.Make(5)).Match.squads[TeamID.HOME];

    /// <summary>
    /// The line-up is indexed by player and holds his slot. It is copied first, so building a
    /// request leaves the squad's own array alone.
    /// </summary>
    private cTactics Request(params (int player, int slot)[] changes)
    {
        var request = new cTactics { lineUp = [.. squad.currentLineUp], inst = squad.currentInst };
        foreach ((int player, int slot) in changes)
            request.lineUp[player] = slot;
        return request;
    }

    /// <summary>
    /// The numbers are read in pairs of player and slot: 5, 6, 6, 5 swaps two players, while 5, 6
    /// alone puts two into slot 6.
    /// </summary>
    [Theory]
    [InlineData("no-changes", true)]
    [InlineData("keeper-outfield", false, 0, 5, 5, 0)]
    [InlineData("outfield-in-goal", false, 5, 0, 0, 11)]
    [InlineData("duplicate-pos", false, 5, 6)]
    [InlineData("", true, 5, 6, 6, 5)]
    [InlineData("used-subs", false, 2, 12, 12, 2, 3, 13, 13, 3, 4, 14, 14, 4, 5, 15, 15, 5)]
    public void A_line_up_is_refused_with_its_reason(string reason, bool accepted, params int[] pairs)
    {
        cSquad.cChanges result = squad.requestChanges(Request([.. pairs.Chunk(2).Select(pair => (pair[0], pair[1]))]),
            50f, false);
        Assert.Equal((reason, accepted), (result.swapResult.reason, result.success));
        // An unchanged line-up is accepted too, but leaves nothing to carry out.
        Assert.Equal(accepted && reason == "", squad.hasPendingInstructions());
    }

    [Fact]
    public void A_rollback_gives_the_substitution_back_and_lets_it_wait_again()
    {
        squad.requestChanges(Request((3, 12), (12, 3)), 50f, false);
        Assert.True(squad.doPendingInstructions(60f).success);
        squad.update(61f);
        Assert.Contains(12, squad.getPlayersOnPitch());
        Assert.Equal(1, squad.numSubsMade);

        // Time 55 lies between the request at 50 and the substitution at 60, so the change is
        // undone while the request survives and is pending again.
        squad.invalidateFuture(55f);
        Assert.Contains(3, squad.getPlayersOnPitch());
        Assert.Equal(0, squad.numSubsMade);
        Assert.True(squad.hasPendingInstructions());
    }

    [Fact]
    public void A_second_yellow_card_sends_off_until_it_is_rolled_back()
    {
        Assert.False(squad.giveYC(4, 20f));
        Assert.True(squad.giveYC(4, 30f));
        squad.update(31f);
        Assert.DoesNotContain(4, squad.getPlayersOnPitch());
        // The second card was given at exactly 30 and goes as well, so the limit is inclusive; the
        // card from 20 stays.
        squad.invalidateFuture(30f);
        Assert.Contains(4, squad.getPlayersOnPitch());
        Assert.Single(squad.getYCs(4));
    }
}
