namespace ME;

public class v2d
{
    public float x;
    public float y;

    public v2d() { }

    public v2d(float x, float y)
    {
        this.x = x;
        this.y = y;
    }

    public static v2d Vector2ToV2d(Vector2 v) => new(v.X, v.Y);

    public v2d add(v2d vec2, bool makeNew) => Moved(vec2.x, vec2.y, makeNew);

    public v2d sub(v2d vec2, bool makeNew) => Moved(-vec2.x, -vec2.y, makeNew);

    public float length() => MathF.Sqrt(x * x + y * y);

    private v2d Moved(float dx, float dy, bool makeNew)
    {
        v2d target = makeNew ? new v2d(x, y) : this;
        target.x += dx;
        target.y += dy;
        return target;
    }
}
