using Platform;

/// <summary>Where keys begin, where they lead, and what they never reach.</summary>
public class FocusTests : Fresh
{
    private readonly Driver driver = new();
    private readonly List<string> told = [];

    private Button Named(string name, ButtonKind kind = ButtonKind.Plain, bool isFirst = false, bool isAside = false) =>
        new(name, kind, clicked: () => told.Add(name))
        {
            Name = name, IsFirstFocus = isFirst, IsAside = isAside, IsChosen = name.StartsWith("open"),
        };

    private static Widget At(float x, float y, Button button)
    {
        (button.Width, button.Height, button.Anchor, button.Margin) = (200, 80, Anchor.TopLeft, (x, y, 0, 0));
        return button;
    }

    private static string? Focus => InterfaceHost.Focused?.Name;

    [Theory]
    [InlineData("way out", "item", "other", "item")]
    [InlineData("way out", "item", "MAIN", "MAIN")]
    [InlineData("way out", "*item", "MAIN", "*item")]
    [InlineData("way out", "MAIN", "MAIN 2", "MAIN")]
    [InlineData("way out", "*list of cards", "MAIN", "card 1")]
    [InlineData("way out", "tab", "open tab", "open tab")]
    public void A_new_page_begins_with(string first, string second, string third, string begins)
    {
        Widget Make(string name) => name.Contains("list")
            ? new Row { IsFirstFocus = true, Content = [Named("card 1"), Named("card 2")] }
            : Named(name, name.StartsWith("MAIN") ? ButtonKind.Main : ButtonKind.Plain, name[0] == '*', name == "way out");
        UseKeys();
        Show(new Row { Content = [Make(first), Make(second), Make(third)] });
        driver.Wait(0.5);
        Assert.Equal(begins, Focus);
    }

    /// <summary>Else Enter would lead back for ever.</summary>
    [Theory]
    [InlineData("way out", false, "go")]
    [InlineData("other", false, "other")]
    [InlineData("other", true, "go")]
    [InlineData("go", false, "go")]
    public void A_page_that_comes_back_remembers(string last, bool isEnteredAnew, string begins)
    {
        Widget page = Show(new Row
        {
            Content = [Named("way out", isAside: true), Named("other"), Named("go", ButtonKind.Main, isFirst: true)],
        });
        UseKeys();
        driver.Press(last);
        page.SetActive(false);
        Widget next = Show(new Row { Content = [Named("next")] });
        driver.Press(Key.Tab);
        next.Destroy();
        if (isEnteredAnew)
            InterfaceHost.BeginAnew(page);
        page.SetActive(true);
        driver.Wait(1);
        Assert.Equal(begins, Focus);
    }

    [Fact]
    public void A_long_way_through_a_dialog_keeps_the_place_below_it()
    {
        UseKeys();
        Show(new Row { Content = [Named("first"), Named("squad"), Named("last")] });
        driver.Press("squad");
        Widget dialog = Show(new Column
        {
            IsModal = true, Content = [.. Enumerable.Range(0, 40).Select(i => Named($"card {i}"))],
        });
        driver.Press(Key.Tab, times: 39);
        dialog.Destroy();
        Assert.False(InterfaceHost.HasModal);
        driver.Wait(0.5);
        Assert.Equal("squad", Focus);
    }

    /// <summary>Whoever presses Enter while the game loads would find himself in the settings.</summary>
    [Fact]
    public void A_page_with_nothing_but_what_stands_aside_takes_no_enter()
    {
        UseKeys();
        Show(new Row { Content = [Named("settings", isAside: true)] });
        driver.Wait(0.5);
        driver.Press(Key.Enter);
        Assert.Empty(told);
        driver.Press(Key.Tab);
        Assert.Equal("settings", Focus);
    }

    [Fact]
    public void A_list_that_fills_late_still_has_the_first_focus()
    {
        UseKeys();
        Row cards = new() { IsFirstFocus = true };
        Show(new Column { Content = [Named("filter"), cards] });
        driver.Wait(0.5);
        Assert.Equal("filter", Focus);
        cards.AddChild(Named("card"));
        driver.Wait(0.1);
        Assert.Equal("card", Focus);
    }

