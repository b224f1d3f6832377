/*
 * Draws one slide about the controls on a canvas of fixed size. Show works out where the boxes
 * stand and which arrows leave them, then replaces the whole content, so nothing carries over from
 * the slide before. Buttons, stick and boxes are placed through At, while Point paints the arrows
 * from the same coordinates, bending those that would cross another button. The buttons table,
 * indexed by AnalougeButton, gives place, colour, words and keys.
 */
using static Zavo.MatchTutorialScreenType;

namespace Zavo;

/// <summary>A picture of a match with the stick, one set of buttons with their keys, and boxes that point at them.</summary>
internal sealed class ControlsSlide : Control
{
    public static readonly Vector2 Room = new(1_440, 780);

    private const float ButtonSize = 140, StickSize = 200, Dimmed = 1 / 3f, Detour = 80;

    /// <summary>
    /// Centres in units of Room, measured from the top left with y growing downwards.
    /// </summary>
    private static readonly Vector2 stickAt = new(140, 650), stickBoxAt = new(560, 690), popupBoxesAt = new(900, 470);

    /// <summary>
    /// In the order of <see cref="AnalougeButton"/> and as the match has them; the words end text keys, and sliding has none.
    /// </summary>
    private static readonly (Colour Colour, Vector2 At, string Attack, string AttackKey, string Defence, string DefenceKey)[]
        buttons =
    [
        (Look.Accent,      new(1_160, 690), "pass",    "J",     "switch", "I"),
        (Look.Premium,     new(1_160, 530), "through", "U",     "charge", "U"),
        (Look.Bad,         new(1_330, 510), "shoot",   "K",     "",       "K"),
        (Look.Information, new(1_330, 680), "sprint",  "Shift", "tackle", "L"),
    ];

    public ControlsSlide() => (Width, Height, Clips) = (Room.X, Room.Y, true);

    protected override float ClipCorner => Look.Corner;

    public void Show(MatchTutorialScreenType slide)
    {
        // One target puts the box relative to that button, several relative to a common point.
        // Sprint alone, at (1330, 680) with offset (-105, 300), gives (1225, 380); the shooting
        // slide gives (900 + 180, 470 - 187) = (1080, 283).
        Vector2 from = slide.TargetButtons is [var only] ? buttons[(int)only].At : popupBoxesAt;
        Vector2 boxAt = from + slide.AnchoredPopupPosition * new Vector2(1, -1);
        // A second instruction is what brings in the stick's box and its arrow; with one, the box
        // is built empty and hidden.
        bool hasStickBox = slide.ScreenInstructions.Length > 1;
        List<(Vector2 From, Vector2 To, float Size)> arrows =
            [.. slide.TargetButtons.Select(target => (boxAt, buttons[(int)target].At, ButtonSize))];
        if (hasStickBox)
            arrows.Add((stickBoxAt, stickAt, StickSize));
        this.Replace(
        [
            new Image(Resources.Load<Picture>(slide.spriteResourceString)) { Name = "Screenshot", KeepsAspect = false },
            // The chalk must not be taken for the arrows.
            new Panel(Fill.Glow(Look.GroundTop.WithAlpha(0.9f), Look.GroundTop.WithAlpha(0), new(0.92f, 0.75f), new(0.42f, 0.9f)))
            {
                Name = "Shade", Corner = 0, CatchesPointer = false,
            },
            new Image(new DrawnPicture(Room.X, Room.Y, painter => arrows.ForEach(arrow => Point(painter, arrow)))),
            new Panel(Look.GroundTop.WithAlpha(0.86f))
            {
                Anchor = Anchor.TopLeft, Margin = 24, Padding = (32, 12), CatchesPointer = false,
                Content = [new Text(slide.GetTitle(), Look.Section) { Name = "ScreenshotText" }],
            },
            Stick(),
            .. Enum.GetValues<AnalougeButton>().Select(button => Round(button, slide)),
            Box("ButtonBox", slide.ScreenInstructions[0], boxAt, slide.TargetButtons.Length > 1 ? 560 : 360),
            Box("JoystickBox", hasStickBox ? slide.ScreenInstructions[1] : "", stickBoxAt, 480).Hidden(!hasStickBox),
        ]);
    }

    /// <summary>
    /// Turns a centre into a share of Room, so (720, 390) becomes an anchor of (0.5, 0.5). The
    /// widget takes no pointer, since the slide as a whole is what gets pressed.
    /// </summary>
    private static T At<T>(T widget, Vector2 centre) where T : Widget
    {
        (widget.Anchor, widget.Pivot) = (Anchor.At(centre.X / Room.X, centre.Y / Room.Y), new Vector2(0.5f));
        widget.CatchesPointer = false;
        return widget;
    }

