using System.Globalization;

namespace ME;

/// <summary>The match editor, in which the match stands and its players can be clicked, and marks on the pitch.</summary>
public partial class SeController
{
    private const float TransparentMark = 0.3f;

    public static Text? m_debugReadout, m_debugReadoutStates;
    public Widget? debugCanvas;

    public void OpenMatchEditor()
    {
        TakePicksFromSwipes(isOpening: true);
        MatchCameraController.instance?.SwitchToCamera(CameraTypes.MATCH_EDITOR);
        MatchCameraController.instance?.inEditorMode = true;
        inEditMode = true;
        StartRoutine(PauseGame());
        speedLevel = 0;
        HideStatsOverlay();
        SetPlayerCirclesActive(true);
    }

    public void CloseMatchEditor()
    {
        TakePicksFromSwipes(isOpening: false);
        MatchCameraController.instance?.inEditorMode = false;
        SetPlayerCirclesActive(false);
        inEditMode = false;
        if (MatchCameraController.instance is { } cameras)
            cameras.SwitchToCamera(cameras.GetCameraTypeForSceneMode(currentCameraMode));
        UnPauseGame();
        speedLevel = Settings.GetInt(MatchdayConstants.PREFS_MATCH_SPEED);
    }

    public void UpdateMatchEditorHitboxes(bool matchEditorOpening)
    {
        foreach (cPlayer player in match.teams[match.nextTeamInPlay].players.Values)
            UpdatePlayerCollider?.Invoke(player, matchEditorOpening);
    }

    /// <summary>The states from 5 s before to 5 s after the shown moment, a line each.</summary>
    public string GetStateHistoryPrintout() => string.Join("\n\t", match.stateHistory
        .Where(state => MathF.Abs(state.time - match.time) <= 5)
        .Select(static state => string.Create(CultureInfo.InvariantCulture,
            $"P: [{state.teamInPlay}{state.playerOnBall}] T: [{state.time:F3}] A: [{state.action} - {state.type}]")
            .Replace("[HOME", "[Home").Replace("[AWAY", "[Away")));

    public string GetIndependentRunSummary() => string.Join("\n\t", GetPlayers()
        .Select(player => (Player: player, Run: player.getIndyType(time - Match.SimTime)))
        .Where(static entry => entry.Run != indyTypes.NONE)
        .Select(entry => $"{PlayerObjectBridge.GetPlayerObjectName?.Invoke(entry.Player)}: {entry.Run:G}"));

    /// <summary>The semicolon shows and hides the readout of a scene that has one.</summary>
    public void UpdateDebugOSD()
    {
        if ((debugCanvas ??= Scenes.Find("DebugCanvas") as Widget) is not { Children.Count: > 0 } canvas)
            return;
        SceneObject readouts = canvas.Children[0];
        m_debugReadout ??= readouts.Find<Text>("DebugReadout");
        m_debugReadoutStates ??= readouts.Find<Text>("DebugReadoutStates");
        if (m_debugReadout == null)
            return;
        if (Input.WasPressed(Key.Semicolon))
            readouts.SetActive(!readouts.ActiveSelf);
        if (!readouts.ActiveSelf)
            return;
        m_debugReadout.Value = string.Create(CultureInfo.InvariantCulture,
            $"match.time: {match.time}\ndeltaTime: {deltaTime}\ntimeScale: {timeScaleVal}\nspeedLevel: {speedLevel}\n")
            + string.Create(CultureInfo.InvariantCulture, $"Match.SimTime: {Match.SimTime}\nMatchTime: {time}\n")
            + $"events:\n\t{GetEventSummary?.Invoke()}\nindependentRuns:\n\t{GetIndependentRunSummary()}";
        m_debugReadoutStates?.Value = GetStateHistoryPrintout();
    }

    public SceneObject DrawDebugPoint(pitchDebugPoint point, bool transparent)
    {
        bool isCross = point.shape == pitchDebugPoint.Shape.Cross;
        string template = transparent
            ? isCross ? "PitchPointTransparent_X" : "PitchPointTransparent"
            : isCross ? "PitchPoint_X" : "PitchPoint";
        if (transparent)
            point.color = point.color.WithAlpha(TransparentMark);
        SceneObject mark = Resources.Instantiate(template, Object.Root)!;
        mark.Position = pitchToScreen(point.point, true);
        mark.Get<PlateModel>()!.Colour = point.color;
        return mark;
    }

    public void DrawGoalDebugPoints()
    {
        cPlaces places = cSoccerEngine.instance!.places;
        v3d height = new(0, 0, cSoccerEngine.instance.matchSetup.dimensions.goal.vz);
        v3d[] posts = [.. places.frontPost, .. places.backPost];
        List<v3d> points =
        [
            .. posts, .. places.bottomCorner, .. places.topCorner, .. posts.Select(post => post + height), v3d.zero,
            places.penaltyArea[1].topLeft, places.penaltyArea[1].bottomRight,
        ];
        for (int x = -10; x <= 10; x++)
        {
            for (int z = 0; z <= 5; z++)
                points.Add(new v3d(x, 0, z));
        }
        points.ForEach(at => DrawDebugPoint(new pitchDebugPoint(at), transparent: false));
    }

    public void DrawCircleOnPitch(v3d pos, float radius, float timeVisible)
    {
        const float Step = MathF.PI / 16, Inwards = 0.15f;
        Mark(pos, new Colour(0.8f, 0.8f, 0));
        for (int i = 0; i < 32; i++)
            Mark(GetPointOnCircle(pos, radius, Inwards, i * Step), new Colour(0.2f, 1, 0));

        void Mark(v3d at, Colour colour)
        {
            SceneObject mark = DrawDebugPoint(new pitchDebugPoint(at, colour), transparent: false);
            RunafterTime(timeVisible, mark.Destroy);
        }
    }

    public static v3d GetPointOnCircle(v3d center, float radius, float delta, float angle) =>
        center + new v3d(MathF.Cos(angle), MathF.Sin(angle), 0) * (radius - delta);

    /// <summary>While the editor is open, a click picks what it meets and steers nobody.</summary>
    private void TakePicksFromSwipes(bool isOpening)
    {
        if (SwipeKickInputController.Instance is { } swipes)
        {
            swipes.InputBlocked = isOpening;
            UpdateMatchEditorHitboxes(isOpening);
        }
        foreach (MatchEditorCollider collider in Scenes.FindAll<MatchEditorCollider>())
        {
            if (isOpening)
                collider.OnOpenMatchEditor();
            else
                collider.OnCloseMatchEditor();
        }
    }
}
