/*
 * Checks where a team places its players, once at a kick-off and once as its formation shifts with
 * the ball. Both tests read from one generated match and never step it.
 */
namespace Engine.Tests.Persons;

public class ShapeTests
{
    private readonly cMatch match = new HeadlessMatch(FixtureMaker.Make(7)).Match;

    [Fact]
    public void At_a_kick_off_only_the_kicker_is_in_the_circle_and_everybody_in_his_own_half()
    {
        foreach (cTeam team in match.teams)
        {
            foreach (var (_, player) in team.players)
                player.moved = false;
            int[] chosen = team.returnPlayersToKickOffPositions(RunSpeedType.InstantTeleport, TeamID.HOME,
                null, true, true, false);
            // Only the side kicking off gets a number here. For the other it is 0, which matches
            // no player, so the check below keeps that whole team at least 9 m from the centre.
            Assert.Equal(team.homeAway == TeamID.HOME, chosen[0] != 0);
            foreach (var (number, player) in team.players)
            {
                v3d spot = player.newRun.endPosition();
                // The product is negative in a team's own half, whichever way it plays.
                Assert.True(spot.vx * team.goalDirection < 0f, $"{team.homeAway} {number} stands at {spot}");
                Assert.Equal(number == chosen[0], v3d.getLengthXY(spot) < 9f);
            }
        }
    }

    [Fact]
    public void The_shape_follows_the_ball_without_leaving_the_pitch()
    {
        cTeam team = match.teams[TeamID.HOME];
        // The lowest possible value lets the first ball position pass and set the mark for the
        // next.
        float back = float.MinValue;
        for (float x = -44f; x <= 44f; x += 4f)
        {
            v2d[] shape = team.formationToPos(new v3d(x, 20f, 0f), TeamID.HOME);
            Assert.All(shape, spot => Assert.True(MathF.Abs(spot.x) <= 45f && MathF.Abs(spot.y) <= 32f));
            // Slot 0, the goal, is left out. As the ball moves up the pitch, the deepest of the
            // others may not fall back by more than a centimetre.
            float deepest = shape.Skip(1).Min(spot => spot.x);
            Assert.True(deepest >= back - 0.01f, $"the back line drops to {deepest} with the ball at {x}");
            back = deepest;
        }
    }
}
