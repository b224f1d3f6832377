using System.Numerics;
using Platform;

namespace Content;

/// <summary>What players send each other in a match: six faces that can be told apart at a glance.</summary>
public static class EmotePictures
{
    private const float Size = 96;

    private static readonly Colour ink = Colour.Hex("2A1C05"), tears = Colour.Hex("5AB0FF"), mouth = Colour.Hex("7A1F1F");

    private static readonly (string Skin, Action<Painter> Face)[] emotes =
    [
        ("FFD24A", Smile), ("FFD24A", Laugh), ("FFC24A", Surprise), ("8FC7FF", Cry), ("FF7A5C", Anger), ("B9F24A", Applause),
    ];

    public static void Register()
    {
        for (int i = 0; i < emotes.Length; i++)
        {
            (string skin, Action<Painter> face) = emotes[i];
            MenuPictures.Add($"EmoteSpriteSheet[emotesprites_{i + 1}]", Size, Size,
                painter => Paint(painter, Colour.Hex(skin), face));
        }
    }

    private static void Paint(Painter painter, Colour skin, Action<Painter> face)
    {
        var area = new Rect(4, 4, Size - 8, Size - 8);
        painter.Oval(area, Fill.Down(Colour.Lerp(skin, Colour.White, 0.25f), Colour.Lerp(skin, ink, 0.12f)));
        painter.Arc(area, 0, 360, Colour.Lerp(skin, ink, 0.35f), 3);
        face(painter);
    }

    private static void Smile(Painter painter)
    {
        Eyes(painter, 12);
        painter.Arc(new Rect(28, 30, 40, 40), 110, 140, ink, 6);
    }

    private static void Laugh(Painter painter)
    {
        painter.Arc(new Rect(22, 32, 20, 20), 290, 140, ink, 6);
        painter.Arc(new Rect(54, 32, 20, 20), 290, 140, ink, 6);
        painter.Save();
        painter.Clip(new Rect(0, 54, Size, Size));
        painter.Oval(new Rect(26, 30, 44, 48), mouth);
        painter.Restore();
        painter.Box(new Rect(29, 54, 38, 7), Colour.White, 3);
    }

    private static void Surprise(Painter painter)
    {
        Eyes(painter, 16);
        painter.Oval(new Rect(38, 56, 20, 24), mouth);
        painter.Arc(new Rect(24, 18, 20, 16), 290, 140, ink, 4);
        painter.Arc(new Rect(52, 18, 20, 16), 290, 140, ink, 4);
    }

    private static void Cry(Painter painter)
    {
        Eyes(painter, 12);
        painter.Arc(new Rect(32, 62, 32, 26), 290, 140, ink, 6);
        painter.Box(new Rect(27, 50, 9, 26), tears, 4);
        painter.Box(new Rect(60, 50, 9, 20), tears, 4);
    }

    private static void Anger(Painter painter)
    {
        Eyes(painter, 12);
        painter.Line(new Vector2(22, 28), new Vector2(42, 38), ink, 6);
        painter.Line(new Vector2(74, 28), new Vector2(54, 38), ink, 6);
        painter.Line(new Vector2(34, 70), new Vector2(62, 70), ink, 6);
    }

    /// <summary>A thumb up, for what even the other side must admit.</summary>
    private static void Applause(Painter painter)
    {
        painter.Box(new Rect(26, 46, 12, 30), ink, 4);
        painter.Box(new Rect(42, 44, 30, 32), ink, 9);
        painter.Save();
        painter.Transform(Matrix3x2.CreateRotation(0.3f, new Vector2(52, 36)));
        painter.Box(new Rect(44, 18, 14, 36), ink, 7);
        painter.Restore();
    }

    private static void Eyes(Painter painter, float size)
    {
        painter.Oval(new Rect(32 - size / 2, 44 - size / 2, size, size), ink);
        painter.Oval(new Rect(64 - size / 2, 44 - size / 2, size, size), ink);
    }
}
