using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Server.Tests;

/// <summary>A server on a folder and with a clock of its own.</summary>
public sealed class RunningServer : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
    private readonly Announcements announcements;
    private readonly bool hasDeveloper, isShared;
    private readonly Random chance = new(1);
    private GameServer running;

    public RunningServer() : this(Announcements.None) { }

    internal RunningServer(Announcements announcements, bool hasDeveloper = false, bool isShared = false)
    {
        this.announcements = announcements;
        (this.hasDeveloper, this.isShared) = (hasDeveloper, isShared);
        running = Start();
    }

    /// <summary>Under which others on the network would reach this machine; none if it is on no network.</summary>
    public static IPAddress? OwnAddress => NetworkInterface.GetAllNetworkInterfaces()
        .SelectMany(static card => card.GetIPProperties().UnicastAddresses).Select(static entry => entry.Address)
        .FirstOrDefault(static address => address.AddressFamily == AddressFamily.InterNetwork && !IPAddress.IsLoopback(address));

    public Clock Clock { get; } = new();

    public string Folder => folder;

    public GameServer Running => running;

    public string Address => running.Address;

    public Player NewPlayer() => new(running.Address);

    public Player Return(Player player) => new(running.Address, player.Login);

    /// <summary>Changes an account in the server's file, as weeks of play would have. Mostly there is only one.</summary>
    public void Change(Action<Account> change, string? user = null)
    {
        using var store = new Store(folder);
        user ??= store.Users().Single();
        (Account account, Ledger ledger) = store.Read(user)!.Value;
        change(account);
        store.Save(user, account, ledger);
    }

    public void Restart()
    {
        running.Stop();
        running = Start();
    }

    public void Dispose()
    {
        running.Stop();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>For as long as something else happens, nobody answers; then the server is back at its address.</summary>
    public void BeAwayWhile(Action action)
    {
        int port = new Uri(Address).Port;
        running.Stop();
        // Else a server of another program could take the port and answer in its place.
        using (var kept = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp))
        {
            kept.Bind(new IPEndPoint(IPAddress.Loopback, port));
            action();
        }
        running = Start(port);
    }

    private GameServer Start(int port = 0)
    {
        var server = new GameServer(Clock)
        {
            Announcements = announcements, HasDeveloper = hasDeveloper, IsShared = isShared, Chance = chance,
        };
        server.Start(folder, port);
        return server;
    }
}
