namespace ME;

/// <summary>Steps that hold a tutorial's match until the lesson goes on.</summary>
public partial class cPlayer
{
    private static readonly v3d outOfSight = new(0, -100, 0);

    public cPlayResult tutorialWait(cActionWait wait)
    {
        match.ball.stopAtTime(match.time + 0.15f);
        newRun.chopEnd(match.time - 0.01f);
        return HoldOn(0.3f);
    }

    public cPlayResult tutorialEnd()
    {
        match.ball.move(outOfSight);
        foreach (cTeam side in match.teams)
            foreach ((_, cPlayer player) in side.players)
                player.move(outOfSight, cSoccerEngine.runTypes.SPEED, 9);
        return HoldOn(1);
    }

    private cPlayResult HoldOn(float seconds) => new()
    {
        t = seconds,
        engineStateVal = engineStates.PLAYER_IN_CONTROL,
        teamInPlay = team.homeAway,
        action = actions.HOLD_BALL,
        playerOnBall = match.playerOnBall,
    };
}
