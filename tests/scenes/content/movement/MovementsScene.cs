using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// Clips as film strips: twelve moments from the side and from the front, with the ball, the footprints, and the contact on a
/// lighter ground. CLIPS=name,name+name in the environment shows other clips; a plus puts them on one sheet. A name that ends
/// in a star gives a sheet with the contact pictures of all clips that begin so.
/// </summary>
public sealed class MovementsScene : TestScene
{
    private const string Usual = "Run_4_0+Run_8.7_0,SideFoot_3_0+Shot_5_30";

    private readonly List<FilmStrip> strips = [];
    private Camera camera = null!;

    private static Motion[] All => [.. MovementLibrary.Motions, Running.Lean(-1), Running.Lean(1)];

    public MovementsScene()
    {
        foreach (string sheet in (Environment.GetEnvironmentVariable("CLIPS") ?? Usual).Split(','))
            Step(sheet.Replace("+", " and "), driver => Show(driver, sheet.Split('+')));
    }

    public override void Build(Scene scene)
    {
        camera = scene.Add(new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -20) })
            .Add(new Camera { FlatSize = 5, Ground = CameraGround.Colour, GroundColour = Colour.Hex("#4A5A74") });
        scene.Add(new SceneObject("Light")).Add(new Daylight { ShadowReach = 0.1f });
        strips.Clear();
        Lay(["SideFoot_3_0"]);
    }

    private void Show(Driver driver, string[] names)
    {
        if (names[0].EndsWith('*'))
            LayContacts([.. names.Select(name => name.TrimEnd('*'))]);
        else
            Lay(names);
        driver.Step(2);
    }

    private void Lay(string[] names)
    {
        LayRows(names.Length * 2);
        for (int i = 0; i < names.Length; i++)
        {
            Motion motion = Array.Find(All, motion => motion.Name == names[i])
                ?? throw new DriverException($"There is no clip \"{names[i]}\".");
            Clip clip = motion.Bake();
            strips[2 * i].Show(motion, clip, seenFrom: 90);
            strips[2 * i + 1].Show(motion, clip, seenFrom: 180);
        }
    }

    /// <summary>Each row is seen from the side, and the one below it from the front.</summary>
    private void LayContacts(string[] beginnings)
    {
        (Motion, Clip)[] clips =
            [.. All.Where(motion => beginnings.Any(motion.Name.StartsWith)).Select(static motion => (motion, motion.Bake()))];
        (Motion, Clip)[][] rows = [.. clips.Chunk(FilmStrip.Moments)];
        LayRows(rows.Length * 2);
        for (int i = 0; i < rows.Length; i++)
        {
            strips[2 * i].Show(rows[i], seenFrom: 75);
            strips[2 * i + 1].Show(rows[i], seenFrom: 165);
        }
    }

    private void LayRows(int count)
    {
        while (strips.Count < count)
            strips.Add(new FilmStrip(camera.Object.Scene!));
        camera.FlatSize = MathF.Max(count / 2, 2) * FilmStrip.Height;
        for (int row = 0; row < strips.Count; row++)
        {
            strips[row].Object.SetActive(row < count);
            strips[row].Object.LocalPosition = new Vector3(0, camera.FlatSize - (row + 0.89f) * FilmStrip.Height, 0);
        }
    }
}
