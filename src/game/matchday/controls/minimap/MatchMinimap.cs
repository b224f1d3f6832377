using static ME.PitchData.Dimensions.Pitch;

namespace Zavo;

/// <summary>The whole pitch from above, with a dot for each player and the ball. It gives way to the ball behind it.</summary>
public sealed class MatchMinimap : Widget
{
    public const float scaleX = 4.4f, scaleY = 3.2f;

    private const float MarkerSize = 30, Rim = 6;

    public bool MirrorPositons, matchQuitting;
    public Picture[] pitchCuts = [];

    private readonly Dictionary<cPlayer, MinimapPlayer> players = [];
    private readonly Dictionary<v3d, MinimapMarker> debugPoints = [];
    private readonly Widget playerArea;
    private readonly Image pitchGrassCut;
    private readonly MinimapMarker aim;
    private (cBall Ball, MinimapMarker Marker)? ball;

    public MatchMinimap()
    {
        (Anchor, Margin, IgnoresPointer) = (Anchor.BottomCentre, 32, true);
        (Width, Height, Scale, Pivot) = (2 * HalfLength * scaleX, 2 * HalfWidth * scaleY, 0.82f, new Vector2(0.5f, 1));
        AddChild(pitchGrassCut = new Image { Name = "GrassCut", WaitsForPicture = true, KeepsAspect = false });
        AddChild(playerArea = new Widget { Name = "PlayerArea", ContentAnchor = Anchor.Centre });
        (aim = Mark("aim", Look.Accent, 0.3f).Hidden()).IsRinged = true;
        Show(false);
    }

    public static MatchMinimap? instance { get => field.Exists() ? field : null; private set; }

    /// <summary>It is wanted, though it may be out of the ball's way just now.</summary>
    public bool Visible { get; private set; }

    public Material? PitchMaterial { get; private set; }

    /// <summary>Its marks stand in the same place.</summary>
    private static bool IsShootoutShown => cMatch.instance.currentState
        is { engineStateVal: >= engineStates.SHOOTOUT_PREPARE and <= engineStates.SHOOTOUT_END };

    public static bool DoesUIlementOverlapObject(Camera camera, Widget element, SceneObject item) =>
        LiesOver(camera, element, item.Position);

    internal static bool LiesOver(Camera camera, Widget element, Vector3 place) => LiesOver(camera, element.AreaOnCanvas, place);

    internal static bool LiesOver(Camera camera, Rect area, Vector3 place)
    {
        Vector2 canvas = InterfaceHost.CanvasSize;
        Vector3 seen = camera.ToScreen(place, canvas.X / canvas.Y);
        Vector2 away = Vector2.Abs(new Vector2(seen.X, seen.Y) * canvas - area.Centre);
        return away.X <= area.Width / 2 && away.Y <= area.Height / 2;
    }

    public void Show(bool show) => SetActive(Visible = show);

    public void SetUserTeamGoalDir(int goalDir) => MirrorPositons = goalDir >= 0;

    public void SetupMinimapPlayer(cPlayer player, Colour colour) =>
        player.minimapVisual = players[player] =
            new MinimapPlayer(Mark($"{player.team.homeAway}-{player.teamPos}", colour.WithAlpha(0.75f), 0.6f));

    public void SetupMinimapBall(cBall matchBall) => ball ??= (matchBall, Mark("ball", new Colour(1, 1, 0, 0.6f), 0.35f));

    public void UpdateMinimap(float liveTime)
    {
        if (matchQuitting)
            return;
        UpdateVisibility();
        cTeam user = cMatch.instance.UserTeam;
        if (!VornCameraController2.FixedPlayDirectionCamera)
            SetUserTeamGoalDir(user.goalDirection);
        AttackedEnd = user.isBot ? 0 : MirrorPositons ? -user.goalDirection : user.goalDirection;
        cPlayer? steered = user.isBot ? null : AnalogInputController.Instance?.SteeredPlayer;
        foreach ((cPlayer player, MinimapPlayer record) in players)
        {
            if (record.active)
                (record.circle.Offset, record.circle.IsRinged) = (Map(player.GetMinimapPosition()), player == steered);
        }
        if (ball is var (matchBall, marker))
            marker.Offset = Map(OnMap(matchBall.getPositionAbs(liveTime).ToScreen()));
        // A long kick is aimed beyond the edge of the picture.
        aim.SetActive(SetPieceTargetUI.Instance is { inUse: true });
        aim.Offset = aim.ActiveSelf ? Map(SetPieceTargetUI.Instance!.Object.Position) : default;
    }

    public void UpdateVisibility()
    {
        if (MatchCameraController.instance?.GetActiveCamera() is { } camera && SeController.instance.ballVisual is { } seenBall)
            SetActive(Visible && !SeController.instance.ShouldControlsBeHidden() && !SeController.instance.matchPaused
                && !IsShootoutShown
                && VornCameraController2.Instance?.IsBehindKicker != true && !DoesUIlementOverlapObject(camera, this, seenBall)
                && !LiesOverOwnMen(camera) && SetPieceTargetUI.Instance?.LiesUnder(camera, this) != true);
    }

