/*
 * Records, in pairs of fields for home and away, who tackles, whom he goes for and when. Who is
 * tackling now is not read from those fields: GetPlayerPerformingTackle and its slide counterpart
 * pass the question to static delegates. SideSteering sets the first delegate when the user takes
 * over and clears it when he gives back. The delegates are shared by all stores, so a new store at
 * the start of a match keeps those already set.
 */
namespace ME;

/// <summary>
/// Which defender a side has committed to a tackle, and whether that is still open. It follows the match through rollbacks.
/// </summary>
public partial class TackleInputStore
{
    /// <summary>
    /// Null as an answer means that nobody of that side is tackling.
    /// </summary>
    public delegate cPlayer? GetPlayerFromTeam(TeamID side);

    public const float TackleTimeLimit_val = 10;
    public const float MinTimeBetweenTacklesVal = 5;
    public const float TackleInvinciblePeriod = 0;
    public const float SlideTackleValidDist = 3;

    /// <summary>Filled by the match's loader: who tackles for a side now.</summary>
    public static GetPlayerFromTeam? GetTacklingPlayerFromInput;
    /// <summary>
    /// While this is null, nobody counts as making a slide tackle.
    /// </summary>
    public static GetPlayerFromTeam? GetSlideTacklingPlayerFromInput;

    public cPlayer? HomeTeamIsTackling;
    public cPlayer? AwayTeamIsTackling;
    public float HomeTeamTackleInputTime;
    public float AwayTeamTackleInputTime;
    /// <summary>
    /// Begins at -1, unlike the input times above, so that no tackle yet can be told from one at
    /// time 0.
    /// </summary>
    public float HomeTeamTacklePerformed = -1;
    public float AwayTeamTacklePerformed = -1;
    public bool HomeIsSlideTackling;
    public bool AwayIsSlideTackling;
    public bool HomeSlideValid;
    public bool AwaySlideValid;
    public cPlayer? HomePerformingTackle;
    public cPlayer? AwayPerformingTackle;
    public cPlayer? HomeSlideTackleTargeted;
    public cPlayer? AwaySlideTackleTargeted;
    public float HomePerformedTackleSetAt = -1;
    public float AwayPerformedTackleSetAt = -1;

    public float TackleTimeLimit => TackleTimeLimit_val;

    public void SetPlayerToPerformTackle(cPlayer? player, float time, bool rollback, bool slide) => throw new NotImplementedException();

    /// <summary>
    /// The answer holds for the moment of the call, as time and debug are not read. With the
    /// delegate from SideSteering it is cPlayer.qevDefensive for the home side while
    /// RealtimeInputTackle is on, and null otherwise, so a switch of defender also changes who
    /// tackles.
    /// </summary>
    public cPlayer? GetPlayerPerformingTackle(TeamID side, float time = 0, bool debug = false) => GetTacklingPlayerFromInput?.Invoke(side);

    public cPlayer? GetPlayerPerformingSlideTackle(TeamID side) => GetSlideTacklingPlayerFromInput?.Invoke(side);

    public bool CanTackle(TeamID side, float time) => throw new NotImplementedException();

    public bool CanTackle(cPlayer playerOnBall, float time) => throw new NotImplementedException();

    public bool IsTeamSlideTackling(TeamID side) => throw new NotImplementedException();

    public bool SlideTackleValid(TeamID side) => throw new NotImplementedException();

    public cPlayer? GetPlayerThatShouldBeTackled(TeamID tacklingSide) => throw new NotImplementedException();

    public cPlayer? GetPlayerBeingTackled(TeamID side) => throw new NotImplementedException();

    public float GetTimePlayerIsTackled(TeamID side) => throw new NotImplementedException();

    public string GetPlayerTackled(TeamID side) => throw new NotImplementedException();

    public void SetFromInput(cPlayer toTackle, float time) => throw new NotImplementedException();

    public void OnTackleAttempted(cPlayer tackler, float time) => throw new NotImplementedException();

    public void SetPlayerTackled(cPlayer player, float time) => throw new NotImplementedException();

    public bool AreTimesForTackleStillValid(TeamID side, float time) => throw new NotImplementedException();

    public bool IsTeamUserTeam(TeamID side) => throw new NotImplementedException();

    /// <summary>
    /// False for either side, so this query never calls for pressure.
    /// </summary>
    public bool ShouldWePressureDueToInput(TeamID side) => false;

    public void ClearHome() => throw new NotImplementedException();

    public void ClearAway() => throw new NotImplementedException();

    public void TutorialCleanup() => throw new NotImplementedException();

    public void OnTimeUpdate(float time, float latestStateTime) => throw new NotImplementedException();

    public void OnRollback(float time) => throw new NotImplementedException();

    public void OnStateGenerated(cState state) => throw new NotImplementedException();
}
