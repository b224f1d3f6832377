/*
 * Checks how a player's commitment to a tackle, and the choice of the defender who contests the
 * ball, begin and end. Both live in the controller reached through its static Instance, which the
 * tests share, while each test gets its own match. A commitment is set for a defender at a time
 * and then ended by a clock update or a state with his side on the ball; a rollback undoes only
 * the attempt.
 */
namespace Engine.Tests.Foundation;

public sealed class TackleInputTests
{
    /// <summary>
    /// Fields are set in the order they are written, so the match exists before the store is
    /// fetched from the controller.
    /// </summary>
    private readonly HeadlessMatch match = new(FixtureMaker.Make(1));
    private readonly TackleInputStore store = SwipeKickInputController.Instance.TackleInputs;
    private readonly cPlayer defender;

    public TackleInputTests() => defender = match.Match.HomeTeam.playerCache[5];

    /// <summary>
    /// The commitment starts at 20, so it still stands at 29.9 and has lapsed at 30.1.
    /// </summary>
    [Theory]
    [InlineData(29.9f, true)]
    [InlineData(30.1f, false)]
    public void A_commitment_lasts_ten_seconds(float time, bool stands)
    {
        store.SetPlayerToPerformTackle(defender, 20, false, false);
        Assert.True(store.CanTackle(TeamID.HOME, 20));
        Assert.False(store.CanTackle(TeamID.AWAY, 20));
        store.OnTimeUpdate(time, time);
        Assert.Equal(stands, store.CanTackle(TeamID.HOME, time));
    }

    /// <summary>
    /// The rollback goes to 12: an attempt at exactly 12 is undone, one at 11.9 stays. The
    /// commitment made at 10 survives in both cases.
    /// </summary>
    [Theory]
    [InlineData(12, TackleCommitment.Undone)]
    [InlineData(11.9f, 11.9f)]
    public void A_rollback_undoes_later_attempts(float attempted, float expected)
    {
        store.SetPlayerToPerformTackle(defender, 10, false, false);
        store.OnTackleAttempted(defender, attempted);
        match.Match.seController.OnRollback!(12);
        Assert.Equal(expected, store.HomeTeamTacklePerformed);
        Assert.Equal(defender, store.HomePerformingTackle);
    }

    [Fact]
    public void Winning_the_ball_ends_a_commitment()
    {
        store.SetPlayerToPerformTackle(defender, 10, false, false);
        // The defender plays for the home side, so the ball with the away side must leave his
        // commitment in place.
        store.OnStateGenerated(new cState { teamInPlay = TeamID.AWAY });
        Assert.NotNull(store.HomePerformingTackle);
        store.OnStateGenerated(new cState { teamInPlay = TeamID.HOME });
        Assert.Null(store.HomePerformingTackle);
    }

    [Fact]
    public void The_defender_is_chosen_when_asked_for_and_forgotten_with_the_ball()
    {
        SwipeKickInputController controls = SwipeKickInputController.Instance;
        while (match.Time < 12)
            match.Step(1 / 30f);
        TeamID side = match.Match.managedTeam;
        cPlayer first = controls.GetContestingPlayerOnTeam(side)!;
        // The player in position 1 is not to be sent out to contest the ball.
        Assert.NotEqual(1, first.teamPos);
        // The choice is also published in a static field, which has to agree with the controller.
        Assert.Same(first, cPlayer.qevDefensive);

        controls.SwitchCurrentlyContestingPlayer(side, true);
        // Any teammate but the chosen one will do, so 4 stands in when 3 was chosen.
        cPlayer other = match.Match.teams[side].playerCache[first.playerNum == 3 ? 4 : 3];
        controls.OverrideCurrentlyContestingPlayer(other);
        Assert.Same(other, controls.GetContestingPlayerOnTeam(side));
        // The change of possession is raised by hand, after which asking must still find a player.
        cMatch.OnSwitchTeamInPlay!();
        controls.SwitchCurrentlyContestingPlayer(side, false);
        Assert.NotNull(controls.GetContestingPlayerOnTeam(side));
    }
}
