/*
 * Edits the commentary tables in place and writes them out as two source files. setAction picks a
 * table and builds two switches for each bit name, one for the flag and one for the mask;
 * setString then picks a line and sets the switches from it. A change of a switch goes through
 * HandleToggleEvent back into the line. saveComm writes the full tables and then calls makeComm,
 * which writes the grouped keys.
 */
using System.Globalization;
using System.Text;

namespace ME;

/// <summary>
/// Shows one line of commentary at a time with the conditions under which it fits, and writes the changed tables as source.
/// </summary>
public sealed class debugCommentary : Component
{
    private const string NewLine = "\r\n";
    private const int RowsInColumn = 16;

    /// <summary>
    /// A name's place in the list is its bit number: OFF is bit 0, the one that IsOff tests in the
    /// mask, and Catch is bit 2, value 4. Moving a name changes what the stored numbers mean.
    /// </summary>
    public static readonly List<string> gCommflagButtonsSave = ["OFF", "Dive", "Catch", "Bar", "Post", "High", "Corner"];

    public static readonly List<string> gCommflagButtonsGoal =
        ["OFF", "OffPost", "OffBar", "OverKeeper", "Dived", "Touched", "Corner", "Top", "Fast"];

    public static readonly List<string> gCommflagButtonsShot =
    [
        "OFF", "Header", "LongRange", "ShortRange", "NarrowAngle", "ChestDown", "FirstTouch", "GoalCorner", "GoalTop", "Penalty",
    ];

    public static readonly List<string> gCommflagButtonsMiss =
        ["OFF", "OverBar", "Wide", "HitPost", "HitBar", "NearPost", "NearBar", "Dived", "WrongWay", "Fast"];

    public static readonly List<string> gCommflagButtonsPass =
    [
        "OFF", "high", "to wing", "to space", "header", "counter attack", "long pass", "forward", "backward", "square",
        "moving forward", "into pen area", "through ball", "infield", "crossfield", "on wing", "under pressure", "marked",
        "one two", "both in box", "to runner", "won challenge",
    ];

    /// <summary>
    /// The empty names still give bits 3 to 7 their switches. HandleToggleEvent rebuilds the
    /// numbers from the switches alone, so a bit without one would be lost at the next change.
    /// </summary>
    public static readonly List<string> gCommflagButtonsFoul = ["OFF", "InArea", "BoxEdge", "", "", "", "", ""];

    /// <summary>
    /// Each name becomes a field name in both written files, so it must be a valid C# identifier.
    /// The arrays are the tables of cMakeCommentary themselves, not copies.
    /// </summary>
    public List<cCommEdit> commEdits =
    [
        new("Save", gCommflagButtonsSave, cMakeCommentary.Save),
        new("Goal", gCommflagButtonsGoal, cMakeCommentary.Goal),
        new("Shot", gCommflagButtonsShot, cMakeCommentary.Shot),
        new("Miss", gCommflagButtonsMiss, cMakeCommentary.Miss),
        new("Pass", gCommflagButtonsPass, cMakeCommentary.Pass),
        new("Foul", gCommflagButtonsFoul, cMakeCommentary.Foul),
    ];

    public int actionIdx, textIdx;

    /// <summary>Makes one switch; its words are in a child "Label".</summary>
    public required Func<Toggle> toggle { get; init; }

    /// <summary>Where the two source files go, to be put in the place of the tables' own.</summary>
    public required string folder { get; init; }

    private readonly List<Toggle> toggles = [];
    /// <summary>
    /// False while setString fills the switches, so that their Changed handlers do not write a
    /// half-filled set back into the line.
    /// </summary>
    private bool copyFlags = true;

    private cCommEdit Action => commEdits[actionIdx];

    private cEditCommentary Line => Action.stringArray[textIdx];

    public void nextAction() => setAction(actionIdx + 1);

    public void prevAction() => setAction(actionIdx - 1);

    public void nextString() => setString(textIdx + 1);

    public void prevString() => setString(textIdx - 1);

    /// <summary>
    /// Writes each line, those that are off included, because this file is what the editor itself
    /// reads as its tables.
    /// </summary>
    public void saveComm()
    {
        var source = new StringBuilder("namespace ME;" + NewLine + NewLine);
        source.Append("/// <summary>Every line of commentary with the conditions under which it fits. ")
            .Append("The commentary editor writes this file.</summary>" + NewLine);
        source.Append("public static class cMakeCommentary {" + NewLine);
        foreach (cCommEdit action in commEdits)
        {
            source.Append("    public static readonly cEditCommentary[] " + action.name + " = [" + NewLine);
            foreach (cEditCommentary line in action.stringArray)
                source.Append(CultureInfo.InvariantCulture,
                    $"        new({line.flags}, {line.mask}, {Quoted(line.key)}, {Quoted(line.text)}),{NewLine}");
            source.Append("    ];" + NewLine + NewLine + NewLine + NewLine);
        }
        Write("CommentaryMaker", source.Append('}').Append(NewLine));
        // Made from the same tables straight away, so that the two files agree.
        makeComm();
    }

