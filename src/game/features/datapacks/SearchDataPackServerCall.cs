namespace Zavo;

/// <summary>Asks for a page of the packs that have a text in their names.</summary>
public sealed class SearchDataPackServerCall : GetDataPacks
{
    /// <summary>How the names of the game's own packs end. They are listed in the user's language.</summary>
    private const string OwnPacks = " names for all";

    private readonly string searchText;

    public SearchDataPackServerCall(string searchText, int paginationStart, Action<object> postServerCallBack)
        : base(paginationStart, postServerCallBack) =>
        (this.searchText, dataTitle) = (searchText, AjaxRequest.DataTitles.datapacksSearch);

    public override void SetupServerCall()
    {
        postData["search"] = InEnglish(searchText);
        base.SetupServerCall();
    }

    /// <summary>
    /// The server knows only English names. Where the user's words fit several packs, it is asked for the end that their
    /// English names share, and so finds them all.
    /// </summary>
    internal static string InEnglish(string words)
    {
        string[] meant =
        [
            .. from text in Translation.GetServerTexts()
            where text.Key.EndsWith(OwnPacks, StringComparison.Ordinal) && text.Value != text.Key
            where text.Value.Contains(words, StringComparison.OrdinalIgnoreCase)
            select text.Key,
        ];
        if (meant.Length == 0)
            return words;
        int shared = Enumerable.Range(OwnPacks.Length, meant.Min(static name => name.Length) - OwnPacks.Length + 1)
            .Last(length => meant.All(name => name.EndsWith(meant[0][^length..], StringComparison.Ordinal)));
        return meant[0][^shared..].Trim();
    }
}
