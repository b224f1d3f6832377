/*
 * Puts the developers' buttons, the readout and the match settings over a match. AddTo registers
 * the templates first, since the panels opened by the buttons are made from them, then tells
 * PageSlots how to find a parent for the debug panel, and last fills the canvas. It does not look
 * at AreOn itself, so that question is the caller's to ask.
 */
namespace Zavo;

/// <summary>Whether this player may use the developers' tools, and the buttons that open those of a match.</summary>
public static class DeveloperTools
{
    /// <summary>For a match without an account.</summary>
    [field: OutlivesMatch] public static bool AreOnWithoutAccount { get; set; }

    public static bool AreOn => AreOnWithoutAccount || SettingsModal.IsDeveloper;

    public static void AddTo(Widget canvas)
    {
        DebugTemplates.Register();
        PageSlots.Instance.ReadsDeveloperKeys = true;
        // The flag is lowered as it is read, so one raising of DebugOnControls gives the place
        // once. Later calls return null until it is raised again, and MatchDebugSettings then
        // falls back to the overlay canvas.
        PageSlots.Instance.TakeDebugParent = static () =>
        {
            SceneObject? place = MatchControlsParent.DebugOnControls ? MatchControlsParent.Instance?.debugParent : null;
            place?.SetActive(true);
            MatchControlsParent.DebugOnControls = false;
            return place;
        };
        // These two get no action here. They are kept in variables because the layout and the
        // debugger below take them as arguments.
        Button rules = Opener("Rules"), notes = Opener("Notes");
        canvas.AddChild(new Column
        {
            Name = "DeveloperTools", Anchor = Anchor.MiddleLeft, Margin = (8, 0), Gap = 8,
            Content =
            [
                Opener("Match", static () => SeController.instance.SettingsToggled()),
                Opener("Debug", static () => MatchDebugSettings.Instance.SettingsToggled()),
                rules,
                Opener("Editor", ToggleEditor),
                new VisualEngine.StandalonePlayer.ClipRecordingButton(),
                .. PitchTools.All.Select(static tool => Switch(tool.Words, tool.Toggle)),
                notes,
                Opener("Inspect", () => VisualEngine.PlaybackInspection.Toggle(canvas)),
            ],
        });
        canvas.AddChild(DebugTemplates.Readout());
        MatchSettingsLayout.Build(canvas, rules);
        canvas.AddChild(new VisualEngine.InMatchDebugger(notes));
    }

    /// <summary>Stays marked while its tool is open.</summary>
    private static Button Switch(string label, Func<bool> toggle)
    {
        // The button is made before its action, because the action has to mark that same button
        // with the state the toggle returns.
        Button opener = Opener(label);
        opener.Clicked = () => opener.IsChosen = toggle();
        return opener;
    }

    private static Button Opener(string label, Action? open = null) => new(label, clicked: open)
    {
        Name = "Open " + label, Width = 110, MinHeight = 44, Padding = (8, 4), Style = Look.SmallStrong with { Size = 20 },
    };

    private static void ToggleEditor()
    {
        // The controller is asked at each press, so the button still does the right thing when the
        // editor was opened or closed elsewhere.
        if (SeController.instance.inEditMode)
            SeController.instance.CloseMatchEditor();
        else
            SeController.instance.OpenMatchEditor();
    }
}
