namespace Zavo;

/// <summary>Asks for a page of the packs that have a text in their names.</summary>
public sealed class SearchDataPackServerCall : GetDataPacks
{
    private readonly string searchText;

    public SearchDataPackServerCall(string searchText, int paginationStart, Action<object> postServerCallBack)
        : base(paginationStart, postServerCallBack) =>
        (this.searchText, dataTitle) = (searchText, AjaxRequest.DataTitles.datapacksSearch);

    public override void SetupServerCall()
    {
        postData["search"] = searchText;
        base.SetupServerCall();
    }
}
