using ME;

public sealed class CommentaryTableTests
{
    [Fact]
    public void TheLinesThatAreOnMakeTheMatchsTable()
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
}
