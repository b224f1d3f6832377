namespace ME;

/// <summary>Seconds of a keeper's movement by how far and how high he reaches.</summary>
public sealed class KeeperDiveLength(float[] low, float[] high)
{
    /// <summary>The table's columns lie this far apart.</summary>
    private const float ColumnMetres = 1.5f;
    private const float HighMetres = 2;

    /// <summary>For a reach of <paramref name="x"/> metres to the side at a height of <paramref name="y"/> metres.</summary>
    public float GetDiveTime(float x, float y)
    {
        float column = Math.Clamp(MathF.Abs(x) / ColumnMetres, 0, low.Length - 1);
        int left = Math.Min((int)column, low.Length - 2);
        float share = column - left;
        float near = low[left] + (low[left + 1] - low[left]) * share;
        float far = high[left] + (high[left + 1] - high[left]) * share;
        return near + (far - near) * Math.Clamp(y / HighMetres, 0, 1);
    }
}
