using System.Numerics;

namespace Content;

/// <summary>
/// A fine, closed net of triangles over a form: one point in each cell of a grid that the surface passes through, and two
/// triangles across each edge of the grid that it cuts.
/// </summary>
internal sealed class Shell
{
    private const int Block = 4;

    private readonly Form form;
    private readonly Vector3 origin;
    private readonly float cell;
    private readonly int[] strides;
    private readonly float[] distances;
    private readonly Dictionary<int, int> pointOfCell = [];

    public Shell(Form form, Vector3 from, Vector3 to, float cell)
    {
        (this.form, this.cell, origin) = (form, cell, from);
        Vector3 blocks = Vector3.Round((to - from) / cell / Block + new Vector3(0.5f));
        (int wide, int high, int deep) = ((int)blocks.X * Block, (int)blocks.Y * Block, (int)blocks.Z * Block);
        strides = [1, wide + 1, (wide + 1) * (high + 1)];
        distances = new float[strides[2] * (deep + 1)];
        Array.Fill(distances, float.NaN);
        for (int z = 0; z < deep; z += Block)
        for (int y = 0; y < high; y += Block)
        for (int x = 0; x < wide; x += Block)
            SearchBlock(x + y * strides[1] + z * strides[2]);
        foreach (int corner in pointOfCell.Keys)
        {
            for (int axis = 0; axis < 3; axis++)
                Span(corner, axis);
        }
    }

    public List<Vector3> Points { get; } = [];
    public List<int> Triangles { get; } = [];

    private Vector3 PlaceOf(int corner) =>
        origin + new Vector3(corner % strides[1], corner % strides[2] / strides[1], corner / strides[2]) * cell;

    private float DistanceAt(int corner) =>
        float.IsNaN(distances[corner]) ? distances[corner] = form(PlaceOf(corner)) : distances[corner];

    private void SearchBlock(int first)
    {
        // Folds and blends make a form's distances only roughly true, hence the margin.
        if (MathF.Abs(form(PlaceOf(first) + new Vector3(cell * Block / 2))) > cell * Block * 1.6f)
            return;
        for (int i = 0; i < Block * Block * Block; i++)
            SearchCell(first + i % Block + i / Block % Block * strides[1] + i / (Block * Block) * strides[2]);
    }

    private void SearchCell(int first)
    {
        (Vector3 sum, int cuts) = (Vector3.Zero, 0);
        for (int i = 0; i < 8; i++)
        {
            int corner = first + (i & 1) + (i >> 1 & 1) * strides[1] + (i >> 2) * strides[2];
            for (int axis = 0; axis < 3; axis++)
            {
                if ((i >> axis & 1) != 0)
                    continue;
                (float here, float there) = (DistanceAt(corner), DistanceAt(corner + strides[axis]));
                if (here < 0 == there < 0)
                    continue;
                sum += Vector3.Lerp(PlaceOf(corner), PlaceOf(corner + strides[axis]), here / (here - there));
                cuts++;
            }
        }
        if (cuts == 0)
            return;
        Vector3 near = sum / cuts;
        pointOfCell[first] = Points.Count;
        Points.Add(near - Forms.Outwards(form, near, cell / 4) * Math.Clamp(form(near), -cell / 3, cell / 3));
    }

    private void Span(int corner, int axis)
    {
        bool isInside = distances[corner] < 0;
        (int across, int up) = (strides[(axis + 1) % 3], strides[(axis + 2) % 3]);
        if (isInside == distances[corner + strides[axis]] < 0 || !pointOfCell.TryGetValue(corner - across, out int b)
            || !pointOfCell.TryGetValue(corner - across - up, out int c) || !pointOfCell.TryGetValue(corner - up, out int d))
            return;
        int a = pointOfCell[corner];
        Triangles.AddRange(isInside ? (ReadOnlySpan<int>)[a, b, c, a, c, d] : [a, c, b, a, d, c]);
    }
}
