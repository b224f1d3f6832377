namespace Zavo;

/// <summary>Which positions a formation asks for.</summary>
public sealed class FormationHelper
{
    public int[] formationPositions = new int[TacticsConstants.OnThePitch];

    /// <summary>Position to how many players it needs.</summary>
    public Dictionary<int, int> formationPosCount = [];

    public List<int> uniqueFormationPositions = [];

    public void FillFormationPositions(byte formationId)
    {
        int[,] grid = FormationData.ZavoGridPositionMap.posGrid;
        FormationPosData[] places = FormationData.g_formations[formationId];
        for (int place = 0; place < formationPositions.Length; place++)
        {
            int position = grid[places[place].pos[1], places[place].pos[0]];
            formationPositions[place] = position;
            formationPosCount[position] = formationPosCount.GetValueOrDefault(position) + 1;
            if (formationPosCount[position] == 1)
                uniqueFormationPositions.Add(position);
        }
    }
}
