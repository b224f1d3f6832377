using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

public sealed class ScreenTests : MenusTest
{
    [Fact]
    public void What_went_wrong_with_a_save_is_written_down_on_the_way_back_to_the_menus()
    {
        Application.DataFolder = Directory.CreateTempSubdirectory("brisvale-log-").FullName;
        Scenes.Persistent.Add(new SceneObject("Errors")).Add<RuntimeErrorHandler>();
        Log.Error("Save Game Failed");
        Assert.False(File.Exists(RuntimeErrorHandler.OutputLogFilePath));
        ZavoController.RestoreMenus();
        Assert.Contains("Error - Save Game Failed", File.ReadAllLines(RuntimeErrorHandler.OutputLogFilePath));
        Directory.Delete(Application.DataFolder, recursive: true);
    }

    [Fact]
    public void The_way_back_leads_through_the_steps_forward()
    {
        ui.ChangeScreen(Screen.Landing);
        ui.ChangeScreen(Screen.Tactics, backFunc: false);
        ui.ChangeScreen(Screen.Squad, backFunc: false);
        Assert.Equal([Screen.Tactics, Screen.Squad], UIController.VisitedScreens);
        GoBack();
        Assert.Equal(Screen.Tactics, UIController.CurrentScreen);
        GoBack();
        Assert.Equal(Screen.Landing, UIController.CurrentScreen);
        Assert.Empty(UIController.VisitedScreens);
        Assert.Equal("LandingScreen", Assert.Single(ui.ScreenContainer.Children, static page => page.ActiveSelf).Name);
    }

    [Fact]
    public void A_page_takes_the_keys_from_the_bar_above_all_pages()
    {
        ui.ChangeScreen(Screen.Landing);
        Press(Key.Tab);
        ui.TopBar.Find<Button>("SettingsButton")!.Focus();
        ui.ChangeScreen(Screen.Tactics);
        var button = new Button("Go") { Width = 200, Height = 80, Anchor = Anchor.Centre };
        ui.ScreensDict[Screen.Tactics].AddChild(button);
        Step(frames: 60, seconds: 0.01f);
        Assert.Same(button, InterfaceHost.Focused);
    }

    [Fact]
    public void The_same_page_again_only_calls_back()
    {
        ui.ChangeScreen(Screen.Tactics);
        Hear<ScreenSelectedOutsideOfButton>();
        int called = 0;
        ui.ChangeScreen(Screen.Tactics, backFunc: false, () => called++);
        Assert.Equal(1, called);
        Assert.Single(raised);
        Assert.Empty(UIController.VisitedScreens);
    }

    [Fact]
    public void A_page_that_cannot_be_made_leaves_the_old_one()
    {
        ui.ChangeScreen(Screen.Landing);
        Resources.Register<SceneObject>("Screens/TransfersScreen", static () => throw new InvalidOperationException("broken"));
        ui.ChangeScreen(Screen.Transfers, backFunc: false);
        Assert.Equal(Screen.Landing, UIController.CurrentScreen);
        Assert.True(ui.ScreensDict[Screen.Landing].IsActive);
        Assert.Empty(UIController.VisitedScreens);
        Assert.True(Scenes.FindFirst<Zavo.Toast>()!.toastShowing);
        ExpectThrown("broken");
    }

    /// <summary>Only who has seen the page can mean what lies on it.</summary>
    [Theory]
    [InlineData(InputKind.PointerDown, InputKind.PointerUp, 0)]
    [InlineData(InputKind.KeyDown, InputKind.KeyUp, (int)Key.Enter)]
    [InlineData(InputKind.PadDown, InputKind.PadUp, (int)PadButton.FaceDown)]
    public void A_second_press_does_not_go_on_from_the_page_that_the_first_one_opened(InputKind down, InputKind up, int code)
    {
        ui.ChangeScreen(Screen.Tactics);
        int pressed = 0;
        AddButton(() => pressed++);
        ui.ChangeScreen(Screen.Landing);
        AddButton(() => ui.ChangeScreen(Screen.Tactics));
        Step(frames: 100, seconds: 0.01f);
        foreach ((int wait, int expected) in ((int, int)[])[(0, 0), (15, 0), (20, 0), (5, 1)])
        {
            Step(frames: wait, seconds: 0.01f);
            foreach (InputKind kind in (InputKind[])[down, up])
            {
                Input.Feed(new InputEvent(kind, InterfaceHost.ToPixels(InterfaceHost.CanvasSize / 2), code));
                Step(seconds: 0.01f);
            }
            Assert.Equal((Screen.Tactics, expected), (UIController.CurrentScreen, pressed));
        }

        void AddButton(Action clicked) => ui.ScreensDict[UIController.CurrentScreen].AddChild(
            new Button("Go", ButtonKind.Main, clicked: clicked) { Width = 200, Height = 80, Anchor = Anchor.Centre });
    }

