/*
 * Keeps the page number of a list, with buttons to turn it and a text such as "2 / 3". The owner
 * holds the list: it sets the page size, takes its slice from GetDisplayedItems and calls
 * UpdateDisplay with the length. Turning a page changes only the number and calls the owner back,
 * so the owner must refresh both.
 */
namespace Zavo;

/// <summary>Turns the pages of a long list and says where one is.</summary>
public sealed class PageUI : Row
{
    private readonly Button previousPageButton, nextPageButton;
    private readonly Text pageNumberText;
    private int maxItemsPerPage = 1;

    public PageUI()
    {
        (Gap, ContentAnchor) = (12, Anchor.MiddleLeft);
        AddChild(
            previousPageButton = new Button(icon: Icons.Left, clicked: GoToPreviousPage) { Name = "x_Button_Left" }.Square());
        AddChild(pageNumberText = new Text("1 / 1", Look.BodyStrong with { Figures = true })
        {
            Name = "PageNumber", Width = 120, Align = 0.5f,
        });
        AddChild(nextPageButton = new Button(icon: Icons.Right, clicked: GoToNextPage) { Name = "x_Button_Right" }.Square());
    }

    public int currentPageNumber { get; private set; } = 1;
    public int listSize { get; private set; }
    public Action? onNextPage { get; set; }
    public Action? onPreviousPage { get; set; }

    /// <summary>
    /// At least 1, since UpdateDisplay divides by it.
    /// </summary>
    public void SetMaxItemsPerPage(int max) => maxItemsPerPage = Math.Max(1, max);

    public void UpdateDisplay(int listSize)
    {
        this.listSize = listSize;
        previousPageButton.Interactable = currentPageNumber > 1;
        // With 10 a page and 25 items, page 2 gives 20 < 25 and can go on; page 3 gives 30 and
        // can't.
        nextPageButton.Interactable = currentPageNumber * maxItemsPerPage < listSize;
        // Rounds up: 25 items at 10 a page give 34 / 10 = 3. An empty list still counts as one
        // page.
        int pages = Math.Max(1, (listSize + maxItemsPerPage - 1) / maxItemsPerPage);
        pageNumberText.Value = $"{currentPageNumber} / {pages}";
    }

    public void GoToNextPage()
    {
        currentPageNumber++;
        onNextPage?.Invoke();
    }

    public void GoToPreviousPage()
    {
        currentPageNumber--;
        onPreviousPage?.Invoke();
    }

    public void ResetPageNumber() => currentPageNumber = 1;

    /// <summary>
    /// Page 2 at 10 a page skips 10 and takes the next 10; a page past the end gives an empty list.
    /// </summary>
    public List<T> GetDisplayedItems<T>(List<T> entireList) =>
        [.. entireList.Skip(maxItemsPerPage * Math.Max(0, currentPageNumber - 1)).Take(maxItemsPerPage)];
}
