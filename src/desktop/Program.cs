using System.Reflection;
using Desktop;
using Platform;

Options? options = Options.Read(args, out string error);
if (options == null)
{
    Console.Error.WriteLine(error);
    return 2;
}
if (options.Seed is { } seed)
    Chance.Seed(seed);

if (options.Command.StartsWith("scene"))
{
    // Showcases are found in what is loaded, and .NET loads a part of the program only when it is first used.
    foreach (string file in Directory.GetFiles(AppContext.BaseDirectory, "Brisvale.*.dll"))
        Assembly.Load(Path.GetFileNameWithoutExtension(file));
}

switch (options.Command)
{
    case "":
        return Window.Run(options, scene => { });
    case "scenes":
        foreach (Showcase showcase in Showcases.All)
            Console.WriteLine(showcase.Name);
        return 0;
    case "scene" when Showcases.Find(options.Argument) is { } showcase:
        return Window.Run(options, showcase.Build);
    case "scene":
        Console.Error.WriteLine($"There is no scene \"{options.Argument}\"; ./play scenes lists them.");
        return 2;
    default:
        Console.Error.WriteLine($"\"{options.Command}\" is no command; see ./play --help.");
        return 2;
}
