namespace Zavo;

/// <summary>The six figures on a large card: those of a keeper, or those of a player in the field.</summary>
internal static class CardAttributes
{
    public const int Count = 6;

    /// <summary>Writes names and values, and gives the values as shown.</summary>
    public static int[] Show(PlayerCardFace face, int playerID)
    {
        UpdateAttributeTranslations(face, playerID);
        int[] shown = [.. GetAttributeList(playerID).Take(Count).Select(static value => (int)MathF.Round(value))];
        for (int i = 0; i < Count; i++)
            face.Attributes[i].Number.Value = $"{shown[i]}";
        return shown;
    }

    public static void UpdateAttributeTranslations(PlayerCardFace face, int playerID)
    {
        bool isKeeper = StaticData.PlayerDataDict.GetValueOrDefault(playerID)?.PlayerIsGoalKeeper() ?? false;
        IReadOnlyList<string> keys = isKeeper ? UIConstants.AbbrieviatedAttributesGK : UIConstants.AbbrieviatedAttributes;
        for (int i = 0; i < Count; i++)
            face.Attributes[i].Label.Value = Translation.GetText(keys[i]);
    }

    private static IEnumerable<float> GetAttributeList(int playerID)
    {
        if (!StaticData.PlayerDataDict.TryGetValue(playerID, out PlayerData? data))
            return DefaultAttributeList();
        return data.PlayerIsGoalKeeper() ? data.GetGoalKeepingAttributes() : data.GetPlayerCardAttributes();
    }

    private static IEnumerable<float> DefaultAttributeList() => Enumerable.Repeat(75f, Count);
}
