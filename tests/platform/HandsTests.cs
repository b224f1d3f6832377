using System.Numerics;
using Platform;

/// <summary>Pointer, keys and gamepad, all by the one road.</summary>
public class HandsTests : Fresh
{
    private readonly Driver driver = new();
    private readonly List<string> told = [];

    private Button Named(string name, Anchor? anchor = null) =>
        new(name, clicked: () => told.Add(name)) { Name = name, Width = 200, Height = 80, Anchor = anchor };

    [Fact]
    public void A_press_counts_only_when_it_ends_where_it_began()
    {
        Button button = Named("Sell");
        Show(new Widget { Content = [button] });
        driver.Press("Sell");
        Input.Feed(new InputEvent(InputKind.PointerDown, new Vector2(960, 540)));
        Step();
        Assert.True(button.IsPressed);
        Input.Feed(new InputEvent(InputKind.PointerUp, new Vector2(10, 10)));
        Step();
        Assert.False(button.IsPressed);
        Assert.Equal(["Sell"], told);
    }

    [Fact]
    public void What_lies_above_stands_in_the_way()
    {
        Button low = Named("Low"), high = Named("High");
        high.Order = 5;
        Show(new Widget { Content = [high, low] });
        driver.Press("High");
        Assert.Throws<DriverException>(() => driver.Press("Low"));
        high.IgnoresPointer = true;
        driver.Press("Low");
        Assert.Equal(["High", "Low"], told);
    }

    [Fact]
    public void What_is_not_available_takes_no_press()
    {
        Row group = Show(new Row { Interactable = false, Content = [Named("Buy")] });
        driver.Press("Buy");
        driver.Press(Key.Tab);
        driver.Press(Key.Enter);
        Assert.False(driver.Find("Buy").Press());
        Assert.Empty(told);
        group.Interactable = true;
        Assert.True(driver.Find("Buy").Press());
        Assert.Equal(["Buy"], told);
    }

    [Fact]
    public void Keys_and_gamepad_walk_and_press()
    {
        Show(new Grid { Columns = 2, Content = [Named("A"), Named("B"), Named("C"), Named("D")] });
        driver.Press(Key.Down);
        driver.Press(Key.Enter);
        driver.Press(Key.Right);
        driver.Press(Key.Space);
        driver.Press(PadButton.Down);
        driver.Press(PadButton.FaceDown);
        driver.Press(Key.LeftShift, Key.Tab);
        driver.Press(Key.Enter);
        Input.Feed(new InputEvent(InputKind.PadAxis, Code: (int)PadAxis.LeftY, Amount: -0.9f));
        Step();
        driver.Press(Key.Enter);
        Assert.Equal(["A", "B", "D", "C", "A"], told);
    }

    [Fact]
    public void Escape_leaves_the_topmost_thing_first()
    {
        Show(new Widget { Back = () => told.Add("page"), Content = [Named("Button")] });
        Scenes.Persistent.Add(new Dialog("Sure?") { Closed = () => told.Add("dialog"), Buttons = [Named("Yes")] });
        Step(5);
        driver.Press(Key.Tab, times: 3);
        driver.Press(Key.Enter);
        driver.Press(PadButton.FaceRight);
        Step(5);
        driver.Press(Key.Escape);
        Assert.Equal(["Yes", "dialog", "page"], told);
    }

    [Fact]
    public void A_dialog_that_asks_for_words_takes_them_at_once_and_is_left_by_keys()
    {
        bool isClosed = false;
        TextField field = new() { IsFirstFocus = true };
        Show(new Dialog("What?") { Body = [field], Buttons = [Named("Send")], Closed = () => isClosed = true });
        driver.Type("Hello");
        Assert.Equal("Hello", field.Value);
        driver.Press(Key.Tab, times: 2);
        driver.Press(Key.Escape);
        driver.Wait(0.5);
        Assert.Equal((false, true), (isClosed, field.IsFocused));
        driver.Press(Key.Escape);
        Assert.True(isClosed);
    }

