using System.Diagnostics;
using Microsoft.Data.Sqlite;

public class ServerCommandTests
{
    /// <summary>Whoever copies it leaves its journal behind.</summary>
    [Fact]
    public void An_ended_server_leaves_everything_in_the_account_file()
    {
        if (OperatingSystem.IsWindows())
            return;
        string folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
        using Process server = Start(folder, out string address);
        using var http = new HttpClient();
        using var guest = new StringContent("{}", new System.Net.Http.Headers.MediaTypeHeaderValue("application/json"));
        http.Send(new HttpRequestMessage(HttpMethod.Post, address + "SignIn") { Content = guest }).EnsureSuccessStatusCode();
        End(server);

        Assert.Equal(0, server.ExitCode);
        string copy = Path.Combine(folder, "copy");
        File.Copy(Path.Combine(folder, "brisvale.db"), copy);
        using (var connection = new SqliteConnection($"Data Source={copy};Pooling=false"))
        {
            connection.Open();
            Assert.Equal(1L, new SqliteCommand("SELECT count(*) FROM accounts", connection).ExecuteScalar());
        }
        // Players have entered the address of the last start.
        using Process next = Start(folder, out string nextAddress);
        End(next);
        Assert.Equal(address, nextAddress);
        Directory.Delete(folder, recursive: true);
    }

    private static Process Start(string folder, out string address)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "brisvale.dll");
        Process server = Process.Start(
            new ProcessStartInfo("dotnet", [program, "server", "--data", folder]) { RedirectStandardOutput = true })!;
        address = server.StandardOutput.ReadLine()!.Split(' ').First(static word => word.StartsWith("http"));
        return server;
    }

    private static void End(Process server)
    {
        Process.Start("kill", ["-TERM", $"{server.Id}"]).WaitForExit();
        server.WaitForExit();
    }
}
