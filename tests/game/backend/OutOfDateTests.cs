using System.Net.Http.Headers;
using System.Text;
using Platform;

namespace Zavo.Tests;

/// <summary>What is bought on a page that doesn't know what the server has done meanwhile.</summary>
public sealed class OutOfDateTests : PlayingTest
{
    private const int Cash = (int)ZavoController.PurchaseTypeZavo.FreeCurrency;

    private int fetches;

    public OutOfDateTests()
    {
        SignInController.Instance.OnBeginLoadOfOtherUser = () => fetches++;
        WaitFor(static () => ZavoController.Instance.InternetHandler.pingSentResult);
        UIController.Instance.ChangeScreen(UIConstants.Screen.Pack);
    }

    [Fact]
    public void A_purchase_whose_answer_is_lost_is_paid_once()
    {
        (long cash, int cards) = (Account.ZavoCash, Account.Players.Count);
        using (var line = new Answerer { Answer = LoseAnswer })
        {
            string direct = AjaxRequest.ServerAddress;
            AjaxRequest.ServerAddress = line.Address;
            Do(PressPack());
            // With the line still cut, home would know no more.
            Do(PressPack());
            int frames = 0;
            WaitFor(() => frames++ == 5);
            Assert.Equal(UIConstants.Screen.Pack, UIController.CurrentScreen);
            AjaxRequest.ServerAddress = direct;
        }
        Assert.Equal((cash, 0), (Account.ZavoCash, fetches));
        // Nobody has heard of this either.
        Account.Club.Name = Account.Stadium.Name = "Harrow Vale";
        int[] lineUp = Account.Tactics.lineUp;
        (lineUp[1], lineUp[2]) = (lineUp[2], lineUp[1]);

        Do(PressPack());
        WaitFor(() => fetches == 1);
        Assert.Equal(UIConstants.Screen.Landing, UIController.CurrentScreen);
        Assert.Equal("answer-was-lost", CustomerDataController.Instance.ReasonOfFetch);
        BeginAnew();
        Assert.Equal(cash - 4_000, Account.ZavoCash);
        Assert.True(Account.Players.Count > cards);
        Assert.Equal(lineUp, Account.Tactics.lineUp);
    }

    [Fact]
    public void Who_gets_a_seasons_reward_without_an_answer_is_told_that_one_was_lost()
    {
        server.Change(static account =>
        {
            account.EndOfSeason = new() { PackAchieved = "Bronze" };
            account.GameStage = new() { State = (long)GameStatePending.NewSeasonDraft };
        });
        BeginAnew();
        long cash = Account.ZavoCash;
        string direct = AjaxRequest.ServerAddress;
        using (var line = new Answerer { Answer = LoseAnswer })
        {
            AjaxRequest.ServerAddress = line.Address;
            Do(new OpenEOSRewardPack());
            AjaxRequest.ServerAddress = direct;
        }
        Assert.Equal(0, fetches);

        Do(new OpenEOSRewardPack());
        WaitFor(() => fetches == 1);
        BeginAnew();
        Assert.Equal(cash + 5_000, Account.ZavoCash);
        Toast toast = Scenes.FindFirst<Toast>()!;
        toast.HideToast();
        ZavoController.Instance.LoadFirstScreen();
        WaitFor(static () => UIController.CurrentScreen == UIConstants.Screen.EndOfSeasonOverview);
        ResourceController.CompleteFlowStep();
        WaitFor(() => toast.toastShowing);
        Assert.Equal(Translation.GetText("answer-was-lost"),
            UIController.Instance.OverlayCanvas.Find<Text>("Toast/Text")!.Value);
    }

    [Fact]
    public void After_midnight_nothing_is_bought_before_the_new_day_is_there()
    {
        long cash = Account.ZavoCash;
        server.Clock.Pass(TimeSpan.FromDays(1));
        // Any answer tells the server's time.
        Do(new GetSpecificPlayerData([], null));
        Do(PressPack());
        WaitFor(() => fetches == 1);
        Assert.Equal(UIConstants.Screen.Landing, UIController.CurrentScreen);
        BeginAnew();
        Assert.Equal(cash, Account.ZavoCash);
    }

    [Fact]
    public void After_midnight_only_what_the_shop_has_fetched_anew_is_sold()
    {
        server.Clock.Pass(TimeSpan.FromDays(1));
        Do(new GetUpdatedShopProducts());
        Do(new GetShopMetaData());
        Product plate = ZavoController.Instance.ShopLoader.Controller.GetAvailableProductsByName("Cosmetics")
            .First(static product => product.Type == "Nameplate" && product.GetCostByType(Cash) > 0);
        long left = Account.ZavoCash - plate.GetCostByType(Cash);
        Do(new BuyCosmetic(plate, Cash, static () => { }));
        Assert.Equal((left, UIConstants.Screen.Pack), (Account.ZavoCash, UIController.CurrentScreen));

        Do(PressPack());
        WaitFor(() => fetches == 1);
        Assert.Equal(left, Account.ZavoCash);
    }

    [Fact]
    public void Who_hands_in_cards_for_a_challenge_that_has_ended_is_told_so_at_home_only()
    {
        BeMainThread();
        PlayerExchangeScreen.Open(new PlayerExchangeRequirementsInfo
        {
            challengeType = PlayerExchangeChallengeType.Specific, NumberOfPlayersRequired = 0,
            ChallengeData = StaticData.PlayerExchangeChallengeData![0],
        });
        server.Clock.Pass(TimeSpan.FromDays(7));
        Do(new GetSpecificPlayerData([], null));
        WaitFor(static () => Scenes.Find("SubmitButton") is { IsActive: true });
        ((Button)Scenes.Find("SubmitButton")!).Press();
        Assert.False(Scenes.FindFirst<Toast>()!.toastShowing);
        WaitFor(static () => UIController.CurrentScreen == UIConstants.Screen.Landing);
        Assert.True(InterfaceHost.IsSettling);
        WaitFor(() => fetches == 1);
        Assert.Equal("zavo-challenge-unavailable", CustomerDataController.Instance.ReasonOfFetch);
    }

    private void BeginAnew()
    {
        // The home page would ask the server while nobody is signed in.
        UIController.Instance.DisableCurrentScreen(alterScreenGroup: true);
        Restart();
    }

    private static BuyPack PressPack() =>
        new(1, Cash, static _ => { }) { Price = 4_000 };

    /// <summary>The server does what it is asked for, but nobody hears of it.</summary>
    private (int Status, string Body)? LoseAnswer(Answerer.Request request)
    {
        using var http = new HttpClient();
        using var order = new HttpRequestMessage(HttpMethod.Post, server.Address + request.Path)
        {
            Content = new StringContent(request.Text, Encoding.UTF8, new MediaTypeHeaderValue("application/json")),
        };
        order.Headers.Add("Idempotency-Key", request.Headers["Idempotency-Key"]);
        http.Send(order).EnsureSuccessStatusCode();
        return null;
    }
}
