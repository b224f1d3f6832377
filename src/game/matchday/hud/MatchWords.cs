namespace VelderSpace;

/// <summary>Names of the engine in plain words.</summary>
internal static class MatchWords
{
    /// <summary>"LONG_BALL" and "LongBall" become "Long ball".</summary>
    public static string Spoken(string name)
    {
        var words = new System.Text.StringBuilder();
        for (int i = 0; i < name.Length; i++)
        {
            bool startsWord = i > 0 && char.IsUpper(name[i]) && char.IsLower(name[i - 1]);
            if (startsWord)
                words.Append(' ');
            words.Append(i == 0 ? char.ToUpperInvariant(name[i]) : name[i] == '_' ? ' ' : char.ToLowerInvariant(name[i]));
        }
        return words.ToString();
    }
}
