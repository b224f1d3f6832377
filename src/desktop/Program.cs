using System.Globalization;
using Desktop;
using Platform;

if (args.Any(static word => word is "--help" or "-h"))
{
    Console.Write(Options.Help);
    return 0;
}
Options? options = Options.Read(args, out string error);
if (options?.Command == "")
    OwnConsole.Leave();
Console.SetError(new MessageWriter(Console.Error));
if (options == null)
{
    Console.Error.WriteLine(error);
    return 2;
}
if (options.Seed is { } seed)
    Chance.Seed(seed);
Zavo.Machine.Current = Zavo.Machine.Find();
// Logs and figures are compared, and a seed that they name is typed in again, perhaps on another system.
if (options.Headless || options.Command is "server" or "host")
    CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
// The figures of a match without a window are no mere message.
if (!options.Headless)
    Console.SetOut(new MessageWriter(Console.Out));

try
{
    switch (options.Command)
    {
        case "":
            return GameStart.Play(options);
        case "match" when options.Headless:
            return HeadlessCommand.Run(options);
        case "match":
            GameStart.RegisterContent();
            Zavo.DeveloperTools.AreOnWithoutAccount = options.HasTools;
            return Open(window => window.Play(scene => Zavo.MatchSceneBuilder.BuildFriendly(scene, options.Seed ?? 1)));
        case "server":
            return ServerCommand.Run(options);
        case "host":
            return HostCommand.Run(options);
        default:
            Console.Error.WriteLine($"\"{options.Command}\" is no command; see --help.");
            return 2;
    }
}
catch (NoDisplayException missing)
{
    Console.Error.WriteLine(missing.Message);
    return 1;
}

int Open(Func<Window, int> play)
{
    using var window = new Window(options);
    return play(window);
}
