using System.Globalization;
using System.Net;
using System.Net.Sockets;
using UIConstants = Zavo.UIConstants;

namespace Desktop;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public string Command { get; private init; } = "";
    public string Argument { get; private init; } = "";
    public string? Shot { get; private init; }
    public double ShotAtSeconds { get; private init; } = 1;
    public int Width { get; private init; } = 1280;
    public int Height { get; private init; } = 720;

    /// <summary>The window has the size that was asked for, also where it filled the screen the last time.</summary>
    public bool NamesSize { get; private init; }
    public int? Seed { get; private init; }

    /// <summary>Plays without a window.</summary>
    public bool Headless { get; private init; }

    /// <summary>Goes straight into a match of the user's club.</summary>
    public bool Standalone { get; private init; }

    /// <summary>Gives the player of the data folder the developers' tools.</summary>
    public bool HasTools { get; private init; }

    public bool Json { get; private init; }

    /// <summary>Tells a match without a window state by state.</summary>
    public bool Log { get; private init; }

    /// <summary>How many matches, with one seed after the other.</summary>
    public int Count { get; private init; } = 1;

    /// <summary>Where the game server answers; 0 takes a free port.</summary>
    public int Port { get; private init; }

    /// <summary>For a game server that others on the network may reach; without it only this machine can.</summary>
    public IPAddress? Address { get; private init; }

    /// <summary>The game server to play on, in place of the game's own.</summary>
    public string? Server { get; private init; }

    public bool FixedStep { get; private init; }

    /// <summary>Paints the interface through OpenGL, as with a graphics card, also where there is none.</summary>
    public bool PaintsOnCard { get; private init; }

    /// <summary>Runs the steps of the scene one after the other and ends.</summary>
    public bool RunsSteps { get; private init; }

    /// <summary>The folder in which each step leaves a picture.</summary>
    public string? Pictures { get; private init; }

    /// <summary>The program runs to save pictures, and nobody looks at the window.</summary>
    public bool TakesPictures => (Shot ?? Pictures) != null;

    /// <summary>Where the game begins, as if a link had named it.</summary>
    public UIConstants.Screen FirstScreen { get; private init; } = UIConstants.Screen.Landing;
    public UIConstants.Modal FirstModal { get; private init; } = UIConstants.Modal.Generic;

    public string? Language { get; private init; }

    /// <summary>The player's own one unless the command line names another.</summary>
    public string DataFolder { get; init; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "brisvale");

    public bool NamesDataFolder { get; private init; }

    /// <summary>What the program understands.</summary>
    public static string Help
    {
        get
        {
            using var reader = new StreamReader(typeof(Options).Assembly.GetManifestResourceStream("help")!);
            return reader.ReadToEnd();
        }
    }

    /// <summary>Null with a message that says what was wrong.</summary>
    public static Options? Read(string[] words, out string error)
    {
        var options = new Options();
        List<string> plain = [];
        error = "";
        for (int i = 0; i < words.Length; i++)
        {
            string word = words[i];
            if (!word.StartsWith("--", StringComparison.Ordinal))
            {
                plain.Add(word);
                continue;
            }
            // A match host reads these words itself.
            if (word is "--IS_LOCAL" or "--RUN_WITHOUT_USERS" || word.StartsWith("--uid=", StringComparison.Ordinal))
                continue;
            if (options.WithSwitch(word) is { } switched)
            {
                options = switched;
                continue;
            }
            string value = ++i < words.Length ? words[i] : "";
            Options? read = options.With(word, value);
            if (read == null)
            {
                error = value == ""
                    ? $"{word} needs a value, or is no option; see --help."
                    : $"\"{word} {value}\" can't be used; {Choices(word)}.";
                return null;
            }
            options = read;
        }
        return options with { Command = plain.ElementAtOrDefault(0) ?? "", Argument = plain.ElementAtOrDefault(1) ?? "" };
    }

    private static string Choices(string word) => word switch
    {
        "--language" => "there are " + string.Join(", ", Zavo.Constants.AVAILABLE_LANGUAGES.Keys),
        "--page" => "there are " + string.Join(", ", Zavo.Templates.Pages()),
        "--dialog" => "there are " + string.Join(", ", Zavo.Templates.Dialogs()),
        "--address" => "name this machine's own address, to which other players can be sent",
        _ => "see --help",
    };

    private Options? WithSwitch(string name) => name switch
    {
        "--fixed-step" => this with { FixedStep = true },
        "--paint-on-card" => this with { PaintsOnCard = true },
        "--steps" => this with { RunsSteps = true },
        "--headless" => this with { Headless = true },
        "--standalone" => this with { Standalone = true },
        "--dev" => this with { HasTools = true },
        "--json" => this with { Json = true },
        "--log" => this with { Log = true },
        _ => null,
    };

    private Options? With(string name, string value)
    {
        if (value == "")
            return null;
        switch (name)
        {
            case "--shot":
                return this with { Shot = Path.GetFullPath(value) };
            case "--pictures":
                return this with { Pictures = Path.GetFullPath(value), RunsSteps = true };
            case "--language" when Zavo.Constants.AVAILABLE_LANGUAGES.ContainsKey(value):
                return this with { Language = value };
            case "--page" when Zavo.Templates.Pages().Contains(value):
                return this with { FirstScreen = Enum.Parse<UIConstants.Screen>(value) };
            case "--dialog" when Zavo.Templates.Dialogs().Contains(value):
                return this with { FirstModal = Enum.Parse<UIConstants.Modal>(value) };
            case "--data":
                return this with { DataFolder = Path.GetFullPath(value), NamesDataFolder = true };
            case "--at" when double.TryParse(value, CultureInfo.InvariantCulture, out double seconds) && seconds >= 0:
                return this with { ShotAtSeconds = seconds };
            case "--seed" when int.TryParse(value, CultureInfo.InvariantCulture, out int seed):
                return this with { Seed = seed };
            case "--count" when int.TryParse(value, out int count) && count > 0:
                return this with { Count = count };
            case "--port" when ushort.TryParse(value, out ushort port):
                return this with { Port = port };
            case "--address" when IPAddress.TryParse(value, out IPAddress? address) && IsOwn(address):
                return this with { Address = address };
            case "--server" when Uri.TryCreate(value, UriKind.Absolute, out Uri? server)
                && server.Scheme is "http" or "https":
                return this with { Server = value };
            case "--size" when value.Split('x') is [var w, var h]
                && int.TryParse(w, out int width) && int.TryParse(h, out int height) && width is >= 320 and <= 7680
                && height is >= 180 and <= 4320:
                return this with { Width = width, Height = height, NamesSize = true };
            default:
                return null;
        }
    }

    /// <summary>"0.0.0.0" stands for all of this machine's addresses, but leads nobody here.</summary>
    private static bool IsOwn(IPAddress address)
    {
        if (address.Equals(IPAddress.Any) || address.Equals(IPAddress.IPv6Any))
            return false;
        try
        {
            using var socket = new Socket(address.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
            socket.Bind(new IPEndPoint(address, 0));
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }
}
