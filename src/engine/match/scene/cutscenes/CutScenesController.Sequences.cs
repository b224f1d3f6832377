using ME.MatchdayEvent;
using SkipReason = ME.SeController.SkipReason;

namespace ME;

/// <summary>The steps of each scene. Whatever happens, each calls its <c>done</c> exactly once.</summary>
public sealed partial class CutScenesController
{
    /// <summary>Seconds for which a goal is shown live before the wipe.</summary>
    public const float GoalDelay = 1.25f;

    /// <summary>For which the sides line up, and the match stands.</summary>
    public const float LineupSeconds = 11.5f;

    private const float IntroSkipDelay = 2, QuonIntroSkipDelay = 4, GoalSkipDelay = 0.75f;

    public void StartGameIntro(Action? done)
    {
        DisableSkipping = false;
        if (TryPassOver(eCutScene.PrematchLineup, done))
            return;
        PageSlots.Instance.OnLoadingDone?.Invoke(false);
        Scene?.ShowCameraOptionsUI(false);
        CurrentRoutine = StartRoutine(GameEntranceCO(done));
    }

    public void StartHalfTime(float delay, Action? done)
    {
        if (!TryPassOver(eCutScene.HalfTime, done))
            Begin(CO_StartHalfTime(delay, done));
    }

    public void StartGoalScored(TeamID team, int kickerId, int assisterID, Action? done)
    {
        if (!TryPassOver(eCutScene.Goal, done))
            Begin(CO_StartGoalScored(team, kickerId, assisterID, done));
    }

    public void StartPostMatch(float delay, Action? done)
    {
        if (TryPassOver(eCutScene.PostMatchWin, done))
            return;
        DisableSkipping = true;
        if (Scene?.GetTrophyCutSceneTeam() is >= 0 and var winners)
            StartTrophyCelebration(winners == (int)TeamID.HOME, delay, done);
        else
            CurrentRoutine = StartRoutine(CO_StartPostMatch(delay, done));
    }

    public void StartTrophyCelebration(bool home_win, float delay, Action? done)
    {
        if (!TryPassOver(eCutScene.TrophyCelebration, done))
            Begin(CO_StartTrophyCelebration(home_win, delay, done));
    }

    public void StartPenaltyShootout(bool home_win, float delay, int kicker_id, Action? done)
    {
        if (TryPassOver(eCutScene.TrophyCelebration, done))
            return;
        DisableSkipping = false;
        if (Scene?.GetTrophyCutSceneTeam() is >= 0 and var winners)
            StartTrophyCelebration(winners == (int)TeamID.HOME, delay, done);
        else
            done?.Invoke();
    }

    /// <summary>The line-up without a wipe at its end, and with the skip button from the first moment.</summary>
    public IEnumerable<Wait> QuonGameEntranceCO(Action? done)
    {
        Scene?.HideSkipButton();
        Scene?.ShouldShowSkipButton(SkipReason.PREMATCH_LINEUP, 0);
        SkipTimer = QuonIntroSkipDelay;
        PageSlots.Instance.OnLoadingDone?.Invoke(false);
        yield return Wait.Seconds(PlayLineup(done));
        PreMatchCutscenesFinished(done);
        Scene?.HideSkipButton();
    }

    /// <summary>A scene that the host does without, or that is missing, counts as played.</summary>
    private bool TryPassOver(eCutScene id, Action? done)
    {
        bool isThere = GetCutScene(id) != null || Resources.Has(GetCutscenePrefabName(id));
        if (isThere && MatchdayData.instance.ShouldStripCutscenes?.Invoke() != true)
            return false;
        done?.Invoke();
        PageSlots.Instance.OnLoadingDone?.Invoke(false);
        return true;
    }

    private void Begin(IEnumerable<Wait> sequence)
    {
        DisableSkipping = false;
        CurrentRoutine = StartRoutine(sequence);
    }

    private IEnumerable<Wait> GameEntranceCO(Action? done)
    {
        SkipTimer = IntroSkipDelay;
        Scene?.ShouldShowSkipButton(SkipReason.PREMATCH_LINEUP, IntroSkipDelay);
        yield return Wait.Seconds(PlayLineup(done) - k_TransitionEndTime);
        ShowTransition();
        yield return Wait.Seconds(k_TransitionEndTime);
        PreMatchCutscenesFinished(done);
    }