    /// <summary>A is at the middle; the others are where a page has them, in rows of 100 and columns of 300.</summary>
    [Theory]
    [InlineData("far in the own row beats near in another", Key.Left, "near:2,3 far:0,2", "far")]
    [InlineData("far in the own column beats near in another", Key.Down, "near:4,3 far:3,7", "far")]
    [InlineData("nothing is jumped over on the way to the page's other end", Key.Down, "near:4,3 far:3,8", "near")]
    [InlineData("the nearest of the row", Key.Right, "far:5,2 near:4,2", "near")]
    [InlineData("another row where the own has nothing", Key.Left, "up:2,0 low:2,3", "low")]
    [InlineData("nothing lies that way", Key.Up, "low:3,5 side:4,2", "A")]
    [InlineData("what is far below and hardly further right lies below", Key.Right, "low:4,8", "A")]
    public void An_arrow_leads_to(string why, Key arrow, string others, string expected)
    {
        Button from = Named("A");
        Widget page = new() { Content = [At(900, 200, from)] };
        foreach (string other in others.Split(' '))
        {
            string[] parts = other.Split(':', ',');
            page.AddChild(At(int.Parse(parts[1]) * 300, int.Parse(parts[2]) * 100, Named(parts[0])));
        }
        Show(page);
        from.Focus();
        driver.Press(arrow);
        Assert.True(Focus == expected, $"{why}: {Focus}");
    }

    [Fact]
    public void An_arrow_stays_in_its_panel_where_no_row_leads_on()
    {
        Button division = Named("division");
        Show(new Widget
        {
            Content =
            [
                new Panel
                {
                    Anchor = Anchor.TopLeft, Margin = (0, 300, 0, 0), Width = 800, Height = 500,
                    Content = [At(0, 0, division), At(500, 300, Named("magnifier"))],
                },
                At(400, 200, Named("gems")),
            ],
        });
        division.Focus();
        driver.Press(Key.Right);
        Assert.Equal("magnifier", Focus);
    }

    /// <summary>Ten lines of 100 in a view of 300.</summary>
    [Theory]
    [InlineData(Key.Down, 150)]
    [InlineData(Key.PageDown, 240)]
    [InlineData(Key.End, 700)]
    public void What_can_only_be_read_scrolls_by_keys(Key on, float to)
    {
        ScrollView view = ShowList(static i => new Text($"{i}") { Height = 100 });
        driver.Press(Key.Tab, times: 2);
        Assert.True(view.IsFocused);
        driver.Press(on);
        driver.Wait(0.5);
        Assert.Equal(to, view.ScrollPosition);
        driver.Press(Key.Home);
        driver.Wait(0.5);
        Assert.Equal((0, true), (view.ScrollPosition, view.IsFocused));
        driver.Press(Key.Up);
        Assert.Equal("above", Focus);
    }

    /// <summary>A long text's page begins on the button below it.</summary>
    [Theory]
    [InlineData(Key.Down, 150)]
    [InlineData(Key.End, 700)]
    public void What_can_only_be_read_scrolls_from_the_last_button_too(Key on, float to)
    {
        ScrollView view = ShowList(static i => new Text($"{i}") { Height = 100 });
        driver.Press(Key.Tab, times: 3);
        Assert.Equal("below", Focus);
        driver.Press(on);
        driver.Wait(0.5);
        Assert.Equal((to, true), (view.ScrollPosition, view.IsFocused));
    }

