namespace ME;

/// <summary>Joins the dribbling states of a match into dribbles. Short ones are not kept.</summary>
public class DribbleMoniter(MatchEventManager log)
{
    const float minDribbleDistance = 10f;

    DribbleEvent? open;

    public void Follow(cState state)
    {
        if (state.action == actions.DRIBBLE)
        {
            if (open != null) return;
            open = new DribbleEvent(state.playerOnBall, state.teamInPlay, state.time);
            log.AddNewEvent(open, false);
            return;
        }
        if (open == null) return;
        if (state.action == actions.INTERCEPT_DRIBBLE && state.nextTeamVal != state.teamInPlay) open.SetDribbleIntercepted(state.nextPlayerOnBall);
        open.Finish(state.time);
        if (open.Length < minDribbleDistance) log.RemoveEvent(open);
        else log.AddEventStats(open);
        open = null;
    }
}
