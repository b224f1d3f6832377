/*
 * Prepares the shared match data, hooks into the controller's start and runs the loading screen
 * until the match can be seen. Create hosts the fixture and sets kits and colours before the
 * constructor registers the answers that the hub gives to others. The caller then runs Load as a
 * routine, which pulls the scene's pieces one by one and waits for the controller. When the match
 * starts, OnMatchStarted puts up its page with the leave action and the league.
 */
using Assets.Character;
using ME.MatchdayEvent;
using VelderSpace;
using VisualEngine;
using static ME.engineStates;

namespace Zavo;

/// <summary>
/// Stands between the game and one match: it answers the hub, starts the controller and opens the match's page.
/// </summary>
public sealed class MatchDayLoaderZavo : MatchDayLoaderBase
{
    /// <summary>
    /// Ten pieces bring the bar to 0.8; Load sets it to 1 once the controller has started.
    /// </summary>
    private const float BarStep = 0.08f;

    private readonly Action leave;
    private readonly OfflineMatchLoader? league;

    private MatchDayLoaderZavo(Action leave, OfflineMatchLoader? league)
    {
        (this.leave, this.league) = (leave, league);
        AnswerAboutTheScene(matchdayData);
        // A time without a recorded state gives null, which matches none of the excluded states,
        // so the answer is then true.
        VisualEngineManager.DoWeCareAboutFacingBall = static time => Scene.match.GetStateFromHistory(time)?.engineStateVal
            is not (52 or 100 or MATCH_END_DEPART or HALF_END_DEPART or HALF_END_DEPART_END);
        // Subscribers run in the order they were added: abilities first, then the stadium.
        SeController.OnStartSeController += static () => MatchAnswers.GiveForAbilities(Scene);
        StadiumSlots.Fill();
        SeController.OnStartSeController += static () => MatchStadiumDelegates.GenerateStadium!(0, 0, false);
        SeController.OnStartSeControllerDone += static () =>
        {
            VornReplayCameraController.Instance?.Stop();
            VornCameraController2.SnapAllCamerasToFieldCenter();
        };
        RegisterMatchdayEvents();
    }

    private static SeController Scene => SeController.instance;

    /// <param name="league">Brought the match and takes its result; a friendly has none.</param>
    public static MatchDayLoaderZavo Create(FixtureInformation fixture, float minutes, Action leave,
        OfflineMatchLoader? league = null)
    {
        // The colour calls below count on matchFixture being there once the fixture is hosted.
        HeadlessHost.Host(fixture, minutes);
        FixtureKits.Register(fixture);
        (FixtureInformation.TeamData home, FixtureInformation.TeamData away) = (fixture.Data.home, fixture.Data.away);
        MatchdayData.matchFixture!.homeTeam.SetTeamColours(home.colour, home.colourAway, home.colour);
        MatchdayData.matchFixture.awayTeam.SetTeamColours(away.colour, away.colourAway, away.colour);
        MatchdayData.Instance.SetMultiplayerMatchReady(true);
        return new MatchDayLoaderZavo(leave, league);
    }

