using static Zavo.CardConstants;
using static Zavo.GraphicsQualitySettings;

namespace Zavo;

/// <summary>The user's cards, the best first, page by page. What a press on one does is up to whoever opened it.</summary>
public sealed partial class SquadModal : BaseModalUI
{
    private readonly List<PlayerCardBase> cardInstances = [];
    private readonly List<PlayerCardType> activeFilters = [];
    private List<Player> initialPlayers = [], allPlayersInCurrentSearch = [], filteredPlayers = [];
    private SquadModalOpts request = null!;
    private int cardsPerPage, currentPageIndex;

    /// <summary>The first card that still shows a player of the page before.</summary>
    private int nextPlace = int.MaxValue;

    public List<Player> currentPlayersInPage { get; } = [];

    public int maxPages => Math.Max(1, (filteredPlayers.Count + cardsPerPage - 1) / cardsPerPage);

    public static int CardsPerPageFor(GraphicsQualitySetting quality) => quality switch
    {
        GraphicsQualitySetting.Low => 18,
        GraphicsQualitySetting.Medium => 24,
        _ => 30,
    };

    /// <summary>The cards that a request asks for; equal ones keep the order in which they came.</summary>
    public static List<Player> PlayersFor(SquadModalOpts request) =>
    [
        .. Account.Players.Values
            .Where(card => request.playerCardType == PlayerCardType.None || card.CardType == request.playerCardType)
            .Where(card => !request.excludedPlayersIDs.Contains(card.PlayerID))
            .OrderByDescending(static card => card.PlayerData.AdjustedRating),
    ];

    public override async void InitModal(BaseModalEvent opts)
    {
        request = (SquadModalOpts)opts;
        EnableTopBarOnDestroy = request.enableTopBarOnDestroy;
        initialPlayers = allPlayersInCurrentSearch = filteredPlayers = PlayersFor(request);
        leftOut.Value = request.whoIsLeftOut;
        leftOut.SetActive(request.whoIsLeftOut.Length > 0);
        ShowPageControls();
        await ResourceController.ShowSpinnerForTask(CreateCards(), squadContainer);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        cardsPerPage = CardsPerPageFor(UIController.Instance.GraphicsQualitySettings.currentQuality);
        Hear<SquadFilterApplied>(OnFilterApplied);
        Hear<OnSquadPageCardsFiltered>(OnSearched);
        SetModalTitle(Translation.GetText("zavo-squad"));
        noPlayersText.Value = Translation.GetText("zavo-noplayersavailable");
    }

    /// <summary>Cards may have been sold in a dialog above this one.</summary>
    protected override void OnEnabled()
    {
        numberofPlayers.Value =
            $"{Translation.GetText("zavo-players")} {Account.Players.Count} / {ZavoConstants.SquadCapMaxCap}";
        if (initialPlayers.TrueForAll(IsOwned))
            return;
        initialPlayers = initialPlayers.FindAll(IsOwned);
        allPlayersInCurrentSearch = allPlayersInCurrentSearch.FindAll(IsOwned);
        filteredPlayers = filteredPlayers.FindAll(IsOwned);
        currentPageIndex = Math.Min(currentPageIndex, maxPages - 1);
        ShowPage();

        static bool IsOwned(Player card) => Account.HasPlayer(card.PlayerID);
    }

    /// <summary>A row each frame: new portraits take their time to be painted.</summary>
    protected override void OnUpdate()
    {
        for (int i = 0; i < squadPanel.Columns && nextPlace < cardInstances.Count; i++)
            AssignCard(nextPlace++);
    }

    /// <summary>As many as a page holds; later pages and filters only give them other players.</summary>
    private async Task CreateCards()
    {
        // A filter may be chosen before the last of them stands.
        foreach (Player player in initialPlayers.Take(cardsPerPage).ToArray())
        {
            SceneObject? card = await AddressablesController.Instance.CreatePlayerOwnedCard(
                player, CardSize.Small, squadPanel);
            if (!card.Exists() || !IsAlive)
                return;
            cardInstances.Add(card.Get<PlayerCardBase>()!);
            AssignCard(cardInstances.Count - 1);
        }
    }

    private void ShowPage()
    {
        currentPlayersInPage.Clear();
        nextPlace = 0;
        scroll.ScrollPosition = 0;
        ShowPageControls();
    }

    private void AssignCard(int place)
    {
        PlayerCardBase card = cardInstances[place];
        int index = cardsPerPage * currentPageIndex + place;
        bool isShown = index < filteredPlayers.Count;
        card.Object.SetActive(isShown);
        if (!isShown)
            return;
        Player player = filteredPlayers[index];
        if (card.PlayerID != player.PlayerID)
            card.InitPlayerCard(player);
        card.OverrideOnclick(() => PressCard(player));
        currentPlayersInPage.Add(player);
    }

    private void PressCard(Player player)
    {
        request.cardClickAction(player, request.slotID);
        if (!request.remainOpenAfterCardClicked)
            CloseModalSafely();
    }

    private void ShowPageControls()
    {
        nobody.SetActive(filteredPlayers.Count == 0);
        nextPageButton.Interactable = currentPageIndex + 1 < maxPages;
        prevPageButton.Interactable = currentPageIndex >= 1;
        numberofPages.Value = $"{currentPageIndex + 1} / {maxPages}";
    }

    private void TurnPage(int step)
    {
        currentPageIndex += step;
        ShowPage();
    }

    private void ShowFromFirstPage(List<Player> players)
    {
        filteredPlayers = players;
        currentPageIndex = 0;
        ShowPage();
    }

    private void OnFilterApplied(SquadFilterApplied filter)
    {
        if (!activeFilters.Remove(filter.cardType))
            activeFilters.Add(filter.cardType);
        ShowFromFirstPage(allPlayersInCurrentSearch.FindAll(
            card => activeFilters.Count == 0 || activeFilters.Contains(card.CardType)));
    }

    /// <summary>It went through the cards that were shown, so the chosen colours hold for what it found.</summary>
    private void OnSearched(OnSquadPageCardsFiltered search)
    {
        allPlayersInCurrentSearch = search.SearchedPlayers;
        ShowFromFirstPage(search.SearchedPlayers);
    }

    private void ResetFilters()
    {
        activeFilters.Clear();
        filterTabs.ClearAllTabs();
        allPlayersInCurrentSearch = initialPlayers;
        ShowFromFirstPage(initialPlayers);
    }

    private void OpenSearch() => Events.Emit(new AdvancedSearchModalOpts(filteredPlayers, new AdvancedSearchCritera()));

    private static void OpenSelling() => ModalController.Instance.ShowModal(UIConstants.Modal.SquadCapSell);
}
