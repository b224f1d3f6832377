namespace Zavo;

/// <summary>Shown while the server books the result; offers a way out when that takes long.</summary>
internal sealed class ResultDelivery : Column
{
    private const float UnstableAfterSeconds = 6;

    private readonly Widget loading;
    private readonly Text connectionText, keptText;
    private readonly Button leaveButton;

    public ResultDelivery(Action leave)
    {
        (Name, Anchor, Gap, ContentAnchor) = ("LoadSpinnerModal", Anchor.TopCentre, 12, Anchor.TopCentre);
        Content =
        [
            loading = new Row
            {
                Name = "LoadingPanel", ContentAnchor = Anchor.MiddleLeft,
                Content = [new Spinner(36), connectionText = new Text("", Look.BodyStrong) { Name = "ConnectionText" }],
            },
            keptText = new Text("", Look.Small) { Name = "Kept" }.Hidden(),
            leaveButton = new Button(Translation.GetText("match-to-menu"), clicked: leave) { Name = "ToMenu" }.Hidden(),
        ];
    }

    public void Show(bool isRunning)
    {
        SetActive(isRunning);
        Tween.StopAll(connectionText);
        connectionText.Scale = 1;
        if (!isRunning)
            return;
        connectionText.Value = Translation.GetText("zavo-loading");
        Tween.Delay(connectionText, UnstableAfterSeconds, () =>
        {
            connectionText.Value = Translation.GetText("zavo-reconnect");
            Tween.Run(connectionText, 1, share => connectionText.Scale = 1 + 0.1f * share, Ease.Sine, swings: true);
            bool isHosted = OfflineMatchLoader.instance.matchdayLoader is OnlineMatchLoader;
            OfferWayOut(isHosted ? "online-result-kept" : "match-result-kept");
        });
    }

    /// <summary>Waiting won't help, and these words say why.</summary>
    public void Stop(string reasonKey)
    {
        SetActive(true);
        Tween.StopAll(connectionText);
        loading.SetActive(false);
        OfferWayOut(reasonKey);
    }

    private void OfferWayOut(string reasonKey)
    {
        keptText.Value = Translation.GetText(reasonKey);
        keptText.SetActive(true);
        leaveButton.SetActive(true);
    }
}
