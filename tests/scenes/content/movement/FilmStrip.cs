using Assets.Character;
using System.Numerics;
using Platform;
using static Content.Shaping;

namespace Content;

/// <summary>One row of moments of a clip, each on its own patch of grass.</summary>
internal sealed class FilmStrip
{
    public const int Moments = 12;
    public const float Height = 2.6f;

    private const float Width = 1.53f;

    private static readonly Mesh patch = new MeshBuilder().Ball(new Vector3(0, -0.004f, 0), new Vector3(0.76f, 0.002f, 0.76f), 24)
        .Build("patch");
    private static readonly Mesh sphere = new MeshBuilder().Ball(default, new Vector3(Touch.BallRadius)).Build("sphere");
    private static readonly Mesh print = new MeshBuilder().Box(new Vector3(0, 0, -0.05f), new Vector3(0.1f, 0.004f, 0.27f))
        .Build("print");

    private readonly List<(SceneObject Cell, SceneObject Figure, SceneObject Ball, SceneObject[] Prints, Material Grass)> cells =
        [];

    public FilmStrip(Scene scene)
    {
        Object = scene.Add(new SceneObject("Strip"));
        Material trodden = new Material("Lit", "Print").Set("_Color", Colour.Hex("#1C3018"));
        for (int i = 0; i < Moments; i++)
        {
            SceneObject cell =
                Object.AddChild(new SceneObject("Moment") { LocalPosition = new Vector3((i - 5.5f) * Width, 0, 0) });
            var grass = new Material("Lit", "Grass");
            cell.Add(new MeshModel(patch, grass));
            SceneObject[] prints = [cell.AddChild(new SceneObject("Left")), cell.AddChild(new SceneObject("Right"))];
            foreach (SceneObject footprint in prints)
                footprint.Add(new MeshModel(print, trodden));
            // Not the match ball, which grows with its distance.
            SceneObject ball = cell.AddChild(new SceneObject("Ball"));
            ball.Add(new MeshModel(sphere, new Material("Lit", "Ball")));
            cells.Add(
                (cell, cell.AddChild(Figure.Make(new PersonLook(), new KitLook())), ball, prints, grass));
        }
    }

    public SceneObject Object { get; }

    public void Show(Motion motion, Clip clip, float seenFrom)
    {
        float[] times = Times(clip, motion.Touch?.Time);
        for (int i = 0; i < Moments; i++)
            Show(cells[i], motion, clip, times[i], seenFrom);
    }

    /// <summary>One picture of each clip: its contact, or its middle.</summary>
    public void Show(IReadOnlyList<(Motion Motion, Clip Clip)> clips, float seenFrom)
    {
        for (int i = 0; i < Moments; i++)
        {
            cells[i].Cell.SetActive(i < clips.Count);
            if (i < clips.Count)
                Show(cells[i], clips[i].Motion, clips[i].Clip, clips[i].Motion.Touch?.Time ?? clips[i].Clip.Length / 2, seenFrom);
        }
    }

    private static void Show((SceneObject Cell, SceneObject Figure, SceneObject Ball, SceneObject[] Prints, Material Grass) place,
        Motion motion, Clip clip, float time, float seenFrom)
    {
        (SceneObject cell, SceneObject figure, SceneObject ball, SceneObject[] prints, Material grass) = place;
        float? contact = motion.Touch?.Time;
        cell.LocalRotation = Euler(-11, 0, 0) * Euler(0, seenFrom - motion.Root.HeadingAt(contact ?? 0), 0);
        grass.Set("_Color", Colour.Hex(time == contact ? "#B9F24A" : "#4E8A3C"));
        var skeleton = figure.GetInChildren<Skeleton>()!;
        clip.Sample(time, skeleton.Pose);
        skeleton.MarkPosed();
        (Vector3 root, float heading) = (motion.ClipRootAt(time), motion.Root.HeadingAt(time));
        Vector3 middle = root + Turned(Flat(skeleton.Pose.Hips), heading);
        figure.LocalPosition = root - middle;
        figure.LocalRotation = Euler(0, heading, 0);

        bool isHeld = time > motion.Held?.From && time < motion.Held?.To;
        Vector3? ballPlace =
            (isHeld ? root + Turned(Surface.Palm.BallOn(skeleton.Pose), heading) : motion.BallAt(time)) - middle;
        ball.SetActive(ballPlace is { } near && Flat(near).Length() < 1.25f);
        ball.LocalPosition = ballPlace ?? default;
        foreach ((SceneObject footprint, Steps foot) in prints.Zip([motion.Left, motion.Right]))
        {
            Stand stand = foot.Stands.LastOrDefault(stand => stand.From <= time);
            footprint.SetActive(stand != default && (stand.Place - middle).Length() < 0.75f);
            (footprint.LocalPosition, footprint.LocalRotation) = (stand.Place - middle, Euler(0, stand.Heading, 0));
        }
    }

    /// <summary>Five moments lead up to a contact, and six follow it.</summary>
    private static float[] Times(Clip clip, float? contact) => [.. Enumerable.Range(0, Moments).Select(i => contact is { } time
        ? i < 5 ? time * i / 5 : time + (clip.Length - time) * MathF.Pow((i - 5) / 6f, 1.2f)
        : clip.Length * i / (clip.IsLooping ? Moments : Moments - 1))];
}
