namespace Zavo;

/// <summary>While its page is shown, fetches the products again when the first of them runs out.</summary>
public sealed class ShopProductsRefresh : Component
{
    private const double SecondsAfterFailure = 30;

    private Routine? shopUpdateTimer;

    private static DateTime? NextRefresh => ZavoController.Instance.ShopLoader.productToExpireNextTime;

    public void StartShopProductTimer()
    {
        shopUpdateTimer?.Stop();
        shopUpdateTimer = StartRoutine(RefreshWhenDue());
    }

    protected override void OnEnabled()
    {
        if (NextRefresh != null)
            StartShopProductTimer();
    }

    protected override void OnDisabled() => shopUpdateTimer?.Stop();

    private static IEnumerable<Wait> RefreshWhenDue()
    {
        while (true)
        {
            while (CustomerDataController.Instance.ServerTime <= NextRefresh)
                yield return Wait.Seconds(1);
            // Holds if the call fails; its spinner hides the page, and showing it again must not ask again at once.
            ZavoController.Instance.ShopLoader.productToExpireNextTime =
                CustomerDataController.Instance.ServerTime.AddSeconds(SecondsAfterFailure);
            Task request = ZavoController.Instance.ServerCallController.RequestServerCallAsync(new GetUpdatedShopProducts());
            yield return Wait.Completed(request);
            if (!request.IsCompletedSuccessfully)
            {
                Debug.LogError($"Server call failed: {request.Exception}");
                yield break;
            }
            ZavoController.Instance.Events.Emit(new UpdateShop());
        }
    }
}
