using Platform;
using Zavo;

namespace Desktop;

/// <summary>The settings' music and news, the rights to one's data, help, and the question how one likes the game.</summary>
public sealed class PrivacyScene : ClubScene
{
    public PrivacyScene()
    {
        Step("find a mark on the news", static driver =>
        {
            Press(driver, "SettingsButton");
            driver.Expect(In(driver, "NewsFeed", "Image").IsActive, "there are some");
        });
        Step("switch the music off and on", static driver =>
        {
            SoundSource music = AudioController.Instance.Get<SoundSource>()!;
            OpenRow(driver, 0);
            driver.Expect(!music.IsPlaying, "it stops at once");
            OpenRow(driver, 0);
            driver.Expect(music.IsPlaying, "it is back");
        });
        Step("read them", static driver =>
        {
            Press(driver, "NewsFeed");
            driver.Expect(In(driver, "NewsFeed", "Image").IsActive, "they are news until they have been shown at home");
        });
        Step("change one's mind about adverts of one's own", static driver =>
        {
            Press(driver, "Data");
            bool before = Club.AcceptTargetedAds;
            OpenRow(driver, 0);
            driver.Expect(Club.AcceptTargetedAds != before, "the other choice holds");
        });
        Step("ask for a copy of the data, with a wrong address", static driver =>
        {
            OpenRow(driver, 1);
            Submit(driver, "ada@example.org.");
            WaitForToast(driver, "zavo-datarequest-email-invalid");
        });
        Step("give a good one", static driver =>
        {
            Submit(driver, "ada@example.org");
            WaitFor(driver, () => Club.HasUserRequestedData);
            string copy = File.ReadAllText(Directory.GetFiles(Path.Combine(Folder, "my-data")).Single());
            driver.Expect(copy.Contains("Harbour Town"), "the copy is a file");
        });
        Step("withdraw the consent while the server fails, and then again", static driver =>
        {
            Press(driver, "CloseButton");
            OpenRow(driver, 2);
            driver.Wait(2);
            FailAt("GdprAPI");
            driver.Press("SubmitButton");
            WaitForToast(driver, "qev-something-went-wrong");
            driver.Expect(Club.UserTrackingConsentRemovedDate == 0, "a failure changes nothing");
            FailAt();
            Press(driver, "SubmitButton");
            WaitFor(driver, () => Club.UserTrackingConsentRemovedDate == 1);
        });
        Step("think of deleting the account", static driver =>
        {
            Press(driver, "CloseButton");
            OpenRow(driver, 3);
            driver.Expect(!driver.Sees("SubmitButton"), "it must be meant");
            Press(driver, "ConfirmToggle");
        });
        Step("ask for it", static driver =>
        {
            Submit(driver, "ada@example.org");
            WaitFor(driver, () => Club.HasUserRequestedDeletion);
        });
        Step("take it back, and look for help", static driver =>
        {
            Press(driver, "SubmitButton");
            WaitFor(driver, () => !Club.HasUserRequestedDeletion);
            Press(driver, "CloseButton", "GetHelp");
        });
        Step("read the help centre", static driver => Press(driver, "FAQButton"));
        Step("ask the support what it knows, and what it doesn't", static driver =>
        {
            Press(driver, "ClosePage");
            string before = Application.DataFolder;
            Application.DataFolder = Folder;
            AskSupport(driver, Translation.GetText("help-money"));
            driver.Expect(
                driver.Read("Topic") == Translation.GetText("help-money")
                    && driver.Sees(Translation.GetText("help-money-answer")),
                "it says what it answers");
            AskSupport(driver, "Ptarmigan");
            string noted = File.ReadAllText(Path.Combine(Folder, LeaveFeedbackModal.FileName));
            // What is typed keeps no unseen breaks.
            driver.Expect(
                noted.Contains(Translation.GetText("help-money").Replace("\u200B", "")) && noted.Contains("Ptarmigan"),
                "both are noted");
            Application.DataFolder = before;
        });
        Step("be asked how one likes the game", static driver =>
        {
            Press(driver, "CloseSupport", "CloseButton");
            Settings.Delete(ZavoConstants.PlayerPrefsGameEnjoyment);
            Ask(driver);
        });
        Step("like it, and be asked for a rating the next time", static driver =>
        {
            Press(driver, "YesButton");
            Ask(driver);
            driver.Expect(driver.Sees("RateAppModal"), "it is asked for");
        });
        Step("rate it, where there is no store to do so", static driver =>
        {
            Press(driver, "RateButton");
            WaitForToast(driver, "qev-rating-not-available");
            Ask(driver);
            driver.Expect(!driver.Sees("RateAppModal"), "it is not asked for again");
        });
        Step("put the rating off", static driver =>
        {
            Settings.Delete(ZavoConstants.PlayerPrefsRateApp);
            Ask(driver);
            Press(driver, "RemindButton");
            Ask(driver);
            driver.Expect(driver.Sees("RateAppModal"), "it is asked for again");
        });
        Step("not like it, and say too little", static driver =>
        {
            Press(driver, "RemindButton");
            Settings.Delete(ZavoConstants.PlayerPrefsGameEnjoyment);
            Ask(driver);
            Press(driver, "NoButton", "FeedbackField");
            driver.Type("Rainy");
            driver.Press("SubmitButton");
            WaitForToast(driver, "qev-enter-valid-feedback");
        });
        Step("say enough", static driver =>
        {
            string before = Application.DataFolder;
            Application.DataFolder = Folder;
            driver.Press("FeedbackField");
            driver.Type("!");
            Press(driver, "SubmitButton");
            Application.DataFolder = before;
            driver.Expect(File.ReadAllText(Path.Combine(Folder, LeaveFeedbackModal.FileName)).Contains("Rainy!"), "it is kept");
            Ask(driver);
            driver.Expect(ModalController.Instance.ModalCount == 0, "he is never asked again");
        });
    }

    protected override Server.Announcements Announced => Server.Announcements.None with
    {
        News =
        [
            .. Server.Announcements.Read().News.Select(
                static item => item with { Start = ServerTime.UtcDateTime, End = ServerTime.UtcDateTime.AddDays(9) }),
        ],
    };

    private static ZavoAccount Club => ZavoController.Zavoaccount;

    private static void OpenRow(Driver driver, int row)
    {
        driver.Press(((SettingsRow)driver.Find("OptionsPanel").Children[row]).RowButtons[0]);
        driver.Wait(0.6);
    }

    private static void AskSupport(Driver driver, string question)
    {
        if (!driver.Sees("SupportChat"))
            Press(driver, "SupportBotButton");
        driver.Press("SupportField");
        driver.Type(question);
        Press(driver, "SendButton");
    }

    private static void Submit(Driver driver, string address)
    {
        driver.Press("EmailField");
        driver.Type(address);
        Press(driver, "SubmitButton");
    }

    private static void Ask(Driver driver)
    {
        driver.Find("PlayMatchBtn").Get<PlayButtonScript>()!.SetRateAppFlow();
        driver.Wait(0.6);
    }
}
