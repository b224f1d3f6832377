namespace ME;

public partial class cPlayer
{
    /// <summary>The directions a touch may take, as turns from straight ahead.</summary>
    public enum eDribbleDirections
    {
        FORWARD = -1,
        LEFT = 0,
        RIGHT = 1,
        FORWARD_SHALLOW_LEFT = 2,
        FORWARD_STEEP_LEFT = 3,
        FORWARD_SHALLOW_RIGHT = 4,
        FORWARD_STEEP_RIGHT = 5,
        BACKWARD_LEFT = 6,
        BACKWARD_RIGHT = 7,
        BACKWARDS = 8,
        TO_GOAL = 9,
    }
}
