namespace Zavo;

/// <summary>
/// Counts down to the shop's next cosmetics and fetches them when the time is up, also while its page is hidden.
/// </summary>
public sealed class UpdateCosmeticsTimer : MenuPart
{
    private const float BufferSeconds = 5, SecondsBetweenTries = 3;
    private const int Tries = 3, MostDoublings = 6;

    private readonly Text caption, time;
    private readonly Widget clock, spinner;
    private Routine? countdown;
    private bool awaitingRefresh, stopShopRefresh;

    /// <summary>Reloads in a row that brought no new time; each doubles the wait before the next.</summary>
    private int failedReloads;

    private UpdateCosmeticsTimer(out Widget label) => label = new Card
    {
        Name = "CosmeticsTimer", Floats = false, Gap = 8, ContentAnchor = Anchor.TopCentre,
        Content =
        [
            new Disc(Icons.Clock, Look.Accent).As(out clock),
            new Spinner { Name = "SpinnerRoot" }.As(out spinner).Hidden(),
            new Text("", Look.Small) { Name = "Caption", Align = 0.5f, MaxLines = 2 }.As(out caption),
            new Text("", Look.Section with { Figures = true }) { Name = "TimeLeft" }.As(out time),
        ],
    };

    private static ZavoController Game => ZavoController.Instance;

    private static TimeSpan? TimeLeft =>
        StaticData.ShopMetaData?.shopRegenTimestampAdjusted - CustomerDataController.Instance.ServerTime;

    public static Widget Create() => new UpdateCosmeticsTimer(out Widget label).On(label);

    protected override void OnCreated()
    {
        time.Add(new Countdown(static () => TimeLeft ?? TimeSpan.Zero, left =>
            (caption.Value, time.Value) = (Translation.GetText("shop-new-items-in"), left)));
        Hear<StartStopShopUpdatingEvent>(StartStopShopUpdating);
        Hear<InternetConnectionFound>(QueueCosmeticsUpdate);
    }

    protected override void OnEnabled() => QueueCosmeticsUpdate();

    protected override void OnDestroyed() => countdown?.Stop();

    private void StartStopShopUpdating(StartStopShopUpdatingEvent raised) => stopShopRefresh = raised.ShouldStop;

    /// <summary>A reload that is under way goes on to the next countdown by itself.</summary>
    private void QueueCosmeticsUpdate(InternetConnectionFound? _ = null)
    {
        if (awaitingRefresh || TimeLeft == null)
            return;
        countdown?.Stop();
        countdown = Game.StartRoutine(CountDown());
    }

    private IEnumerable<Wait> CountDown()
    {
        ShowCounting(true);
        yield return Wait.Until(static () => TimeLeft is not { Ticks: > 0 });
        Game.Events.Emit(new AwaitingShopRegen());
        ShowCounting(false);
        caption.Value = Translation.GetText("zavo-shop-regen-message");
        yield return Wait.Seconds(BufferSeconds * (1 << Math.Min(failedReloads, MostDoublings)));
        yield return Wait.Until(() => !stopShopRefresh);
        for (int i = 0; i < Tries; i++)
        {
            if (Game.InternetHandler.pingSentResult)
            {
                RefreshShopProducts();
                yield break;
            }
            yield return Wait.Seconds(SecondsBetweenTries);
        }
        RefreshResult(callSuccessful: false);
    }

    /// <summary>On the page itself one sees it anyway.</summary>
    private static void RefreshResult(bool callSuccessful)
    {
        if (!callSuccessful && UIController.CurrentScreen != UIConstants.Screen.ClubItems)
            UIController.Instance.ShowToast(Translation.GetText("shop-regen-no-connection"));
    }

    private async void RefreshShopProducts()
    {
        awaitingRefresh = true;
        try
        {
            var products = new GetUpdatedShopProducts();
            await Game.ServerCallController.RequestServerCallAsync(products);
            // With the next day's time and no products, yesterday's goods would stay on the shelves all day.
            if (!products.failed)
                await Game.ServerCallController.RequestServerCallAsync(new GetShopMetaData());
        }
        finally
        {
            awaitingRefresh = false;
        }
        failedReloads = TimeLeft is { Ticks: > 0 } ? 0 : failedReloads + 1;
        Game.Events.Emit(new RefreshShopCosmeticScreens());
        // No fault, but a line that stands in every log, also where plain ones are switched off.
        Debug.LogError("Shop Regenerated");
        if (IsAlive)
            QueueCosmeticsUpdate();
    }

    private void ShowCounting(bool isCounting)
    {
        time.SetActive(isCounting);
        clock.SetActive(isCounting);
        spinner.SetActive(!isCounting);
    }
}
