/*
 * Puts the menus' small widgets on one page of four cards with fixed sample data, and tries two of
 * them. Build creates the widgets, places them and then fills them. The steps rely on its numbers:
 * the amount it sets and the number of entries it pages through.
 */
using Platform;
using Zavo;

namespace Desktop;

/// <summary>The menus' own small widgets: amounts, comparisons, pages, charts.</summary>
public sealed class ListsShowcase : Showcase
{
    public ListsShowcase()
    {
        Step("turn the amount up by one", static driver =>
        {
            driver.Press("OnesUp");
            // Build sets 2,450,000, and one press adds 1. The text is read from the label that the
            // editor's callback writes.
            driver.Expect(driver.Read("Offer") == "2,450,001", "the offer has changed");
        });
        Step("turn to the next page", static driver =>
        {
            driver.Press("x_Button_Right");
            // 25 entries at 10 a page make three pages, the last with 5.
            driver.Expect(driver.Read("PageNumber") == "2 / 3", "the second page is shown");
        });
    }

    public override void Build(Scene scene)
    {
        UIController ui = MenuStage.Build(scene);
        ui.TopBar.SetActive(false);
        Widget editor = MoneyValueEditor.Create(out MoneyValueEditor money);
        Widget comparison = StatisticsRow.Create(out StatisticsRow statistics);
        var value = new LineChart { Height = 280 };
        value.Add(new GraphPreset());
        var row = new PlayerRow();
        var pages = new PageUI();
        pages.SetMaxItemsPerPage(10);
        // Either direction only refreshes the display with the same total of 25, as there is no
        // list behind the pages.
        pages.onNextPage = pages.onPreviousPage = () => pages.UpdateDisplay(25);

        ui.ScreenContainer.AddChild(new Grid
        {
            Columns = 2, Gap = 32, Margin = Look.PageMargin,
            Content =
            [
                new Card { Content = [new SectionTitle("Offer"), editor, new Text("") { Name = "Offer" }.As(out Text offer)] },
                new Card { Content = [new SectionTitle("Club value"), value] },
                new Card { Content = [new SectionTitle("Players"), row, pages] },
                new Card { Content = [new SectionTitle("Comparison"), comparison] },
            ],
        });
        // Carries each reported amount into the "Offer" text beside the editor, which the first
        // step reads.
        money.Callback = amount => offer.Value = Helpers.FormatNumberString((long)amount);
        money.SetValue(2_450_000, 3_000_000);
        row.InitRow(MenuStage.MakePlayer(1, CardConstants.PlayerCardType.Gold).PlayerData, static () => { });
        pages.UpdateDisplay(25);
        statistics.InitStatBar(3, 1, "Goals");
        // Four values from January to April, one for the first of each month.
        Graphs.DrawLineGraph(
            value, new OrderedDictionary<string, List<double>> { ["Value"] = [800, 940, 910, 1_234] }, new DateTime(2026, 1, 1),
            new DateTime(2026, 4, 1),
            isMonth: true);
    }
}
