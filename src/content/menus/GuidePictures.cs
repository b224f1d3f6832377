using System.Numerics;
using Platform;

namespace Content;

/// <summary>The moments of a match that explain its controls, the pictures of the news, and the sponsors' boards.</summary>
internal static class GuidePictures
{
    private const float Width = 1_440, Height = 780;

    private static readonly Colour own = Colour.Hex("#F3F6FB"), other = Colour.Hex("#B3202C");
    private static readonly Colour chalk = Colour.Hex("#EAF6EEB8"), skin = Colour.Hex("#C9966E");

    public static void Register()
    {
        // Places are metres from the right goal's middle; the first of the own men is the one who is steered.
        Moment("ScreenShotMoveAndSprint", [new(-27, 6), new(-18, -12), new(-38, -6)], [new(-16, -2), new(-31, 13), new(-8, -8)],
            ball: new(-25.6f, 5.6f), to: new(-17, 4));
        Moment("ScreenShotShooting", [new(-25, -1), new(-20, -16), new(-33, 12)], [new(-22, 9), new(-28, -9), new(-1.5f, -1)],
            ball: new(-23.8f, -1), to: new(-15.4f, -2));
        Moment("ScreenShotSwitchDefend", [new(-22, 10), new(-27, -6), new(-9, -12)], [new(-33, -9), new(-29, 14)],
            ball: new(-31.7f, -8.6f), to: new(-26.4f, -3.6f));
        Moment("ScreenShotPressAndTackle", [new(-23, 3), new(-18, -13), new(-21, 15)], [new(-32, -1), new(-37, -14)],
            ball: new(-30.7f, -0.6f), to: new(-29, 0.2f));
        Banner("News/League", Icons.Trophy, Look.Premium);
        Banner("News/Training", Icons.Bolt, Look.Good);
        Banner("News/Transfers", Icons.Swap, Look.Information);
        Resources.Register("Sponsors", static () => Hoardings.Firms);
    }

    private static void Banner(string name, Shape sign, Colour colour) =>
        Resources.Register<Picture>(name, () => new DrawnPicture(960, 400, painter =>
        {
            var area = new Rect(0, 0, 960, 400);
            painter.Box(area, Fill.Glow(Colour.Lerp(Look.Hollow, colour, 0.45f), Look.Hollow, new(0.5f), new(0.6f, 1.2f)));
            painter.Line(new(480, 0), new(480, 70), colour.WithAlpha(0.3f), 4);
            painter.Line(new(480, 330), new(480, 400), colour.WithAlpha(0.3f), 4);
            painter.Arc(new Rect(350, 70, 260, 260), 0, 360, colour.WithAlpha(0.3f), 4);
            painter.Frame(new Rect(-4, 80, 140, 240), colour.WithAlpha(0.3f), 4);
            painter.Frame(new Rect(824, 80, 140, 240), colour.WithAlpha(0.3f), 4);
            painter.Transform(Matrix3x2.CreateScale(6) * Matrix3x2.CreateTranslation(408, 128));
            painter.Stroke(sign, Look.Ink, 1.8f);
        }));

    private static void Moment(string name, Vector2[] team, Vector2[] opponents, Vector2 ball, Vector2 to) =>
        Resources.Register<Picture>(name, () => new DrawnPicture(Width, Height, painter =>
        {
            PaintPitch(painter);
            PaintWay(painter, See(team[0]), See(to));
            painter.Stroke(Ring(team[0], 1.3f), Look.Accent, 5);
            foreach (Vector2 man in team.Concat(opponents).OrderBy(static man => man.Y))
                PaintMan(painter, man, team.Contains(man) ? own : other, facing: man.X <= ball.X ? 1 : -1);
            painter.Oval(new Rect(See(ball) - new Vector2(11, 3), new(24, 8)), Colour.Black.WithAlpha(0.3f));
            painter.Oval(new Rect(See(ball) - new Vector2(10, 19), new(20)), Colour.White);
        }));

    private static float Nearness(float across) => 70 / (70 - across);

    private static Vector2 See(Vector2 place) =>
        new(600 + (place.X + 22) * 27 * Nearness(place.Y), -620 + 1_010 * Nearness(place.Y));

    private static Shape Outline(params Vector2[] corners) => Shape.Lines([.. corners.Select(See)], closed: true);

    private static Shape Ring(Vector2 centre, float radius) =>
        Outline([.. Enumerable.Range(0, 40).Select(
            i => centre + radius * new Vector2(float.CosPi(i / 20f), float.SinPi(i / 20f)))]);

    private static void PaintPitch(Painter painter)
    {
        for (int stripe = -14; stripe < 7; stripe++)
        {
            float from = stripe * 5.5f, to = from + 5.6f;
            painter.Draw(
                Outline(new(from, -46), new(to, -46), new(to, 22), new(from, 22)),
                Colour.Hex(stripe % 2 == 0 ? "#2F8A4C" : "#277A43"));
        }
        foreach ((float depth, float half) in (ReadOnlySpan<(float, float)>)[(70, 34), (16.5f, 20.16f), (5.5f, 9.16f)])
            painter.Stroke(Outline(new(0, -half), new(-depth, -half), new(-depth, half), new(0, half)), chalk, 3);
        painter.Draw(Ring(new(-11, 0), 0.25f), chalk);
        (Vector2 far, Vector2 near, Vector2 up) = (See(new(0, -3.66f)), See(new(0, 3.66f)), new Vector2(0, -96));
        Vector2 back = new(56, 0);
        painter.Draw(Shape.Lines([far + up, far + back, near + back, near, near + up], closed: true), own.WithAlpha(0.25f));
        painter.Stroke(Shape.Lines([far, far + up, near + up, near]), own, 6);
    }

    private static void PaintWay(Painter painter, Vector2 from, Vector2 to)
    {
        Vector2 along = Vector2.Normalize(to - from), across = new(-along.Y, along.X), neck = to - along * 30;
        painter.Line(from + along * 44, neck, Look.Accent, 10);
        painter.Draw(Shape.Lines([to, neck + across * 18, neck - across * 18], closed: true), Look.Accent);
    }

    /// <summary>In mid-stride, in units of a hundredth of his height.</summary>
    private static void PaintMan(Painter painter, Vector2 place, Colour shirt, int facing)
    {
        float size = Nearness(place.Y);
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(size * facing, size) * Matrix3x2.CreateTranslation(See(place)));
        painter.Oval(new Rect(-26, -6, 56, 12), Colour.Black.WithAlpha(0.28f));
        painter.Stroke(new Shape("M5 -76L-11 -68L-15 -54M0 -46L-7 -27M0 -46L14 -30"), skin, 7);
        painter.Stroke(new Shape("M-7 -27L-24 -16M14 -30L11 -4"), shirt, 7);
        painter.Stroke(new Shape("M-25 -16L-26 -9M11 -3L18 -2"), Look.GroundTop, 6);
        painter.Stroke(new Shape("M-4 -37L0 -48L7 -39"), Look.GroundBottom, 13);
        painter.Stroke(new Shape("M1 -56L6 -74"), shirt, 19);
        painter.Stroke(new Shape("M8 -73L15 -61L27 -66"), skin, 6);
        painter.Oval(new Rect(1, -101, 16, 15), Colour.Hex("#2A1C14"));
        painter.Oval(new Rect(4, -98, 14, 15), skin);
        painter.Restore();
    }
}
