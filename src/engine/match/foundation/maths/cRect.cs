namespace ME;

public class cRect
{
    public v3d topLeft;
    public v3d bottomRight;

    public cRect() { }

    public cRect(v3d bottomRight, v3d topLeft)
    {
        this.bottomRight = bottomRight;
        this.topLeft = topLeft;
    }
}
