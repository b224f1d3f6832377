namespace ME;

/// <summary>The earliest contact with the goal frame or a line between two samples of the ball's path.</summary>
public class collideData
{
    /// <summary>The part of the way between the samples that was free.</summary>
    public float ratio = 1;
    public v3d pos;
    public v3d normal;

    /// <summary>0 the post at y = -3.66, 1 the post at y = 3.66, 2 the bar or its joints, -1 a line.</summary>
    public int postIndex = -1;
}
