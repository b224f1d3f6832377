using System.Numerics;
using Platform;

namespace Content;

/// <summary>
/// One closed surface of a figure, such as a shirt or a boot, and how it becomes triangles at three levels of detail.
/// </summary>
/// <param name="Triangles">From near, at a middle distance and from afar; 0 leaves the piece out there.</param>
internal sealed record Piece(Form Form, Vector3 From, Vector3 To, float Cell, params int[] Triangles)
{
    public readonly record struct Level(Vertex[] Corners, int[] Triangles);

    public required Func<Vector3, (Bone First, Bone Second, float SecondShare)> Bind { get; init; }

    /// <summary>What keeps the sky's light from it, in the pose in which meshes are bound.</summary>
    public required Form Surroundings { get; init; }

    /// <summary>From a place and the share of light that reaches it, to what the piece's shader reads there.</summary>
    public required Func<Vector3, float, (Vector2 Uv, Colour Colour)> Paint { get; init; }

    /// <summary>From where it is modelled to where it is bound.</summary>
    public Matrix4x4 Place { get; init; } = Matrix4x4.Identity;

    /// <summary>Modelled on the right, and worn on both sides.</summary>
    public bool IsPair { get; init; }

    /// <summary>Few points on a round form enclose less than it, so the coarsest level stands off by this much.</summary>
    public float FarGrowth { get; init; } = 0.005f;

    /// <summary>How far around it creases are looked for.</summary>
    public float ShadeReach { get; init; } = 0.07f;

    public Level[] Carve()
    {
        var shell = new Shell(Form, From, To, Cell);
        var thinner = new Thinner(shell,
            [.. shell.Points.Select(at => Bind(at).SecondShare).Select(static share => 16 * share * (1 - share))]);
        return
        [
            .. Triangles.Select((count, level) => count > 0 ? Finish(shell, thinner.DownTo(count), level) : new Level([], []))
        ];
    }

    private Level Finish(Shell shell, int[] triangles, int level)
    {
        int[] used = [.. triangles.Distinct()];
        Dictionary<int, int> numbers = used.Index().ToDictionary(static point => point.Item, static point => point.Index);
        List<Vertex> right = [], left = [];
        foreach (int point in used)
        {
            Vector3 at = shell.Points[point], normal = Forms.Outwards(Form, at, Cell * (0.4f + level * level * 0.5f));
            (Bone first, Bone second, float share) = Bind(at);
            (at, normal) = (Vector3.Transform(at, Place), Vector3.TransformNormal(normal, Place));
            float light = LightAt(at, normal, ShadeReach / (1 + level * 0.25f));
            at += normal * FarGrowth * level * level / 4;
            right.Add(Corner(at, normal, light, first, second, share));
            if (IsPair)
                left.Add(Corner(at with { X = -at.X }, normal with { X = -normal.X }, light,
                    first.OtherSide(), second.OtherSide(), share));
        }
        int[] own = Array.ConvertAll(triangles, point => numbers[point]);
        return new Level([.. right, .. left],
            IsPair ? [.. own, .. Enumerable.Reverse(own).Select(point => point + used.Length)] : own);
    }

    private Vertex Corner(Vector3 at, Vector3 normal, float light, Bone first, Bone second, float share)
    {
        (Vector2 uv, Colour colour) = Paint(at, light);
        return new Vertex(at, normal, uv, colour.ToBytes(), (byte)first, (byte)second, (byte)(share * 255));
    }

    /// <summary>Where a step out from the surface gains less room than its length, something stands close by.</summary>
    private float LightAt(Vector3 at, Vector3 normal, float reach)
    {
        const int Steps = 4;
        float lost = 0;
        for (int i = 1; i <= Steps; i++)
        {
            float step = reach * i / Steps;
            lost += Math.Clamp(1 - Surroundings(at + normal * step) / step, 0, 1);
        }
        return 1 - lost / Steps;
    }
}
