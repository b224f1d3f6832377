namespace Zavo;

/// <summary>A window on the pitch that shows one kind of event of one player.</summary>
public sealed class MiniStatsView : Widget
{
    private static readonly Vector2 fullPitchSize = PitchDrawing.Metres * MatchEventRenderer.pitchScaleFactor;

    private readonly PitchMarkings markings = new() { Anchor = Anchor.BottomLeft };
    private readonly MiniStatsViewThirds thirds = new();
    private Vector2 bottomLeftCorner, topRightCorner = Vector2.One;
    private MiniStatsType typeToRender;

    public MiniStatsView(float width, float height)
    {
        (Width, Height, Clips) = (width, height, true);
        Content = [markings, Arrows, Crosses, thirds];
    }

    public ArrowRenderer Arrows { get; } = new();
    public CrossRenderer Crosses { get; } = new();
    public int PlayerToRender { get; private set; }
    public TeamID TeamToRender { get; private set; }
    public float EndTime { get; private set; }

    /// <summary>The corners are shares of the pitch.</summary>
    public void Init(Vector2 bottomLeft, Vector2 topRight, int player, TeamID team, float endTime,
        MiniStatsType type, bool drawNow)
    {
        (bottomLeftCorner, topRightCorner) = (Clamp01(bottomLeft), Clamp01(topRight));
        (PlayerToRender, TeamToRender, EndTime, typeToRender) = (player, team, endTime, type);
        SetMarkingsSize();
        Cleanup();
        if (drawNow)
            RenderEvents();
    }

    public void RenderEvents()
    {
        thirds.HideThirds();
        Action<MiniStatsView>? draw = typeToRender switch
        {
            MiniStatsType.Goal or MiniStatsType.Shot => ShotRenderer.RenderShotsForMiniView,
            MiniStatsType.Pass or MiniStatsType.Cross => PassRenderer.DrawPassesForMiniViews,
            MiniStatsType.Dribble => DribbleRenderer.RenderDribblesForMiniViews,
            MiniStatsType.Problem_Intercepted => TackleRenderer.DrawOppositionTacklesForMiniViews,
            _ => null,
        };
        draw?.Invoke(this);
    }

    public void RenderAdditionalPlayer(int player)
    {
        PlayerToRender = player;
        RenderEvents();
    }

    public void Cleanup()
    {
        Arrows.CleanupArrows();
        Crosses.CleanupCrosses();
    }

    public void TryToRenderArrow(Vector2 start, Vector2 end, Colour colour) =>
        Arrows.RenderArrow(ConvertCoords(start), ConvertCoords(end), colour);

    public void TryToRenderCross(Vector2 point, Colour colour)
    {
        if (ShouldPointBeRenderedInView(point))
            Crosses.RenderCross(ConvertCoords(point), colour);
    }

    public bool ShouldPointBeRenderedInView(Vector2 point) =>
        Vector2.Clamp(ShareOf(point), bottomLeftCorner, topRightCorner) == ShareOf(point);

    public Vector2 ConvertCoords(Vector2 point) =>
        (Clamp01((ShareOf(point) - bottomLeftCorner) / Window) - new Vector2(0.5f)) * GetSizeOfPitch();

    public Vector2 GetSizeOfPitch() => new(Width!.Value, Height!.Value);

    public MiniStatsViewThirds GetMiniThirdsDisplay() => thirds;

    /// <summary>Which way a label steps aside, so that it stays in the view.</summary>
    public float GetXOffset(float x) => x > Width / 2 ? -40 : 40;

    public void SetMarkingsSize()
    {
        Vector2 whole = GetSizeOfPitch() / Window;
        (markings.Width, markings.Height) = (whole.X, whole.Y);
        markings.Offset = PitchDrawing.Painted(-whole * bottomLeftCorner, Vector2.Zero);
    }

    public void RenderSegmentPossession(bool defendingSegment, bool midSegment, bool attackingSegment,
        bool useCachedValue, int time)
    {
        MatchEventManager log = MatchEventManager.Instance;
        TeamID user = SeController.instance.match.managedTeam, other = cSoccerEngine.otherTeam(user);
        (float[] ours, float[] theirs) = (log.GetPossessionTime(user), log.GetPossessionTime(other));
        if (useCachedValue
            && (log.GetCachedPossessionTime(user, time), log.GetCachedPossessionTime(other, time)) is ({ } a, { } b))
            (ours, theirs) = (a, b);
        int attack = user == TeamID.HOME ? 0 : 2;
        thirds.ShowThirdData(Share(defendingSegment, 2 - attack), Share(midSegment, 1), Share(attackingSegment, attack));

        string Share(bool isAsked, int third)
        {
            float share = MathF.Round(ours[third] / (ours[third] + theirs[2 - third]) * 100);
            return isAsked && share >= 0 ? $"{Coloured(share, user)} - {Coloured(100 - share, other)}" : "";
        }

        static string Coloured(float share, TeamID side) =>
            StatsOverviewController.GetRichColouredText(Writing.Percent(share), StatsPostMatchDataStore.ColourOf(side));
    }

    private Vector2 Window => Vector2.Max(topRightCorner - bottomLeftCorner, new Vector2(1e-6f));

    private static Vector2 ShareOf(Vector2 point) => Clamp01(point / fullPitchSize + new Vector2(0.5f));

    private static Vector2 Clamp01(Vector2 value) => Vector2.Clamp(value, Vector2.Zero, Vector2.One);
}
