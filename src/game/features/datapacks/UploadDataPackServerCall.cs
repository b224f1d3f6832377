namespace Zavo;

/// <summary>Enters the address of a pack into the catalogue.</summary>
public sealed class UploadDataPackServerCall : ServerCallDelegate
{
    private readonly string urlInput, nameInput;

    public UploadDataPackServerCall(string urlInput, string nameInput, Action<object>? postServerCallBack)
        : base(AjaxRequest.DataTitles.datapacksUploadURL)
    {
        (this.urlInput, this.nameInput) = (urlInput, nameInput);
        updateDataFunc = reply =>
        {
            ModalController.Instance.CloseModal(UIConstants.Modal.DataPackCreate);
            postServerCallBack?.Invoke(reply);
        };
    }

    public override void SetupServerCall()
    {
        postData["name"] = nameInput;
        postData["url"] = urlInput;
        postData["userid"] = ZavoConstants.DataPackUserId;
        base.SetupServerCall();
    }
}
