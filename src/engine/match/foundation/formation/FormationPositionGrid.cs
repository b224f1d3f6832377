namespace ME;

/// <summary>Position masks by row and column.</summary>
public class FormationPositionGrid(int[,] posGrid)
{
    public int[,] posGrid = posGrid;
}