    [Fact]
    public void An_error_in_a_press_ends_only_that_press()
    {
        var bad = new Button("Bad", clicked: static () => throw new InvalidOperationException("no money"));
        Show(new Row { Content = [bad, Named("Good")] });
        driver.Press("Bad");
        driver.Press("Good");
        Assert.Equal(["Good"], told);
        ExpectThrown("no money");
    }

    [Fact]
    public void A_card_is_dragged_onto_another()
    {
        Widget card = new Panel { Name = "Card", Width = 100, Height = 100, Anchor = Anchor.TopLeft };
        card.Dragged = at => card.Offset = at - new Vector2(50);
        card.DragEnded = _ => told.Add("ended");
        Show(new Widget
        {
            Content =
            [
                new Panel
                {
                    Name = "Slot", Width = 100, Height = 100, Anchor = Anchor.BottomRight,
                    Dropped = dragged => told.Add($"{dragged.Name} dropped"),
                },
                card,
            ],
        });
        driver.Drag("Card", "Slot");
        Assert.Equal(["Card dropped", "ended"], told);
        Assert.True(Vector2.Distance(card.AreaOnCanvas.Centre, driver.Find("Slot").AreaOnCanvas.Centre) < 1);
    }

    [Fact]
    public void Two_fingers_hold_two_things()
    {
        Stick stick = new("Movement") { Anchor = Anchor.BottomLeft };
        Button shoot = Named("Shoot", Anchor.BottomRight);
        Show(new Widget { Content = [stick, shoot] });
        Vector2 thumb = stick.AreaOnCanvas.Centre;
        Input.Feed(new InputEvent(InputKind.PointerDown, thumb));
        Input.Feed(new InputEvent(InputKind.PointerMove, thumb + new Vector2(200, 0)));
        Input.Feed(new InputEvent(InputKind.PointerDown, shoot.AreaOnCanvas.Centre, Code: 1));
        Step();
        Assert.Equal((1, 0, true, 2), (stick.Horizontal, stick.Vertical, shoot.IsPressed, Input.TouchCount));
        Input.Feed(new InputEvent(InputKind.FocusLost));
        Step();
        Assert.Equal((0, false, 0), (stick.Horizontal, shoot.IsPressed, Input.TouchCount));
        Assert.Empty(told);
    }

    [Fact]
    public void A_widget_that_leaves_while_it_is_held_is_forgotten()
    {
        Widget page = Show(new Widget { Content = [Named("Gone")] });
        Input.Feed(new InputEvent(InputKind.PointerDown, new Vector2(960, 540)));
        Step();
        page.Destroy();
        Step();
        Input.Feed(new InputEvent(InputKind.PointerUp, new Vector2(960, 540)));
        Step();
        Assert.Empty(told);
        Assert.Empty(InterfaceHost.Roots);
        Assert.Null(InterfaceHost.Focused);
    }

    [Fact]
    public void What_comes_below_a_still_pointer_is_under_it()
    {
        Button first = Named("First"), second = Named("Second");
        Widget page = Show(new Widget { Content = [first] });
        driver.Point("First");
        Assert.True(first.IsOver);
        page.SetActive(false);
        Show(new Widget { Content = [second] });
        Assert.Equal((false, true), (first.IsOver, second.IsOver));
    }