    /// <summary>
    /// Writes only what Grouped returns: conditions with the keys that share them, without the
    /// texts and without the lines that are off.
    /// </summary>
    public void makeComm()
    {
        var source = new StringBuilder("using System.Collections.Generic;" + NewLine + NewLine);
        source.Append("namespace ME; public static class cActionCommentary {" + NewLine);
        foreach (cCommEdit action in commEdits)
        {
            source.Append("    public static readonly cNewComm[] " + action.name + " = [" + NewLine);
            foreach (cNewComm group in action.Grouped())
            {
                source.Append(CultureInfo.InvariantCulture, $"        new({group.flags}, {group.mask}, [")
                    .AppendJoin("", group.keys.Select(static key => Quoted(key) + ", ")).Append("]),").Append(NewLine);
            }
            source.Append("    ];" + NewLine + NewLine + NewLine + NewLine);
        }
        Write("newComm", source.Append('}').Append(NewLine));
    }

    protected override void OnStart() => setAction(actionIdx);

    private void setAction(int index)
    {
        // Wraps at both ends: with six actions, 6 gives 0 and -1 gives 5. The count is added first
        // because % keeps a minus sign.
        actionIdx = (index + commEdits.Count) % commEdits.Count;
        foreach (Toggle old in toggles)
            old.Destroy();
        toggles.Clear();
        for (int bit = 0; bit < Action.flagButtons.Count; bit++)
        {
            // Sixteen rows to a column: bit 17 goes to the right one, in row 1, at y = 25 * 1 -
            // 200 = -175.
            var place = new Vector2(bit < RowsInColumn ? -100 : 100, 25 * (bit % RowsInColumn) - 200);
            string label = Action.flagButtons[bit];
            AddToggle("Flag " + label, "", place);
            AddToggle("Mask " + label, label, place + new Vector2(30, 0));
        }
        // Comes after the switches are made, as it sets them. Starting at 0 also replaces an index
        // that may lie beyond the new table's end.
        setString(0);
        Say("ActionType", Action.name);
    }

    private void AddToggle(string name, string label, Vector2 place)
    {
        Toggle made = toggle();
        made.Name = name;
        made.Offset = place;
        made.Find<Text>("Label")!.Value = label;
        made.Changed = _ => HandleToggleEvent();
        toggles.Add(Object.AddChild(made));
    }

    private void setString(int index)
    {
        // Wraps as setAction does, and needs a table with at least one line, since a remainder by
        // zero throws.
        textIdx = (index + Action.stringArray.Length) % Action.stringArray.Length;
        copyFlags = false;
        for (int bit = 0; bit < toggles.Count / 2; bit++)
        {
            // The switches lie in pairs, flag at 2 * bit and mask at 2 * bit + 1, in the order in
            // which setAction adds them. Flags of 5 turn on bits 0 and 2.
            toggles[2 * bit].Value = (Line.flags >> bit & 1) != 0;
            toggles[2 * bit + 1].Value = (Line.mask >> bit & 1) != 0;
        }
        copyFlags = true;
        Say("CommentString", $"{textIdx}:   {Line.text}");
    }

    private void HandleToggleEvent()
    {
        if (!copyFlags)
            return;
        (Line.flags, Line.mask) = (0, 0);
        // Both numbers are built up again from zero: flag switches on at bits 1 and 2 give 2 | 4 =
        // 6.
        for (int bit = 0; bit < toggles.Count / 2; bit++)
        {
            Line.flags |= toggles[2 * bit].Value ? 1 << bit : 0;
            Line.mask |= toggles[2 * bit + 1].Value ? 1 << bit : 0;
        }
    }

    /// <summary>
    /// Backslashes are doubled first; done second, that step would also double the ones put before
    /// the quotes.
    /// </summary>
    private static string Quoted(string text) => $"\"{text.Replace("\\", @"\\").Replace("\"", "\\\"")}\"";

    /// <summary>The old file stays until the new one is whole.</summary>
    private void Write(string name, StringBuilder source)
    {
        Directory.CreateDirectory(folder);
        string file = Path.Combine(folder, name + ".cs");
        File.WriteAllText(file + ".new", source.ToString());
        File.Move(file + ".new", file, overwrite: true);
    }

    private static void Say(string where, string words)
    {
        if (Scenes.Find(where) is Text text)
            text.Value = words;
    }
}
