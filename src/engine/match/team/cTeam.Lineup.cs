/*
 * Drives the match from its first state to kick-off as a timed chain, in which a state does its
 * work and calls match.GoOn with the next state and its time. processLineup picks the step:
 * handshake with optional intro, then the run to positions. The intro's callback can cut the
 * handshake wait short.
 */
namespace ME;

/// <summary>From the walk-out to the first kick-off.</summary>
public partial class cTeam
{
    private const float SecondsWithoutIntro = 1;

    public void processLineup()
    {
        // Only the side in play may schedule; otherwise both teams would set the next state.
        if (homeAway != match.teamVal)
            return;

        switch (match.engineStateVal)
        {
            case engineStates.MATCH_FIRST_STATE:
                match.GoOn(engineStates.KICKOFF_LINEUP_SHAKE, match.engineStateInfo,
                    match.time + cMatchSetup.StateDurations.FIRST_STATE);
                break;
            case engineStates.KICKOFF_LINEUP_SHAKE:
                ShakeHands();
                break;
            case engineStates.KICK_OFF:
                SeController.instance.ShowScoreboardUI(true);
                SeController.instance.ShowCameraOptionsUI(true);
                break;
            case engineStates.KICKOFF_LINEUP_TO_FORMATION:
                RunToKickOffPositions();
                break;
        }
    }

    private void ShakeHands()
    {
        float end = match.time + CutsceneConstants.GetPrematchLineupDuration();
        bool intro = MatchFeaturePlaceholder.UseMatchIntro;
        if (intro && !SeController.InFastMode)
        {
            SeController.instance.ShowStadiumStand(true);
            SeController.instance.ShowScoreboardMapUI(false);
            SeController.instance.CutsceneBridge.StartGameIntro?.Invoke(() => OnIntroCompleted(end));
        }

        // In fast mode no intro is shown, yet the state still lasts its full length; only
        // switching the intro off cuts it to SecondsWithoutIntro.
        match.GoOn(engineStates.KICKOFF_LINEUP_TO_FORMATION, match.engineStateInfo,
            intro ? end : match.time + SecondsWithoutIntro);
    }

    private void OnIntroCompleted(float lineupEnd)
    {
        SeController scene = SeController.instance;
        if (!VornCameraController2.FixedPlayDirectionCamera)
            scene.ShowStadiumStand(false);
        // An intro that finishes early moves the clock on to the planned end; once that moment has
        // passed, the clock is left alone.
        if (scene.time <= lineupEnd)
        {
            match.nextEngineStateVal = engineStates.KICKOFF_LINEUP_TO_FORMATION;
            scene.time = lineupEnd;
        }

        scene.ShowMatchUIPostCutscenes();
        scene.ShouldHideSkipButton(SeController.SkipReason.PREMATCH_LINEUP);
    }

    private void RunToKickOffPositions()
    {
        float[] otherTime = new float[2];
        float[] ownTime = new float[2];
        otherTeam.returnPlayersToKickOffPositions(
            RunSpeedType.Sprint, match.teamVal, otherTime, notMoved: true, faceTheBall: true);
        returnPlayersToKickOffPositions(RunSpeedType.Sprint, match.teamVal, ownTime, notMoved: true, faceTheBall: true);

        // With the intro on, the wait fits the slower side: times of 6 and 8 give 8.
        float seconds = MatchFeaturePlaceholder.UseMatchIntro ? MathF.Max(ownTime[0], otherTime[0]) : SecondsWithoutIntro;
        match.GoOn(engineStates.KICK_OFF_PREPARE, match.engineStateInfo, match.time + seconds);
    }
}