    [Fact]
    public void A_list_with_little_to_press_is_read_before_it_is_left()
    {
        ScrollView view = ShowList(i => i is 0 or 9 ? Named($"{i}") : new Text($"{i}") { Height = 100 });
        driver.Press(Key.Tab, times: 2);
        List<(string?, float)> way = [];
        for (int i = 0; i < 6; i++)
        {
            driver.Press(Key.Down);
            driver.Wait(0.5);
            way.Add((Focus, view.ScrollPosition));
        }
        Assert.Equal([("view", 150), ("view", 300), ("view", 450), ("view", 600), ("9", 700), ("below", 700)], way);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void Who_has_read_a_list_goes_on_with_Enter_but_buys_only_where_he_is_at_the_price(bool spends, int presses)
    {
        ScrollView view = ShowList(static i => new Text($"{i}") { Height = 100 });
        int pressed = 0;
        view.Parent!.AddChild(new Price(spends) { Name = "price", Kind = ButtonKind.Main, Clicked = () => pressed++ });
        Step();
        view.Focus();
        driver.Press(Key.Enter, times: presses - 1);
        Assert.Equal(0, pressed);
        driver.Press(Key.Enter);
        Assert.Equal((1, "price"), (pressed, Focus));
    }

    [Fact]
    public void Enter_after_the_mouse_shows_the_price_before_it_buys()
    {
        int pressed = 0;
        Show(new Price(spends: true) { Name = "price", Kind = ButtonKind.Main, Clicked = () => pressed++ });
        driver.Press(Key.Enter);
        Assert.Equal((0, "price"), (pressed, Focus));
        driver.Press(Key.Enter);
        Assert.Equal(1, pressed);
    }

    [Fact]
    public void A_click_between_the_rows_gives_a_list_no_focus()
    {
        ScrollView view = ShowList(static i => new Text($"{i}") { Height = 100 });
        driver.Press(view);
        Assert.Null(InterfaceHost.Focused);
    }

    /// <summary>As under the pause of a match, whose signs at the edge lie over it.</summary>
    [Fact]
    public void Keys_reach_what_lies_over_something_modal_and_nothing_below_it()
    {
        Panel pause = new(Look.Veil) { Content = [At(0, 0, Named("resume"))] };
        Show(new Widget { Content = [At(600, 0, Named("lesson")), pause, At(300, 0, Named("camera"))] });
        driver.Find("lesson").Focus();
        pause.IsModal = true;
        HashSet<string?> met = [];
        driver.Press(Key.Enter);
        foreach (Key key in (Key[])[Key.Tab, Key.Tab, Key.Tab, Key.Right, Key.Right, Key.Left, Key.Down])
        {
            driver.Press(key);
            met.Add(Focus);
        }
        Assert.Empty(told);
        Assert.Equal(["camera", "resume"], met.Order());
        pause.IsModal = false;
        driver.Press(Key.Right, times: 2);
        Assert.Equal("lesson", Focus);
    }

    [Fact]
    public void What_comes_modal_takes_the_keys_even_if_the_page_asks_for_them_in_the_same_frame()
    {
        Button next = Named("next");
        Show(new Row { Content = [Named("page"), next] });
        driver.Press(Key.Tab);
        Assert.Equal("page", Focus);
        Scenes.Persistent.Add(new Column { IsModal = true, Content = [Named("yes")] });
        InterfaceHost.GoOnAt(next);
        driver.Press(Key.Enter);
        Assert.DoesNotContain("page", told);
    }

    [Fact]
    public void What_is_modal_again_in_the_same_frame_takes_the_keys_anew()
    {
        Button page = Named("page");
        Show(page);
        Widget pause = Show(new Column { IsModal = true, Content = [Named("resume")] });
        pause.IsModal = false;
        page.Focus();
        pause.IsModal = true;
        driver.Press(Key.Enter);
        Assert.DoesNotContain("page", told);
    }

    /// <summary>Whoever walks about a page has not asked for it, so the key was for the page.</summary>
    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Escape)]
    public void A_dialog_that_opens_by_itself_takes_no_key_for_the_page(Key key)
    {
        Show(Named("page"));
        driver.Press(Key.Tab);
        driver.Wait(1);
        bool isClosed = false;
        Show(new Dialog("Do you like it?") { Buttons = [Named("yes", ButtonKind.Main)], Closed = () => isClosed = true });
        driver.Wait(0.5);
        PressAtOnce(key);
        Assert.Equal((false, 0), (isClosed, told.Count));
        driver.Wait(0.5);
        PressAtOnce(key);
        Assert.True(isClosed || told is ["yes"]);
    }

    private static void PressAtOnce(Key key)
    {
        foreach (InputKind kind in (InputKind[])[InputKind.KeyDown, InputKind.KeyUp])
        {
            Input.Feed(new InputEvent(kind, Code: (int)key));
            Step(seconds: 0.01f);
        }
    }

    /// <summary>What is pressed first is gone before the page that a test is about.</summary>
    private void UseKeys()
    {
        Widget before = Show(Named("before"));
        driver.Press(Key.Tab);
        before.Destroy();
        Step();
    }

    private sealed class Price(bool spends) : Button("Buy")
    {
        public override bool Spends => spends;
    }

    private ScrollView ShowList(Func<int, Widget> line)
    {
        ScrollView view = new()
        {
            Name = "view", Height = 300, Scrolled = new Column { Gap = 0, Content = [.. Enumerable.Range(0, 10).Select(line)] },
        };
        foreach (Widget button in view.Scrolled.Children.OfType<Button>())
            button.Height = 100;
        Show(new Column { Width = 600, Anchor = Anchor.Centre, Content = [Named("above"), view, Named("below")] });
        return view;
    }
}
