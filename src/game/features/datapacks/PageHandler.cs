namespace Zavo;

/// <summary>Turns the pages of a list that the server gives out one page at a time.</summary>
public sealed class PageHandler : Row
{
    private readonly Button previous, next;
    private readonly Text pageText;
    private int currentPage = 1, totalItems;

    public PageHandler()
    {
        (Name, Gap, ContentAnchor) = ("Pages", 12, Anchor.MiddleLeft);
        AddChild(previous = new Button(icon: Icons.Left, clicked: PreviousPage) { Name = "PreviousButton" }.Square());
        AddChild(pageText = new Text("", Look.BodyStrong with { Figures = true })
        {
            Name = "PageText", Width = 120, Align = 0.5f
        });
        AddChild(next = new Button(icon: Icons.Right, clicked: NextPage) { Name = "NextButton" }.Square());
        Refresh();
    }

    public event Action? OnPageChanged;

    public int MaxPage => Math.Max(1, (totalItems + ItemsPerPage - 1) / ItemsPerPage);
    public int CurrentItemIndex => ItemsPerPage * (currentPage - 1);

    private static int ItemsPerPage => ZavoConstants.DataPackFetchLimit;

    public void SetTotalItems(int count)
    {
        totalItems = count;
        Refresh();
    }

    public void NextPage()
    {
        if (currentPage < MaxPage)
            GoTo(currentPage + 1);
    }

    public void PreviousPage()
    {
        if (currentPage > 1)
            GoTo(currentPage - 1);
    }

    public void ResetPages() => GoTo(1);

    private void GoTo(int page)
    {
        currentPage = page;
        Refresh();
        OnPageChanged?.Invoke();
    }

    private void Refresh() =>
        (pageText.Value, previous.Interactable, next.Interactable) =
            ($"{currentPage}/{MaxPage}", currentPage > 1, currentPage < MaxPage);
}
