namespace Zavo;

/// <summary>Shows the lines that the developers' tools ask for, each for one frame or for as long as it was given.</summary>
public sealed class DebugLineView : FacingModel
{
    private const float WidthAtOneMetre = 0.0016f, SecondsKept = 1;

    private static DebugLineView? instance;

    private readonly List<Line> lines = [];
    private double lastAsked;

    public override (Vector3 Centre, float Radius) Bounds => (Vector3.Zero, 500);

    public int Count => lines.Count;

    /// <summary>
    /// To be called by a tool in every frame in which it draws. One view serves all, and goes when none has asked for a while.
    /// </summary>
    public static DebugLineView Open()
    {
        if (!instance.Exists())
            instance = Scenes.Active!.Add(new SceneObject("Debug lines")).Add<DebugLineView>();
        instance.lastAsked = Clock.RealTime;
        return instance;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ME.Debug.LineDrawn += Keep;
    }

    protected override void OnDisabled()
    {
        ME.Debug.LineDrawn -= Keep;
        base.OnDisabled();
    }

    protected override void OnLateUpdate()
    {
        lines.RemoveAll(static line => line.Frame < Clock.Frame && line.Until <= Clock.Time);
        if (lines.Count == 0 && Clock.RealTime - lastAsked > SecondsKept)
            Object.Destroy();
    }

    protected override void Make(Vector3 eye, Vector3 right, Vector3 up)
    {
        foreach (Line line in lines)
        {
            Vector3 side = Rotations.Normalize(Vector3.Cross(eye - line.Start, line.End - line.Start)) * WidthAtOneMetre / 2;
            Vector3 from = side * Vector3.Distance(eye, line.Start), to = side * Vector3.Distance(eye, line.End);
            Add(line.Start - from, line.End - to, line.End + to, line.Start + from, line.Colour, line.Colour);
        }
    }

    private void Keep(Vector3 start, Vector3 end, Colour colour, float duration, bool depthTest) =>
        lines.Add(new Line(start, end, colour, Clock.Frame, Clock.Time + duration));

    private readonly record struct Line(Vector3 Start, Vector3 End, Colour Colour, long Frame, double Until);
}
