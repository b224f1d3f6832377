namespace Server.Tests;

/// <summary>A server on a folder and with a clock of its own.</summary>
public sealed class RunningServer : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
    private GameServer _server;

    public RunningServer() => _server = Start();

    public Clock Clock { get; } = new();

    public string Address => _server.Address;

    public Player NewPlayer() => new(_server.Address);

    public Player Return(Player player) => new(_server.Address, player.Login);

    public void Restart()
    {
        _server.Stop();
        _server = Start();
    }

    public void Dispose()
    {
        _server.Stop();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>For as long as something else happens, nobody answers; then the server is back at its address.</summary>
    public void BeAwayWhile(Action action)
    {
        int port = new Uri(Address).Port;
        _server.Stop();
        action();
        _server = Start(port);
    }

    private GameServer Start(int port = 0)
    {
        var server = new GameServer(Clock);
        server.Start(_folder, port);
        return server;
    }
}
