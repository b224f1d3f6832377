/*
 * Draws a slanted band in the clubs' colours that crosses the picture from left to right and
 * covers it whole in between. One number, place, drives it: the clips from Movements pass it to
 * Move, which shifts the two images, and Paint draws the bands at the same shift. A sweep takes
 * place from -1 to 0, keeps 0 as its key while the cut falls, and goes on to 1. Then the rest
 * state sets it back to -1, which nobody sees, as both ends lie outside the picture.
 */
using System.Numerics;
using ME.Data;
using Platform;

namespace Content;

/// <summary>Sweeps over the picture in the clubs' colours, hides a cut, and sweeps on.</summary>
internal sealed class ClubWipe : Widget
{
    /// <summary>
    /// BroadcastOverlay compares the animator's state with this name to learn whether a wipe is
    /// running.
    /// </summary>
    public const string Rest = "New State";

    private const float Slant = 260, Stripe = 56;

    private readonly Image background = new() { Name = "Background", Anchor = Platform.Anchor.Centre, WaitsForPicture = true };
    private readonly Image stripes = new()
    {
        Name = "Stripes", Anchor = Platform.Anchor.Centre, WaitsForPicture = true,
        Content = [new Image { Name = "logo", Anchor = Platform.Anchor.Centre, WaitsForPicture = true }],
    };

    /// <summary>From -1, left of the picture, to 1.</summary>
    private float place = -1;

    /// <summary>Drawn at many places while the wipe moves.</summary>
    private (Vector2 Size, Shape Half, Shape Stripe, Colour[] Clubs)? bands;

    public ClubWipe() => Content = [background, stripes];

    /// <summary>
    /// The band's width and also its way from place 0 to 1. The slant and the two edge stripes are
    /// added on both sides, so that they lie outside the picture when it is covered: 1920 gives
    /// 2664.
    /// </summary>
    private float Whole => Size.X + 2 * (Slant + 2 * Stripe);

    /// <summary>
    /// Only functions are handed over here; the clubs' colours and the text's size are read when a
    /// picture is made.
    /// </summary>
    public static void RegisterPictures()
    {
        Resources.Register<Picture>("MatchTransitionSprites/TransitionBackground",
            static () => new DrawnPicture(760, 760, PaintCircle));
        Resources.Register<Picture>("MatchTransitionSprites/BlackBg", static () => new DrawnPicture(760, 200, PaintPlate));
        Resources.Register<Picture>("MatchTransitionSprites/qev_logo_gold_in_parts 1", static () =>
        {
            var word = new TextLayout("BRISVALE", Look.BigNumber);
            return new DrawnPicture(word.Size.X, word.Size.Y, painter => painter.Text(word, Vector2.Zero, Look.Ink));
        });
    }

    /// <summary>The short wipe is closed when a cut falls, 0.45 to 1 s after its start; the long one at its middle.</summary>
    public StateAnimator Movements() => new StateAnimator()
        .With(Rest, new ObjectClip(Rest, 0.1f).Change(-1, -1, Move))
        .With("Wipe0", Sweep("Wipe0", closedAt: 0.4f, opensAt: 1.1f, seconds: 1.45f))
        .With("Wipe1", Sweep("Wipe1", closedAt: 1.1f, opensAt: 2.6f, seconds: 4.1f))
        .When(static animator => animator.Value("Wipe0") > 0, "Wipe0")
        .When(static animator => animator.Value("Wipe1") > 0, "Wipe1")
        .When(static animator => animator.Progress >= 1, Rest);

    protected override void Paint(Painter painter)
    {
        if (MathF.Abs(place) >= 1)
            return;
        // The colours are kept along with the shapes, so they are read again only when the size
        // changes. At first bands is null, which also counts as a change.
        if (bands?.Size != Size)
        {
            bands = (Size, Band((Whole + Slant) / 2), Band(Stripe),
                [Broadcast.ColoursOf(TeamID.HOME).First, Broadcast.ColoursOf(TeamID.AWAY).First]);
        }
        (_, Shape half, Shape stripe, Colour[] clubs) = bands.Value;
        // At a width of 1920 and place 0, left is -372, right is 2292 and middle is 830. A band's
        // top lies 260 further right than its foot, so the seam at middle crosses the picture's
        // centre, 960, at half its height.
        float left = place * Whole - Slant - 2 * Stripe, right = left + Whole, middle = (left + right - Slant) / 2;
        for (int i = 0; i < 2; i++)
            DrawAt(i == 0 ? left : middle, half, Colour.Lerp(clubs[i], Look.GroundTop, 0.5f));
        // Light that falls across both sides.
        for (int i = -3; i <= 3; i++)
            DrawAt(middle + i * 5 * Stripe - Stripe / 2, stripe, Look.Ink.WithAlpha(i == 0 ? 1 : 0.05f));
        for (int i = 0; i < 2; i++)
        {
            // The home colour is the outermost stripe at both ends.
            DrawAt(right - (i + 1) * Stripe, stripe, clubs[i]);
            DrawAt(left + i * Stripe, stripe, clubs[i]);
        }

        void DrawAt(float x, Shape band, Colour colour)
        {
            // Each band is shaped from x = 0, and without the restore the shifts would add up.
            painter.Save();
            painter.Translate(x, 0);
            painter.Draw(band, colour);
            painter.Restore();
        }
    }

    private static void PaintCircle(Painter painter)
    {
        // The size has to match the one that RegisterPictures gives to the picture.
        var circle = new Rect(0, 0, 760, 760);
        painter.Oval(circle, Fill.Glow(Look.Ink.WithAlpha(0.22f), Look.Ink.WithAlpha(0), new(0.5f), new(0.5f)));
        painter.Arc(circle.Grow(-110), 0, 360, Look.Ink.WithAlpha(0.3f), 8);
    }

    private static void PaintPlate(Painter painter)
    {
        painter.Draw(Shape.Lines([new(48, 0), new(760, 0), new(712, 200), new(0, 200)], closed: true), Look.GroundTop);
        // The two bars meet at 380, the middle of the plate.
        for (int i = 0; i < 2; i++)
            painter.Box(new Rect(130 + 250 * i, 158, 250, 10), Broadcast.ColoursOf((TeamID)i).First);
    }

    /// <summary>
    /// It needs 0 &lt; closedAt &lt; opensAt &lt; seconds, as the slopes divide by the first and
    /// last spans. The short wipe enters with slope 1.2 / 0.4 = 3, against an average of 2.5, and
    /// leaves with 1.4 / 0.35 = 4, against about 2.9.
    /// </summary>
    private ObjectClip Sweep(string name, float closedAt, float opensAt, float seconds)
    {
        (float entry, float exit) = (1.2f / closedAt, 1.4f / (seconds - opensAt));
        return new ObjectClip(name, seconds).Change(new Curve(
            new CurveKey(0, -1, entry, entry), new CurveKey(closedAt, 0), new CurveKey(opensAt, 0),
            new CurveKey(seconds, 1, exit, exit)),
            Move);
    }

    private void Move(float to)
    {
        Change(ref place, to);
        // The same shift as in Paint, so the images ride in the middle of the bands.
        background.Offset = stripes.Offset = new Vector2(place * Whole, 0);
        background.SetActive(MathF.Abs(place) < 1);
        stripes.SetActive(background.ActiveSelf);
    }

    /// <summary>
    /// The width is measured along the foot; with the slant, the shape takes up wide + 260.
    /// </summary>
    private Shape Band(float wide) =>
        Shape.Lines([new(Slant, 0), new(wide + Slant, 0), new(wide, Size.Y), new(0, Size.Y)], closed: true);
}
