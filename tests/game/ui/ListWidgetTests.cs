using Platform;
using Zavo;

public sealed class ListWidgetTests : MenusTest
{
    [Theory]
    [InlineData(0, 1234, 1500)]
    [InlineData(0, 0, 0)]
    [InlineData(-1000, 1000, 2500)]
    public void A_line_graph_shows_whole_steps(double low, double high, double size)
    {
        (double origin, double shown) = Graphs.VerticalView([low, high]);
        Assert.Equal(size, shown);
        Assert.InRange(low, origin, origin + shown);
        Assert.InRange(high, origin, origin + shown);
    }

    [Theory]
    [InlineData(1234, 1500)]
    [InlineData(1190, 1500)]
    public void No_bar_leaves_its_chart(double highest, double top) => Assert.Equal(top, Graphs.HighestBar([highest]));

    [Fact]
    public void An_amount_is_turned_digit_by_digit()
    {
        Show(MoneyValueEditor.Create(out MoneyValueEditor editor));
        List<double> told = [];
        editor.Callback = told.Add;
        editor.SetValue(1_234_569, 1_000_000);
        Assert.Equal(1_234_569, editor.GetNewValue());
        editor.ChangeWheel(5, 1);
        editor.ChangeWheel(4, -1);
        editor.ChangeMillions(-1);
        editor.ChangeMillions(-1);
        editor.SetThousands(new TextField("45"));
        Assert.Equal([1_234_559, 234_559, 45_559], told);
    }

    [Fact]
    public void A_long_list_is_read_page_by_page()
    {
        var pages = Show(new PageUI());
        pages.SetMaxItemsPerPage(10);
        pages.UpdateDisplay(25);
        pages.GoToNextPage();
        pages.GoToNextPage();
        pages.UpdateDisplay(25);
        Assert.Equal("3 / 3", pages.Find<Text>("PageNumber")!.Value);
        Assert.False(pages.Find<Button>("x_Button_Right")!.Interactable);
        Assert.Equal([20, 21, 22, 23, 24], pages.GetDisplayedItems([.. Enumerable.Range(0, 25)]));
    }

    [Fact]
    public void A_list_that_was_empty_shows_its_rows_again()
    {
        var nothing = new Panel { Name = "NoStats" };
        Panel[] rows = [new Panel(), new Panel(), new Panel()];
        var list = Show(new Column { Content = [nothing, .. rows] });
        var colours = list.Add(new AlternateRowColours());
        Step();
        Assert.All(rows, static row => Assert.False(row.ActiveSelf));
        nothing.SetActive(false);
        foreach (Panel row in rows)
            row.SetActive(true);
        AlternateRowColours.ApplyAlternativeRows();
        Assert.Equal([colours.Colour1, colours.Colour2, colours.Colour1], rows.Select(static row => row.Fill.From));
    }

    [Fact]
    public void A_hasty_second_press_does_nothing()
    {
        int clicks = 0;
        var button = Show(new QuonButton("Buy", clicked: () => clicks++));
        button.Press();
        button.Press();
        Assert.Equal(1, clicks);
        Step(frames: 6);
        button.Press();
        Assert.Equal(2, clicks);
        Assert.True(button.Interactable);
    }

    [Fact]
    public void One_tab_or_several_can_be_chosen()
    {
        Button first = new("1"), second = new("2");
        var strip = Show(new Row { Content = [first, second] });
        TabSelection tabs = strip.Add(new TabSelection());
        second.Press();
        second.Press();
        Assert.Equal([second], tabs.selectedButton);
        Assert.True(second.IsChosen && !first.IsChosen);

        var many = Show(new Row { Content = [first, second] }).Add(new TabSelection { canClickOnMultipleTabs = true });
        first.Press();
        second.Press();
        first.Press();
        Assert.Equal([second], many.selectedButton);
    }
}
