namespace ME;

/// <summary>Gives a match scene's controller its object, its frames and its routines.</summary>
public sealed class SeControllerDriver : Component
{
    public SeController Controller { get; } = new();

    protected override void OnCreated()
    {
        // A controller without a scene is what a headless match has left, and gives way.
        if (SeController.instance?.Driver is { IsAlive: true })
        {
            Object.Destroy();
            return;
        }
        SeController.instance = Controller;
        Controller.Driver = this;
        StartRoutine(Announce());
    }

    protected override void OnUpdate()
    {
        if (SeController.instance == Controller)
            Controller.Update();
    }

    /// <summary>A match can be left at any moment, without its result.</summary>
    protected override void OnDestroyed()
    {
        if (SeController.instance == Controller)
            Controller.PostMatchCleanup();
    }

    private IEnumerable<Wait> Announce()
    {
        for (int frame = 0; frame < 3; frame++)
            yield return Wait.EndOfFrame;
        MatchdayData hub = MatchdayData.instance;
        while (hub.isMultiplayerMatch && !hub.IsRunningStandalone() && !hub.multiplayerMatchReady)
            yield return Wait.NextFrame;
        hub.events.Emit(new SoccerEngineEvents.ControllerInitialised(Controller));
    }
}
