using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Platform;
using VelderSpace;
using Zavo;

namespace Desktop;

/// <summary>"./play host": matches of two players, one after the other, without a window.</summary>
public static class HostCommand
{
    private const double FrameSeconds = 1.0 / 60;

    private static readonly TimeSpan timeForLastWords = TimeSpan.FromSeconds(1);

    private static volatile bool isStopped;

    public static int Run(Options options)
    {
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        TextWriter console = Console.Out, errors = Console.Error;
        MainThread.Install();
        while (!isStopped)
        {
            try
            {
                Prepare(options);
                Scenes.Persistent.Add(new SceneObject("Role")).Add(new ClientServer(ClientServer.Side.Server));
            }
            catch (InvalidDataException unusable)
            {
                Console.Error.WriteLine(unusable.Message);
                return 1;
            }
            PlayOneMatch();
            string? trouble = HostProcess.Trouble;
            Console.SetOut(console);
            Console.SetError(errors);
            if (trouble != null)
            {
                Console.Error.WriteLine(trouble);
                return 1;
            }
        }
        return 0;
    }

    internal static void Prepare(Options options)
    {
        GameLoop.Reset();
        GameStatics.Reset();
        HostProcess.Reset();
        Application.DataFolder = options.DataFolder;
        HostSettings read = HostSettings.Read(options.DataFolder);
        string server = options.Server ?? read.Server;
        HostSettings.Current = read with
        {
            Address = (options.Address ?? AddressTowards(server)).ToString(),
            Port = options.Port == 0 ? HostSettings.FirstPort : options.Port,
        };
        AjaxRequest.ServerAddress = server;
        Settings.Open(Path.Combine(options.DataFolder, "host-settings.json"));
        GameStart.RegisterContent();
        Scenes.Register(ClientServer.ServerScene, ClientServer.BuildServer);
        Scenes.Persistent.Add(new SceneObject("Clock")).Add<CustomerDataController>();
    }

    /// <summary>Players whom a server on the network sends here must not be sent to their own machines.</summary>
    private static IPAddress AddressTowards(string server)
    {
        // Whoever enters the address of a local host himself plays on this machine.
        if (ArgumentHelpers.HasArgFlag("IS_LOCAL") || !Uri.TryCreate(server, UriKind.Absolute, out Uri? address))
            return IPAddress.Loopback;
        try
        {
            // Nothing is sent; the system only chooses the way.
            using var way = new UdpClient(address.IdnHost, address.Port);
            return ((IPEndPoint)way.Client.LocalEndPoint!).Address;
        }
        catch (SocketException)
        {
            return IPAddress.Loopback;
        }
    }

    private static void PlayOneMatch()
    {
        var watch = Stopwatch.StartNew();
        double last = 0;
        while (!isStopped && !Application.IsQuitting)
        {
            double now = watch.Elapsed.TotalSeconds;
            GameLoop.Step((float)(now - last));
            last = now;
            double left = FrameSeconds - (watch.Elapsed.TotalSeconds - now);
            if (left > 0)
                Thread.Sleep(TimeSpan.FromSeconds(left));
        }
        QuonNetworkManager.instance?.StopServer();
        Application.End();
        // What was sent last is still on its way.
        Thread.Sleep(timeForLastWords);
    }

    private static void Stop(PosixSignalContext signal)
    {
        (signal.Cancel, isStopped) = (true, true);
    }
}
