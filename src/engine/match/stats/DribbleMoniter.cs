namespace ME;

/// <summary>Joins the dribbling states of a match into dribbles. Short ones are not kept.</summary>
public class DribbleMoniter(MatchEventManager log)
{
    private const float minDribbleDistance = 10f;

    private DribbleEvent? open;

    public bool WasDribblingLastCheck => open != null;

    public void Follow(cState state)
    {
        bool dribbles = state.action == actions.DRIBBLE;
        // A tackler who wins the ball dribbles on in the very next state.
        if (WasDribblingLastCheck && (!dribbles || HasDribblerChanged(state.playerOnBall, state.teamInPlay)))
        {
            if (state.action == actions.INTERCEPT_DRIBBLE && state.nextTeamVal != state.teamInPlay)
                SetLatestDribbleIntercepted(state.nextPlayerOnBall);
            EndDribble(state.time);
        }
        if (dribbles && !WasDribblingLastCheck)
            StartDribble(state.playerOnBall, state.teamInPlay, state.time);
    }

    public void StartDribble(int playerOnBall, TeamID team, float time)
    {
        EndDribble(time);
        open = new DribbleEvent();
        open.InitEvent(time, playerOnBall, team);
        log.AddNewEvent(open, false);
    }

    public void EndDribble(float time)
    {
        if (open == null)
            return;
        open.OnDribbleFinish(time);
        if (open.Length < minDribbleDistance)
            log.RemoveEvent(open);
        else
            log.AddEventStats(open);
        open = null;
    }

    public void SetLatestDribbleIntercepted(int playerIntercepting) => open?.SetDribbleIntercepted(playerIntercepting);

    public bool HasDribblerChanged(int playerOnBall, TeamID team) => open?.PlayerOnBall != playerOnBall || open.Team != team;
}
