namespace VisualEngine;

// An event also changes holds that lie before it: a throw-in's begins long before the throw, a kick ends the catch's.
// So each change is noted under the time of its event, and is undone when that time is rolled back.
public sealed partial class PlayerHoldBallManager
{
    private readonly List<(float CauseTime, Action Undo)> changes = [];
    private readonly List<(float CauseTime, float Time, PlayerVisuals Player)> endings = [];
    private float? cause;
    private float openedBy;
    private float ballDeadSince = float.NegativeInfinity;

    public void RollbackTime(float time)
    {
        for (int i = changes.Count - 1; i >= 0; i--)
        {
            if (changes[i].CauseTime < time)
                continue;
            changes[i].Undo();
            changes.RemoveAt(i);
        }
        HoldBallTimeline.RemoveAll(hold => hold.m_GrabTime >= time);
        if (time < m_StartTime || time <= openedBy)
            DiscardOpenHold();
    }

    /// <summary>Until the result is disposed, changes are the event's.</summary>
    internal Cause OnBehalfOf(ActionEvent actionEvent)
    {
        var scope = new Cause(this, cause);
        cause = actionEvent.StartTime;
        return scope;
    }

    internal void NoteDeadBall(float time)
    {
        float before = ballDeadSince;
        ballDeadSince = time;
        changes.Add((time, () => ballDeadSince = before));
    }

    /// <summary>
    /// A replay would else show the last seconds of play with the ball in the thrower's hand. Not every stoppage is
    /// reported, but a ball that was picked up is out of play too.
    /// </summary>
    private float NotBeforeDeadBall(float time)
    {
        foreach (HoldBallData hold in HoldBallTimeline)
        {
            if (hold.m_GrabTime <= cause)
                time = MathF.Max(time, hold.m_GrabTime);
        }
        return ballDeadSince <= cause ? MathF.Max(time, ballDeadSince) : time;
    }

    private void NoteEnding(float time, PlayerVisuals player)
    {
        (float CauseTime, float, PlayerVisuals) ending = (cause ?? time, time, player);
        endings.Add(ending);
        changes.Add((ending.CauseTime, () => endings.Remove(ending)));
    }

    /// <summary>
    /// Placing and picking up are taken up as soon as they are simulated, often before the catch that they follow.
    /// </summary>
    private void ShortenByWhatIsKnown(HoldBallData added)
    {
        foreach ((float causeTime, float time, PlayerVisuals player) in endings)
        {
            if (added.DoPlayersMatch(player) && added.IsStrictlyInside(time))
                Shorten(added, time, causeTime);
        }
        foreach (HoldBallData later in HoldBallTimeline)
        {
            if (!later.DoPlayersMatch(added.m_PlayerHolding) && added.IsStrictlyInside(later.m_GrabTime))
                Shorten(added, later.m_GrabTime, later.m_GrabTime);
        }
    }

    private void Shorten(HoldBallData hold, float endTime, float causeTime)
    {
        hold.Shorten(endTime);
        changes.Add((causeTime, () => hold.UndoShortening(endTime)));
    }

    private void Remember(float ownTime, Action undo) => changes.Add((cause ?? ownTime, undo));

    private void RememberTimes(HoldBallData hold, float ownTime)
    {
        (float, float, float) before = (hold.m_GrabTime, hold.m_blendOutStart, hold.m_DropTime);
        Remember(ownTime, () => (hold.m_GrabTime, hold.m_blendOutStart, hold.m_DropTime) = before);
    }

    internal readonly ref struct Cause(PlayerHoldBallManager holds, float? outer)
    {
        public void Dispose() => holds.cause = outer;
    }
}