    [Fact]
    public void Keys_are_held_until_they_are_let_go_or_the_window_is_left()
    {
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.G));
        Step();
        Assert.True(Input.WasPressed(Key.G) && Input.IsHeld(Key.G));
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.G));
        Step();
        Assert.True(!Input.WasPressed(Key.G) && Input.IsHeld(Key.G));
        Input.Feed(new InputEvent(InputKind.FocusLost));
        Step();
        Assert.True(Input.WasReleased(Key.G) && !Input.IsHeld(Key.G));
    }

    /// <summary>Only a hand that lets go over what it pressed means it.</summary>
    [Theory]
    [InlineData("the window is left")]
    [InlineData("the gamepad goes away")]
    [InlineData("the focus goes on")]
    [InlineData("it is switched off")]
    public void What_is_held_is_not_pressed_when(string happens)
    {
        bool isPad = happens == "the gamepad goes away";
        InputEvent Hold(bool down) => isPad
            ? new InputEvent(down ? InputKind.PadDown : InputKind.PadUp, Code: (int)PadButton.FaceDown)
            : new InputEvent(down ? InputKind.KeyDown : InputKind.KeyUp, Code: (int)Key.Enter);
        Button buy = Named("Buy");
        Show(new Row { Content = [buy, Named("Other")] });
        buy.Focus();
        Input.Feed(Hold(down: true));
        Step();
        Assert.True(buy.IsPressed);
        switch (happens)
        {
            case "the focus goes on":
                Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.Tab));
                break;
            case "it is switched off":
                buy.Interactable = false;
                break;
            default:
                Input.Feed(new InputEvent(isPad ? InputKind.PadLost : InputKind.FocusLost));
                break;
        }
        Input.Feed(Hold(down: false));
        Step();
        Assert.False(buy.IsPressed);
        Assert.Empty(told);
    }

    [Fact]
    public void A_page_that_comes_back_has_the_focus_where_it_was()
    {
        Widget page = Show(new Row { Content = [Named("A"), Named("B"), Named("C")] });
        driver.Press(Key.Tab, times: 2);
        page.SetActive(false);
        Widget above = Show(new Row { Content = [Named("D")] });
        driver.Wait(0.5);
        Assert.True(driver.Find("D").IsFocused);
        above.Destroy();
        page.SetActive(true);
        driver.Wait(0.5);
        Assert.True(driver.Find("B").IsFocused);
    }

    [Fact]
    public void A_new_page_has_the_focus_also_below_a_bar_that_was_used()
    {
        Show(Named("Settings", Anchor.TopRight));
        Widget page = Show(Named("Go", Anchor.Centre));
        driver.Find("Settings").Focus();
        driver.Press(Key.Down);
        Assert.True(page.IsFocused);
        page.SetActive(false);
        Button pay = Show(Named("Pay", Anchor.Centre));
        pay.IsFirstFocus = true;
        driver.Wait(0.5);
        Assert.True(pay.IsFocused);
    }

    [Fact]
    public void A_gamepad_that_goes_away_steers_no_more()
    {
        Input.Feed(new InputEvent(InputKind.PadAxis, Code: (int)PadAxis.LeftX, Amount: 1));
        Input.Feed(new InputEvent(InputKind.PadDown, Code: (int)PadButton.RightTrigger));
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.W));
        Step();
        Input.Feed(new InputEvent(InputKind.PadLost));
        Step();
        Assert.Equal((0, false, true), (Input.Axis(PadAxis.LeftX), Input.IsHeld(PadButton.RightTrigger), Input.IsHeld(Key.W)));
    }

    [Fact]
    public void The_second_half_of_a_double_click_does_not_answer_a_dialog()
    {
        int bought = 0;
        Show(new Dialog("Buy?") { Buttons = [new Button("Yes", ButtonKind.Main, clicked: () => bought++)] });
        Vector2 at = driver.Find("Yes").AreaOnCanvas.Centre;
        foreach (double pause in (double[])[0, 0.5])
        {
            driver.Wait(pause);
            Input.Feed(new InputEvent(InputKind.PointerDown, at));
            Input.Feed(new InputEvent(InputKind.PointerUp, at));
            driver.Step();
            Assert.Equal(pause == 0 ? 0 : 1, bought);
        }
    }

    [Theory]
    [InlineData(ButtonKind.Plain, 1)]
    [InlineData(ButtonKind.Main, 0)]
    public void Enter_presses_the_main_button_if_there_is_only_one(ButtonKind other, int presses)
    {
        int pressed = 0;
        Show(
            new Row
            {
                Content =
                [
                    new Button("Other", other, clicked: () => pressed--),
                    new Button("Go", ButtonKind.Main, clicked: () => pressed++)
                ]
            });
        driver.Press(Key.Enter);
        Assert.Equal(presses, pressed);
    }
}
