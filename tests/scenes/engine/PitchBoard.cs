/*
 * Shows a formation as numbered places on the pitch and paints a zone around the chosen one. Show
 * replaces the places and remembers where the chosen one lies; Zone is assigned separately and is
 * measured from that place, so the same zone moves along when another place is chosen. Places are
 * child widgets positioned by fractions of the board, while the zone is painted in pixels through
 * OnBoard.
 */
using System.Numerics;
using ME;
using Platform;
using Lines = ME.PitchData.Dimensions.Pitch;

namespace Content;

/// <summary>The pitch from above with eleven places on it, attacking to the right.</summary>
internal sealed class PitchBoard : Widget
{
    private const float PixelsPerMetre = 13;

    private readonly List<Widget> places = [];
    /// <summary>
    /// In metres from the centre of the pitch; the origin for the points in Zone.
    /// </summary>
    private Vector2 chosen;

    public PitchBoard()
    {
        Width = Lines.Length * PixelsPerMetre;
        Height = Lines.Width * PixelsPerMetre;
        Anchor = Anchor.TopLeft;
    }

    /// <summary>A triangle strip around the chosen place, in metres.</summary>
    public List<Vector2> Zone { get; set => Change(ref field, value); } = [];

    /// <summary>
    /// Needs chosenSlot to be a valid index into slots. The callback receives the index from zero,
    /// although the place shows the number from one.
    /// </summary>
    public void Show(FormationPosData[] slots, int chosenSlot, Action<int> choose)
    {
        foreach (Widget old in places)
            old.Destroy();
        places.Clear();
        for (int i = 0; i < slots.Length; i++)
        {
            // A for loop has one variable for all its rounds, so without this copy each click
            // would report slots.Length.
            int slot = i;
            // Row 3 lies on the middle line and row 0 at y = 25.5, below it; column 0 gives x =
            // -41 and column 4 gives -41 + 38 = -3.
            Vector2 at = Metres(slots[i]);
            places.Add(AddChild(new Place(i + 1, i == chosenSlot)
            {
                Name = $"Place {i + 1}",
                Anchor = Anchor.At(0.5f + at.X / Lines.Length, 0.5f + at.Y / Lines.Width),
                Pivot = new Vector2(0.5f),
                Clicked = () => choose(slot),
            }));
        }
        chosen = Metres(slots[chosenSlot]);
        // The field chosen does not announce its change as Zone does, so the zone has to be
        // repainted by hand.
        Repaint();
    }

    // The first column lies on the right-hand side of a player who attacks, which is below.
    private static Vector2 Metres(FormationPosData slot) => new(-41 + slot.pos[1] * 9.5f, (3 - slot.pos[0]) * 8.5f);

    protected override void Paint(Painter painter)
    {
        new PitchLines(Size, PixelsPerMetre).Paint(painter);
        // Each point from the third on closes a triangle with the two before it: four points give
        // 0-1-2 and 1-2-3, fewer than three give nothing.
        for (int i = 2; i < Zone.Count; i++)
            painter.Draw(Shape.Lines([OnBoard(Zone[i - 2]), OnBoard(Zone[i - 1]), OnBoard(Zone[i])], closed: true),
                Look.Accent.WithAlpha(0.35f));
    }

    private Vector2 OnBoard(Vector2 fromPlace) => Size / 2 + (chosen + fromPlace) * PixelsPerMetre;

    private sealed class Place : Widget
    {
        private readonly bool isChosen;

        public Place(int number, bool isChosen)
        {
            this.isChosen = isChosen;
            Width = Height = 72;
            AddChild(new Text($"{number}", Look.BodyStrong with { Colour = isChosen ? Look.OnAccent : Look.Ink, Figures = true })
            {
                Anchor = Anchor.Centre
            });
        }

        protected override void Paint(Painter painter) =>
            painter.Oval(new Rect(default, Size), isChosen ? Look.Accent : Look.Raised);
    }
}
