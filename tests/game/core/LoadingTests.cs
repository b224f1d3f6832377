using Content;
using Platform;

namespace Zavo.Tests;

/// <summary>The game's data come from a server that has its bad days.</summary>
public sealed class LoadingTests : ServerTest
{
    public LoadingTests()
    {
        GameData.Register();
        MenuPictures.Register();
        GameScenes.Register();
        Templates.Register();
        GameObjects.Make();
        _ = new BackendServicesController("");
        UIController.AddTo(Scenes.Persistent);
        ZavoController.Zavoaccount = new ZavoAccount();
        UIController.CurrentScreen = UIConstants.Screen.None;
        server.Answer = static request => (200, AnswerTo(request.Path));
    }

    [Fact]
    public void A_switch_without_a_built_in_value_is_named_and_not_compared()
    {
        BackendServicesController.Instance.GetCurrentRemoteValuesForCompare();
        Assert.Equal(["IAPShowcase", "newMatchTutorial"], logged.Select(static line => line.Split(' ')[^1]));
        Assert.False(BackendServicesController.Instance.CompareOldRemoteValues());
    }

    [Fact]
    public void A_catalogue_that_fails_is_asked_for_again()
    {
        int bad = 2;
        server.Answer =
            request => request.Path.StartsWith("GetUpdatedPacks") && bad-- > 0 ? (500, "") : (200, AnswerTo(request.Path));
        Assert.True(Finish(ZavoController.Instance.LoadGameData), string.Join("\n", logged));
        Assert.Equal(3, Asked("GetUpdatedCosmetics"));
        Assert.Equal(1, Asked("GetUpdatedShopProducts"));
    }

    [Fact]
    public void A_banned_user_gets_no_further()
    {
        ZavoController.Zavoaccount.isBanned = true;
        Assert.True(Finish(ZavoController.Instance.LoadGameData));
        ZavoController.Instance.LoadFirstScreen();
        Assert.Equal(0, Asked("GetUpdatedPacks"));
        Assert.Equal(UIConstants.Screen.None, UIController.CurrentScreen);
    }

    private int Asked(string path)
    {
        lock (server.Requests)
            return server.Requests.Count(request => request.Path.StartsWith(path));
    }

    private static string AnswerTo(string path) => path.Split('?')[0] switch
    {
        "GetUpdatedCosmetics" => """{"success": true, "data": {"Kit": [], "Badge": [], "Nameplate": [], "CosmeticBundle": []}}""",
        "RetrievePlayerData" => """{"success": true, "playerResults": []}""",
        "GetSpotlightPlayers" =>
            """{"success": true, "data": {"SpotlightPlayer": [], "SpotlightRefreshTimer": 0, "SpotlightRefreshCount": 0}}""",
        _ => """{"success": true, "data": {}}""",
    };
}
