using Desktop;
using Platform;

/// <summary>A whole game with a club past its first lessons, for tests that play its matches.</summary>
public abstract class ShownClub : ClubScene, IDisposable
{
    protected Driver driver = null!;

    public void Dispose()
    {
        StopServer();
        GameLoop.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
    }

    /// <summary>Not in the constructor, whose synchronisation context the test would not have.</summary>
    protected void OpenClub()
    {
        driver = Showing.Open(this);
        foreach ((_, Action<Driver> step) in Steps)
            step(driver);
        ComeBack(driver, static account => account.Club.TotalDraws = 2);
    }
}
