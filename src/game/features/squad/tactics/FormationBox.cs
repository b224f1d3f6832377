/*
 * Makes a button for one formation and keeps its mark in step with the other boxes through
 * ChangedFormationEvent. Create builds the button, whose title stays blank until PopulateFormation
 * sets the name, marks the present formation and starts listening. Pressing a box that isn't
 * chosen emits the event, and each populated box compares the new ID with its own. The drawing
 * depends on the formation ID alone.
 */
namespace Zavo;

/// <summary>A formation to choose: its name, and its shape as dots on a small pitch.</summary>
public sealed class FormationBox : MenuPart
{
    private Button setFormationButton = null!;
    private Text formationName = null!;
    private Widget cellHighlight = null!;

    public int formationID { get; private init; }

    public static Button Create(int formationID)
    {
        var box = new FormationBox { formationID = formationID };
        box.setFormationButton = new Button
        {
            Name = $"Formation{formationID}", Padding = 16,
            Content =
            [
                new Image(new DrawnPicture(288, 168, painter => Paint(painter, formationID)))
                {
                    Name = "Image", Anchor = Anchor.TopCentre
                },
                new Text("", Look.Section) { Name = "Title", Anchor = Anchor.BottomLeft, Margin = (8, 0) }
                    .As(out box.formationName),
                new Icon(Icons.Check, Look.Accent) { Name = "CellHighlight", Anchor = Anchor.BottomRight, Margin = (8, 4) }
                    .As(out box.cellHighlight),
            ],
        };
        return box.On(box.setFormationButton);
    }

    public void PopulateFormation()
    {
        formationName.Value = FormationData.GetName(formationID);
        // Called directly, before listening starts, so the box has its mark without waiting for an
        // event; the first focus is then read from that mark.
        FormationChanged(new ChangedFormationEvent(TacticsController.GetInstance().GetFormationID()));
        setFormationButton.IsFirstFocus = setFormationButton.IsChosen;
        Hear<ChangedFormationEvent>(FormationChanged);
    }

    /// <summary>The chosen one does nothing when pressed, but keeps its look and the focus.</summary>
    public void FormationChanged(ChangedFormationEvent e)
    {
        bool isChosen = setFormationButton.IsChosen = e.newFormationID == formationID;
        cellHighlight.SetActive(isChosen);
        setFormationButton.Clicked = isChosen ? null : Choose;
    }

    private void Choose() => Events.Emit(new ChangedFormationEvent(formationID));

    private static void Paint(Painter painter, int formationID)
    {
        var grass = new Rect(0, 0, 288, 168);
        Rect lines = grass.Grow(-8);
        Colour chalk = Colour.White.WithAlpha(0.28f);
        painter.Box(grass, Fill.Down(Colour.Hex("#1D633C"), Colour.Hex("#287D47")), Look.SmallCorner);
        painter.Frame(lines, chalk, 2, 4);
        painter.Box(new Rect(grass.Centre.X - 1, lines.Y, 2, lines.Height), chalk);
        // A rect without size, grown around its point, gives a circle; the dots below are made the
        // same way.
        painter.Arc(new Rect(grass.Centre, Vector2.Zero).Grow(24), 0, 360, chalk, 2);
        foreach (float x in (ReadOnlySpan<float>)[lines.X, lines.Right - 40])
            painter.Frame(new Rect(x, grass.Centre.Y - 42, 40, 84), chalk, 2);
        for (int slot = 0; slot < TacticsConstants.OnThePitch; slot++)
        {
            Vector2 share = TacticsPitch.ShareOf(formationID, slot);
            // The outermost dots stay 18 inside the lines, more than the 10 they are grown by. A
            // share.Y of 0.5 gives 84, the middle of the 168.
            var spot = new Rect(lines.X + share.X * lines.Width, float.Lerp(lines.Y + 18, lines.Bottom - 18, share.Y), 0, 0);
            // The shadow is painted first, a little larger and 2 lower, so the dot covers it
            // except for its rim.
            painter.Oval(spot.Grow(11).Move(new Vector2(0, 2)), Look.ShadowColour);
            painter.Oval(spot.Grow(10), slot == 0 ? Look.Premium : Look.Ink);
        }
    }
}
