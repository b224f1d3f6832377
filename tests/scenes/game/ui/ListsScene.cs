using Platform;
using Zavo;

namespace Desktop;

/// <summary>The menus' own small widgets: amounts, comparisons, pages, charts.</summary>
public sealed class ListsScene : TestScene
{
    public ListsScene()
    {
        Step("turn the amount up by one", static driver =>
        {
            driver.Press("OnesUp");
            driver.Expect(driver.Read("Offer") == Helpers.FormatNumberString(2_450_001), "the offer has changed");
        });
        Step("turn to the next page", static driver =>
        {
            driver.Press("x_Button_Right");
            driver.Expect(driver.Read("PageNumber") == "2 / 3", "the second page is shown");
        });
        Step("turn to the last", static driver =>
        {
            driver.Wait(0.5);
            driver.Press("x_Button_Right");
            driver.Wait(0.2);
            Panel[] rows = [.. driver.Find("Rows").Children.OfType<Panel>().Where(static row => row.ActiveSelf)];
            driver.Expect(driver.Read("PageNumber") == "3 / 3" && rows.Length == 5, "five of the twenty-five are left");
            driver.Expect(rows[0].Fill != rows[1].Fill && rows[0].Fill == rows[2].Fill, "their colours take turns");
        });
        Step("hide a line by its name", static driver =>
        {
            driver.Press("Rivals");
            var chart = driver.Find<LineChart>("Value");
            driver.Expect(chart.Series is [{ IsShown: true }, { IsShown: false }], "only the club's own is left");
            driver.Expect(chart.View?.Bottom == 1_500, "the scale ends at a tidy number");
        });
    }

    public override void Build(Scene scene)
    {
        UIController ui = MenuStage.Build(scene);
        ui.TopBar.SetActive(false);
        Widget editor = MoneyValueEditor.Create(out MoneyValueEditor money);
        Widget comparison = StatisticsRow.Create(out StatisticsRow statistics);
        var value = new LineChart { Name = "Value", Grow = 1 };
        value.Add(new GraphPreset());
        ui.ScreenContainer.AddChild(new Row
        {
            Gap = 32, Margin = Look.PageMargin,
            Content =
            [
                new Column
                {
                    Gap = 24, Grow = 1,
                    Content =
                    [
                        new Card
                        {
                            Content = [new SectionTitle("Offer"), editor, new Text("") { Name = "Offer" }.As(out Text offer)]
                        },
                        new Card
                        {
                            Grow = 1,
                            Content =
                                [new Row { Content = [new SectionTitle("Club value") { Grow = 1 }] }.As(out Row legend), value]
                        },
                        new Card { Content = [comparison] },
                    ],
                },
                Players(),
            ],
        });
        money.Callback = amount => offer.Value = Helpers.FormatNumberString((long)amount);
        money.SetValue(2_450_000, 3_000_000);
        statistics.InitStatBar(3, 1, "Goals");
        Graphs.DrawLineGraph(
            value,
            new OrderedDictionary<string, List<double>>
            {
                ["Harrow Vale"] = [800, 940, 910, 1_234], ["Rivals"] = [600, 640, 760, 720]
            },
            new DateTime(2026, 1, 1), new DateTime(2026, 4, 1), isMonth: true, legend);
    }

    private static Card Players()
    {
        const int OnAPage = 10;
        List<Player> players =
            [.. Enumerable.Range(0, 25).Select(static i => MenuStage.MakePlayer(i, (CardConstants.PlayerCardType)(i % 5)))];
        PlayerRow[] lines = [.. Enumerable.Range(0, OnAPage).Select(static _ => new PlayerRow())];
        var rows = new Column
        {
            Name = "Rows", Gap = 4, Grow = 1,
            Content =
            [
                .. lines.Select(static line => new Panel { Corner = Look.SmallCorner, Padding = (24, 0, 0, 0), Content = [line] })
            ],
        };
        AlternateRowColours colours = rows.Add(new AlternateRowColours { Colour2 = Look.Hollow });
        var pages = new PageUI();
        pages.SetMaxItemsPerPage(OnAPage);
        pages.onNextPage = pages.onPreviousPage = ShowPage;
        ShowPage();
        return new Card { Grow = 1, Content = [new Row { Content = [new SectionTitle("Players") { Grow = 1 }, pages] }, rows] };

        void ShowPage()
        {
            List<Player> shown = pages.GetDisplayedItems(players);
            for (int i = 0; i < OnAPage; i++)
                rows.Children[i].SetActive(i < shown.Count);
            foreach ((Player player, PlayerRow line) in shown.Zip(lines))
                line.InitRow(player.PlayerData, null);
            pages.UpdateDisplay(players.Count);
            colours.ApplyAlternateColours();
        }
    }
}
