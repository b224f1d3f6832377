namespace ME;

/// <summary>
/// Turns what a person wants of the home side into the engine's inputs. Until he takes over, the computer plays it.
/// Whatever is changed here has the future played anew from the shown state, so a match depends on when something was
/// pressed and never on the frames between.
/// </summary>
public sealed partial class SideSteering
{
    private const TeamID Side = TeamID.HOME;
    private const float RunAheadMetres = 30, SecondsBetweenRuns = 0.2f, RunPower = 3, SameWayRadians = 0.3f;

    private readonly cMatch match = cMatch.instance;
    private readonly SeController scene = SeController.instance;
    private (float Time, cPlayer? Player, v3d Way) lastRun;

    public SideSteering() => scene.OnStateShown += Follow;

    public bool IsSteered { get; private set; }

    public bool HasBall => match.currentState?.nextTeamVal == Side;

    /// <summary>Who does what the keys say now.</summary>
    public cPlayer? Steered => HasBall ? Controls.GetPlayerInControlOnScreen() : defender;

    private static SwipeKickInputController Controls => SwipeKickInputController.Instance;

    private cTeam Team => match.teams[Side];

    private cState Shown => match.currentState!;

    private bool IsInPlay => Shown.nextEngineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT;

    public void TakeOver()
    {
        TackleInputStore.GetTacklingPlayerFromInput =
            side => side == Side && match.RealtimeInputTackle ? cPlayer.qevDefensive : null;
        Change(isSteered: true);
    }

    public void GiveBack()
    {
        Sprint(isHeld: false);
        match.CancelRealtimeTackle();
        (tackler, cPlayer.qevDefensive, TackleInputStore.GetTacklingPlayerFromInput) = (null, null, null);
        Change(isSteered: false);
    }

    /// <summary>The direction is on the pitch and at most 1 long.</summary>
    public void Run(v3d direction)
    {
        if (!IsInPlay || Steered is not { } player)
            return;
        v3d way = v3d.normalize(direction);
        float since = scene.time - lastRun.Time;
        bool isNewPress = since > 2 * SecondsBetweenRuns || v3d.angleTo(way, lastRun.Way) > SameWayRadians;
        if (!isNewPress && player == lastRun.Player && since < SecondsBetweenRuns)
            return;
        if (isNewPress)
            chosenAt = scene.time;
        lastRun = (scene.time, player, way);
        if (HasBall)
            match.Inputs.AddInput(
                new MatchInputDribble(scene.time, player, direction, PlaceOf(player) + way * RunAheadMetres, RunPower));
        else
            Lead(player, direction);
    }

    public void Sprint(bool isHeld)
    {
        if (Team.IsSprintingViaInput == isHeld)
            return;
        Team.IsSprintingViaInput = isHeld;
        PlayAnew();
    }

    private v3d PlaceOf(cPlayer player) => player.GetPositionAbs(scene.time);

    private void PlayAnew() => match.RollbackDueToSwitchingToPlayerNeededInFuture();

    private void Follow(cState state)
    {
        ChooseDefender(state);
        if (RestartAfter(state) == null)
            storeRestartKick = null;
    }

    private void Change(bool isSteered)
    {
        IsSteered = isSteered;
        match.managedTeam = scene.homeAway = Side;
        scene.OnRollback -= Settle;
        scene.OnRollback += Settle;
        PlayAnew();
    }

    /// <summary>
    /// A rollback brings the side back as it was, also when somebody else played it then, and the next restart may have
    /// emptied the store ahead of the picture.
    /// </summary>
    private void Settle(float time)
    {
        match.squads[Side].isAI = Team.isBot = !IsSteered;
        Team.PlayersCanOnlyDribble = IsSteered;
        storeRestartKick?.Invoke();
    }
}
