using System.Numerics;

namespace Platform;

/// <summary>A line through points of the world, from one width and colour to another.</summary>
public sealed class LineModel : FacingModel
{
    public List<Vector3> Points { get; } = [];
    public float StartWidth { get; set; } = 0.1f;
    public float EndWidth { get; set; } = 0.1f;
    public Colour StartColour { get; set; } = Colour.White;
    public Colour EndColour { get; set; } = Colour.White;

    /// <summary>Takes the place of the two colours.</summary>
    public Gradient? Gradient { get; set; }

    /// <summary>Lies on the ground like paint instead of turning to the camera.</summary>
    public bool LiesFlat { get; set; }

    public bool IsClosed { get; set; }

    public override (Vector3 Centre, float Radius) Bounds
    {
        get
        {
            if (Points.Count == 0)
                return default;
            Vector3 low = Points[0], high = low;
            foreach (Vector3 point in Points)
                (low, high) = (Vector3.Min(low, point), Vector3.Max(high, point));
            return ((low + high) / 2, (high - low).Length() / 2 + MathF.Max(StartWidth, EndWidth));
        }
    }

    protected override void Make(Vector3 eye, Vector3 right, Vector3 up)
    {
        int pieces = IsClosed ? Points.Count : Points.Count - 1;
        for (int i = 0; i < pieces; i++)
        {
            float from = (float)i / pieces, to = (i + 1f) / pieces;
            Vector3 a = Points[i], b = Points[(i + 1) % Points.Count];
            // Both ends share their corner with the next piece, so that a bend has no gap.
            Vector3 sideA = SideAt(i, eye) * float.Lerp(StartWidth, EndWidth, from) / 2;
            Vector3 sideB = SideAt(i + 1, eye) * float.Lerp(StartWidth, EndWidth, to) / 2;
            Add(Object.ToLocal(a - sideA), Object.ToLocal(b - sideB), Object.ToLocal(b + sideB), Object.ToLocal(a + sideA),
                ColourAt(from), ColourAt(to));
        }
    }

    private Colour ColourAt(float share) => Gradient?.Evaluate(share) ?? Colour.Lerp(StartColour, EndColour, share);

    private Vector3 SideAt(int i, Vector3 eye)
    {
        int last = Points.Count - 1;
        Vector3 before = IsClosed ? Points[(i + last) % (last + 1)] : Points[Math.Max(i - 1, 0)];
        Vector3 after = IsClosed ? Points[(i + 1) % (last + 1)] : Points[Math.Min(i + 1, last)];
        Vector3 facing = LiesFlat ? Vector3.UnitY : eye - Points[i % (last + 1)];
        return Rotations.Normalize(Vector3.Cross(facing, after - before));
    }
}
