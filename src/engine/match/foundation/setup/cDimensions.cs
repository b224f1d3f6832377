namespace ME;

/// <summary>Sizes in metres.</summary>
public class cDimensions
{
    public v2d pitchmin = new(90, 41.7f);
    public v2d pitchmax = new(120, 90);

    /// <summary>Depth from the goal line, then width.</summary>
    public v2d penaltyarea = new(16.5f, 40.3f);
    public v2d goalarea = new(5.5f, 18.3f);
    public float penaltyspot = 11;

    /// <summary>Depth, width between the posts, height of the bar.</summary>
    public v3d goal = new(2, 7.32f, 2.44f);
    public float post = 0.05f;
    public float centreCircle = 9.15f;

    /// <summary>How far a wall stands from the ball.</summary>
    public float wall = 9.15f;
    public float cornerwall = 9.15f;

    /// <summary>How far opponents keep away at a kick-off.</summary>
    public float penwall = 9.15f;
    public float cornerarc = 0.915f;
    public v3d tunnel = new(0, -50.3f, 0);
}
