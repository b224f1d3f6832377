namespace ME;

/// <summary>Two line-up slots that are linked.</summary>
public class FormationChemistryPos
{
    public int[] pos = new int[2];

    public FormationChemistryPos() { }

    public FormationChemistryPos(int a, int b) => pos = [a, b];
}
