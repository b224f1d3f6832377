namespace ME;

public static class SoccerEngineEvents
{
    /// Raised by the match scene's controller once its set-up is done.
    public class ControllerInitialised(SeController controller) : MatchdayEventBase
    {
        public SeController controller { get; } = controller;
    }
}
