namespace Zavo;

/// <summary>Lets the host switch the overview's content off, once that has had a second to set itself up.</summary>
public sealed class DisableMenuContent : Component
{
    protected override void OnCreated() => StartRoutine(Disable());

    private IEnumerable<Wait> Disable()
    {
        yield return Wait.Seconds(1);
        MatchdayData.instance.DeactivateOverviewContent.Execute();
        Remove();
    }
}
