using Content;
using ME;
using Newtonsoft.Json.Linq;
using Platform;

public sealed class CommentaryTableTests : Fresh
{
    [Fact]
    public void The_lines_that_are_on_make_the_matchs_table()
    {
        var editor = new debugCommentary { toggle = () => new Toggle(), folder = "" };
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
    public void The_editor_shows_what_is_heard()
    {
        // These keep the wording by which they were sorted into the table.
        string[] settled =
        [
            "savec-HSW-1", "savec-HSW-2", "savec-HSW-7", "savec-HSP-9-0", "savec-HSP-9-1-0", "savec-HSP-9-1-1", "savec-HCW-4",
            "goalc-HSW-7", "goalc-LCW-1", "shotc-3ALM-8-0", "shotc-3ALA-11-0", "missc-HSW-4", "missc-HCP-8",
            "comm-3-DEF_FWD-10-0", "comm-3-MID_WDEF-0-0", "comm-15-0", "comm-20-6", "foulc-218-1",
        ];
        GameData.Register();
        JObject heard = JObject.Parse(Resources.Load<string>("Commentary_en_EN")!);
        IEnumerable<cEditCommentary> lines =
        [
            .. cMakeCommentary.Save, .. cMakeCommentary.Goal, .. cMakeCommentary.Shot, .. cMakeCommentary.Miss,
            .. cMakeCommentary.Pass, .. cMakeCommentary.Foul,
        ];
        Assert.Equal(settled, lines.Where(line => !line.IsOff && (string?)heard[line.key] != line.text).Select(line => line.key));
    }

    [Fact]
    public void A_quotation_in_a_line_leaves_the_written_source_whole()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var editor = new debugCommentary { toggle = () => new Toggle(), folder = folder };
        editor.commEdits = [new cCommEdit("Save", ["OFF"], [new cEditCommentary(0, 4, "savec-1", @"""Mine!"" \o/")])];
        editor.saveComm();
        string written = File.ReadAllText(Path.Combine(folder, "CommentaryMaker.cs"));
        Assert.Contains("""new(0, 4, "savec-1", "\"Mine!\" \\o/"),""", written);
        Directory.Delete(folder, recursive: true);
    }
}
