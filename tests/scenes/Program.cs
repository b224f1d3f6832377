using System.Globalization;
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

switch (options.Command)
{
    case "scenes":
        foreach (TestScene scene in TestScenes.All)
            Console.WriteLine(scene.Name);
        return 0;
    case "scene" when TestScenes.Find(options.Argument) is { } scene:
        // What a scene sets is no setting of the player's.
        DirectoryInfo? own = options.NamesDataFolder ? null : Directory.CreateTempSubdirectory("brisvale-scene-");
        try
        {
            using var window = new Window(own == null ? options : options with { DataFolder = own.FullName });
            return new ScenePlayer(window, scene, options).Play();
        }
        finally
        {
            own?.Delete(recursive: true);
        }
    case "bench":
        // Its figures are compared, and a seed that it names is typed in again, perhaps on another system.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        return Bench.Run(options);
    default:
        Console.Error.WriteLine($"There is no scene \"{options.Argument}\"; ./play scenes lists them.");
        return 2;
}
