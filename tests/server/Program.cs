namespace Server.Tests;

/// <summary>Runs a server on the given folder until the process is ended.</summary>
public static class Program
{
    public static void Main(string[] args)
    {
        var server = new GameServer(new Clock());
        server.Start(args[0]);
        Console.WriteLine(server.Address);
        Thread.Sleep(Timeout.Infinite);
    }
}