    /// <summary>Answers the seconds that it lasts.</summary>
    private float PlayLineup(Action? done)
    {
        (AllowSkip, Skipped, PlayersVisible) = (true, false, false);
        MatchdayData.instance.events.Emit(new PrematchAnimationStart());
        float seconds = SetUp(eCutScene.PrematchLineup, useOwnEnabled: false, new CutsceneData(CameraBrain));
        Play(eCutScene.PrematchLineup, () =>
        {
            if (Skipped && done != null)
                PreMatchCutscenesFinished(done);
        });
        return seconds;
    }

    private IEnumerable<Wait> CO_StartHalfTime(float delay, Action? done)
    {
        AllowSkip = Skipped = false;
        ShowTransition();
        yield return Wait.Seconds(delay);

        Scene?.HideBall();
        (RenablePlayers, PlayersVisible) = (true, false);
        float seconds = SetUp(eCutScene.HalfTime, useOwnEnabled: false, new CutsceneData(CameraBrain));
        Play(eCutScene.HalfTime, () =>
        {
            IsCutscenePlaying = false;
            Scene?.ShowBall();
            done?.Invoke();
        });
        yield return Wait.Seconds(seconds - k_TransitionEndTime);
        ShowTransition();
        yield return Wait.Seconds(k_TransitionEndTime);
        CutSceneFinished();
        MatchCameraController.instance?.SwitchToCamera(CameraTypes.PANORAMIC_CAM);
    }

    private IEnumerable<Wait> CO_StartGoalScored(TeamID team, int kickerId, int assisterID, Action? done)
    {
        Skipped = false;
        yield return Wait.Seconds(GoalDelay);
        ShowTransition();
        yield return Wait.Seconds(k_TransitionEndTime);
        if (Scene?.IsInKickOff() == true)
        {
            done?.Invoke();
            yield break;
        }

        SkipTimer = GoalSkipDelay;
        Scene?.ShouldShowSkipButton(SkipReason.GOAL_CELEBRATION, GoalSkipDelay);
        (IsCutscenePlaying, RenablePlayers, PlayersVisible) = (true, true, false);
        float seconds = SetUp(eCutScene.Goal, useOwnEnabled: true,
            new GoalCutsceneData(CameraBrain, kickerId, assisterID, team == TeamID.HOME));
        Play(eCutScene.Goal, () =>
        {
            if (!Skipped)
                return;
            IsCutscenePlaying = false;
            done?.Invoke();
        });
        yield return Wait.Seconds(seconds - k_TransitionEndTime);
        ShowTransition();
        yield return Wait.Seconds(k_TransitionEndTime);
        done?.Invoke();
        CutSceneFinished();
    }

    private IEnumerable<Wait> CO_StartPostMatch(float delay, Action? done)
    {
        AllowSkip = Skipped = false;
        yield return Wait.Seconds(delay);

        Scene?.HideBall();
        RenablePlayers = PlayersVisible = false;
        Scene?.matchAudio?.PlaySound(MatchAudioClip.CROWD_CELEBRATE, 1, true);
        float seconds = SetUp(eCutScene.PostMatchWin, useOwnEnabled: true, new CutsceneData(CameraBrain));
        Play(eCutScene.PostMatchWin, done);
        yield return Wait.Seconds(seconds);
        CutSceneFinished();
        MatchStadiumDelegates.ToggleCrowd?.Invoke(false);
        MatchCameraController.instance?.SwitchToCamera(CameraTypes.FAST_FORWARD_NEAR_CORNER_FLAG);
    }

    private IEnumerable<Wait> CO_StartTrophyCelebration(bool home_win, float delay, Action? done)
    {
        AllowSkip = Skipped = false;
        yield return Wait.Seconds(delay);

        Scene?.HideBall();
        (RenablePlayers, PlayersVisible) = (true, false);
        CreateCutsceneObject(eCutScene.TrophyCelebration, useOwnEnabled: true)!.Get<CutsceneBase>()!.SetWinner(home_win);
        float seconds = SetUp(eCutScene.TrophyCelebration, useOwnEnabled: true, new CutsceneData(CameraBrain));
        Play(eCutScene.TrophyCelebration, done);
        yield return Wait.Seconds(seconds);
        if (Current == eCutScene.TrophyCelebration)
            cutsceneFinishedEvent?.Invoke();
    }

    /// <summary>Answers the seconds that the scene will last.</summary>
    private float SetUp(eCutScene id, bool useOwnEnabled, CutsceneData data)
    {
        CutsceneBase setup = CreateCutsceneObject(id, useOwnEnabled)!.Get<CutsceneBase>()!;
        setup.SetupPrefab(data);
        AllowSkip = true;
        return setup.GetPlaybackDuration();
    }
}
