/*
 * Shows the cards of one season at a time, with tabs when there are several seasons. OnCreated
 * starts with the highest season number; each tab click calls ShowSeason again, which clears the
 * page, requests the players not yet known and hands over to LayOut. Both methods are asynchronous
 * and can overlap, so each keeps the turn number it began with and stops after a wait once that is
 * out of date.
 */
namespace Zavo;

/// <summary>The sticker book: a season's cards, pale where the club has never had them.</summary>
public sealed class CollectionModal : BaseModalUI
{
    /// <summary>
    /// The height is shared by the grid's cells and the cards in them, so the two change together.
    /// </summary>
    private const float NotOwnedOpacity = 0.2f, CardHeight = 426;

    private readonly List<Widget> playerListCards = [];
    private readonly Row tabs;
    /// <summary>
    /// The flag goes with MakeTabs, which sets each tab's click itself and passes it on to
    /// OnTabClick.
    /// </summary>
    private readonly TabSelection seasonTabs = new() { setClicksInScript = true };
    private readonly ScrollView book;
    private readonly Grid cardContent;
    private readonly Widget notice;
    private List<int> seasonsList = [], playerForSeasonList = [];

    /// <summary>Rises with every page turned, so that a late answer lays out nothing.</summary>
    private int turn;

    private CollectionModal(out Widget page)
    {
        page = new Widget { Content = [ModalFrame.Page()] };
        page.Children[0].AddChild(new Column
        {
            Name = "Collection", Grow = 1, Gap = 16,
            Content =
            [
                new ScrollView { IsLevel = true, Scrolled = new Row { Name = "Tabs", Gap = 12 }.As(out tabs) },
                new Panel(Look.Hollow)
                {
                    Grow = 1,
                    Content =
                    [
                        new ScrollView
                        {
                            Name = "StickerbookScrollView", Padding = 24,
                            Scrolled = new Grid { Name = "OptionsPanel", Columns = 5, CellHeight = CardHeight }
                                .As(out cardContent),
                        }.As(out book),
                        new Widget { Name = "Notice" }.As(out notice),
                    ],
                },
            ],
        });
        tabs.Add(seasonTabs);
    }

    public static Widget Create() => new CollectionModal(out Widget page) { ModalID = UIConstants.Modal.Collection }.On(page);

    protected override void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("qev-collection"));
        seasonsList = [.. ZavoMetaData.MetaData.AllStickerBook.Keys];
        // With no seasons this gives 0, for which ShowSeason finds no players and lays out an
        // empty page.
        int newest = seasonsList.DefaultIfEmpty().Max();

        // The parent is the scroll view around the tabs, so the whole strip disappears when there
        // is no choice to make.
        tabs.Parent!.SetActive(seasonsList.Count > 1);
        if (seasonsList.Count > 1)
            MakeTabs(newest);

        ShowSeason(newest);
    }

    private void MakeTabs(int chosen)
    {
        foreach (int season in seasonsList)
        {
            string name = Translation.GetText("qev-season").Replace("{number}", $"{season}");
            Button tab = tabs.AddChild(new Button(name) { Name = $"Season{season}" });
            // The loop variables are new in each round, so every click keeps its own tab and
            // season.
            tab.Clicked = () =>
            {
                seasonTabs.OnTabClick(tab);
                ShowSeason(season);
            };
            if (season == chosen)
                seasonTabs.initialTabSelection.Add(tab);
        }

        // Needs the chosen tab in initialTabSelection beforehand; the selected button is read
        // right after it.
        seasonTabs.SetupTabs();
        // Over the years the row grows wider than the page.
        ((ScrollView)tabs.Parent!).ScrollTo(seasonTabs.selectedButton[0]);
    }

    private async void ShowSeason(int season)
    {
        // Suppose season 3 is opened as turn 2 and season 4 as turn 3 while the first request
        // runs: when the answer comes, 2 no longer equals 3, and the older call ends.
        int thisTurn = ++turn;
        playerForSeasonList = ZavoMetaData.MetaData.AllStickerBook.GetValueOrDefault(season) ?? [];
        playerListCards.Clear();
        cardContent.Replace();
        book.ScrollPosition = 0;

        int[] unknown = [.. playerForSeasonList.Where(id => !Account.HasPlayer(id))];
        bool areKnown = unknown.Length == 0;
        if (!areKnown)
        {
            notice.Replace(Notice.Waiting(Translation.GetText("collection-waiting")));
            // Only the callback sets areKnown; if it has not run by the end of the wait, the
            // notice goes and no cards are laid out.
            var fetch = new GetSpecificPlayerData(unknown, _ => areKnown = true);
            Request(fetch);
            await fetch.Running;
        }

        // Checked before the notice is cleared, because by now the notice may belong to a newer
        // turn.
        if (!IsAlive || turn != thisTurn)
            return;

        notice.Replace();
        if (areKnown)
            LayOut(thisTurn);
    }

    /// <summary>One card after the other, or the dialog would stand still while all the faces are drawn.</summary>
    private async void LayOut(int thisTurn)
    {
        // A newer turn assigns another list to the field instead of changing this one, so the
        // running loop is not disturbed.
        foreach (int id in playerForSeasonList)
        {
            bool isCollected = Account.StickerBook.Contains(id);
            Widget container = cardContent.AddChild(new Widget
            {
                Name = $"PlayerContainer{id}",
                Content =
                [
                    new CardSpace(CardHeight, CardConstants.CardSize.Large) { Opacity = isCollected ? 1 : NotOwnedOpacity }
                        .As(out CardSpace card),
                    new Badge(Translation.GetText("qev-not-owned"), Look.Quiet) { Name = "NotOwnedText", Anchor = Anchor.Centre }
                        .Hidden(isCollected),
                ],
            });
            await card.Show(Account.GetPlayerData(id));
            // Gives way after each card even if Show finished at once, so that input and drawing
            // get their turn.
            await Task.Yield();
            // The modal may have closed or the page turned during the two waits; a card from an
            // old turn must not enter the list.
            if (!IsAlive || turn != thisTurn)
                return;

            playerListCards.Add(container);
        }
    }
}
