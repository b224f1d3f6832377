namespace Engine.Tests.TeamPlay;

/// <summary>A match of two computer sides that stands before its kick-off, with players to put where a test wants them.</summary>
internal sealed class StandingMatch
{
    public readonly HeadlessMatch Runner;
    public readonly cMatch Match;

    public StandingMatch(int seed = 7)
    {
        FixtureInformation fixture = FixtureMaker.Make(seed);
        HeadlessHost.Host(fixture);
        Runner = new HeadlessMatch(fixture);
        Match = Runner.Match;
        foreach (cTeam side in Match.teams)
            foreach (var (position, player) in side.teamPos)
                Place(player, -40 * side.goalDirection, position * 2);
    }

    /// <summary>The side that attacks towards x = 45.</summary>
    public cTeam Attackers => Match.HomeTeam.goalDirection > 0 ? Match.HomeTeam : Match.AwayTeam;

    public cTeam Defenders => Attackers.otherTeam;

    public static void Place(cPlayer player, float x, float y)
    {
        var spot = new v3d(x, y, 0);
        player.newRun = new cNewRun(player.Id, spot, 1000);
        player.startPosition = spot;
        player.stateEndPosition = spot;
    }

    public void PutBall(float x, float y, v3d velocity = default) =>
        Match.ball.kick(new p3d(new v3d(x, y, 0.1f), velocity, Match.time));
}
