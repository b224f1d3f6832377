/*
 * A named group of lines that are shown, hidden and drawn together, with a panel to handle them
 * singly. The group's visibility is copied into a line when it is added and whenever
 * SetLinesVisible runs. Drawing asks only the line, so one line can differ from its group until
 * the next such call.
 */
namespace VisualEngine;

public sealed class LineCategory(string name)
{
    public readonly string m_categoryName = name;
    public readonly List<DebugLine> lineSegments = [];

    public bool m_isVisible { get; private set; } = true;

    public void AddLine(DebugLine toAdd)
    {
        // Overrides the flag the line came with, so that a hidden group stays hidden as it grows.
        toAdd.m_canDraw = m_isVisible;
        lineSegments.Add(toAdd);
    }

    public void RemoveLine(int index) => lineSegments.RemoveAt(index);

    public void SetLinesVisible(bool value)
    {
        m_isVisible = value;
        lineSegments.ForEach(line => line.m_canDraw = value);
    }

    public void DrawLines()
    {
        foreach (DebugLine line in lineSegments)
        {
            if (line.CanDraw())
                line.DrawLine();
        }
    }

    /// <summary>A panel with a row for each line, which renews itself after every press.</summary>
    public Widget DrawEditorGUI()
    {
        var panel = new Column { Padding = new Edges(0, 20, 0, 0) };
        Fill(panel);
        return panel;
    }

    private void Fill(Column panel)
    {
        foreach (SceneObject row in panel.Children.ToArray())
            row.Destroy();
        foreach ((int index, DebugLine line) in lineSegments.Index())
        {
            panel.AddChild(new Row
            {
                Content =
                [
                    new Text($"Line {index}|{line}"),
                    Renewing(line.m_canDraw ? "Hide" : "Show", () => line.m_canDraw = !line.m_canDraw),
                    Renewing("Focus", () => DebugLineDrawrer.focusedOn = line),
                    Renewing("X", () => RemoveLine(index)),
                ],
            });
        }

        // The change runs before the refill, so that the new rows show its result.
        Button Renewing(string words, Action change) => new(words, clicked: change + (() => Fill(panel)));
    }
}
