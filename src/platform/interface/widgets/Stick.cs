using System.Numerics;

namespace Platform;

/// <summary>A stick on the screen, for a thumb.</summary>
public class Stick : Widget
{
    private Vector2 direction;

    public Stick(string name = "")
    {
        if (name.Length > 0)
            Name = name;
        Width = Height = 240;
    }

    /// <summary>Length at most 1; right and down are positive.</summary>
    public Vector2 Direction
    {
        get => direction;
        private set
        {
            Change(ref direction, value.Length() > 1 ? Vector2.Normalize(value) : value);
            Tell(Moved, direction);
        }
    }

    public float Horizontal => direction.X;

    /// <summary>Up is positive, as on a gamepad's axis of that name.</summary>
    public float Vertical => -direction.Y;

    public Action<Vector2>? Moved { get; set; }

    protected override bool CatchesByNature => true;

    protected internal override float DragThreshold => 0;

    /// <summary>As a drag would, for keys and gamepads.</summary>
    public void Push(Vector2 to) => Direction = to;

    public void Reset() => Direction = Vector2.Zero;

    protected internal override bool AcceptsDrag(Vector2 moved) => true;

    protected override void OnDrag(Vector2 onCanvas, Vector2 moved)
    {
        if (Matrix3x2.Invert(ToCanvas, out Matrix3x2 inverse))
            Direction = (Vector2.Transform(onCanvas, inverse) - Size / 2) / (Size.X * 0.32f);
    }

    protected override void OnDragEnd(Vector2 onCanvas) => Reset();

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        painter.Oval(area, Look.GroundTop.WithAlpha(0.45f));
        painter.Arc(area, 0, 360, Look.Ink.WithAlpha(0.35f), 3);
        float knob = Size.X * 0.42f;
        Vector2 at = Size / 2 + direction * Size.X * 0.29f;
        painter.Oval(
            new Rect(at - new Vector2(knob / 2), new Vector2(knob)),
            Fill.Down(Look.Ink.WithAlpha(0.95f), Look.Quiet.WithAlpha(0.95f)));
    }
}
