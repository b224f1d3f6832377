/*
 * Checks how dialogs stack over the page: which one is seen, which one gets keys and presses, and
 * what closing or failing leaves behind. Each test starts on the landing screen, opens dialogs
 * through Dialogs or an event, lets frames pass and then looks at the panel's children through Top
 * and Seen. Dialogs hide the page and one another, while connection messages and waits lie above
 * without hiding anything. Closing gives back what was underneath, with the page last.
 */
using System.Numerics;
using Platform;
using Zavo;
using Modal = Zavo.UIConstants.Modal;
using Screen = Zavo.UIConstants.Screen;

public sealed class DialogTests : MenusTest
{
    public DialogTests() => ui.ChangeScreen(Screen.Landing);

    [Fact]
    public void The_offer_to_try_again_lies_above_a_wait_that_hangs()
    {
        Dialogs.ShowSpinnerModal();
        Dialogs.ShowModal(Modal.Reconnection);
        Dialogs.ShowModal(Modal.ConnectionError, new ConnectionErrorModalOpts());
        Dialogs.CloseModal(Modal.Reconnection);
        var driver = new Driver();
        driver.Wait(0.5);
        Widget retry = driver.Find("RetryBtn");
        // Asks what a press at the button's centre would hit. If the waiting sign lay above, it
        // would be found instead of the button.
        Assert.Same(retry, InterfaceHost.WidgetAt(retry.AreaOnCanvas.Centre));
    }

    [Fact]
    public void Keys_try_again_and_press_nothing_below()
    {
        Dialogs.ShowModal(Modal.Settings);
        var driver = new Driver();
        driver.Wait(0.5);
        // Focus is first placed in the settings, so the second Tab proves that it moves into the
        // new dialog and does not go on below.
        driver.Press(Key.Tab);
        Assert.NotNull(InterfaceHost.Focused);
        Dialogs.ShowModal(Modal.ConnectionError, new ConnectionErrorModalOpts());
        driver.Wait(0.5);
        driver.Press(Key.Tab);
        Assert.Equal("RetryBtn", InterfaceHost.Focused!.Name);
    }

    [Fact]
    public void Only_the_topmost_dialog_is_seen()
    {
        foreach (Modal modal in (Modal[])[Modal.Collection, Modal.Challenges, Modal.TrophyCabinet])
            Dialogs.ShowModal(modal);
        Assert.Equal(["TrophyCabinetModal"], Seen());
        Assert.False(ui.ScreenContainer.ActiveSelf);

        // Closing one from the middle must not bring another into sight or disturb the rest: the
        // topmost stays one order above the panel, 3 over 2.
        Dialogs.CloseModal(Modal.Challenges);
        Assert.Equal([Modal.Collection, Modal.TrophyCabinet], Dialogs.ActiveModals);
        Assert.Equal((2, 3), (ui.ModalPanel.Order, ((Widget)Dialogs.GetActiveModal(Modal.TrophyCabinet)!).Order));

        GoBack();
        Assert.Equal(["CollectionModal"], Seen());
        GoBack();
        Assert.Equal(0, Dialogs.ModalCount);
        Assert.True(ui.ScreenContainer.ActiveSelf && ui.TopBar.ActiveSelf);
        Assert.Equal(Screen.Landing, UIController.CurrentScreen);
    }

    [Fact]
    public void What_the_game_says_of_its_connection_lies_above_and_hides_nothing()
    {
        // The test alone says when the connection goes and comes.
        ZavoController.Instance.InternetHandler.StopAllRoutines();
        Dialogs.ShowModal(Modal.Collection);
        ZavoController.Instance.Events.Emit(new InternetReconnectionModalOpts());
        Assert.Equal(["CollectionModal", "ReconnectionModal"], Seen());
        ZavoController.Instance.Events.Emit(new InternetConnectionFound());
        Assert.Equal(["CollectionModal"], Seen());

        ZavoController.Instance.Events.Emit(new InternetReconnectionModalOpts());
        // No InternetConnectionFound comes this time, so after these frames the message gives way
        // to the offer to try again.
        Step(frames: 45, seconds: 0.1f);
        Assert.Equal(["CollectionModal", "ConnectionErrorModal"], Seen());
    }

