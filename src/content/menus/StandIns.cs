using Platform;

namespace Content;

/// <summary>Plain pictures for what has none: a footballer without a photo, a club without a logo.</summary>
public static class StandIns
{
    /// <summary>Shoulders, neck and head are one shape, or a clear colour would show where they overlap.</summary>
    private static readonly Shape player = new(
        "M14 320 C18 262 62 244 112 236 L188 236 C238 244 282 262 286 320 Z M122 176 L178 176 L178 256 L122 256 Z "
        + "M92 138 A58 72 0 1 1 208 138 A58 72 0 1 1 92 138 Z");

    public static void Register()
    {
        // Players have the field of their portraits.
        MenuPictures.Add("blankplayer", 300, 320, static painter => painter.Draw(player, Look.Line));
        MenuPictures.Add("starplayersilhouette", 300, 320, static painter => painter.Draw(
            player, Fill.Down(Look.Premium.WithAlpha(0.85f), Look.Premium.WithAlpha(0.35f))));
        AddSign("noimagefoundclub", Icons.Flag);
        AddSign("noimagefound", Icons.Ball);
        AddSign("seats", new Shape("M7 13 L7 4 L17 4 L17 13 M5 13 L19 13 L19 16.5 L5 16.5 Z M8 16.5 L8 20 M16 16.5 L16 20"));
        AddSign("centercircleimage", new Shape("M12 2 L12 22 M12 6 A6 6 0 1 0 12 18 A6 6 0 1 0 12 6 Z"));
        AddSign("nettingimage", new Shape("M3 19 L3 6 L21 6 L21 19 M9 6 L9 19 M15 6 L15 19 M3 10.5 L21 10.5 M3 15 L21 15"));
        AddSign("defaultcountry", Icons.Globe);
    }

    private static void AddSign(string name, Shape sign) =>
        MenuPictures.Add(name, 24, 24, painter => painter.Stroke(sign, Look.Quiet, 1.6f));
}
