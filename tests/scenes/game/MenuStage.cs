using System.Reflection;
using Newtonsoft.Json;
using Platform;
using Zavo;
using static Zavo.CardConstants;

namespace Desktop;

/// <summary>The menus' frame and an invented club, for scenes that show one part without a server.</summary>
internal static class MenuStage
{
    private static readonly (string Forename, string Surname, int Position, int Country)[] people =
    [
        ("Ada", "Okafor", 4096, 171), ("Nils", "Lindqvist", 128, 206), ("Luca", "Moretti", 1, 104), ("Sora", "Hayashi", 8, 109),
        ("Owen", "Prosser", 4, 238), ("Rafael", "Monteiro", 1024, 28), ("Kofi", "Mensah", 64, 79), ("Jan", "de Wit", 512, 166),
    ];

    public static UIController Build(Scene scene)
    {
        ResetGame();
        GameStart.RegisterContent();
        GameObjects.Make();
        // Else the server of another scene may answer, at any moment.
        ZavoController.Instance.InternetHandler.Echo = static () => Task.FromResult(10);
        StaticData.GetCountryData();
        StaticData.ExchangeFeatureUnlocks = JsonConvert.DeserializeObject<Dictionary<int, ExchangeFeatureUnlock>>(
            Resources.Load<string>("ExchangeFeatureUnlockJSON")!);
        ZavoMetaData.MetaData = new MetaDataContainer
        {
            CardCashValues = new CardCashValues { Silver = 500, Green = 1_000, Blue = 2_000, Purple = 5_000, Gold = 12_000 },
            DivisionData = new DivisionDataContainer(),
        };
        (ZavoController.Zavoaccount.Club.Name, ZavoController.Zavoaccount.Club.Kit.HomePrimaryColour) = ("Harrow Vale", "B3202C");
        return UIController.AddTo(scene);
    }

    /// <summary>The language stays, for it was chosen for the scene.</summary>
    public static void ResetGame()
    {
        string language = Settings.GetText(Constants.PREF_LANG);
        GameStatics.Reset();
        Settings.Set(Constants.PREF_LANG, language);
        // Its user has seen every page's tutorial, and has said how he likes the game.
        Settings.Set(TutorialController.HistorySetting, 1);
        foreach (Tutorial tutorial in new TutorialController().Catalogue)
            Settings.Set(tutorial.ShownKey, 1);
        Settings.Set(ZavoConstants.PlayerPrefsGameEnjoyment, GameEnjoymentModal.DoesNotEnjoy);
    }

    /// <summary>A player of a type, known to the game and owned by the club.</summary>
    public static Player MakePlayer(int number, PlayerCardType type)
    {
        (string forename, string surname, int position, int country) = people[number % people.Length];
        var data = new PlayerData
        {
            PlayerID = 9_000 + number, PlayerDataID = 9_000 + number, Forename = forename, Surname = surname, Position = position,
            CountryDataID = country, CardType = (int)type,
            Rating = type < PlayerCardType.Gold ? 76 + 5 * (int)type : 88 + number % 11,
            SkinColour = number * 5 % 6 + 1, HairColour = number * 3 % 8 + 1, HairStyle = number * 7 % 12 + 1,
            FacialHair = number % 6 + 1,
            MainAbility = number % 28 + 1,
        };
        foreach ((int i, FieldInfo skill) in typeof(PlayerAttributes).GetFields().Index())
            skill.SetValue(data.PlayerAttributes, 62f + (number * 7 + i * 11) % 34);
        StaticData.PlayerDataDict[data.PlayerID] = data;
        return ZavoController.Zavoaccount.Players[data.PlayerID] = new Player(data) { Duration = 7 };
    }
}