    [Fact]
    public void A_held_back_key_goes_back_once_a_second()
    {
        ui.ChangeScreen(Screen.Landing);
        for (int i = 0; i < 6; i++)
            UIController.VisitedScreens.Add(i % 2 == 0 ? Screen.Tactics : Screen.Squad);
        ui.ChangeScreen(Screen.Squad);
        Step(seconds: 2);
        Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.Escape));
        Step(frames: 350, seconds: 0.01f);
        Assert.Equal(2, UIController.VisitedScreens.Count);
    }

    [Fact]
    public void A_held_back_key_asks_only_once_whether_to_quit()
    {
        ui.ChangeScreen(Screen.Landing);
        Step(seconds: 2);
        for (int i = 0; i < 350; i++)
        {
            Input.Feed(new InputEvent(InputKind.KeyDown, Code: (int)Key.Escape));
            Step(seconds: 0.01f);
        }
        Assert.Single(InterfaceHost.Roots.OfType<QuitQuestion>());
    }

    [Fact]
    public void What_lies_over_the_pages_moves_once_to_the_next_scenes_canvas()
    {
        Widget menus = ui.OverlayCanvas, tutorial = new() { Name = "OverlayCanvasTut" };
        Scenes.Register(SceneController.Scenes.TestTutorial, scene => scene.Add(tutorial));
        Scenes.SceneLoaded += ZavoController.Instance.ReAssignModalControllerCanvas;
        Scenes.Load(SceneController.Scenes.TestTutorial);
        Step(frames: 3);
        Assert.Same(tutorial, ui.OverlayCanvas);
        ui.OverlayCanvas = menus;
        Scenes.Load(SceneController.Scenes.TestTutorial);
        Step(frames: 3);
        Assert.Same(menus, ui.OverlayCanvas);
    }

    [Fact]
    public void The_shop_keeps_its_pages_behind_tabs()
    {
        BeMainThread();
        ui.ChangeScreen(Screen.Landing);
        ui.ChangeScreen(Screen.Coins);
        ScreenGroup shop = Assert.Single(ui.ScreenGroups);
        shop.Object.Find<Button>("Tabs/Cash")!.Press();
        Assert.Equal(Screen.Cash, UIController.CurrentScreen);
        Assert.Equal([Screen.Cash], shop.Screens.Where(static page => page.Value.ActiveSelf).Select(static page => page.Key));
        ui.ChangeScreen(Screen.Landing);
        Assert.False(shop.Object.IsActive);
        ui.ChangeScreen(Screen.Spotlight);
        Assert.Single(ui.ScreenGroups);
        Assert.True(shop.Screens[Screen.Spotlight].IsActive);
        Assert.Empty(UIController.VisitedScreens);
    }

    [Theory]
    [InlineData(1920, 1080, "16:9", false)]
    [InlineData(2048, 1536, "4:3", false)]
    [InlineData(2160, 1080, "2:1", true)]
    public void The_shape_of_the_window_is_known(int width, int height, string ratio, bool isWide)
    {
        Assert.Equal(ratio, AspectRatioCalculator.GetAspectRatio(width, height));
        ui.SetupScaling(width, height, cameraSize: 5.6f);
        Assert.Equal(isWide, ui.UltraThinDevice);
        Assert.Equal(isWide, ui.ModalContainer.Find("ScreenScaler/ModalPanel") != null);
    }

    [Theory]
    [InlineData("Gold_Division_Pack", CardConstants.PackType.DivisionGold)]
    [InlineData("DIAMOND", CardConstants.PackType.Diamond)]
    [InlineData("silver", CardConstants.PackType.Silver)]
    [InlineData("GoldOrBronze", CardConstants.PackType.Bronze)]
    [InlineData("DivisionDiamond", null)]
    [InlineData("", null)]
    [InlineData(null, CardConstants.PackType.DivisionGold)]
    public void A_pack_is_pictured_by_the_words_in_its_key(string? key, CardConstants.PackType? expected) =>
        Assert.Equal(expected, UIController.PackNumber(key));

    [Fact]
    public void A_message_is_dropped_while_another_is_shown_unless_it_matters()
    {
        ui.ShowToast("first");
        ui.ShowToast("second");
        Text shown = ui.OverlayCanvas.Find<Text>("Toast/Text")!;
        Assert.Equal("first", shown.Value);
        ui.ShowToast("third", overrideShowing: true);
        Assert.Equal("third", shown.Value);
        Step(frames: 20, seconds: 0.1f);
        Assert.True(shown.IsActive);
        Step(frames: 10, seconds: 0.1f);
        Assert.False(shown.IsActive);
    }

    [Fact]
    public void A_balance_is_counted_to_its_new_amount()
    {
        ui.ChangeScreen(Screen.Landing);
        Text cash = ui.TopBar.Find<Text>("CurrencyBar/Cash/Amount")!;
        Account.ZavoCash = 3_500;
        ZavoController.Instance.Events.Emit(new CurrencyValueChanged(0, -2_500));
        Step(frames: 10, seconds: 0.1f);
        Assert.InRange(int.Parse(cash.Value.Replace(",", "")), 1_500, 3_000);
        Step(frames: 12, seconds: 0.1f);
        Assert.Equal("3,500", cash.Value);
    }

    [Fact]
    public void Who_is_steered_is_shown_by_his_card_and_the_connection_by_its_ping()
    {
        BeMainThread();
        Own(7, surname: "Hale");
        ZavoController.Instance.Events.Emit(new PlayerPossessionEvent(7));
        Step(frames: 3);
        TacticsPlayer card = ui.OverlayCanvas.GetInChildren<TacticsPlayer>()!;
        Assert.Equal((7, true), (card.PlayerID, card.Object.IsActive));
        ZavoController.Instance.Events.Emit(new PlayerPossessionEvent(0));
        Assert.False(card.Object.IsActive);

        ui.SetPing(40, 45);
        Assert.True(ui.PingText.IsActive);
        Assert.Contains("40", ui.PingText.Value);
    }
}
