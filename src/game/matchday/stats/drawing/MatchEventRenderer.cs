using static ME.PitchData.Dimensions.Pitch;

namespace Zavo;

/// <summary>Draws single events of the log, and knows where a place of the pitch lies on the drawing.</summary>
public sealed class MatchEventRenderer : Widget
{
    public const float pitchScaleFactor = 10;

    private readonly Dictionary<MatchEventType, MatchEventDrawrer> eventDrawrers = [];
    private readonly HashSet<MatchEventDrawrer> drawn = [];

    public MatchEventRenderer(PitchDrawing pitch)
    {
        Pitch = pitch;
        MatchEventDrawrer[] drawers =
        [
            new ClearanceEventDrawrer(), new CrossEventDrawrer(), new DribbleEventDrawrer(), new FailedTackleDrawrer(),
            new GoalEventDrawrer(), new IncidentEventDrawrer(), new InjuryEventDrawrer(), new InterceptEventDrawrer(),
            new PassEventDrawrer(), new PenaltyEventDrawrer(), new ShotsEventDrawrer(), new SmotherEventDrawrer(),
            new TackleEventDrawrer(),
        ];
        Array.ForEach(drawers, drawer => drawer.InitDrawrer(this));
    }

    public PitchDrawing Pitch { get; }

    public static Vector3 LimitPosition(Vector3 pos) =>
        new(Math.Clamp(pos.X, -HalfLength, HalfLength), pos.Y, Math.Clamp(pos.Z, -HalfWidth, HalfWidth));

    public static Vector2 GetPosAsLerpVal(Vector3 pos) =>
        new Vector2(LimitPosition(pos).X, LimitPosition(pos).Z) / PitchDrawing.Metres + new Vector2(0.5f);

    public Vector2 ConvertV3DToUIPosition(Vector3 pos) => (GetPosAsLerpVal(pos) - new Vector2(0.5f)) * Pitch.GetSizeOfPitch();

    /// <summary>For the small drawings. An unpacked place has its width where the height would be.</summary>
    public static Vector2 ConvertV3DToUIPosition2(Vector3 pos) => new Vector2(pos.X, pos.Y) * pitchScaleFactor;

    public static Colour GetColorForPlayer(int number, TeamID team)
    {
        Assets.Character.KitData kits = SeController.instance.fixtureKitHelper!;
        if (team == TeamID.HOME)
            return number == 1 ? kits.homeKeeper : kits.homeColour1;
        return number == 1 ? kits.awayKeeper : kits.awayColour1;
    }

    public void AddEventDrawrer(MatchEventDrawrer drawer) => eventDrawrers[drawer.typeToDraw] = drawer;

    public void DrawEvent(MatchEvent? happened, bool clearFirst)
    {
        if (clearFirst)
            Cleanup();
        if (happened == null)
            return;
        Pitch.Players.RenderPlayers(happened);
        Pitch.Arrows.CleanupArrows();
        if (!eventDrawrers.TryGetValue(happened.EventType, out MatchEventDrawrer? drawer))
            return;
        drawer.DrawEvent(happened);
        drawn.Add(drawer);
    }

    public void DrawEvents(IEnumerable<MatchEvent> events, bool clearFirst)
    {
        DrawEvent(null, clearFirst);
        foreach (MatchEvent happened in events)
            DrawEvent(happened, false);
    }

    public void Cleanup()
    {
        foreach (MatchEventDrawrer drawer in drawn)
            drawer.CleanupEvent();
        drawn.Clear();
    }

    internal T Place<T>(T marker, Widget layer, Vector3 position) where T : Widget
    {
        marker.Offset = PitchDrawing.Painted(ConvertV3DToUIPosition(position), Vector2.Zero);
        return layer.AddChild(marker);
    }
}
