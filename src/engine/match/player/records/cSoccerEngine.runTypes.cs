namespace ME;

public partial class cSoccerEngine
{
    /// <summary>How a run is timed: at a speed, or to arrive after a time. A lower value places the person at once.</summary>
    public static class runTypes
    {
        public const int SPEED = 1;
        public const int TIME = 2;
    }
}
