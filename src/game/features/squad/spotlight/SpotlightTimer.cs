namespace Zavo;

/// <summary>Counts down to the moment at which the spotlight has new players, and then fetches them.</summary>
public sealed class SpotlightTimer(Text? spotLightTimer = null) : MenuPart
{
    private Routine? countdown;

    protected override void OnEnabled()
    {
        HearWhileShown<RefreshSpotlight>(Restart);
        Restart(null);
    }

    private static TimeSpan TimeLeft() =>
        CustomerDataController.Instance.TimeUntil(ZavoController.Zavoaccount.PlayerSpotlightRefreshTimer);

    private void Restart(RefreshSpotlight? _)
    {
        countdown?.Stop();
        countdown = StartRoutine(CountDown());
    }

    private IEnumerable<Wait> CountDown()
    {
        while (TimeLeft() is var left && left >= TimeSpan.Zero)
        {
            spotLightTimer?.Value = Helpers.FormatTimeWithIdentifiers(left);
            yield return Wait.Seconds(1);
        }
        ZavoController.Instance.ServerCallController.RequestServerCall(
            new GetSpotlightPlayers(new RefreshSpotlight(true), -1, ""));
    }
}
