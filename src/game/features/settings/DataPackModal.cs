namespace Zavo;

/// <summary>There is no service to choose data packs from, so the names that the game brings are the only choice.</summary>
public sealed class DataPackModal : NoticeModal
{
    private Action? waitingStart;

    public static Widget Create() => Create(new DataPackModal { ModalID = UIConstants.Modal.DataPack }, hasWayOn: true);

    public override void InitModal(BaseModalEvent opts)
    {
        if (opts is DataPackModalOpts { canClose: false } request)
            waitingStart = request.postCloseDelegate;
    }

    public override void CloseModalSafely()
    {
        base.CloseModalSafely();
        waitingStart?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("qev-data-packs"));
        contentText.Value = Translation.GetText("data-packs-not-offered");
    }
}
