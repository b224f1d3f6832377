using System.Text.RegularExpressions;
using Zavo;

/// <summary>No raw key is ever seen: each one that the code names has its words.</summary>
public sealed partial class TextKeyTests : MenusTest
{
    [Fact]
    public void Every_key_in_the_code_has_its_text()
    {
        string root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Brisvale.sln")))
            root = Path.GetDirectoryName(root)!;
        string[] missing =
        [
            .. Directory.GetFiles(Path.Combine(root, "src/game"), "*.cs", SearchOption.AllDirectories)
                .Where(static file => !file.Contains("/obj/"))
                .SelectMany(static file => Key().Matches(File.ReadAllText(file)).Select(static match => match.Groups[1].Value))
                .Distinct().Where(static key => !Translation.HasText(key)),
        ];
        Assert.Equal("", string.Join(' ', missing));
    }

    /// <summary>A new method that takes a key is named here. TextTests finds keys by how they begin.</summary>
    [GeneratedRegex("""
        (?:(?<!Settings\.)GetText|Upper|WithNumber|ShowLoadingText|Progress|SettingsRow|PageTile)
        \(\s*"([A-Za-z][A-Za-z0-9-]*[A-Za-z0-9])"\s*[,)]
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Key();
}
