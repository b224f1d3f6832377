using System.Numerics;
using System.Runtime.InteropServices;

namespace Content;

/// <summary>
/// Thins a net by moving one point after another onto a neighbour, always the one that changes the surface least. Points
/// stay where they were made, so every level lies on the form.
/// </summary>
internal sealed class Thinner
{
    /// <summary>
    /// What the length of an edge costs beside the change of shape: it keeps straight stretches from going bare.
    /// </summary>
    private const float Evenness = 2e-4f;

    private readonly Vector3[] points;
    private readonly float[] bending, areas;
    private readonly int[] corners, changes;
    private readonly List<int>[] trianglesAt;

    // For each point the planes that it stands for, summed so that one product gives the squared distance to them all.
    private readonly Matrix4x4[] planes;
    private readonly PriorityQueue<(int From, int To, int Changes), float> moves = new();
    private readonly List<int> neighbours = [], others = [];
    private int count;

    /// <param name="bending">For each point, how much more an edge costs there, because a joint needs points to bend at.</param>
    public Thinner(Shell shell, float[] bending)
    {
        (points, corners, this.bending, count) = ([.. shell.Points], [.. shell.Triangles], bending, shell.Triangles.Count / 3);
        (areas, changes, planes) = (new float[points.Length], new int[points.Length], new Matrix4x4[points.Length]);
        trianglesAt = Array.ConvertAll(points, static _ => new List<int>(8));
        for (int first = 0; first < corners.Length; first += 3)
        {
            Vector3 facing = Facing(first, -1, -1);
            float area = facing.Length() + 1e-12f;
            var plane = new Vector4(facing / area, 0);
            foreach (int point in corners.AsSpan(first, 3))
            {
                trianglesAt[point].Add(first);
                areas[point] += area;
                planes[point] += Matrix4x4.Create(plane * plane.X, plane * plane.Y, plane * plane.Z, default) * area;
            }
        }
        for (int i = 0; i < corners.Length; i++)
        {
            // Each edge is passed twice, once either way.
            int next = corners[i % 3 == 2 ? i - 2 : i + 1];
            if (corners[i] < next)
                Offer(corners[i], next);
        }
    }

    /// <summary>Goes on from where it stopped, and gives the triangles that are left.</summary>
    public int[] DownTo(int triangles)
    {
        while (count > triangles && moves.TryDequeue(out (int From, int To, int Changes) move, out _))
        {
            if (move.Changes == changes[move.From] + changes[move.To] && IsSound(move.From, move.To))
                Move(move.From, move.To);
        }
        return Array.FindAll(corners, static point => point >= 0);
    }

    private void Offer(int a, int b)
    {
        (float there, float back) = (Cost(a, b), Cost(b, a));
        moves.Enqueue(there < back ? (a, b, changes[a] + changes[b]) : (b, a, changes[a] + changes[b]), MathF.Min(there, back));
    }

    private float Cost(int from, int to)
    {
        // Each sum is kept about its own point: about the origin, floats would lose the millimetres.
        var way = new Vector4(points[to] - points[from], 1);
        float length = Vector3.DistanceSquared(points[from], points[to]) * (areas[from] + areas[to]);
        return Vector4.Dot(way, Vector4.Transform(way, planes[from])) + planes[to].M44
            + length * Evenness * (1 + bending[from] + bending[to]);
    }

    /// <summary>The surface must not be pinched, and no triangle may turn over.</summary>
    private bool IsSound(int from, int to)
    {
        Collect(from, neighbours);
        Collect(to, others);
        int shared = 0, between = 0;
        foreach (int neighbour in neighbours)
            shared += others.Contains(neighbour) ? 1 : 0;
        foreach (int first in trianglesAt[from])
        {
            if (corners.AsSpan(first, 3).Contains(to))
            {
                between++;
                continue;
            }
            (Vector3 before, Vector3 after) = (Facing(first, -1, -1), Facing(first, from, to));
            if (Vector3.Dot(before, after) < 0.3f * before.Length() * after.Length())
                return false;
        }
        return between > 0 && shared <= between && neighbours.Count + others.Count > 6;
    }

    private void Move(int from, int to)
    {
        foreach (int first in CollectionsMarshal.AsSpan(trianglesAt[from]))
        {
            Span<int> triangle = corners.AsSpan(first, 3);
            if (!triangle.Contains(to))
            {
                triangle.Replace(from, to);
                trianglesAt[to].Add(first);
                continue;
            }
            foreach (int point in triangle)
            {
                if (point != from)
                    trianglesAt[point].Remove(first);
            }
            triangle.Fill(-1);
            count--;
        }
        trianglesAt[from].Clear();
        var shift = Matrix4x4.CreateTranslation(points[to] - points[from]);
        planes[to] += shift * planes[from] * Matrix4x4.Transpose(shift);
        areas[to] += areas[from];
        changes[from]++;
        changes[to]++;
        Collect(to, neighbours);
        foreach (int neighbour in neighbours)
            Offer(to, neighbour);
    }

    private void Collect(int point, List<int> found)
    {
        found.Clear();
        foreach (int first in trianglesAt[point])
        {
            foreach (int other in corners.AsSpan(first, 3))
            {
                if (other != point && !found.Contains(other))
                    found.Add(other);
            }
        }
    }

    /// <summary>As long as twice the triangle's area, with one point in the place of another.</summary>
    private Vector3 Facing(int first, int moved, int onto)
    {
        return Vector3.Cross(At(1) - At(0), At(2) - At(0));

        Vector3 At(int i) => points[corners[first + i] == moved ? onto : corners[first + i]];
    }
}
