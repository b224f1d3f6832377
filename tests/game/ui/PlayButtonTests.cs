using Platform;
using Zavo;

public sealed class PlayButtonTests : MenusTest
{
    private readonly Button button = new("Play");

    [Fact]
    public void A_pack_won_in_the_division_is_opened_first()
    {
        Account.Packs["Gold#Division#1"] = 0;
        Show();
        Assert.Equal(Translation.GetText("play-match"), button.Text);
        button.SetActive(false);
        Account.Packs["Gold#Division#1"] = 1;
        button.SetActive(true);
        Assert.Equal(Translation.GetText("zavo-claim-div-pack"), button.Text);
    }

    [Fact]
    public void A_pack_without_room_stays_closed_and_says_why()
    {
        Account.Packs["Gold#Division#1"] = 1;
        for (int id = 1; id <= ZavoConstants.SquadCapMaxCap; id++)
            Own(id);
        Show();
        button.Clicked!();
        Assert.Equal(Translation.GetText("zavo-squad-full"), UIController.Instance.OverlayCanvas.Find<Text>("Toast/Text")!.Value);
        Assert.Equal(Translation.GetText("zavo-claim-div-pack"), button.Text);
    }

    [Fact]
    public void Now_and_then_something_is_asked_or_offered_before_a_match()
    {
        Hear<GameEnjoymentModalOpts>();
        Hear<ShopProductAdModalOpts>();
        Hear<RateAppModalOpts>();
        Show();
        // An offer after every second match, but one for each page; a question after the others, until it is answered.
        string[] expected = ["", "GameEnjoymentModalOpts", "ShopProductAdModalOpts", "RateAppModalOpts", "", ""];
        for (int played = 0; played < expected.Length; played++)
        {
            raised.Clear();
            Dialogs.CloseAllModal();
            ui.ChangeScreen(UIConstants.Screen.Landing);
            button.Clicked!();
            Assert.Equal(expected[played], string.Concat(raised.Select(static request => request.GetType().Name)));
            Assert.Equal(UIConstants.Screen.Tactics, UIController.CurrentScreen);
            Settings.Set(ZavoConstants.PlayerPrefsGameEnjoyment,
                played == 1 ? 1 : Settings.GetInt(ZavoConstants.PlayerPrefsGameEnjoyment));
            Settings.Set(ZavoConstants.PlayerPrefsRateApp, played == 3 ? 1 : 0);
            if (played == 4)
                Settings.Set(ZavoConstants.PlayerPrefsGameEnjoyment, 2);
            ZavoController.Instance.MatchPlayed();
        }
    }

    private void Show()
    {
        Scenes.Persistent.Add(button).Add(new PlayButtonScript());
        Step();
    }
}
