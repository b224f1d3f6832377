using System.Diagnostics;

namespace Server.Tests;

/// <summary>The server in a process of its own, to be ended by force and started again on the same accounts.</summary>
internal sealed class ServerProcess : IDisposable
{
    private Process process = null!;

    public string Folder { get; } = Directory.CreateTempSubdirectory("brisvale-").FullName;

    /// <summary>Returns the server's address.</summary>
    public string Start()
    {
        string program = typeof(Program).Assembly.Location;
        process = Process.Start(new ProcessStartInfo("dotnet", [program, Folder]) { RedirectStandardOutput = true })!;
        return process.StandardOutput.ReadLine()!;
    }

    public void Kill() => process.Kill();

    public void WaitForExit() => process.WaitForExit();

    public void End()
    {
        Kill();
        WaitForExit();
    }

    public void Dispose()
    {
        End();
        Directory.Delete(Folder, recursive: true);
    }
}
