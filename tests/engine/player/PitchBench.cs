/*
 * Wraps a HeadlessMatch so that tests can place players and ball in the home side's view: the goal
 * it attacks is at x = 45, whichever way it plays. Stand, Point and PutBall turn such coordinates
 * into pitch coordinates through Home.goalDirection. Roll does not, so its arguments must already
 * have gone through Point where the direction matters.
 */
namespace Engine.Tests;

/// <summary>A match that has just been set up, with nobody near the ball until a test puts him there.</summary>
internal sealed class PitchBench
{
    private readonly HeadlessMatch match;

    public PitchBench(int seed = 3, bool homeIsSteered = false)
    {
        FixtureInformation fixture = FixtureMaker.Make(seed);
        fixture.Data.home.isAI = !homeIsSteered;
        match = new HeadlessMatch(fixture);
        // Parks each side 44 m back at the end it defends, in a row by position, so the keeper at
        // position 1 stands 30 m off the middle.
        foreach (cTeam side in new[] { Home, Away })
        {
            foreach ((int position, cPlayer player) in side.teamPos)
                Place(player, -44 * side.goalDirection, 31 - position);
        }
        Match.time = Match.nextStateTime = 10;
        ME.Match.SimTime = 10;
        Match.teamVal = Match.nextTeamInPlay = TeamID.HOME;
        Match.playerOnBall = Match.nextPlayerOnBall = HomePlayer(9).playerNum;
    }

    public cMatch Match => match.Match;
    public cTeam Home => Match.HomeTeam;
    public cTeam Away => Match.AwayTeam;

    public cPlayer HomePlayer(int position) => Home.teamPos[position];

    public cPlayer AwayPlayer(int position) => Away.teamPos[position];

    /// <summary>Stands a player on the pitch for good, x towards the goal that the home side attacks.</summary>
    public cPlayer Stand(cPlayer player, float x, float y = 0)
    {
        // Both axes change sign together, a half turn of the pitch, so left and right stay as they
        // were.
        Place(player, x * Home.goalDirection, y * Home.goalDirection);
        return player;
    }

    public v3d Point(float x, float y = 0, float height = 0) => new(x * Home.goalDirection, y * Home.goalDirection, height);

    public void PutBall(float x, float y = 0, float height = 0)
    {
        // The ball has to leave its holder before it can lie still on its own.
        Match.ball.player = null;
        Match.ball.kick(new p3d(Point(x, y, height), v3d.zero, -1));
    }

    public p3d Roll(v3d from, v3d velocity)
    {
        p3d flight = HomePlayer(9).calcFreeBall(velocity, v3d.zero, from, 9.81f);
        Match.ball.kick(flight);
        return flight;
    }

    private static void Place(cPlayer player, float x, float y)
    {
        // The run, the start and the end of the state must name the same spot, or he would be in
        // different places depending on which is read.
        player.newRun = new cNewRun(player.Id, new v3d(x, y, 0), 1000);
        player.startPosition = player.stateEndPosition = new v3d(x, y, 0);
        player.reactionTime = 0.2f;
    }
}
