namespace ME;

/// <summary>One slot of a formation: its cell as column and row.</summary>
public class FormationPosData
{
    public int[] pos = new int[2];
    public List<FormationData.PlayerRoles> defaultInstructions = [];

    public FormationPosData() { }

    public FormationPosData(int x, int y) => pos = [x, y];

    /// <summary>The cell mirrored through the middle of the grid.</summary>
    public FormationPosData ConvertRightToLeft() => new(6 - pos[0], 8 - pos[1]);
}
