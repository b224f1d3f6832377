/*
 * Keeps, for each side, the defender whom the user steers while the other side has the ball. A
 * read through GetContestingPlayerOnTeam fills an empty slot by making a plain switch, and a
 * switch picks a new man by one of two rules. Both rules look for candidates through Closest and
 * write the choice to the slot and to cPlayer.qevDefensive, which the tackle delegate set in
 * SideSteering reads. After the choice the switch clears any tackle under way, has the future
 * replayed if the new man wins the ball in it, and raises OnDefensiveSwitch.
 */
namespace ME;

/// <summary>The defender whom the user steers while his opponents have the ball.</summary>
public partial class SwipeKickInputController
{
    /// <summary>The rule of the next plain switch; the two rules take turns.</summary>
    public bool useRawClosest = true;

    /// <summary>
    /// Indexed by the TeamID cast to int, so only sides with the values 0 and 1 fit. Null means
    /// that nobody is chosen yet.
    /// </summary>
    [WhenShown] private readonly cPlayer?[] currentlyContestingPlayer = new cPlayer?[2];

    /// <summary>
    /// With an empty slot this read is a full switch: it cancels a tackle, raises the event and
    /// flips useRawClosest. The answer is still null if no player qualifies.
    /// </summary>
    public cPlayer? GetContestingPlayerOnTeam(TeamID userTeam)
    {
        if (currentlyContestingPlayer[(int)userTeam] == null)
            SwitchCurrentlyContestingPlayer(userTeam, false);
        return currentlyContestingPlayer[(int)userTeam];
    }

    public void SwitchCurrentlyContestingPlayer(TeamID userTeam, bool forceOverride) =>
        SwitchCurrentlyContestingPlayer(userTeam, null, forceOverride);

    public void SwitchCurrentlyContestingPlayer(TeamID userTeam, List<cPlayer>? toIgnore, bool forceOverride)
    {
        if (forceOverride)
        {
            // Emptied first, so that the present defender may be chosen again if he is the
            // nearest. A forced switch leaves the turn of the two rules as it was.
            currentlyContestingPlayer[(int)userTeam] = null;
            SwitchToClosestContestingPlayer(userTeam, toIgnore);
        }
        else
        {
            if (useRawClosest)
                SwitchToClosestContestingPlayer(userTeam, toIgnore);
            else
                SwitchToClosestBetweenGoalAndBall(userTeam);
            useRawClosest = !useRawClosest;
        }

        ModularMatchSections.isSuperSlide = false;
        ModularMatchSections.isSuperTackle = false;
        cMatch.instance.CancelRealtimeTackle();
        // Must come after the choice, since it searches the history for the new man and not for
        // the one he replaces.
        CheckHistoryForPlayerGettingBall(currentlyContestingPlayer[(int)userTeam]);
        OnDefensiveSwitch?.Invoke();
    }

    /// <summary>
    /// Writes the slot alone: cPlayer.qevDefensive, a tackle under way and the event's listeners
    /// are left as they are.
    /// </summary>
    public void OverrideCurrentlyContestingPlayer(cPlayer player) =>
        currentlyContestingPlayer[(int)player.team.homeAway] = player;

    /// <summary>The user's side has the ball: nobody is left to defend.</summary>
    public void OnSwitchToUserTeam() => currentlyContestingPlayer[(int)cMatch.instance.managedTeam] = null;

    private void SwitchToClosestContestingPlayer(TeamID userTeam, List<cPlayer>? toIgnore)
    {
        cMatch match = cMatch.instance;
        cState? state = match.currentState;
        // Without a list the distances are those of the shown moment; with one they are taken at
        // the end of the shown state.
        float time = toIgnore == null ? SeController.instance.time : state?.nextStateTime ?? match.time;
        // Who has just lost the ball; an opponent's number says nothing of the user's men.
        int lastOnBall = toIgnore == null && state?.prevTeamInPlay == userTeam ? state.prevPlayerOnBall : 0;
        cPlayer? current = currentlyContestingPlayer[(int)userTeam];

        // If nobody qualifies, null goes into both places, and the next read of the slot tries
        // again with no present defender to leave out.
        cPlayer? chosen = Closest(userTeam, time, float.PositiveInfinity, player =>
            player != current && player.playerNum != lastOnBall && toIgnore?.Contains(player) != true);
        currentlyContestingPlayer[(int)userTeam] = chosen;
        cPlayer.qevDefensive = chosen;
    }

    private void SwitchToClosestBetweenGoalAndBall(TeamID userTeam)
    {
        cMatch match = cMatch.instance;
        float time = match.currentState?.nextStateTime ?? match.time;
        float ballX = match.ball.getPositionAbs(time).vx;
        // A side that plays towards negative x has its own goal at positive x. With the ball at x
        // = 10 its man at 20 then stands on the goal side and its man at 5 does not; for the other
        // side it is the reverse.
        bool ownGoalIsPositive = match.teams[userTeam].goalDirection < 1;
        cPlayer? current = currentlyContestingPlayer[(int)userTeam];

        cPlayer? chosen = current == null ? null : Closest(userTeam, time, 9999999, player =>
            player != current && player.GetPositionAbs(time).vx > ballX == ownGoalIsPositive);
        // Also the way taken when there is no present defender, so the first choice is by plain
        // distance under either rule.
        if (chosen == null)
        {
            SwitchToClosestContestingPlayer(userTeam, null);
            return;
        }
        currentlyContestingPlayer[(int)userTeam] = chosen;
        cPlayer.qevDefensive = chosen;
    }

    /// <summary>The free field player nearest the ball among those who qualify.</summary>
    private static cPlayer? Closest(TeamID side, float time, float limit, Predicate<cPlayer> qualifies)
    {
        v3d ball = cMatch.instance.ball.getPositionAbs(time);
        cPlayer? closest = null;
        foreach (cPlayer player in cMatch.instance.teams[side].playerCache.Values)
        {
            if (!player.onPitch || player.teamPos == 1 || DefensiveSwitchIsPlayerIndependent(player) || !qualifies(player))
                continue;
            // The limit shrinks to the best distance so far, and of two men equally far the first
            // one met stays.
            float distance = v3d.dist(player.GetPositionAbs(time), ball);
            if (distance >= limit)
                continue;
            (closest, limit) = (player, distance);
        }
        return closest;
    }

    private static bool DefensiveSwitchIsPlayerIndependent(cPlayer player) =>
        player.getIndyType(0) is not (indyTypes.NONE or indyTypes.DEFENSIVE);

    /// <summary>A future in which the newly chosen defender wins the ball has to be played again, now with the user.</summary>
    private static void CheckHistoryForPlayerGettingBall(cPlayer? player)
    {
        if (player == null)
            return;
        cMatch match = cMatch.instance;
        // Walks back from the newest state and stops at the first one before the shown time, which
        // relies on the history being in order of time.
        for (int i = match.stateHistory.Count - 1; i >= 0 && match.stateHistory[i].time >= SeController.instance.time; i--)
        {
            cState state = match.stateHistory[i];
            if (state.playerOnBall == player.playerNum && state.teamInPlay == player.team.homeAway)
                match.RollbackDueToSwitchingToPlayerNeededInFuture();
        }
    }
}
