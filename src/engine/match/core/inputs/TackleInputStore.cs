/*
 * Keeps one TackleCommitment for home and one for away and takes each from request to tackler to
 * attempt to cleared. SetFromInput names the opponent, SetPlayerToPerformTackle the tackler, and
 * OnTackleAttempted or SetPlayerTackled stamps the attempt. After Follow, the controller's events
 * clear, undo or cancel commitments as time moves on, rolls back or a new state comes. A
 * commitment belongs to the tackling side, so methods that are given the tackled player go through
 * Opponents first.
 */
namespace ME;

/// <summary>
/// Which defender each side has committed to a tackle, and whether that is still open. It follows the match through its
/// rollbacks.
/// </summary>
public class TackleInputStore
{
    public delegate cPlayer? GetPlayerFromTeam(TeamID side);

    public const float TackleTimeLimit_val = 10;
    public const float MinTimeBetweenTacklesVal = 5;
    public const float TackleInvinciblePeriod = 0;
    public const float SlideTackleValidDist = 3;

    /// <summary>Filled by the match's loader: who tackles for a side now. Without it a side's committed tackler does.</summary>
    public static GetPlayerFromTeam? GetTacklingPlayerFromInput;
    public static GetPlayerFromTeam? GetSlideTacklingPlayerFromInput;

    private readonly TackleCommitment home = new();
    private readonly TackleCommitment away = new();

    /// <summary>
    /// Any value other than AWAY gives the home commitment, so OnStateGenerated checks for a real
    /// side before it clears one.
    /// </summary>
    public TackleCommitment this[TeamID side] => side == TeamID.AWAY ? away : home;

    public cPlayer? HomePerformingTackle => home.Tackler;

    public cPlayer? AwayPerformingTackle => away.Tackler;

    public float HomeTeamTacklePerformed => home.Performed;

    public float AwayTeamTacklePerformed => away.Performed;

    public float TackleTimeLimit => TackleTimeLimit_val;

    public void Follow(SeController controller)
    {
        controller.OnRollback += OnRollback;
        controller.OnMatchSetTime += OnTimeUpdate;
        controller.OnNewState += OnStateGenerated;
    }

    /// <summary>
    /// A null player changes nothing. An ordinary tackle leaves Target as SetFromInput set it,
    /// while a slide goes at whoever is on the ball now.
    /// </summary>
    public void SetPlayerToPerformTackle(cPlayer? player, float time, bool rollback, bool slide)
    {
        if (player == null)
            return;
        TackleCommitment side = this[player.team.homeAway];
        side.CommittedAt = time;
        side.Tackler = player;
        side.IsSlide = slide;
        if (!slide)
            return;
        side.Target = side.SlideTarget = SeController.instance.GetCurrentPlayerOnBall(false);
        // Both positions are taken at the tackle's own time and the limit itself counts: 3 apart
        // is valid, 3.1 is not. With nobody on the ball the slide is not valid.
        side.SlideIsValid = side.Target != null
            && v3d.dist(side.Target.GetPositionAbs(time), player.GetPositionAbs(time)) <= SlideTackleValidDist;
    }

    public cPlayer? GetPlayerPerformingTackle(TeamID side, float time = 0, bool debug = false) =>
        GetTacklingPlayerFromInput == null ? this[side].Tackler : GetTacklingPlayerFromInput(side);

    public cPlayer? GetPlayerPerformingSlideTackle(TeamID side)
    {
        if (GetSlideTacklingPlayerFromInput != null)
            return GetSlideTacklingPlayerFromInput(side);
        return this[side].IsSlide ? this[side].Tackler : null;
    }

    /// <summary>
    /// Both -1 for no attempt and Undone (-10) are below zero, so a side can tackle again once its
    /// attempt has been rolled back.
    /// </summary>
    public bool CanTackle(TeamID side, float time) => this[side] is { Performed: < 0, Tackler: not null };

    public bool CanTackle(cPlayer playerOnBall, float time) => GetPlayerPerformingTackle(Opponents(playerOnBall), time) != null;

    public bool IsTeamSlideTackling(TeamID side) => this[side].IsSlide;

