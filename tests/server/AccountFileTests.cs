/*
 * Tests how the server treats its SQLite account file: who may take up a stored guest, what
 * happens when nothing can be written, how a bad file is reported, and how large the file may
 * grow. Faults are made with raw SQL through Run, such as triggers that abort a write. Where a
 * test opens the server's own folder with a second server or store, it does so inside BeAwayWhile,
 * after which the server runs again. TroubleIn starts a fresh server on a folder and returns the
 * kind of trouble it reports.
 */
using System.Globalization;
using System.Net;
using Microsoft.Data.Sqlite;
using static Server.AccountFileException;

namespace Server.Tests;

public sealed class AccountFileTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test and each row of a theory, so no two
    /// share a folder or a clock.
    /// </summary>
    private readonly RunningServer server = new();

    private string DatabaseFile => Path.Combine(server.Folder, "brisvale.db");

    public void Dispose() => server.Dispose();

    [Fact]
    public void The_folders_own_guest_is_taken_up_again_and_no_visitor()
    {
        Assert.Null(server.Running.TakeUpOwnGuest());
        server.NewPlayer();
        // Others are founded both before and after him, so neither the first nor the last account
        // in the file would pass for him.
        Player own = server.NewPlayer();
        Assert.Null(server.Running.TakeUpOwnGuest());
        server.Running.KeepOwnGuest(own.User);
        server.NewPlayer();
        server.Restart();
        Assert.Equal(own.User, new Player(server.Address, server.Running.TakeUpOwnGuest()).User);
    }

    /// <summary>Each sign-in names him, also while nothing can be written.</summary>
    [Fact]
    public void The_folders_own_guest_is_written_down_once()
    {
        Player own = server.NewPlayer();
        server.Running.KeepOwnGuest(own.User);
        // From here an insert into secrets fails and is undone, so the second call has to get by
        // without a new row.
        Run("CREATE TRIGGER full AFTER INSERT ON secrets BEGIN SELECT RAISE(ABORT, 'no room'); END");
        server.Running.KeepOwnGuest(own.User);
        Run("DROP TRIGGER full");
    }

    /// <summary>Else a full disk would keep him from his club.</summary>
    [Fact]
    public void The_second_start_of_a_day_needs_no_room()
    {
        Player own = server.NewPlayer();
        // Whatever the first start of a day writes has to be written before the triggers are in
        // place.
        own.Do("RetrieveUserData", key: "first start");
        Run("CREATE TRIGGER full BEFORE UPDATE ON accounts BEGIN SELECT RAISE(ABORT, 'no room'); END");
        Run("CREATE TRIGGER no_reply BEFORE INSERT ON replies BEGIN SELECT RAISE(ABORT, 'no room'); END");
        // The sign-in comes after the triggers too, so it also has to do without room.
        Player back = server.Return(own);
        // The keys differ from that of the first start, so neither request counts as a repeat of
        // it.
        foreach (string asked in (string[])["RetrieveUserData", "GetSpotlightPlayers"])
            Assert.True((bool)back.Do(asked, key: $"second start {asked}")["success"]!, asked);
    }

    /// <summary>He would else pass for the folder's own player, and lose his club to whoever plays there.</summary>
    [Fact]
    public void Nobody_takes_up_the_only_visitor_of_a_shared_folder()
    {
        string folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
        var shared = new GameServer(server.Clock) { IsShared = true };
        shared.Start(folder);
        var visitor = new Player(shared.Address);
        // The first server has to let go of the folder before the second one opens it.
        shared.Stop();

        var own = new GameServer(server.Clock);
        own.Start(folder);
        Assert.Null(own.TakeUpOwnGuest());
        // The account is still there: with his own login the visitor gets in as before.
        Assert.Equal(visitor.User, new Player(own.Address, visitor.Login).User);
        own.Stop();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_file_that_another_program_holds_is_named_before_the_player_gives_up() => server.BeAwayWhile(() =>
    {
        // Without pooling the file is really closed when the connection is disposed; a pooled
        // connection would keep it open.
        using var other = new SqliteConnection($"Data Source={DatabaseFile};Pooling=false");
        other.Open();
        // The transaction is never committed, so the lock holds until the connection is disposed
        // at the end of the test. The update changes no value.
        new SqliteCommand("BEGIN EXCLUSIVE; UPDATE accounts SET uid = uid", other).ExecuteNonQuery();
        var waited = System.Diagnostics.Stopwatch.StartNew();
        Assert.Equal(Trouble.InUse, TroubleIn(server.Folder));
        // The start may wait a while for the lock, but has to give up within 20 seconds.
        Assert.InRange(waited.Elapsed.TotalSeconds, 0, 20);
    });

    [Fact]
    public void A_count_of_footballers_that_cant_be_is_damage() => server.BeAwayWhile(() =>
    {
        Run("UPDATE footballers SET all_records = X'FFFFFF7F00000000'");
        Assert.Equal(Trouble.Damaged, TroubleIn(server.Folder));
        // Moves the damaged file out of the way, so that the server doesn't meet it when it runs
        // again.
        Store.SetAside(server.Folder);
    });

    [Fact]
    public void One_guest_cant_fill_the_disk()
    {
        Player guest = server.NewPlayer();
        // 120 stages of 90,000 characters are about 10.8 MB, each under a key of its own. The file
        // must stay below 4 MB, so they can't all be kept.
        object stage = new { stageNumber = 1, subStageNumber = 0, stageObject = $"\"{new string('x', 90_000)}\"" };
        for (int i = 0; i < 120; i++)
            guest.Do("UpdateGameStageClient", stage, key: $"{i}");
        Assert.Equal(HttpStatusCode.OK, guest.Status);
        Assert.InRange(new FileInfo(DatabaseFile).Length, 0, 4_000_000);

        HttpStatusCode[] founded = [.. Enumerable.Range(0, 110).Select(_ =>
        {
            guest.Send("SignIn", "{}");
            return guest.Status;
        })];
        // The last of 110 sign-ins from one address is refused, while the guest who already has an
        // account still gets in.
        Assert.Equal(HttpStatusCode.Conflict, founded[^1]);
        Assert.Equal(guest.User, server.Return(guest).User);
        server.Clock.Pass(TimeSpan.FromHours(1));
        server.NewPlayer();
    }

    [Fact]
    public void Newcomers_for_whom_there_was_no_room_may_come_back()
    {
        Player guest = server.NewPlayer();
        Run("CREATE TRIGGER full BEFORE INSERT ON accounts BEGIN SELECT RAISE(ABORT, 'no room'); END");
        // 110 is more than the 100 accounts that one home may found, so the last sign-in would be
        // refused if the failed ones counted.
        for (int i = 0; i < 110; i++)
            guest.Send("SignIn", "{}");
        Assert.NotEqual(HttpStatusCode.OK, guest.Status);
        Run("DROP TRIGGER full");
        guest.Send("SignIn", "{}");
        Assert.Equal(HttpStatusCode.OK, guest.Status);
    }

    /// <summary>
    /// N runs from 0 to 109. IPv6 addresses that differ only in the last group lie in the same /64
    /// and count as one home, so 100 of 110 get in. With another fourth group each is a home of its
    /// own. IPv4 addresses written as IPv6 share their first 64 bits, but must still be counted one
    /// by one.
    /// </summary>
    [Theory]
    [InlineData("2001:db8:1:2::N", 100)]
    [InlineData("2001:db8:1:N::7", 110)]
    [InlineData("::ffff:10.0.0.N", 110)]
    public void New_guests_are_counted_by_home(string address, int founded) => server.BeAwayWhile(() =>
    {
        using var store = new Store(server.Folder);
        var world = new World(store.Footballers, store.KeepFootballers);
        var signIn = new SignIn(
            world, store, new Calendar(world.Rules.Season, server.Clock), new Tokens(Tokens.NewSecret(), server.Clock));
        // Counts the calls that throw nothing.
        Assert.Equal(founded, Enumerable.Range(0, 110).Count(number => Record.Exception(
            () => signIn.Enter(new Fields([]), IPAddress.Parse(address.Replace("N", $"{number}")))) == null));
    });

    [Fact]
    public void A_damaged_file_is_named_and_can_be_set_aside() => server.BeAwayWhile(() =>
    {
        File.WriteAllText(DatabaseFile, new string('x', 9000));
        Assert.Equal(Trouble.Damaged, TroubleIn(server.Folder));
        // On a Persian system it is the 15th century.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("fa-IR");
        Store.SetAside(server.Folder);
        // Single also demands that nothing else is left in the folder, neither the old name nor a
        // side file of the database.
        string aside = Assert.Single(Directory.GetFiles(server.Folder));
        Assert.Equal(9000, new FileInfo(aside).Length);
        // The 20 begins a year of the Gregorian calendar, whatever the culture.
        Assert.Contains(".damaged-20", aside);
    });

    /// <summary>
    /// The path leads through a file, so no folder can be made there, whatever rights the user has.
    /// </summary>
    [Fact]
    public void A_folder_that_cant_be_made_is_named() =>
        Assert.Equal(Trouble.Unwritable, TroubleIn(Path.Combine(DatabaseFile, "inside")));

    [Fact]
    public void A_newer_file_is_left_as_it_is() => server.BeAwayWhile(() =>
    {
        Run($"PRAGMA user_version = {Store.Version + 1}");
        byte[] before = File.ReadAllBytes(DatabaseFile);
        Assert.Equal(Trouble.Newer, TroubleIn(server.Folder));
        // Comparing all bytes shows that the refused start wrote nothing, not even to the header.
        Assert.Equal(before, File.ReadAllBytes(DatabaseFile));
        // The server itself has to open the file again afterwards, so the version is put back.
        Run($"PRAGMA user_version = {Store.Version}");
    });

    [Fact]
    public void A_file_from_before_the_versions_keeps_its_ranking_and_one_spoilt_row_stops_nobody()
    {
        (Player sound, Player spoilt) = (server.NewPlayer(), server.NewPlayer());
        for (int match = 0; match < 5; match++)
            sound.PlayMatch(1, 0);
        // Without the scores table and with version 0 the ranking has to be built again from the
        // accounts. One of them is now a lone brace, since '{{' stands for a single one here, and
        // it must not stop the others.
        server.BeAwayWhile(() =>
            Run($"DROP TABLE scores; PRAGMA user_version = 0; UPDATE accounts SET account = '{{' WHERE uid = '{spoilt.User}'"));

        Assert.Contains(sound.User, server.Return(sound).Do("RetrieveUserData")["leaderboard"]!.ToString());
    }

    [Fact, Trait("Category", "Slow")]
    public void Ninety_days_of_play_leave_a_small_file()
    {
        Player player = server.NewPlayer();
        for (int day = 0; day < 90; day++)
        {
            server.Clock.Pass(TimeSpan.FromDays(1));
            // A token doesn't last a day, so he signs in anew.
            player = server.Return(player);
            for (int visit = 0; visit < 3; visit++)
            {
                // A new key each time makes each request a new one and not a repeat.
                player.Do("RetrieveUserData", key: $"{Guid.NewGuid()}");
                player.Do("GetSpotlightPlayers", key: $"{Guid.NewGuid()}");
                player.Do("PacksAPI", new { method = "GIVE_FREE_PACK" }, key: $"{Guid.NewGuid()}");
                player.PlayMatch(visit, 1);
                Assert.Equal(HttpStatusCode.OK, player.Status);
            }
        }
        // All files in the folder count, also those SQLite keeps beside the database.
        long size = Directory.GetFiles(server.Folder).Sum(file => new FileInfo(file).Length);
        Assert.InRange(size, 0, 5_000_000);
    }

    /// <summary>
    /// Throws accepts this exact type only, so another exception from the start fails the test.
    /// </summary>
    private static Trouble TroubleIn(string folder) =>
        Assert.Throws<AccountFileException>(() => new GameServer().Start(folder)).Kind;

    private void Run(string sql)
    {
        using var connection = new SqliteConnection($"Data Source={DatabaseFile};Pooling=false");
        connection.Open();
        new SqliteCommand(sql, connection).ExecuteNonQuery();
    }
}
