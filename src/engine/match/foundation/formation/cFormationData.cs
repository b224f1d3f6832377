namespace ME;

/// <summary>A plain shape on a grid of 9 rows and 7 columns.</summary>
public class cFormationData
{
    public int numrows = 9, numcols = 7;

    public v2d[] positions =
    [
        new(3, 0), new(0, 0), new(2, 0), new(4, 0), new(6, 0), new(0, 1), new(2, 1), new(4, 1), new(6, 1), new(2, 2), new(4, 2),
    ];
}