    public bool SlideTackleValid(TeamID side) => this[side].SlideIsValid;

    public cPlayer? GetPlayerThatShouldBeTackled(TeamID tacklingSide) => this[tacklingSide].SlideTarget;

    public cPlayer? GetPlayerBeingTackled(TeamID side) => this[side].SlideTarget;

    public float GetTimePlayerIsTackled(TeamID side) => this[side].InputTime;

    public string GetPlayerTackled(TeamID side) => this[side].Target?.playerSetup.shortName ?? "Null";

    /// <summary>
    /// A new request wipes the last attempt, or CanTackle would go on refusing the side because of
    /// it.
    /// </summary>
    public void SetFromInput(cPlayer toTackle, float time)
    {
        TackleCommitment side = this[Opponents(toTackle)];
        side.Target = toTackle;
        side.InputTime = time;
        side.Performed = -1;
    }

    public void OnTackleAttempted(cPlayer tackler, float time) => this[tackler.team.homeAway].Performed = time;

    public void SetPlayerTackled(cPlayer player, float time) => this[Opponents(player)].Performed = time;

    public bool AreTimesForTackleStillValid(TeamID side, float time) => time - this[side].CommittedAt <= TackleTimeLimit_val;

    public bool IsTeamUserTeam(TeamID side) => side == cMatch.instance.managedTeam;

    public bool ShouldWePressureDueToInput(TeamID side) => false;

    public void ClearHome() => home.Clear();

    public void ClearAway() => away.Clear();

    /// <summary>
    /// Also forgets the targets and InputTime, which Clear leaves in place.
    /// </summary>
    public void TutorialCleanup()
    {
        ForgetAll(home);
        ForgetAll(away);

        static void ForgetAll(TackleCommitment side)
        {
            side.IsSlide = side.SlideIsValid = false;
            side.Target = side.Tackler = side.SlideTarget = null;
            side.InputTime = side.Performed = -1;
        }
    }

    public void OnTimeUpdate(float time, float latestStateTime)
    {
        ClearWhenOver(home, time);
        ClearWhenOver(away, time);
    }

    private static void ClearWhenOver(TackleCommitment side, float time)
    {
        // Exactly 10 seconds is still in time: a tackle committed at 100 stands at 110 and is
        // cleared just after.
        bool expired = side.CommittedAt > -1 && time - side.CommittedAt > TackleTimeLimit_val;
        // An attempt stamped with this very time stays until a later update. Undone is not above
        // -1, so an undone attempt does not clear its tackler.
        bool done = side.Performed > -1 && side.Performed < time;
        if (expired || done)
            side.Clear();
    }

    /// <summary>
    /// An attempt at the rollback time itself is undone too. Tackler and CommittedAt stay, so the
    /// same tackle can be tried anew.
    /// </summary>
    public void OnRollback(float time)
    {
        if (home.Performed >= time)
            home.Performed = TackleCommitment.Undone;
        if (away.Performed >= time)
            away.Performed = TackleCommitment.Undone;
    }

    public void OnStateGenerated(cState state)
    {
        // The side in play loses its commitment first; the slide check below then passes over it,
        // because Clear has reset IsSlide.
        if (state.teamInPlay is TeamID.HOME or TeamID.AWAY)
            this[state.teamInPlay].Clear();

        cPlayer? onBall = SeController.instance.GetCurrentPlayerOnBall(false);
        CancelLostSlide(home, onBall);
        CancelLostSlide(away, onBall);

        if (state.engineStateVal != engineStates.KICK_OFF_PREPARE)
            return;
        home.Clear();
        away.Clear();
    }

    /// <summary>
    /// A slide is dropped once its target is off the ball, also when nobody is on it. Tackler and
    /// CommittedAt stay, so the commitment goes on as an ordinary tackle.
    /// </summary>
    private static void CancelLostSlide(TackleCommitment side, cPlayer? onBall)
    {
        if (!side.IsSlide || side.Target == null || side.Target == onBall)
            return;
        side.IsSlide = false;
        side.Target = null;
    }

    private static TeamID Opponents(cPlayer player) => cSoccerEngine.otherTeam(player.team.homeAway);
}
