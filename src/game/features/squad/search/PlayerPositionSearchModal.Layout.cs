/*
 * Builds the page for choosing positions: round buttons on a painted pitch, a list of the chosen
 * positions beside it, and buttons to select all and to confirm. The buttons and the list entries
 * are both made from playerPositions, in its order, and Choose finds them again by the same index.
 * The nested Pitch only paints the field.
 */
namespace Zavo;

public sealed partial class PlayerPositionSearchModal
{
    // In the order of the positions' list; the places are fractions of a pitch on which play goes to the right.
    private static readonly (string Key, float X, float Y)[] places =
    [
        ("zavo-pos-gk", 0.08f, 0.5f), ("zavo-pos-lb", 0.27f, 0.16f), ("zavo-pos-cb", 0.245f, 0.5f), ("zavo-pos-rb", 0.27f, 0.84f),
        ("zavo-pos-dmc", 0.41f, 0.5f), ("zavo-pos-mc", 0.575f, 0.5f), ("zavo-pos-lw", 0.73f, 0.16f),
        ("zavo-pos-amc", 0.74f, 0.5f),
        ("zavo-pos-rw", 0.73f, 0.84f), ("zavo-pos-fc", 0.905f, 0.5f),
    ];

    private readonly Button[] playerPositionButtons;
    private readonly Button selectAllBtn;
    /// <summary>
    /// Holds one entry for each position from the start, and Choose shows or hides them. They
    /// therefore appear in the order of playerPositions, not in that of choosing, and another child
    /// put among them would shift the indexes.
    /// </summary>
    private readonly Column selectedList;

    private PlayerPositionSearchModal(out Widget page)
    {
        // Made before the page, since the pitch takes them as its content.
        playerPositionButtons = [.. playerPositions.Select(PositionButton)];
        page = new Widget
        {
            Content =
            [
                new ModalFrame(1_280)
                {
                    Content =
                    [
                        new Row
                        {
                            Name = "Content", Gap = 32,
                            Content =
                            [
                                new Pitch { Name = "Formation", Width = 832, Height = 540, Content = [.. playerPositionButtons] },
                                new Column
                                {
                                    Name = "SelectedList", Grow = 1, Gap = 20, Content = [.. playerPositions.Select(ListEntry)],
                                }.As(out selectedList),
                            ],
                        },
                        new Row
                        {
                            Name = "Buttons", Gap = 16, Margin = (0, 16, 0, 0),
                            Content =
                            [
                                new Button(" ") { Name = "SelectAllButton", Grow = 1 }.As(out selectAllBtn),
                                new QuonButton(Translation.GetText("confirm"), ButtonKind.Main, clicked: OnConfirm)
                                {
                                    Name = "ConfirmButton", Grow = 1,
                                },
                            ],
                        },
                    ],
                },
            ],
        };
    }

    public static Widget Create() =>
        new PlayerPositionSearchModal(out Widget page) { ModalID = UIConstants.Modal.PlayerPositionSearch }.On(page);

    /// <summary>
    /// The index picks the place, so places needs an entry for each position. The pivot of one half
    /// puts the middle of the button on that point: 0.08 and 0.5 on a pitch of 832 by 540 give
    /// about 67 and 270, so the goalkeeper's button reaches from about 19 to 115 across.
    /// </summary>
    private Button PositionButton(int mask, int index) => new(
        Translation.GetText(places[index].Key), clicked: () => OnPositonButtonSelected(mask))
    {
        Name = places[index].Key, Width = 96, Height = 96, Corner = 48, Padding = 0,
        Style = Look.BodyStrong with { Weight = FontWeight.Bold },
        Anchor = Anchor.At(places[index].X, places[index].Y), Pivot = new Vector2(0.5f),
    };

    private static Row ListEntry(int mask) => new()
    {
        Gap = 12, ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new Icon(Icons.Check, Look.Accent) { Width = 28, Height = 28 },
            new Text(Helpers.GetPlayerPositionName((PlayerPosition)mask), Look.SmallStrong) { Grow = 1 },
        ],
    };

    private sealed class Pitch : Widget
    {
        private const float LineWidth = 3;

        private static readonly Colour chalk = Colour.White.WithAlpha(0.22f);

        protected override void Paint(Painter painter)
        {
            var area = new Rect(default, Size);
            painter.Box(area, Fill.Down(Colour.Hex("#1C5A44"), Colour.Hex("#123F35")), Look.SmallCorner);
            // Growing by -12 moves each side inwards, so 832 by 540 becomes 808 by 516.
            Rect field = area.Grow(-12);
            painter.Frame(field, chalk, LineWidth);
            painter.Line(field.Centre with { Y = field.Y }, field.Centre with { Y = field.Bottom }, chalk, LineWidth);
            // An empty rectangle at the centre, grown by 72 on each side, gives a square of 144
            // and so a circle with a radius of 72.
            painter.Arc(new Rect(field.Centre, Vector2.Zero).Grow(72), 0, 360, chalk, LineWidth);
            // Half of the height of 300 is taken off the centre, so the box runs from 120 to 420
            // on a pitch 540 high; the next line mirrors it at the right edge.
            painter.Frame(new Rect(field.X, field.Centre.Y - 150, 128, 300), chalk, LineWidth);
            painter.Frame(new Rect(field.Right - 128, field.Centre.Y - 150, 128, 300), chalk, LineWidth);
        }
    }
}
