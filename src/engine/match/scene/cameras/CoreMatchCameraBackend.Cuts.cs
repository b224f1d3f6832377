using Picture = ME.cMatch.MatchEvent;

namespace ME;

/// <summary>Which camera comes on when the match asks for another kind of picture.</summary>
public sealed partial class CoreMatchCameraBackend
{
    private const float CelebrationLead = 10;

    private static readonly Vector3 CelebrationBounds = new(57.8f, 0, 45);

    public Vector3 GetClosestPosToPointOnRect(Vector3 point, Vector3 bounds) =>
        CutSceneUtil.GetClosestPosToPointOnRect(point, bounds);

    /// <summary>Puts the celebration camera at the pitch's edge, where the scorer runs towards it.</summary>
    public Vector3 SetGoalCutsceneCamPosition(v3d runStartPos, v3d pitchPos, SceneObject? lookTarget)
    {
        Vector3 end = SeController.pitchToScreen(pitchPos, false);
        Vector3 direction = Rotations.Normalize(end - SeController.pitchToScreen(runStartPos, false));
        Vector3 place = GetClosestPosToPointOnRect(end + CelebrationLead * direction, CelebrationBounds);
        if (Cameras.GOAL_CUTSCENE?.Object is not { } rig)
            return place;
        rig.Position = place;
        rig.LookAt(lookTarget?.Position ?? end, Vector3.UnitY);
        rig.Find<StateAnimator>("Animated")?.SetTrigger("Reset");
        return place;
    }

    private void CutFor(cMatch match)
    {
        switch (match.currentEvent)
        {
            case Picture.FREE_PLAY_PANORAMIC:
                ShowPlay(CameraMode.Panoramic);
                break;
            case Picture.FREE_PLAY_OVERVIEW:
                ShowPlay(CameraMode.Overview);
                break;
            case Picture.FREE_PLAY_STAND:
                ShowPlay(CameraMode.Stand);
                break;
            case Picture.FAST_FORWARD when SeController.highlightMode == SeController.HIGHLIGHT_NONE:
                AskForStillView(CameraTypes.QUICK_MATCH);
                break;
            case Picture.FAST_FORWARD:
                if (match.engineStateVal != engineStates.KICK_OFF_DECISION)
                    AskForStillView(CameraTypes.FAST_FORWARD_CLOSE_TO_GOAL + Scene.globalRand.Next(0, 4));
                break;
            case Picture.FAST_FORWARD_2D or Picture.NORMAL_2D:
                AskForStillView(CameraTypes.MODE_2D);
                break;
            case Picture.NO_CELEBRATION:
                break;
            case Picture.GOAL_CELEBRATION or Picture.GOAL_CELEBRATION_END:
                if (match.lastEvent != Picture.GOAL_CELEBRATION)
                    ShowCelebration(match);
                break;
            case Picture.REPLAY_PART_1:
                SwitchToReplayCamera(replayPart1Camera);
                break;
            case Picture.REPLAY_PART_2:
                SwitchToReplayCamera(replayPart2Camera);
                break;
            default:
                ShowPlay(CameraMode.Vorn);
                break;
        }
    }

    private void ShowPlay(CameraMode mode)
    {
        if (mode == CameraMode.Panoramic)
            Cameras.SetCameraBehaviour(CameraTypes.PANORAMIC_CAM, CameraBehaviour.PANORAMIC, panoramicTarget, snapTo: true);
        else
            AskForStillView(Cameras.GetCameraTypeForSceneMode(mode));
    }

    /// <summary>Changes nothing, since a request without a target leaves the view as it is. It is settled so.</summary>
    private static void AskForStillView(CameraTypes type) =>
        Cameras.SetCameraBehaviour(type, CameraBehaviour.STATIC, null, snapTo: true);

    private void ShowCelebration(cMatch match)
    {
        bool winsShootout = match.nextEngineStateVal == engineStates.SHOOTOUT_CELEBRATE;
        cPlayer hero = (winsShootout ? ShootoutHero(match) : Scorer(match)) ?? match.HomeTeam.quickTeamPos[0];
        SceneObject? figure = FigureOf(hero);
        ESI? next = match.nextEngineStateInfo;
        v3d start = next?.ContainsKey("runStartPoint") == true ? next.GetVec("runStartPoint") : v3d.vNull;
        v3d end = next?.ContainsKey("celebPoint") == true ? next.GetVec("celebPoint") : hero.GetPositionAbs(match.nextStateTime);
        Scene.SetCrowdLookTargetPosition(SetGoalCutsceneCamPosition(start, end, figure));

        if (CutScenesController.instance is not { IsCutscenePlaying: true })
            return;
        if (winsShootout || Scene.globalRand.NextDouble() <= 0.5)
            Cameras.SetCameraBehaviour(CameraTypes.GOAL_CUTSCENE, CameraBehaviour.GOAL_CUTSCENE, figure, snapTo: false);
        else
            ShowPlay(Scene.currentCameraMode);
    }

    private static cPlayer? Scorer(cMatch match) => match.engineStateInfo.Get<cPlayerID[]>("players") is [{ } scorer, ..]
        ? match.FindInSquad(scorer.team, scorer.playerNum)
        : match.FindInSquad(match.prevTeamInPlay, match.prevPlayerOnBall);
}