    /// <summary>
    /// A routine: the scene's pieces, then the controller's start, then the cameras, all behind the loading screen.
    /// </summary>
    public IEnumerable<Wait> Load(IEnumerable<SceneObject?> pieces)
    {
        MatchLoadingController screen = MatchLoadingController.Instance!;
        screen.ShowLoadingScreen();
        screen.SetLoadingText(Translation.GetText("qev-loading-match"));
        yield return Wait.NextFrame;
        float progress = 0;
        // The scene builder hands over a lazy iterator: each piece is built only as this loop asks
        // for it, and stopping early would leave the scene unfinished, controller included.
        foreach (SceneObject? piece in pieces)
        {
            // A null piece, such as a frame spent waiting for the movements, leaves the bar where
            // it is.
            screen.SetLoadingBar(progress += piece == null ? 0 : BarStep);
            yield return Wait.NextFrame;
        }
        screen.SetLoadingText(Translation.GetText("qev-players-warming-up"));
        // The controller comes with the last piece, so its start can only be waited for after the
        // loop.
        yield return Wait.Until(static () => Scene.started);

        screen.SetLoadingBar(1);
        Scene.InitMatchCamerasPostSceneLoad(CameraMode.Vorn);
        MatchCameraController.instance!.SelectedCameraMode = (MatchdayConstants.CameraMode)Settings.GetInt(
            MatchdayConstants.PREFS_MATCH_CAMERA_MODE, (int)MatchdayConstants.CameraMode.Sideline);
        // With no main camera the comparison is null != false, which is true, so the wait ends at
        // once instead of hanging.
        yield return Wait.Until(static () => Camera.Main?.IsReady != false);
        // Set while the screen still covers the scene; one more frame passes before it is lifted.
        Scene.MatchLoadersComplete = true;
        yield return Wait.NextFrame;
        screen.HideLoadingScreen();
    }

    public override void OnMatchStarted(MatchStarted e) => matchCanvas!.AddChild(new MatchPage(leave, league));

    /// <summary>
    /// The answers about the scene look up Scene only when they are asked, so they can be
    /// registered before the controller exists.
    /// </summary>
    private static void AnswerAboutTheScene(MatchdayData hub)
    {
        hub.GetTranslation.Register(static key => Translation.GetText(key));
        hub.GetMatchBallTransformHandler.Register(static () => Scene.ballVisual);
        hub.GetActiveMatchCameraHandler.Register(static () => MatchCameraController.instance?.GetActiveCamera());
        hub.GetSeControllerTimeHandler.Register(static () => Scene.time);
        hub.GetMatchTimeHandler.Register(static () => Scene.match.time);
        hub.GetDebugSpeedHandler.Register(static () => Scene.debugGameSpeed);
        hub.GetSpeedLevelHandler.Register(static () => Scene.speedLevel);
        hub.IsInFastModeHandler.Register(static () => SeController.InFastMode);
        hub.IsInReplayHandler.Register(static () => Scene.IsInReplay);
        hub.ArePlayersVisibleHandler.Register(static () => CutScenesController.instance?.PlayersVisible == true);
        hub.ShowDebugMarkingsHandler.Register(static () => Scene.showDebugMarkings);
        hub.DoesSoccerEngineExistHandler.Register(static () => Scene != null);
        hub.DoesMatchExistHandler.Register(static () => Scene?.match != null);
        hub.IsInHightlightHandler.Register(static () => Scene.match.highlightState != cMatch.IN_HIGHLIGHT);
        hub.IsPlayerOnBallHandler.Register(static () => Scene.GetCurrentPlayerOnBall() is { } player
            && VisualEngineManager.instance!.m_HoldBallManager.IsPlayerCurrentlyHoldingBall(
                PlayerVisualStore.GetPlayerVisuals(player.Id)));
        // Any one of three is enough: the current state is listed, the next one is 62, or the
        // action is 14. State 5 with 62 to follow gives true.
        hub.CanHoldBallInEngineStateHandler.Register(
            static () => Scene.match is { engineStateVal: 1 or 60 or 62 or 102 or 103 or 104 or 106 or 600 }
            or { nextEngineStateVal: 62 } or { action: (actions)14 });
        // The controller switches only the rings of the user's side.
        hub.GetPlayerCircleHandler.Register(static circle =>
            circle.Parent.GetInChildren<PlayerDetailsCircleController>()!.animatedRing.SetActive(false));
        hub.ShouldDisplayTransitionSwipe = static () => true;
        hub.ShouldStripCutscenes = static () => false;

        // The match's page shows none of these.
        hub.AudioHandler.Register(static () => { });
        hub.GoalScored.Register(static _ => { });
        hub.EndGoalScored.Register(static () => { });
        hub.ShowMatchOverShield.Register(static _ => { });
        hub.ShowMatchPlayerCard.Register(static _ => { });
        hub.SetPenaltyUIActive.Register(static _ => { });
    }
}
