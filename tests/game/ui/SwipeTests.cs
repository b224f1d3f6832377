using System.Numerics;
using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

public sealed class SwipeTests : MenusTest
{
    private static readonly Vector2 middle = new(960, 540);

    public SwipeTests()
    {
        UIController.CurrentScreen = Screen.Tactics;
        var pages = new Widget { Content = [new Widget { Name = "Tactics" }, new Widget { Name = "Squad" }] };
        ui.ScreenContainer.AddChild(pages);
        pages.Add(new ScreenGroup
        {
            ScreenGroupType = UIConstants.ScreenGroupType.Swipe,
            SwipeDirection = UIConstants.ScreenGroupSwipeDirection.Horizontal,
        }).Initialise();
        Step();
    }

    [Theory]
    [InlineData(-0.25f, Screen.Squad)]
    [InlineData(-0.15f, Screen.Tactics)]
    [InlineData(0.25f, Screen.Tactics)]
    public void A_drag_of_a_fifth_of_the_width_turns_the_page(float share, Screen shown)
    {
        Vector2 end = middle + new Vector2(share * 1920, 0);
        Drag(end);
        Assert.False(ui.GameCanvas.Interactable, "a drag is no press on what lies below");

        Input.Feed(new InputEvent(InputKind.PointerUp, end));
        Step();
        Assert.Equal(shown, UIController.CurrentScreen);
        Assert.True(ui.GameCanvas.Interactable);
    }

    [Fact]
    public void A_dialog_ends_the_drag_and_the_page_answers_again()
    {
        Drag(middle - new Vector2(900, 0));
        Dialogs.ModalCount = 1;
        Step();
        Assert.Equal(Screen.Tactics, UIController.CurrentScreen);
        Assert.True(ui.GameCanvas.Interactable);
    }

    [Fact]
    public void The_dots_show_which_of_the_groups_pages_is_in_view()
    {
        Widget dots = ui.GameCanvas.Find<Widget>("NavBar")!;
        Assert.False(dots.ActiveSelf);
        ZavoController.Instance.Events.Emit(new UpdateNavBar(Screen.Cash));
        Assert.True(dots.ActiveSelf);
        Assert.Equal(0.4f, dots.Find<Widget>("Slider")!.Pivot!.Value.X, 0.001f);
        ZavoController.Instance.Events.Emit(new UpdateNavBar(Screen.Tactics));
        Assert.False(dots.ActiveSelf);
    }

    private static void Drag(Vector2 end)
    {
        Input.Feed(new InputEvent(InputKind.PointerDown, middle));
        Step();
        Input.Feed(new InputEvent(InputKind.PointerMove, end));
        Step();
    }
}
