using Platform;
using Zavo;
using static Zavo.ZavoConstants;

public class StaticDataTests : OwnedClub
{
    public StaticDataTests()
    {
        Content.GameData.Register();
        StaticData.DataLoaded = false;
    }

    [Fact]
    public void The_files_of_the_game_load_whole()
    {
        Load();
        Assert.True(StaticData.DataLoaded);
        Assert.Equal(Enumerable.Range(1, 10), StaticData.TrainingFeatureUnlocks!.Keys);
        Assert.Equal([[], [1], [], [2]],
            Enumerable.Range(0, 4).Select(level => level == 0 ? [] : StaticData.GetExchangeReward(level)));
        Assert.All(StaticData.Countries.Keys, id => Assert.DoesNotContain("UNKNOWN", StaticData.GetNationality(id)));
        Assert.Equal("UNKNOWN 9999", StaticData.GetNationality(9999));
        Assert.All(AvailableLangs, language => Assert.Contains(language.CountryID, StaticData.Countries.Keys));
        Assert.Empty(logged);
    }

    [Fact]
    public void A_missing_file_fails_the_load_and_the_next_try_starts_again()
    {
        Resources.Register("TrainingFacilityLevelsJSON", static () => "[");
        BeMainThread();
        Task failed = StaticData.PopulateStaticData();
        Step(20);
        Assert.True(failed.IsFaulted);
        Content.GameData.Register();
        Load();
        Assert.True(StaticData.DataLoaded);
    }

    /// <summary>For every language there is a coarse word, and none of them is in an honest name.</summary>
    [Fact]
    public void Coarse_names_are_refused_and_honest_ones_are_not()
    {
        string[] honest =
        [
            "Scunthorpe United", "Arsenal Reserves", "Penistone Church", "Real Essex Classics", "Nazilli Spor", "Internazionale",
            "Semporna City", "Pornichet", "Slutsk", "Shitamachi", "Yamashita", "Bastardo", "Bitche", "Merdeka", "Computadores",
            "Cono Sur", "Adamcık Spor",
        ];
        string[] coarse =
        [
            "cunt", "Arschloch 04", "Puta Madre", "Merde FC", "Stronzo", "Merda FC", "Caralho", "Orospu Spor", "Kontol FC",
            "Pukimak", "ทีมควย",
            "FC Nazis", "Neonazi", "Nazi88", "Shit-FC", "SHITHEAD FC", "Bitches", "Sluts", "Bastards", "Pornstar FC", "Pornos",
            "NaziCity", "FCNazi", "Dogshit",
        ];
        Load();
        Assert.Equal(coarse, honest.Concat(coarse).Where(static name =>
            !Validator.CheckBannedWordFromInputField(new TextField(), "zavo-club-name", name)));
    }

    [Fact]
    public void Nothing_in_a_pack_is_promised_fully()
    {
        var pack = new PackContents { packData = [new() { [4] = 1 }, new() { [0] = 0.5f }, new() { [0] = 0.5f, [1] = 0.5f }] };
        Assert.Equal([4, 0, 1], StaticData.GetCardTypesInPack(pack));
        Assert.Equal([(4, 99f), (0, 75f), (1, 50f)],
            StaticData.GetCardPercentages(pack).Select(chance => (chance.Key, chance.Value)));
    }

    [Fact]
    public void Packs_are_found_by_type_tier_and_id()
    {
        StaticData.MetaDataPackData = new PackContainer { GoldPacks = [new() { SK = "Pack#SeasonPass#3" }] };
        Assert.NotNull(StaticData.GetPackDataFromFullPackID("Gold#SeasonPass#3"));
        Assert.Null(StaticData.GetPackDataFromFullPackID("gold#SeasonPass#3") ?? StaticData.GetPackDataFromFullPackID("Gold"));
    }

    [Theory]
    [InlineData("7.png", "https://photos.example/7.png")]
    [InlineData("https://elsewhere.example/7.png", "https://elsewhere.example/7.png")]
    [InlineData("file:///etc/passwd", "https://photos.example/file:///etc/passwd")]
    public void A_data_pack_names_players_and_their_photos(string image, string address)
    {
        Settings.Set("playerImageAddress", "https://photos.example/");
        StaticData.PlayerDataPackData[7] = new DataPackPlayerdata
        {
            ID = 7, Forename = "Eva", Surname = "Lind", ImageURL = "eva.png"
        };
        StaticData.PlayerDataPackDataActionImage[7] = image;
        PlayerData player = Know(7);
        Know(8);
        StaticData.ApplyNewDataToCurrentPlayers();
        Assert.Equal(("E. Lind", "eva.png", address), (player.ShortName, player.PhotoFileName, player.PhotoFileNameAction));
        Assert.Equal(["player data id not found in pack 8"], logged);
    }

    private void Load()
    {
        BeMainThread();
        Task load = StaticData.PopulateStaticData();
        WaitFor(() => load.IsCompleted);
        load.GetAwaiter().GetResult();
        // The banned words come in their own time.
        Step(5);
    }
}
