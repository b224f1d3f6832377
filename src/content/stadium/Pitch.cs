/*
 * Builds the playing surface and what stands on it from meshes made in code. Make joins the floor,
 * two goals and the flags into one object, while Floor, Goal, MovingNet and Flags can also be used
 * singly. Fixed goals share one frame and one net mesh. In a goal's own space the goal line is at
 * x = 0, and x grows towards the back of the net.
 */
using System.Numerics;
using Platform;
using static Content.PitchMeasures;

namespace Content;

/// <summary>Grass, goals and corner flags.</summary>
public static class Pitch
{
    public static SceneObject Make()
    {
        var pitch = new SceneObject("Pitch");
        pitch.AddChild(Floor(Grass.Cut(0)));
        pitch.AddChild(Goal("Goal1", -1));
        pitch.AddChild(Goal("Goal2", 1));
        pitch.AddChild(Flags());
        return pitch;
    }

    internal static SceneObject Floor(Picture cut)
    {
        const float x = Grass.HalfX, z = Grass.HalfZ;
        Mesh lawn = new MeshBuilder().Quad(new(-x, 0, -z), new(-x, 0, z), new(x, 0, z), new(x, 0, -z)).Build("grass");
        var floor = new SceneObject("PitchFloor");
        floor.Add(new MeshModel(lawn, new Material("Pitch").Set("_PatternTex", cut)) { CastsShadow = false });
        floor.AddChild(new SceneObject("Shade")).Add(new LawnShade());
        return floor;
    }

    /// <summary>
    /// The end is -1 or 1 and is multiplied by HalfLength, so the goal lines come to x = -45 and x
    /// = 45.
    /// </summary>
    internal static SceneObject Goal(string name, int end)
    {
        var goal = new SceneObject(name) { LocalPosition = new Vector3(end * HalfLength, 0, 0) };
        // The same goal for both ends, turned round, so that its frame looks into the pitch.
        goal.LocalEulerDegrees = new Vector3(0, end > 0 ? 0 : 180, 0);
        goal.Add(new MeshModel(GoalFrame, new Material("Lit").Set("_Gloss", 0.5f)));
        goal.AddChild(Net("GoalNet_Static", GoalNet));
        return goal;
    }

    /// <summary>With a mesh of its own, which the ball bends.</summary>
    internal static SceneObject MovingNet()
    {
        // Not GoalNet: the fixed goals share that mesh, and bending it would move their nets too.
        Mesh mesh = MakeNet();
        SceneObject net = Net("GoalNet_Dynam", mesh);
        net.Add(new ME.NetCloth(mesh));
        return net;
    }

    private static SceneObject Net(string name, Mesh mesh)
    {
        var net = new SceneObject(name);
        var material = new Material("Net") { Queue = Material.TransparentQueue, IsTwoSided = true };
        net.Add(new MeshModel(mesh, material) { CastsShadow = false });
        return net;
    }

    /// <summary>
    /// Both initialisers run once, and each goal's models then refer to the same two meshes.
    /// </summary>
    private static Mesh GoalFrame { get; } = MakeFrame();
    private static Mesh GoalNet { get; } = MakeNet();

    private static Mesh MakeFrame()
    {
        // The posts' centre lines lie a radius outside the measures, at 3.72 and 2.5, so the clear
        // opening stays 7.32 by 2.44.
        const float radius = 0.06f, w = GoalHalfWidth + radius, top = GoalHeight + radius;
        var builder = new MeshBuilder { Colour = new Colour(0.97f, 0.97f, 0.97f) };
        builder.Bar([new(0, 0, -w), new(0, top, -w)], radius, 10);
        builder.Bar([new(0, 0, w), new(0, top, w)], radius, 10);
        // A radius longer at both ends, from -3.78 to 3.78, to cover the tops of the posts.
        builder.Bar([new(0, top, -w - radius), new(0, top, w + radius)], radius, 10);
        builder.Colour = new Colour(0.55f, 0.57f, 0.6f);
        foreach (float z in new[] { -w, w })
            builder.Bar([new(0, top, z), new(0.9f, top, z), new(GoalDepth, 0, z)], 0.022f, 6);
        return builder.Build("goal frame");
    }

    private static Mesh MakeNet()
    {
        // The shelf must match the 0.9 at which the frame's rear stays bend down, or the net
        // leaves them.
        const float w = GoalHalfWidth + 0.04f, top = GoalHeight + 0.04f, shelf = 0.9f, depth = GoalDepth;
        // The texture coordinates are metres, so that all meshes of the net are equally wide.
        var builder = new MeshBuilder();
        // The roof of the net: u runs across the goal, v backwards. Its middle hangs 0.12 lower,
        // at 2.36.
        builder.Surface(20, 3, (u, v) => new Vector3(v * shelf, top - Sag(u, v) * 0.12f, (u * 2 - 1) * w),
            (u, v) => new Vector2(u * 2 * w, v * shelf));
        // The back, from the shelf's rear edge down to the ground. Its slope is about 2.7 long,
        // from 1.1 outwards and 2.48 down, hence that factor in the texture coordinates.
        builder.Surface(20, 8,
            (u, v) => new Vector3(shelf + (depth - shelf) * v + Sag(u, v) * 0.16f, top * (1 - v), (u * 2 - 1) * w),
            (u, v) => new Vector2(u * 2 * w, v * 2.7f));
        foreach (int side in new[] { -1, 1 })
        {
            // Each side narrows with height to follow the sloping back: 2 deep at the ground, 1.45
            // halfway up and 0.9 at the top.
            builder.Surface(4, 4,
                (u, v) => new Vector3(u * (shelf + (depth - shelf) * (1 - v)), v * top, side * (w + Sag(u, v) * 0.05f)),
                (u, v) => new Vector2(u * (shelf + (depth - shelf) * (1 - v)), v * top));
        }
        return builder.Build("goal net");
    }

    /// <summary>
    /// One in the middle and zero along the four edges, so that neighbouring sheets still meet
    /// however far they bulge.
    /// </summary>
    private static float Sag(float u, float v) => MathF.Sin(u * MathF.PI) * MathF.Sin(v * MathF.PI);

    internal static SceneObject Flags()
    {
        var builder = new MeshBuilder();
        foreach ((int x, int z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
        {
            var foot = new Vector3(x * HalfLength, 0, z * HalfWidth);
            builder.Colour = new Colour(0.95f, 0.95f, 0.9f);
            builder.Bar([foot, foot + new Vector3(0, 1.5f, 0)], 0.018f, 6);
            builder.Colour = Colour.Hex("#E8503A");
            // The wave is multiplied by u, so the cloth stays fixed at the pole and swings more
            // towards its free edge.
            builder.Surface(5, 2, (u, v) => foot + new Vector3(u * 0.42f, 1.12f + v * 0.36f, MathF.Sin(u * 6) * 0.05f * u));
        }
        var flags = new SceneObject("CornerFlags");
        flags.Add(new MeshModel(builder.Build("corner flags"), new Material("Lit") { IsTwoSided = true }));
        return flags;
    }
}
