/*
 * Lets the computer's side press a person's player through the same tackle inputs that a person's
 * controls use. PerformTackleChecks commits a defender, and PerformSlideTackleCheck can later make
 * the committed man slide once he is close enough. Both act only while the managed team has the
 * ball in control, and each keeps its own waiting time.
 */
namespace ME;

/// <summary>The computer's side tackling as a person does, through the controls.</summary>
public partial class MatchBotAI
{
    private const float TimeBetweenSlides = 5f, tackleAhead = 3f;

    /// <summary>
    /// Starting at -1 with a wait of 5, the first slide is possible from time 4.
    /// </summary>
    private float lastTackleInputTime, lastTimeSlideWasAttempted = -1f;

    private static TackleInputStore Tackles => SwipeKickInputController.Instance.TackleInputs;

    /// <summary>Commits the man nearest to the way of the person's player.</summary>
    public void PerformTackleChecks(cState state)
    {
        if (UsersManOnBall(state) is not { } holder || state.time - lastTackleInputTime <= CurrentProfile.TimeBetweenTackles)
            return;

        cTeam bots = holder.team.otherTeam;
        // Aims 3 ahead of the holder in his attacking direction, so a man in his way is preferred
        // to one chasing him.
        var point = holder.GetPositionAbs(state.time) + new v3d(tackleAhead * holder.team.goalDirection, 0f, 0f);
        // The goalkeeper, position 1, and players who are independent are not sent.
        cPlayer? nearest = bots.teamPos.Values.Where(player => player.teamPos != 1 && !player.isIndependent(0f))
            .MinBy(player => v3d.distSquared(player.GetPositionAbs(state.time), point));
        // Leaving here does not restart the wait, so the next state may try again.
        if (nearest == null || nearest == Tackles[bots.homeAway].Tackler)
            return;

        Tackles.SetPlayerToPerformTackle(nearest, state.nextStateTime, rollback: false, slide: false);
        // Counts from when the tackle takes effect, not from now.
        lastTackleInputTime = state.nextStateTime;
    }

    public void PerformSlideTackleCheck(cState state)
    {
        if (UsersManOnBall(state) is not { } holder || state.time - lastTimeSlideWasAttempted < TimeBetweenSlides)
            return;
        // Needs a man already committed; none is chosen here.
        if (Tackles[holder.team.otherTeam.homeAway].Tackler is not { } tackler)
            return;
        float distance = v3d.dist(tackler.GetPositionAbs(state.time), holder.GetPositionAbs(state.time));
        if (distance >= TackleInputStore.SlideTackleValidDist)
            return;

        Tackles.SetPlayerToPerformTackle(tackler, state.time, rollback: true, slide: true);
        cMatch.instance.Inputs.AddInput(new MatchInputSlideTackle(state.time, tackler));
        lastTimeSlideWasAttempted = state.time;
    }

    private static cPlayer? UsersManOnBall(cState state) =>
        state.engineStateVal == engineStates.PLAYER_IN_CONTROL && state.teamInPlay == cMatch.instance.managedTeam
            ? state.playerWithBall
            : null;
}
