namespace ME;

/// <summary>Joins the dribbling states of a match into dribbles. Short ones are not kept.</summary>
public class DribbleMoniter(MatchEventManager log)
{
    private const float minDribbleDistance = 10f;

    private DribbleEvent? open;

    public void Follow(cState state)
    {
        bool dribbles = state.action == actions.DRIBBLE;
        // A tackler who wins the ball dribbles on in the very next state.
        if (open != null && (!dribbles || HasDribblerChanged(state.playerOnBall, state.teamInPlay)))
            finish(open, state);
        if (!dribbles || open != null)
            return;
        open = new DribbleEvent(state.playerOnBall, state.teamInPlay, state.time);
        log.AddNewEvent(open, false);
    }

    public bool HasDribblerChanged(int playerOnBall, TeamID team) => open?.PlayerOnBall != playerOnBall || open.Team != team;

    private void finish(DribbleEvent dribble, cState state)
    {
        if (state.action == actions.INTERCEPT_DRIBBLE && state.nextTeamVal != state.teamInPlay)
            dribble.SetDribbleIntercepted(state.nextPlayerOnBall);
        dribble.Finish(state.time);
        if (dribble.Length < minDribbleDistance)
            log.RemoveEvent(dribble);
        else
            log.AddEventStats(dribble);
        open = null;
    }
}
