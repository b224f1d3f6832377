using Platform;

namespace Content;

/// <summary>Plain pictures for what has none: a footballer without a photo, a club without a logo.</summary>
public static class StandIns
{
    private static readonly Shape shoulders = new("M14 320 C18 262 62 244 112 236 L188 236 C238 244 282 262 286 320 Z");

    public static void Register()
    {
        // Players have the field of their portraits.
        Add("blankplayer", 300, 320, static painter => PaintPlayer(painter, Look.Line));
        Add("starplayersilhouette", 300, 320, static painter => PaintPlayer(painter, Look.Premium.WithAlpha(0.5f)));
        AddSign("noimagefoundclub", Icons.Flag);
        AddSign("noimagefound", Icons.Ball);
        AddSign("seats", Icons.People);
        AddSign("defaultcountry", Icons.Globe);
    }

    private static void Add(string name, float width, float height, Action<Painter> paint)
    {
        var picture = new DrawnPicture(width, height, paint);
        Resources.Register<Picture>(name, () => picture);
    }

    private static void AddSign(string name, Shape sign) => Add(name, 24, 24, painter => painter.Stroke(sign, Look.Quiet, 1.6f));

    private static void PaintPlayer(Painter painter, Colour colour)
    {
        painter.Draw(shoulders, colour);
        painter.Box(new Rect(122, 176, 56, 80), colour, 24);
        painter.Oval(new Rect(92, 66, 116, 144), colour);
    }
}
