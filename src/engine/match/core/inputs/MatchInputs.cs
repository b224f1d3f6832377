namespace ME;

/// <summary>The inputs that wait to be played: one per side and slot, the newer replaces the older.</summary>
public partial class MatchInputs
{
    public const float TimeDribbleCanOverrideAt = 0.2f;
    private const float longestWait = cMatch.AHEAD_TIME;

    public MatchInput? HomeInput, HomeDribbleInput, AwayInput, AwayDribbleInput, Home5050Input, Away5050Input;

    private static cMatch match => cMatch.instance;

    public void AddInput(MatchInput input)
    {
        if (input.TeamPerforming is not (TeamID.HOME or TeamID.AWAY))
            return;
        input.PressedAt = SeController.instance.time;
        bool home = input.TeamPerforming == TeamID.HOME;
        if (input.type == MatchInput.Type.Dribble)
        {
            if (home)
                HomeDribbleInput = input;
            else
                AwayDribbleInput = input;
            return;
        }
        MatchInput? gesture = IsFiftyFiftyNext() ? input : null;
        if (home)
            (HomeInput, Home5050Input) = (input, gesture);
        else
            (AwayInput, Away5050Input) = (input, gesture);
    }

    private static bool IsFiftyFiftyNext() =>
        match.plan is { } plan && match.planIndex < plan.actions.Count
            && plan.actions[match.planIndex].type == cAction.Type.FIFTYFIFTY;

    public static bool IsInputValid(MatchInput? input, MatchInput.State state, float time) =>
        input is { Blocked: false } && input.state == state && input.time < time;

    public static bool IsInputValidForPlayer(MatchInput? input, MatchInput.State state, float time, cPlayer player) =>
        IsInputValid(input, state, time) && input!.player == player;

    /// <summary>Marks every new input whose time has come and returns the one that the match rolls back for.</summary>
    public MatchInput? ActivateAnyInputRollbacks(MatchInput.State state, float time)
    {
        MatchInput? home = Activate(HomeInput, HomeDribbleInput, state, time);
        MatchInput? away = Activate(AwayInput, AwayDribbleInput, state, time);
        if (home == null || away == null)
            return home ?? away;
        return home.time < away.time ? home : away;
    }

    private static MatchInput? Activate(MatchInput? input, MatchInput? dribble, MatchInput.State state, float time)
    {
        // A frame may fall exactly on the time, and would then show what the input is about to change.
        float until = MathF.BitIncrement(time);
        MatchInput? normal = IsInputValid(input, state, until) ? input : null;
        MatchInput? run = IsInputValid(dribble, state, until) ? dribble : null;
        normal?.DoneRollback();
        run?.DoneRollback();
        return normal ?? run;
    }

    public T? GetPlayerInputAtTime<T>(MatchInput.State state, float time, cPlayer player, bool useDribble, bool markComplete)
        where T : MatchInput
    {
        (MatchInput? input, MatchInput? dribble) = player.team.homeAway == TeamID.HOME
            ? (HomeInput, HomeDribbleInput)
            : (AwayInput, AwayDribbleInput);
        if (IsInputValidForPlayer(input, state, time, player) && input!.state != MatchInput.State.Actioned)
            return input as T;
        return IsInputValidForPlayer(dribble, state, time, player) ? dribble as T : null;
    }

    public MatchInput? GetAnyPlayerInputAtTime(MatchInput.State state, float time, cPlayer player, bool useDribble) =>
        GetPlayerInputAtTime<MatchInput>(state, time, player, useDribble, false);

    public bool HasInputAtTime<T>(MatchInput.State state, float time, cPlayer player, bool useDribble) where T : MatchInput =>
        GetPlayerInputAtTime<T>(state, time, player, useDribble, false) != null;

    /// <summary>Somebody is about to kick as an acrobat does: he neither brings the ball down nor turns first.</summary>
    public bool HasAcrobatPass(float time) =>
        IsAcrobatPass(HomeInput) && IsInputValid(HomeInput, MatchInput.State.ReadyToAction, time)
        || IsAcrobatPass(AwayInput) && IsInputValid(AwayInput, MatchInput.State.ReadyToAction, time);

    public static bool IsAcrobatPass(MatchInput? input) =>
        input is MatchInputPass { SpecialAbilityData.Type: Qev_SpecialAbilitiesData.SpecialAbilityType.AcrobatPass };

    /// <summary>What a side still wants done in a challenge.</summary>
    public MatchInput? Get5050Input(TeamID side) =>
        (side == TeamID.HOME ? Home5050Input : Away5050Input) is { } input
            && IsInputValid(input, MatchInput.State.ReadyToAction, match.time) ? input : null;

    /// <summary>Blocked and not forgotten: the challenge lies ahead of the picture and may yet be undone.</summary>
    public void ClearInputPost5050()
    {
        foreach (MatchInput? input in (ReadOnlySpan<MatchInput?>)[HomeInput, AwayInput, Home5050Input, Away5050Input])
            input?.BlockAtTime(match.time);
    }

    /// <summary>What was played from a time on, or is meant for later, has to be played anew.</summary>
    public void AllowInputsToReApply(float time)
    {
        foreach (MatchInput? input in (ReadOnlySpan<MatchInput?>)[HomeInput, HomeDribbleInput, AwayInput, AwayDribbleInput])
            if (input != null && time <= MathF.Max(input.time, input.ActionTime))
                input.MarkReadyForApplication();
    }

    public void Cleanup()
    {
        cState? shown = match.FindStateInHistory(SeController.instance.time);
        if (ShouldRemoveInput(HomeInput, shown))
            HomeInput = null;
        if (ShouldRemoveInput(HomeDribbleInput, shown))
            HomeDribbleInput = null;
        if (ShouldRemoveInput(AwayInput, shown))
            AwayInput = null;
        if (ShouldRemoveInput(AwayDribbleInput, shown))
            AwayDribbleInput = null;
    }

    private static bool ShouldRemoveInput(MatchInput? input, cState? shown) =>
        input is { state: MatchInput.State.Actioned } && (shown == null || input.ActionTime < shown.time);

    /// <summary>
    /// A kick by a man who does not have the ball, while another one keeps it, no longer applies. Nor does anything that
    /// found no moment for so long that nobody would connect it with the press.
    /// </summary>
    public void BlockAnyInvaidInputs()
    {
        foreach (MatchInput? input in (ReadOnlySpan<MatchInput?>)[HomeInput, HomeDribbleInput, AwayInput, AwayDribbleInput])
            if (input is { state: MatchInput.State.ReadyToAction } && input.PressedAt < match.time - longestWait)
                input.BlockAtTime(match.time);

        if (match.teamVal != match.prevTeamInPlay || match.playerOnBall != match.prevStatePlayerOnBall)
            return;
        foreach (MatchInput? input in (ReadOnlySpan<MatchInput?>)[HomeInput, AwayInput])
            if (CheckWhetherInputNeedsBlocking(input))
                input!.BlockAtTime(match.time);
    }

    private static bool CheckWhetherInputNeedsBlocking(MatchInput? input) =>
        input is { player: { } player, type: MatchInput.Type.Pass or MatchInput.Type.Shoot or MatchInput.Type.Long_Ball }
            && (player.playerNum != match.playerOnBall || player.team.homeAway != match.teamVal);
}