    [Fact]
    public void A_dialog_that_cannot_be_made_changes_nothing()
    {
        Dialogs.ShowModal(Modal.Collection);
        // A bare widget has no dialog behaviour, so ShowModal throws. It must do so before the
        // open dialog is hidden or the new one is listed.
        Resources.Register<SceneObject>("Modals/SpeedUpModal", static () => new Widget());
        Assert.Throws<InvalidOperationException>(() => Dialogs.ShowModal(Modal.SpeedUp));
        Assert.Equal([Modal.Collection], Dialogs.ActiveModals);
        Assert.Equal(["CollectionModal"], Seen());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_dialog_that_closes_or_fails_while_it_is_filled_leaves_the_page_in_sight(bool fails)
    {
        // The dialog ends inside InitModal, while ShowModal is still at work. Either way it must
        // not stay in the count or keep the page hidden; an exception still reaches the caller.
        Resources.Register<SceneObject>("Modals/SpeedUpModal", () =>
        {
            var page = new Widget();
            page.Add(new ShortLived(fails) { ModalID = Modal.SpeedUp });
            return page;
        });
        Exception? thrown = Record.Exception(() => Dialogs.ShowModal(Modal.SpeedUp, new ConnectionErrorModalOpts()));
        Assert.Equal((fails, 0, true), (thrown != null, Dialogs.ModalCount, ui.ScreenContainer.ActiveSelf));
    }

    [Fact]
    public void A_callback_runs_for_one_closing()
    {
        int closed = 0;
        Dialogs.ShowModal(Modal.Collection, () => closed++);
        Dialogs.CloseModal();
        // The same dialog opens again without a callback. If the old one were kept, closed would
        // reach 2.
        Dialogs.ShowModal(Modal.Collection);
        Dialogs.CloseModal();
        Assert.Equal(1, closed);
    }

    [Fact]
    public void A_question_closes_itself_and_no_other_of_its_kind()
    {
        List<string> done = [];
        // Both questions have the same ModalID, so closing by that id could hit the wrong one.
        // Each press must end the topmost and leave the other with its own text.
        var first = new Question("first question") { OnConfirm = () => done.Add("first") };
        var second = new Question("second question") { OnConfirm = () => done.Add("second") };
        Dialogs.ShowModal(first.ModalID, first);
        Dialogs.ShowModal(second.ModalID, second);
        Press("ConfirmButton");
        Assert.Equal(["second"], done);
        Assert.Equal("first question", Top().Find<Text>("Modal_Template/TopPanel/Text")!.Value);
        Press("ConfirmButton");
        Assert.Equal(["second", "first"], done);
        Assert.Equal(0, Dialogs.ModalCount);

        static void Press(string button) => Top().Find<Button>("Modal_Template/Buttons/" + button)!.Press();
    }

    [Fact]
    public void Each_button_of_a_choice_has_its_own_action()
    {
        List<string> done = [];
        var choice = new Question
        {
            confirmSecondButtonEnabled = true, cancelButtonEnabled = true, OnConfirm = () => done.Add("sell"),
            OnSecondaryAction = () => done.Add("exchange"), OnCancel = () => done.Add("leave"),
        };
        // With the second button enabled, the actions are not where their names suggest:
        // ConfirmButton2 runs OnConfirm and ConfirmButton runs OnSecondaryAction.
        foreach ((string button, string action) in ((string, string)[])
                 [("ConfirmButton2", "sell"), ("ConfirmButton", "exchange"), ("Cancel", "leave")])
        {
            done.Clear();
            Dialogs.ShowModal(choice.ModalID, choice);
            Button pressed = Top().Find<Button>("Modal_Template/Buttons/" + button)!;
            Assert.True(pressed.IsActive);
            pressed.Press();
            Assert.Equal([action], done);
            // The same options are shown again in the next round, so nothing may stay open.
            Dialogs.CloseAllModal();
        }
    }

    [Fact]
    public void A_press_beside_a_dialog_closes_it()
    {
        Dialogs.ShowModal(Modal.Collection);
        Step(seconds: 1);
        var frame = (Widget)Top().Find("Modal_Template")!;
        // Position is the corner with the smallest coordinates: adding lands inside the frame,
        // subtracting 8 lands just outside it.
        PressAt(frame.AreaOnCanvas.Position + new Vector2(60, 8));
        Assert.Equal(1, Dialogs.ModalCount);
        PressAt(frame.AreaOnCanvas.Position - new Vector2(8, 8));
        Assert.Equal(0, Dialogs.ModalCount);

        void PressAt(Vector2 place)
        {
            // Places are measured on the canvas but input arrives in pixels. Down and up each get
            // a frame of their own, as a real press would.
            Input.Feed(new InputEvent(InputKind.PointerDown, InterfaceHost.ToPixels(place)));
            Step(frames: 1);
            Input.Feed(new InputEvent(InputKind.PointerUp, InterfaceHost.ToPixels(place)));
            Step(frames: 1);
        }
    }

    [Fact]
    public async Task Each_wait_removes_its_own_sign()
    {
        var slow = new TaskCompletionSource();
        Dialogs.ShowSpinnerModalForTask(slow.Task);
        // This wait is over at once. Its end must take away its own sign and leave that of the
        // slow task, so one remains.
        Dialogs.ShowSpinnerModalForTask(Task.CompletedTask);
        Step(frames: 2);
        Assert.Single(Scenes.FindAll<LoadSpinnerModal>());
        slow.SetResult();
        await slow.Task;
        Step(frames: 2);
        Assert.Empty(Scenes.FindAll<LoadSpinnerModal>());
    }

    [Fact]
    public void No_key_reaches_what_lies_under_a_wait()
    {
        int presses = 0;
        Dialogs.ShowModal(Modal.Collection);
        Button button = ((Widget)Top()).AddChild(new Button("Claim", clicked: () => presses++));
        Step(seconds: 1);
        InterfaceHost.SetFocus(button);
        var reply = new TaskCompletionSource();
        Dialogs.ShowSpinnerModalForTask(reply.Task);
        // Enter would press the focused button, Tab would move the focus and going back would
        // close the dialog; during the wait none of them may work. ModalCount stays 1, as the wait
        // itself is not counted.
        Press(Key.Enter);
        Press(Key.Tab);
        Press(Key.Enter);
        GoBack();
        Assert.Equal((0, 1), (presses, Dialogs.ModalCount));

        reply.SetResult();
        Step();
        // Focus has returned to the button without a new SetFocus, so Enter now counts.
        Press(Key.Enter);
        GoBack();
        Assert.Equal((1, 0), (presses, Dialogs.ModalCount));
    }

    [Fact]
    public void After_a_wait_keys_go_on_where_they_were_sent_if_what_they_pressed_is_done()
    {
        Dialogs.ShowModal(Modal.Collection);
        Button taken = ((Widget)Top()).AddChild(new Button("Claimed")), next = ((Widget)Top()).AddChild(new Button("Claim"));
        Step(seconds: 1);
        Press(Key.Tab);
        InterfaceHost.SetFocus(taken);
        var reply = new TaskCompletionSource();
        Dialogs.ShowSpinnerModalForTask(reply.Task);
        Step();
        taken.Interactable = false;
        // Said during the wait, this names where focus goes when the wait ends. The button that
        // had it can no longer be used, so focus must not return there.
        InterfaceHost.GoOnAt(next);
        reply.SetResult();
        Step(frames: 3, seconds: 1);
        Assert.Equal(next, InterfaceHost.Focused);
    }

    /// <summary>
    /// Later children lie above earlier ones, so the last child is the topmost dialog.
    /// </summary>
    private static SceneObject Top() => UIController.Instance.ModalPanel.Children[^1];

    /// <summary>
    /// Names run from the lowest dialog to the topmost, in the order of the panel's children.
    /// </summary>
    private string[] Seen() =>
        [.. ui.ModalPanel.Children.Where(static modal => modal.ActiveSelf).Select(static modal => modal.Name)];

    /// <summary>
    /// The title lands in the first text component, which the tests read back to tell two questions
    /// apart.
    /// </summary>
    private sealed class Question(string title = "") : GenericModalOpts
    {
        protected override void InitModalData() => TextComponents[0].Value = title;
    }

    /// <summary>
    /// Ends while it is being filled, by an exception or by closing itself, depending on fails.
    /// </summary>
    private sealed class ShortLived(bool fails) : BaseModalUI
    {
        public override void InitModal(BaseModalEvent opts)
        {
            if (fails)
                throw new InvalidDataException("no price");
            CloseModal();
        }
    }
}