    private static Panel Box(string name, string words, Vector2 at, float width) =>
        At(new Panel(Look.Ink)
        {
            Name = name, Width = width, Padding = (28, 20), Floats = true,
            Content =
                [new Text(words, Look.BodyStrong with { Size = 26, Colour = Look.GroundTop }) { Name = "Text", MaxLines = 6 }],
        }, at);

    private static Panel Round(AnalougeButton which, MatchTutorialScreenType slide)
    {
        // The enum's order must match the table's rows. Any control type but Attacking gets the
        // defence words and keys.
        var button = buttons[(int)which];
        (string words, string key) =
            slide.ControlType == ControlTypes.Attacking ? (button.Attack, button.AttackKey) : (button.Defence, button.DefenceKey);
        return At(new Panel(Look.GroundTop.WithAlpha(0.86f))
        {
            Name = $"{which}", Width = ButtonSize, Height = ButtonSize, Corner = ButtonSize / 2, Edge = button.Colour,
            EdgeWidth = 6, Opacity = slide.TargetButtons.Contains(which) ? 1 : Dimmed,
            Content =
            [
                new Column
                {
                    Gap = 0, Anchor = Anchor.Centre, ContentAnchor = Anchor.TopCentre,
                    Content =
                    [
                        new Text(key, Look.Section with { Size = 32, Colour = button.Colour }) { Name = "Key" },
                        words == ""
                            ? null
                            : new Text(Translation.GetText("qev-btn-" + words), Look.SmallStrong with { Size = 20 }),
                    ],
                },
            ],
        }, button.At);
    }

    private static Panel Stick() =>
        At(new Panel(Look.GroundTop.WithAlpha(0.86f))
        {
            Name = "Joystick", Width = StickSize, Height = StickSize, Corner = StickSize / 2, Edge = Look.Quiet, EdgeWidth = 4,
            Content = [Cap(Key.W, 0.5f, 0.32f), Cap(Key.A, 0.24f, 0.58f), Cap(Key.S, 0.5f, 0.58f), Cap(Key.D, 0.76f, 0.58f)],
        }, stickAt);

    private static Panel Cap(Key key, float x, float y) => new(Look.Ink)
    {
        Width = 46, Height = 46, Corner = 8, Anchor = Anchor.At(x, y), Pivot = new Vector2(0.5f), CatchesPointer = false,
        Content = [new Text(InputDevice.NameOf(key), Look.BodyStrong with { Colour = Look.GroundTop }) { Align = 0.5f }],
    };

    /// <summary>Ends just before the rim of what it points at.</summary>
    private static void Point(Painter painter, (Vector2 From, Vector2 To, float Size) arrow)
    {
        // Goes round in two legs: up or down at Detour left of the start, then level to the
        // target. From (1080, 283) to the button at (1160, 690) the corner is (1000, 690). The
        // tuple is a copy, so moving From leaves the list as it was.
        if (IsInTheWay(arrow.From, arrow.To))
        {
            var corner = new Vector2(arrow.From.X - Detour, arrow.To.Y);
            painter.Line(corner with { Y = arrow.From.Y }, corner, Look.Ink, 5);
            arrow.From = corner;
        }
        Vector2 along = Vector2.Normalize(arrow.To - arrow.From), across = new(-along.Y, along.X);
        // The tip stops 6 short of the rim: for a button of 140 that is 76 from its centre, and
        // the head reaches 22 further back.
        Vector2 tip = arrow.To - along * (arrow.Size / 2 + 6), neck = tip - along * 22;
        painter.Line(arrow.From, neck, Look.Ink, 5);
        painter.Draw(Shape.Lines([tip, neck + across * 12, neck - across * 12], closed: true), Look.Ink);
    }

    /// <summary>Another button, which the line would cross.</summary>
    private static bool IsInTheWay(Vector2 from, Vector2 to) => buttons.Any(button =>
    {
        // Projects the other button's centre onto the line. A share between 0 and 1 lies between
        // the ends, and a distance under 140 / 3, about 47, counts as crossing. From (1080, 283)
        // to (1160, 690), the button at (1160, 530) has a share of about 0.62 and lies about 31
        // off, so the arrow bends.
        Vector2 way = to - from, there = button.At - from;
        float share = Vector2.Dot(there, way) / way.LengthSquared();
        return button.At != to && share is > 0 and < 1 && (there - share * way).Length() < ButtonSize / 3;
    });
}
