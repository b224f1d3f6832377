using System.Diagnostics;
using ME;
using Platform;
using Server;
using VelderSpace;
using Zavo;

namespace Desktop;

/// <summary>
/// What one match costs its host. It is played faster than for people, and its breaks are left out; neither changes the work.
/// </summary>
internal static class HostBench
{
    private const int Speed = 2;
    private const float FrameSeconds = 1 / 60f;

    public static void Run()
    {
        string folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
        var server = new GameServer();
        server.Start(folder);
        server.WriteHostFile(folder);
        TextWriter console = Console.Out;
        Console.SetOut(TextWriter.Null);
        try
        {
            MainThread.Install();
            HostCommand.Prepare(Options.Read(["host", "--data", folder], out _)!);
            HostSettings.Current = HostSettings.Current with { Port = 0 };
            var place = new SceneObject("Host");
            Scenes.Persistent.Add(place);
            place.Add(new FleetServerConnect { isLocal = true });
            var host = place.Add<ServerSide>();
            host.speedLevel = Speed;
            Task<FinishedRequest> guest = AjaxRequest.Ask("SignIn", []);
            Wait(() => guest.IsCompleted);

            using var process = Process.GetCurrentProcess();
            TimeSpan before = process.TotalProcessorTime;
            host.RunMatchWithFakeUser((string)guest.Result.Reply!["uid"]!);
            Wait(() =>
            {
                host.UnpauseEngine();
                return host.IsOver;
            });
            process.Refresh();
            double seconds = (process.TotalProcessorTime - before).TotalSeconds;
            console.WriteLine($"host of a match          {seconds,7:0.0} s of a processor for one of {host.MatchTime:0} s, "
                + $"{process.WorkingSet64 >> 20} MB of memory with the game server");
        }
        finally
        {
            Console.SetOut(console);
            QuonNetworkManager.instance?.StopServer();
            GameLoop.Reset();
            server.Stop();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void Wait(Func<bool> condition)
    {
        while (!condition())
        {
            GameLoop.Step(FrameSeconds);
            Thread.Sleep(TimeSpan.FromSeconds(FrameSeconds));
        }
    }
}
