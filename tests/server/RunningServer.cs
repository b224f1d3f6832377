namespace Server.Tests;

/// <summary>A server on a folder of its own, for one test.</summary>
public sealed class RunningServer : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
    private GameServer _server;

    public RunningServer()
    {
        _server = new GameServer(Clock);
        _server.Start(_folder);
    }

    public Clock Clock { get; } = new();
    public string Address => _server.Address;

    public void Restart()
    {
        _server.Stop();
        _server = new GameServer(Clock);
        _server.Start(_folder);
    }

    public void Dispose()
    {
        _server.Stop();
        Directory.Delete(_folder, recursive: true);
    }
}
