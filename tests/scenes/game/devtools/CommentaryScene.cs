/*
 * Puts the commentary editor on a board with buttons for its methods, and checks it by the two
 * texts that show the kind and the line. The editor is a field, made before Build, so that its
 * methods can be given to the buttons. What it changes is the static table in cMakeCommentary,
 * which outlives the scene; a step that switches a line must therefore switch it back.
 */
using System.Numerics;
using ME;
using Platform;

namespace Zavo;

/// <summary>The editor of the commentary's conditions.</summary>
public sealed class CommentaryScene : TestScene
{
    /// <summary>
    /// The tables are written here, under a name with the process id, so that a run touches neither
    /// the sources nor the files of another run.
    /// </summary>
    private static readonly string folder = Path.Combine(Path.GetTempPath(), $"brisvale-commentary-{Environment.ProcessId}");

    private readonly debugCommentary editor = new() { toggle = MakeToggle, folder = folder };

    public CommentaryScene()
    {
        Step("go round the kinds and the lines", driver =>
        {
            driver.Press("Kind before");
            driver.Expect(driver.Read("ActionType") == "Foul", "before the saves come the fouls");
            driver.Press("Kind after");
            driver.Press("Line before");
            // Going back from the first line wraps round to the last, whose number is 155.
            driver.Expect(driver.Read("CommentString").StartsWith("155:   "), "before the first line comes the last");
            // Undoes the last move, as "Kind after" did for the kind, so the step ends on the
            // first line of the saves, which the next one takes as Save[0].
            driver.Press("Line after");
        });
        Step("switch a line on, and write the tables", driver =>
        {
            cEditCommentary line = cMakeCommentary.Save[0];
            driver.Press("Mask OFF");
            driver.Expect(!line.IsOff, "the line is on");
            driver.Press("Write both tables");
            string written = File.ReadAllText(Path.Combine(folder, "newComm.cs"));
            // The line ending is part of the check, so the table has to be written with CR and LF
            // on every platform.
            driver.Expect(written.Contains("new(1, 0, [\"savec-HSW-0\", ]),\r\n"), "the match's table has the line");
            // Must come after the file is read and before the end of the step, to leave the shared
            // table as it was found.
            driver.Press("Mask OFF");
            driver.Expect(line is { IsOff: true, flags: 1, mask: 1 }, "the line is as it was");
            Directory.Delete(folder, recursive: true);
        });
    }

    public override void Build(Scene scene)
    {
        // Has no size of its own: it's a point in the middle from which the editor's toggles are
        // placed, scaled up together.
        var board = new Widget { Name = "Bits", Anchor = Anchor.Centre, Width = 0, Height = 0, Scale = 1.6f };
        board.Add(editor);
        scene.Add(new Widget
        {
            Content =
            [
                new Ground(),
                new Text("", Look.Title) { Name = "ActionType", Anchor = Anchor.TopCentre, Margin = (0, 32, 0, 0) },
                new Text("", Look.Body) { Name = "CommentString", Anchor = Anchor.TopCentre, Margin = (0, 112, 0, 0) },
                board,
                new Row
                {
                    Anchor = Anchor.BottomCentre, Margin = (0, 0, 0, 40),
                    Content =
                    [
                        new Button("Kind before", clicked: editor.prevAction),
                        new Button("Kind after", clicked: editor.nextAction),
                        new Button("Line before", clicked: editor.prevString),
                        new Button("Line after", clicked: editor.nextString),
                        new Button("Write both tables", clicked: editor.saveComm),
                        new Button("Write the match's", clicked: editor.makeComm),
                    ],
                },
            ],
        });
    }

    /// <summary>
    /// Passed to the editor as a function, to be called for the toggles it needs. The label is
    /// anchored to the toggle's right edge with its pivot left of its own edge, so that it stands
    /// beside the toggle and not on it.
    /// </summary>
    private static Toggle MakeToggle() => new()
    {
        Scale = 0.36f, Pivot = new Vector2(0, 0.5f), Anchor = Anchor.TopLeft,
        Content =
        [
            new Text { Name = "Label", Anchor = Anchor.MiddleRight, Pivot = new Vector2(-0.1f, 0.5f), IgnoresLayout = true },
        ],
    };
}
