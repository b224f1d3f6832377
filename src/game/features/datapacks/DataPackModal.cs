namespace Zavo;

/// <summary>The catalogue of data packs: search it, turn its pages, take one.</summary>
public sealed partial class DataPackModal : BaseModalUI
{
    private Action? postCloseDelegate;

    /// <summary>What was searched for; typing on doesn't change what the next page is about.</summary>
    private string? appliedSearch;

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (DataPackModalOpts)opts;
        (postCloseDelegate, CanClick) = (request.postCloseDelegate, request.canClose);
        closeModalBtn!.SetActive(request.canClose);
        if (!request.canClose)
            ((Widget)Object).Back = static () => { };
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("qev-data-packs"));
        pageHandler.OnPageChanged += FetchPacks;
    }

    protected override void OnEnabled()
    {
        AnalyticsEventLogger.LogEvent("visitDataPackSelection", false);
        FetchPacks();
    }

    private void FetchPacks()
    {
        int start = pageHandler.CurrentItemIndex;

        // Stays when no answer comes, for a dialog that can't be closed must offer a way on.
        notArrived.SetActive(rows.Children.Count == 0);
        Request(appliedSearch == null
            ? new GetDataPacks(start, DrawDataPacks)
            : new SearchDataPackServerCall(appliedSearch, start, DrawDataPacks));
    }

    private void DrawDataPacks(object reply)
    {
        if (!IsAlive)
            return;

        var page = (DataPackMetaResponse)reply;
        notArrived.SetActive(false);
        rows.Replace();
        list.ScrollPosition = 0;
        pageHandler.SetTotalItems(page.total);
        nothingFound.SetActive(page.datapacks is not { Count: > 0 });
        try
        {
            foreach (DataPackMetaData pack in page.datapacks ?? [])
                rows.AddChild(DrawPackRow(pack));
        }
        catch (Exception fault)
        {
            notArrived.SetActive(true);
            Debug.LogError($"The list of data packs can't be shown whole: {fault.Message}");
        }
    }

    private void ValidateSearchInput()
    {
        if (searchField.Value.Length < ZavoConstants.DataPackNameSearchMinLength)
        {
            UIController.Instance.ShowToast("input needs to be more than 4 characters long");
            return;
        }

        appliedSearch = searchField.Value;
        pageHandler.ResetPages();
    }

    private void ResetView()
    {
        (searchField.Value, appliedSearch) = ("", null);
        pageHandler.ResetPages();
    }

    /// <summary>The download isn't this dialog's own, which may be closed meanwhile.</summary>
    private void SelectDataPack(int id, string address, Button button)
    {
        button.Interactable = false;
        ZavoController.Instance.StartRoutine(
            DataPackDownloader.DownloadDataPack(id, address, Apply, () => button.Interactable = true));

        void Apply(Stream pack)
        {
            DataPackDataMapper.MapPlayerDataFromPack(pack, isStaticPack: false);
            button.Interactable = true;
            if (IsAlive)
                CloseModal();
            postCloseDelegate?.Invoke();
        }
    }
}
