namespace Zavo;

/// <summary>The flat pitch of the statistics, with its layers. Places on it count from its centre, right and up.</summary>
public sealed class PitchDrawing : Widget
{
    public static readonly Vector2 Metres = new(PitchData.Dimensions.Pitch.Length, PitchData.Dimensions.Pitch.Width);

    public PitchDrawing(StatsOverviewController screen)
    {
        (Width, Height) = (900, 640);
        Heatmaps = new HeatmapRenderer(screen);
        Players = new PlayerPositionRenderer(this, screen.IsPlayerFilteredOut);
        Events = new MatchEventRenderer(this);
        foreach (Widget layer in (Widget[])[new PitchMarkings(), Heatmaps, Arrows, Crosses, Players, Events])
            AddChild(layer);
    }

    public HeatmapRenderer Heatmaps { get; }
    public ArrowRenderer Arrows { get; } = new();
    public CrossRenderer Crosses { get; } = new();
    public PlayerPositionRenderer Players { get; }
    public MatchEventRenderer Events { get; }

    public Vector2 GetSizeOfPitch() => new(Width!.Value, Height!.Value);

    public Vector2 GetPivotOfPitch() => Area.Centre;

    /// <summary>From a place on a drawing to the painter's units.</summary>
    internal static Vector2 Painted(Vector2 place, Vector2 size) => size / 2 + place with { Y = -place.Y };
}
