/*
 * Runs the game server in a terminal until SIGINT or SIGTERM arrives. Run picks the port, starts
 * the server, writes the host file and prints how to connect, then blocks on an event that the
 * local handler sets. After that it stops the server and gives 0. A start that fails with an
 * IOException or a SocketException prints one line and gives exit code 1.
 */
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Microsoft.AspNetCore.Connections;
using Server;
using Zavo;

namespace Desktop;

/// <summary>"./play server": the accounts of many players, without a window.</summary>
public static class ServerCommand
{
    public static int Run(Options options)
    {
        using var end = new ManualResetEventSlim();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        var server = new GameServer { Announcements = Announcements.Read(), IsShared = true };
        // Port 0 means that none was chosen, so the port of the last start is used again; if that
        // is unknown too, LastPort gives 0 and Start receives 0.
        int port = options.Port == 0 ? LastPort(options.DataFolder) : options.Port;
        try
        {
            server.Start(options.DataFolder, port, options.Address);
            server.WriteHostFile(options.DataFolder);
        }
        catch (IOException taken) when (taken.InnerException is AddressInUseException)
        {
            Console.Error.WriteLine($"Port {port} is taken, perhaps by this server in another terminal. "
                + "With --port it can take another, and players then need the new address.");
            return 1;
        }
        catch (IOException unusable)
        {
            Console.Error.WriteLine(unusable.Message);
            return 1;
        }
        catch (SocketException refused)
        {
            Console.Error.WriteLine($"The server can't answer at port {port}: {refused.Message}.");
            return 1;
        }
        Console.WriteLine(
            $"The game server answers at {server.AddressForPlayers} and keeps its accounts in {options.DataFolder}. Ctrl+C ends it.");
        Console.WriteLine($"Players start the game with --server {server.AddressForPlayers} --dialog LocalMatchIPInput");
        Console.WriteLine("Two players on one computer each need a separate folder too: add --data FOLDER.");
        if (server.HasNewFile)
            Console.WriteLine("There were no accounts in that folder, so everybody begins anew.");
        end.Wait();
        // Else the newest accounts would stay in the journal, and a copy of the account file would lack them.
        server.Stop();
        return 0;

        void End(PosixSignalContext signal)
        {
            // Without this the runtime would go on to end the process by itself, and Run might
            // never get to Stop.
            signal.Cancel = true;
            end.Set();
        }
    }

    /// <summary>Players and hosts know the address of the last start.</summary>
    private static int LastPort(string folder)
    {
        try
        {
            // Text that isn't an absolute address gives 0, just as a host file with invalid data
            // does below.
            return Uri.TryCreate(HostSettings.Read(folder).Server, UriKind.Absolute, out Uri? last) ? last.Port : 0;
        }
        catch (InvalidDataException)
        {
            return 0;
        }
    }
}
