using ME;

public sealed class CommentaryTableTests
{
    [Fact]
    public void The_lines_that_are_on_make_the_matchs_table()
    {
        var editor = new debugCommentary { toggle = () => new Platform.Toggle(), folder = "" };
        cNewComm[][] used =
        [
            cActionCommentary.Save, cActionCommentary.Goal, cActionCommentary.Shot, cActionCommentary.Miss,
            cActionCommentary.Pass, cActionCommentary.Foul,
        ];
        for (int i = 0; i < used.Length; i++)
        {
            // The one line that a match says in other words.
            IEnumerable<string> made = editor.commEdits[i].Grouped().Select(Tell);
            Assert.Equal(used[i].Select(Tell), made.Select(row => row.Replace("missc-LSP-8", "comm-wide-g-1")));
        }

        static string Tell(cNewComm group) => $"{group.flags} {group.mask} {string.Join(' ', group.keys)}";
    }

    [Fact]
    public void A_quotation_in_a_line_leaves_the_written_source_whole()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var editor = new debugCommentary { toggle = () => new Platform.Toggle(), folder = folder };
        editor.commEdits = [new cCommEdit("Save", ["OFF"], [new cEditCommentary(0, 4, "savec-1", @"""Mine!"" \o/")])];
        editor.saveComm();
        string written = File.ReadAllText(Path.Combine(folder, "CommentaryMaker.cs"));
        Assert.Contains("""new(0, 4, "savec-1", "\"Mine!\" \\o/"),""", written);
        Directory.Delete(folder, recursive: true);
    }
}
