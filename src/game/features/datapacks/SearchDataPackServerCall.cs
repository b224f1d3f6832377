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
    /// The server knows only English names. Where the user's words fit several packs, it is asked for the longest part that
    /// their English names share, and so finds them all.
    /// </summary>
    internal static string InEnglish(string words)
    {
        string typed = Helpers.GetSearchedText(words);
        string[] meant =
        [
            .. from text in Translation.GetServerTexts()
            where text.Key.EndsWith(OwnPacks, StringComparison.Ordinal) || text.Key is "Original names" or "A grand tour"
            where Helpers.GetSearchedText(text.Value).Contains(typed, StringComparison.Ordinal)
            select text.Key,
        ];
        // As they are typed, they also find what players have entered.
        if (meant.All(name => name.Contains(words, StringComparison.OrdinalIgnoreCase)))
            return words;
        return Enumerable.Range(0, meant[0].Length)
            .SelectMany(start => Enumerable.Range(1, meant[0].Length - start).Select(length => meant[0].Substring(start, length)))
            .Where(part => meant.All(name => name.Contains(part, StringComparison.Ordinal)))
            .MaxBy(static part => part.Length)!.Trim();
    }
}
