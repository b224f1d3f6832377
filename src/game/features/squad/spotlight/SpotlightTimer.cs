namespace Zavo;

/// <summary>Counts down to the moment at which the spotlight has new players, and then fetches them.</summary>
public sealed class SpotlightTimer(Text? spotLightTimer = null) : MenuPart
{
    private Countdown countdown = null!;

    protected override void OnCreated() =>
        countdown = Object.Add(new Countdown(TimeLeft, time => spotLightTimer?.Value = time, FetchPlayers));

    protected override void OnEnabled() => HearWhileShown<RefreshSpotlight>(_ => countdown.Restart());

    private static TimeSpan TimeLeft() =>
        CustomerDataController.Instance.TimeUntil(ZavoController.Zavoaccount.PlayerSpotlightRefreshTimer);

    private static void FetchPlayers() => Request(new GetSpotlightPlayers(new RefreshSpotlight(true), -1, ""));
}
