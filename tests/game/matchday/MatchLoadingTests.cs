using Assets.Character;
using ME;
using ME.Data;
using Platform;

namespace Zavo.Tests;

public sealed class MatchLoadingTests : MenusTest
{
    [Fact]
    public void Whoever_waits_for_a_match_is_given_a_tip()
    {
        MatchdayData.matchFixture = new MatchdayFixture();
        string[] tips = [.. StaticData.toolTipStrings.Select(Translation.GetText)];
        for (int match = 0; match < 2; match++)
        {
            MatchLoadingController screen = MatchLoadingScreen.Show();
            Step();
            Assert.Contains(((Text)((Widget)screen.Object).FindAnywhere("Tip")!).Value, tips);
            screen.HideLoadingScreen();
        }
    }

    [Fact]
    public void The_page_that_stays_for_all_matches_speaks_a_new_language()
    {
        BeMainThread();
        Assert.Equal(["vs", "gegen", "vs"], ((string[])["en_EN", "de_DE", "en_EN"]).Select(Versus));

        static string Versus(string language)
        {
            Settings.Set(Constants.PREF_LANG, language);
            Translation.LoadTranslationFromFile();
            var page = (Widget)MatchLoadingScreen.Show(new TeamData()).Object;
            return ((Text)((Widget)page.FindAnywhere("VS")!).FindAnywhere("teamname")!).Value;
        }
    }

    /// <summary>His host knows only the server's.</summary>
    [Fact]
    public void A_match_of_two_players_has_the_names_that_its_user_chose()
    {
        FixtureInformation.TeamData side = FixtureMaker.Make(1).Data.home;
        ME.Data.PlayerData man = side.players[7];
        StaticData.AddPlayerData(new PlayerData { PlayerID = man.id, Forename = "Jean", Surname = "Ferrault" });
        OnlineFixture.Complete(side, []);
        Assert.Equal(("Jean", "Ferrault", "Ferrault"), (man.foreName, man.surName, man.shortName));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_the_users_players_stand_on_a_ring(bool isHome)
    {
        Know(1);
        Content.Characters.Register();
        MatchTemplates.Register();
        Settings.Set("GraphicsSetting", (int)GraphicsQualitySettings.GraphicsQualitySetting.High);
        MatchStatics.Reset();
        _ = new MatchDayLoaderZavo();
        MatchdayData hub = MatchdayData.instance;
        hub.userUID = "user";
        hub.SetIsHomeTeam(isHome);
        Assert.Equal((isHome, !isHome), (IsRinged(TeamID.HOME), IsRinged(TeamID.AWAY)));

        bool IsRinged(TeamID side)
        {
            SceneObject marker = Scenes.Persistent.Add(Resources.Load<SceneObject>("GameObjects/Match/QevPlayerCircle")!);
            hub.GetPlayerCircleHandler.Execute(new DelegateStructs.PlayerCircleAssignment(marker, side, playerID: 1));
            return marker.GetInChildren<PlayerDetailsCircleController>()!.GetAnimatedRing().Children.Count > 1;
        }
    }
}
