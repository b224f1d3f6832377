/*
 * Keeps a sorted stock of cards from outside the line-up and shows a chosen part of it in a paged
 * grid. A subclass supplies the slot's details and playerShopPanel, and InitReferences hooks up
 * the pager. UpdatePositionSelection resets the page, has InitBestAvailablePlayersForPosition
 * choose the cards and calls SwitchView to fill the grid; turning a page calls SwitchView alone.
 * Position belongs to the slot, while the position passed as a parameter is the one searched for,
 * and the two can differ.
 */
using static Zavo.TacticsConstants;

namespace Zavo;

/// <summary>Offers the best cards outside the line-up for one slot, by position and page by page.</summary>
public abstract class PaginatedPlayersModalBase : BaseModalUI
{
    protected const int Keeper = (int)PlayerPosition.GK;

    /// <summary>
    /// Three full rows of the grid's five columns.
    /// </summary>
    private const int CardsPerPage = 15;

    /// <summary>Cards come one by one; those asked for by an earlier page are not wanted any more.</summary>
    private int timesFilled;

    public int Position { get; protected set; }

    public int PlayerID { get; protected set; } = EmptySlot;

    public int SlotIndex { get; protected set; }

    public List<Player> bestPlayersPlayerList { get; private set; } = [];

    public IEnumerable<int> bestPlayers => bestPlayersPlayerList.Select(static card => card.PlayerID);

    protected bool playerViewed => PlayerID != EmptySlot;

    /// <summary>
    /// Taken once, when the modal is made; later changes to the line-up don't reach it.
    /// </summary>
    protected List<Player> availablePlayers { get; } =
        [.. Account.GetNoneLineupPlayers().OrderByDescending(static card => card.PlayerData.AdjustedRating)];

    protected Grid playerListContainer { get; } = new()
    {
        Name = "Container", Columns = 5, CellHeight = 304, Gap = 24, IsFirstFocus = true,
    };

    protected Widget playerShopPanel { get; init; } = null!;

    protected Text shopText { get; } = new("", Look.Body) { Name = "Text", Grow = 1, MaxLines = 2 };

    protected Text listTitle { get; } = new("", Look.BodyStrong) { Name = "Title", Grow = 1 };

    protected Text noPlayers { get; } = new("", Look.Section with { Colour = Look.Quiet })
    {
        Name = "NoPlayers", Anchor = Anchor.Centre
    };

    protected DropDown positionDropdown { get; } = new() { Name = "Dropdown", Width = 340 };

    protected PageUI pageUI { get; } = new() { Name = "PageUI" };

    public void ToggleShopPrompt(bool togglePlayersView)
    {
        playerShopPanel.SetActive(!togglePlayersView);
        shopText.Value =
            Translation.GetText(togglePlayersView ? "zavo-player-exchange-lowest-rated" : "zavo-no-players-available");
    }

    protected virtual void InitReferences()
    {
        (pageUI.onNextPage, pageUI.onPreviousPage) = (OnNextPage, OnPreviousPage);
        pageUI.SetMaxItemsPerPage(CardsPerPage);
        pageUI.UpdateDisplay(bestPlayersPlayerList.Count);
    }

    protected virtual void OnNextPage() => SwitchView();

    protected virtual void OnPreviousPage() => SwitchView();

    protected virtual async void SwitchView()
    {
        int filling = ++timesFilled;
        playerListContainer.Replace();
        pageUI.UpdateDisplay(bestPlayersPlayerList.Count);
        noPlayers.SetActive(bestPlayersPlayerList.Count == 0);
        foreach (Player player in pageUI.GetDisplayedItems(bestPlayersPlayerList))
        {
            SceneObject? card = await AddressablesController.Instance.CreatePlayerOwnedCard(
                player, CardConstants.CardSize.Small, playerListContainer, () => OnCardPressed(player));
            // Suppose filling 1 waits for a card while the next page raises timesFilled to 2. On
            // waking it finds 1 != 2, destroys its late card and stops. A null card ends the
            // filling as well.
            if (card != null && filling == timesFilled)
                continue;
            card?.Destroy();
            return;
        }
    }

    /// <summary>Where nobody plays the position, those near to it are offered, and the shop.</summary>
    protected virtual void InitBestAvailablePlayersForPosition(int position)
    {
        bestPlayersPlayerList = WhoPlays([position]);
        // Decided before the wider search, so the shop stays on offer even when near positions
        // yield cards.
        playerShopPanel.SetActive(bestPlayersPlayerList.Count == 0);
        if (bestPlayersPlayerList.Count > 0)
            return;
        shopText.Value = position == FormationData.AnyPosition
            ? Translation.GetText("zavo-noplayersavailable")
            : Translation.GetText("zavo-player-position-suggestions")
                .Replace("{Position}", Helpers.GetPlayerPosString((PlayerPosition)position));
        bestPlayersPlayerList = WhoPlays(WiderGroupOf(position));
        // For a keeper's slot the list may stay empty; elsewhere the whole stock is offered in the
        // end.
        if (bestPlayersPlayerList.Count == 0 && Position != Keeper)
            bestPlayersPlayerList = [.. availablePlayers];
    }

    protected virtual void UpdatePositionSelection(int option)
    {
        // No option is chosen at -1, and it would be out of range as an index below.
        if (option == -1)
            return;
        pageUI.ResetPageNumber();
        InitBestAvailablePlayersForPosition(FormationData.PositionsList[option]);
        SwitchView();
        listTitle.Value = Translation.GetText("zavo-best-available-players");
    }

    protected virtual void OnCardPressed(Player card) { }

    /// <summary>
    /// FindAll keeps the order and returns a new list, so the result is best first and the stock
    /// stays as it was.
    /// </summary>
    private List<Player> WhoPlays(int[] positions) => availablePlayers.FindAll(card => positions.Any(card.PlayerData.Plays));

    /// <summary>
    /// The first match wins. For a position in neither of the first two groups the slot decides: a
    /// keeper's slot asks for keepers, any other for forwards.
    /// </summary>
    private int[] WiderGroupOf(int position) =>
        FormationData.FallbackDefender.Contains(position) ? FormationData.FallbackDefender
        : FormationData.FallbackMidfielder.Contains(position) ? FormationData.FallbackMidfielder
        : Position == Keeper ? [Keeper]
        : FormationData.FallbackForward;
}
