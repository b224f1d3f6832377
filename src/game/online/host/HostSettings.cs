namespace Zavo;

/// <summary>
/// What a match host must know: where it answers, and the game server that it works for. The server leaves the second half
/// in a file of its folder.
/// </summary>
public sealed record HostSettings
{
    public const string ServersFile = "match-host.json";
    public const int FirstPort = 1600;

    public static HostSettings Current { get; set; } = new();

    /// <summary>This machine's address on the network; without one only this machine can connect.</summary>
    public string Address { get; init; } = "127.0.0.1";

    /// <summary>Fixes the port of a host that takes no part in a fleet.</summary>
    public int Port { get; init; } = FirstPort;

    [JsonProperty("server")] public string Server { get; init; } = "";

    [JsonProperty("secret")] public string Secret { get; init; } = "";

    /// <summary>Throws if the file is not there or can't be read.</summary>
    public static HostSettings Read(string folder)
    {
        string file = Path.Combine(folder, ServersFile);
        try
        {
            return JsonConvert.DeserializeObject<HostSettings>(File.ReadAllText(file)) is { Server: not "", Secret: not "" } read
                ? read
                : throw new InvalidDataException($"{file} names no game server. \"./play server\" writes it anew.");
        }
        catch (Exception missing) when (missing is FileNotFoundException or DirectoryNotFoundException)
        {
            throw new InvalidDataException(
                $"There is no {file}. \"./play server\" writes it into its --data folder; give the host the same, or copy it.");
        }
        catch (JsonException unreadable)
        {
            throw new InvalidDataException($"{file} can't be read: {unreadable.Message}");
        }
    }
}
