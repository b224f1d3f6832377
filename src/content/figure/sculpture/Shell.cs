using System.Numerics;

namespace Content;

/// <summary>
/// A fine, closed net of triangles over a form: one point in each cell of a grid that the surface passes through, and two
/// triangles across each edge of the grid that it cuts. Once found, the surface is followed from cell to cell.
/// </summary>
internal sealed class Shell
{
    /// <summary>Cells between the probes that look for the surface; a lone lump that is thinner may be missed.</summary>
    private const int Probe = 3;

    private readonly Form form;
    private readonly Vector3 origin;
    private readonly float cell;
    private readonly int[] strides, pointOfCell;
    private readonly float[] distances;
    private readonly List<int> cells = [];

    /// <param name="from">With <paramref name="to"/>, a box that holds all of the form.</param>
    public Shell(Form form, Vector3 from, Vector3 to, float cell)
    {
        (this.form, this.cell, origin) = (form, cell, from - new Vector3(cell * Probe));
        Vector3 size = (to - origin) / cell + new Vector3(Probe * 2);
        (int wide, int high, int deep) = ((int)size.X, (int)size.Y, (int)size.Z);
        strides = [1, wide, wide * high];
        (distances, pointOfCell) = (new float[wide * high * deep], new int[wide * high * deep]);
        Array.Fill(distances, float.NaN);
        Array.Fill(pointOfCell, -1);
        for (int z = Probe; z < deep - Probe; z += Probe)
        {
            for (int x = Probe; x < wide - Probe; x += Probe)
                SearchUpwards(x + z * strides[2], high);
        }
        for (int i = 0; i < cells.Count; i++)
        {
            for (int axis = 0; axis < 3; axis++)
                Follow(cells[i], axis);
        }
    }

    public List<Vector3> Points { get; } = [];
    public List<int> Triangles { get; } = [];

    private Vector3 PlaceOf(int corner) =>
        origin + new Vector3(corner % strides[1], corner % strides[2] / strides[1], corner / strides[2]) * cell;

    private float DistanceAt(int corner) =>
        float.IsNaN(distances[corner]) ? distances[corner] = form(PlaceOf(corner)) : distances[corner];

    private bool IsCut(int corner, int step) => DistanceAt(corner) < 0 != DistanceAt(corner + step) < 0;

    private void SearchUpwards(int foot, int high)
    {
        for (int y = Probe; y < high - Probe; y += Probe)
        {
            int corner = foot + y * strides[1];
            if (!IsCut(corner, strides[1] * Probe))
                continue;
            while (!IsCut(corner, strides[1]))
                corner += strides[1];
            PointOf(corner);
        }
    }

    /// <summary>Spans the edge that leaves a cell's first corner along an axis, and goes on to the cells beside it.</summary>
    private void Follow(int corner, int axis)
    {
        (int along, int across, int up) = (strides[axis], strides[(axis + 1) % 3], strides[(axis + 2) % 3]);
        if (IsCut(corner + along, across) || IsCut(corner + along, up) || IsCut(corner + along + across, up))
            PointOf(corner + along);
        if (!IsCut(corner, along))
            return;
        (int a, int b, int c, int d) = (PointOf(corner), PointOf(corner - across), PointOf(corner - across - up),
            PointOf(corner - up));
        Triangles.AddRange(distances[corner] < 0 ? (ReadOnlySpan<int>)[a, b, c, a, c, d] : [a, c, b, a, d, c]);
    }

    /// <summary>The middle of the places where the surface cuts the cell's edges.</summary>
    private int PointOf(int first)
    {
        if (pointOfCell[first] >= 0)
            return pointOfCell[first];
        (Vector3 sum, int cuts) = (Vector3.Zero, 0);
        for (int edge = 0; edge < 12; edge++)
        {
            int axis = edge / 4, along = strides[axis];
            int corner = first + (edge & 1) * strides[(axis + 1) % 3] + (edge >> 1 & 1) * strides[(axis + 2) % 3];
            if (!IsCut(corner, along))
                continue;
            sum += Vector3.Lerp(PlaceOf(corner), PlaceOf(corner + along),
                distances[corner] / (distances[corner] - distances[corner + along]));
            cuts++;
        }
        cells.Add(first);
        Points.Add(sum / cuts);
        return pointOfCell[first] = Points.Count - 1;
    }
}
