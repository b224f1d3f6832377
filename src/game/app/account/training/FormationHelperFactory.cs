namespace Zavo;

public static class FormationHelperFactory
{
    [OutlivesMatch] public static readonly Dictionary<byte, FormationHelper> formationHelpersDict = [];

    public static FormationHelper GetFormationHelper(byte formationId)
    {
        if (formationHelpersDict.TryGetValue(formationId, out FormationHelper? known))
            return known;
        var helper = new FormationHelper();
        helper.FillFormationPositions(formationId);
        return formationHelpersDict[formationId] = helper;
    }
}
