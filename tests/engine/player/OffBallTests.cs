/*
 * Checks two decisions of players without the ball: the striker's run away from his marker and the
 * choice to mark an opponent. Each test sets the roles, calls one scoring method and reads the
 * outcome from the player's own results array, at the index of the decision's enum value.
 */
namespace Engine.Tests;

public class OffBallTests
{
    private readonly PitchBench bench = new();

    [Theory]
    [InlineData(20, 22, true)]
    [InlineData(20, 27, false)] // nobody marks him
    [InlineData(30, 31, false)] // he would start offside
    public void A_striker_peels_away_from_his_marker_while_he_is_onside(float x, float markerX, bool expected)
    {
        // Moves the other outfield opponents back to -20, so that the marker placed below is the
        // one who decides both the marking and the offside line.
        foreach (cPlayer opponent in bench.Away.teamPos.Values.Where(static player => player.teamPos > 1))
            bench.Stand(opponent, -20, opponent.teamPos);
        cPlayer striker = bench.Stand(bench.HomePlayer(9), x);
        striker.currentTacticalPos = FormationData.TacticalPos.FC;
        bench.Stand(bench.AwayPlayer(4), markerX, 1).currentTacticalPos = FormationData.TacticalPos.DC;
        // Both sides are refreshed only after the places and roles are set.
        bench.Home.CreateQuickTeamPos();
        bench.Away.CreateQuickTeamPos();

        cDecisionResult run = striker.attackingPlayerDecisions.results[(int)eAttackingDecisions.FORWARD_RUN_PEEL_AWAY];
        bool runs = false;
        // Now and then he doesn't think of it.
        for (int i = 0; i < 30 && !runs; i++)
        {
            striker.GetPeelAwayScore(0);
            runs = run.state == eDecisionState.COMPLETED;
        }

        Assert.Equal(expected, runs);
    }

    [Theory]
    [InlineData(FormationData.TacticalPos.DC, eDecisionState.CONSIDERED)]
    [InlineData(FormationData.TacticalPos.MLR, eDecisionState.CONSIDERED)]
    [InlineData(FormationData.TacticalPos.FC, eDecisionState.REJECTED)]
    public void Only_defenders_and_midfielders_mark(FormationData.TacticalPos role, eDecisionState state)
    {
        cPlayer player = bench.HomePlayer(9);
        player.currentTacticalPos = role;
        player.GetMarkPlayerScore();
        Assert.Equal(state, player.defendingPlayerDecisions.results[(int)eDefensiveDecisions.MARK_PLAYER].state);
    }
}
