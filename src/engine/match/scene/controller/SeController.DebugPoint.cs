namespace ME;

public partial class SeController
{
    /// <summary>A place on the pitch that a developer wants marked.</summary>
    public sealed class pitchDebugPoint(v3d point, Colour? color = null, pitchDebugPoint.Shape shape = default)
    {
        public enum Shape { Sphere, Cross }

        public v3d point = point;
        public Colour color = color ?? new Colour(1, 1, 0);
        public Shape shape = shape;
    }
}