    /// <summary>Over him who is steered, or at a kick-off over those to whom he may pass.</summary>
    private bool LiesOverOwnMen(Camera camera)
    {
        cMatch match = cMatch.instance;
        if (match.UserTeam.isBot)
            return false;
        if (match.engineStateVal != engineStates.KICK_OFF_PREPARE)
            return AnalogInputController.Instance?.SteeredPlayer is { } steered && LiesOverMan(camera, steered);
        foreach ((_, cPlayer player) in match.UserTeam.playerCache)
        {
            if (player.onPitch && LiesOverMan(camera, player))
                return true;
        }
        return false;
    }

    private bool LiesOverMan(Camera camera, cPlayer player) =>
        LiesOver(camera, this, player.GetPositionAbs(SeController.instance.time).ToScreen() + Vector3.UnitY);

    public void SetPlayerUIVisible(bool val)
    {
        foreach (MinimapPlayer record in players.Values.Where(static record => record.active))
            record.circle.SetActive(val);
        ball?.Marker.SetActive(val);
    }

    public void SetPlayerActive(cPlayer player, bool active)
    {
        if (players.TryGetValue(player, out MinimapPlayer? record) && record.active != active)
            record.circle.SetActive(record.active = active);
    }

    public void Cleanup()
    {
        players.Clear();
        (ball, instance) = (null, null);
    }

    public void DrawDebugPoint(v3d point)
    {
        debugPoints.Add(point, Mark("DebugPoint", new Colour(1, 1, 0), 0.2f));
        debugPoints[point].Offset = new Vector2(scaleX * point.vx, -scaleY * point.vy);
    }

    public void SetMinimapPitchMaterial(Material material)
    {
        PitchMaterial = material.Copy().Set("Texture2D_6dee0f6daf944742970895974429a5a2", (Picture?)null);
        PitchMaterial.Queue = Material.TransparentQueue;
        Repaint();
    }

    public void LoadPitchCut(int pitchCutPatternIndex) =>
        pitchGrassCut.Picture = pitchCuts.ElementAtOrDefault(pitchCutPatternIndex);

    protected override void OnOpened()
    {
        if (instance != null && instance != this)
        {
            Destroy();
            return;
        }
        instance = this;
        PageSlots slots = PageSlots.Instance;
        (slots.SetupMinimapPlayer, slots.SetMinimapPlayerActive) = (SetupMinimapPlayer, SetPlayerActive);
        (slots.UpdateMinimap, slots.ShowMinimap) = (UpdateMinimap, Show);
        slots.MatchQuitting += () =>
        {
            matchQuitting = true;
            Cleanup();
        };
    }

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        Colour line = Look.Ink.WithAlpha(0.4f), ground = PitchMaterial?.GetColour("_Color") ?? Look.GroundTop;
        painter.Box(area.Grow(Rim), ground.WithAlpha(0.5f), Look.SmallCorner);
        painter.Frame(area, line, 2);
        painter.Line(new Vector2(area.Centre.X, 0), new Vector2(area.Centre.X, area.Height), line, 2);
        painter.Arc(Around(0, 9.15f, 9.15f), 0, 360, line, 2);
        for (int end = -1; end <= 1; end += 2)
        {
            painter.Frame(Around(end * (HalfLength - 8.25f), 8.25f, 20.15f), line, 2);
            painter.Box(Around(end * (HalfLength + 0.5f), 0.7f, 5), end == AttackedEnd ? Look.Accent : line, 2);
        }
    }

    /// <summary>Whose goal is lit: -1 the left one, 1 the right one.</summary>
    private int AttackedEnd { get; set => Change(ref field, value); }

    private Rect Around(float x, float halfLength, float halfWidth) => new(
        Size.X / 2 + (x - halfLength) * scaleX, Size.Y / 2 - halfWidth * scaleY, 2 * halfLength * scaleX, 2 * halfWidth * scaleY);

    /// <summary>A ball among the spectators is shown on the rim, not in the middle of the picture.</summary>
    private static Vector3 OnMap(Vector3 scenePoint)
    {
        var farthest = new Vector3(HalfLength + Rim / scaleX, 0, HalfWidth + Rim / scaleY);
        return Vector3.Clamp(scenePoint, -farthest, farthest);
    }

    private Vector2 Map(Vector3 scenePoint) =>
        new Vector2(scaleX * scenePoint.X, -scaleY * scenePoint.Z) * (MirrorPositons ? -1 : 1);

    private MinimapMarker Mark(string name, Colour colour, float scale) =>
        playerArea.AddChild(new MinimapMarker(colour) { Name = name, Width = MarkerSize * scale, Height = MarkerSize * scale });

    private sealed record MinimapPlayer(MinimapMarker circle)
    {
        public bool active = true;
    }
}
