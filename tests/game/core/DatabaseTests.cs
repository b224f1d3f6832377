using Platform;

namespace Zavo.Tests;

public sealed class DatabaseTests : OwnedClub
{
    public DatabaseTests() => Application.DataFolder = Directory.CreateTempSubdirectory("brisvale-").FullName;

    public override void Dispose()
    {
        Directory.Delete(Application.DataFolder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void What_was_stored_in_the_built_in_database_comes_back()
    {
        PlayerData known = Know(1);
        (known.Surname, known.LeagueCountryID) = ("O'Hara; DROP TABLE PlayerDataSQL", "eng");
        DatabaseInterface.InsertAllPlayers();
        DatabaseInterface.InsertAllPlayers();

        PlayerData read = Assert.Single(DatabaseInterface.GetPlayersData([known.PlayerID, -7]));
        Assert.Equal((known.Surname, "eng", known.AdjustedRating), (read.Surname, read.LeagueCountryID, read.Rating));
        Assert.Equal(known.GetPlayerCardAttributes(), read.GetPlayerCardAttributes());

        Assert.False(DatabaseInterface.GetClub());
        ZavoController.Zavoaccount.ZavoCash = 4321;
        DatabaseInterface.InsertNewAccount();
        ZavoController.Zavoaccount.ZavoCash = 0;
        Assert.True(DatabaseInterface.GetClub());
        Assert.Equal(4321, ZavoController.Zavoaccount.ZavoCash);
    }
}
