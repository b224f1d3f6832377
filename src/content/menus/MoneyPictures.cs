using System.Numerics;
using Platform;

namespace Content;

/// <summary>Coins and gems in growing amounts. The first picture of each is the currency's sign.</summary>
public static class MoneyPictures
{
    private const float Size = 200;
    private const int Last = 8;

    private static readonly Colour goldLight = Colour.Hex("#FFF0B3"), gold = Colour.Hex("#FFC33D"), goldDark = Colour.Hex("#A8650A");
    private static readonly Colour wood = Colour.Hex("#8A4B22"), woodDark = Colour.Hex("#43200D");

    private static readonly Shape star = new("M0 -23 L6.8 -8.4 L22.8 -6.4 L11 4.6 L14.1 20.4 L0 12.6 L-14.1 20.4 L-11 4.6 L-22.8 -6.4 L-6.8 -8.4 Z");
    private static readonly Shape glint = new("M0 -50 Q5 -5 50 0 Q5 5 0 50 Q-5 5 -50 0 Q-5 -5 0 -50 Z");
    private static readonly Shape sack = new("M72 62 Q26 100 28 146 Q30 182 100 182 Q170 182 172 146 Q174 100 128 62 L146 30 Q100 44 54 30 Z");
    private static readonly Shape lid = new("M30 100 L22 48 Q22 22 50 22 L150 22 Q178 22 178 48 L170 100 Z");

    // A cut stone on a field from -50 to 50, facet by facet.
    private static readonly (Shape Facet, Colour Colour)[] facets =
    [
        (new("M-28 -38 L28 -38 L50 -10 L0 46 L-50 -10 Z"), Colour.Hex("#5AB0FF")),
        (new("M-28 -38 L0 -38 L-20 -10 L-50 -10 Z"), Colour.Hex("#A9DBFF")),
        (new("M0 -38 L20 -10 L-20 -10 Z"), Colour.Hex("#E2F4FF")),
        (new("M-50 -10 L-20 -10 L0 46 Z"), Colour.Hex("#3D8FF0")),
        (new("M-20 -10 L20 -10 L0 46 Z"), Colour.Hex("#7CC4FF")),
        (new("M50 -10 L20 -10 L0 46 Z"), Colour.Hex("#2262C4")),
    ];

    // Where the stones of a heap lie, and how large they are; a larger amount takes more from the end.
    private static readonly (float X, float Y, float Size, float Degrees)[] stones =
    [
        (100, 44, 62, 6), (52, 72, 64, -22), (150, 74, 64, 20), (44, 136, 76, -24), (156, 136, 76, 24), (100, 122, 116, 0),
    ];

    public static void Register()
    {
        for (int number = 0; number <= Last; number++)
        {
            int amount = number;
            Add($"CashSpriteSheet[Money{number}]", painter => PaintCash(painter, amount));
            Add($"CoinsSpriteSheet[Credit{number}]", painter => PaintGems(painter, amount));
        }
        Add("IconSpriteSheet[cash]", static painter => PaintCash(painter, 1));
    }

    private static void Add(string name, Action<Painter> paint)
    {
        var picture = new DrawnPicture(Size, Size, paint);
        Resources.Register<Picture>(name, () => picture);
    }

    private static void PaintCash(Painter painter, int amount)
    {
        switch (amount)
        {
            case <= 1:
                PaintCoin(painter, 100, 96, 168);
                return;
            case 2:
                PaintStack(painter, 82, 150, 6);
                PaintCoin(painter, 128, 140, 76);
                break;
            case 3:
                PaintStack(painter, 100, 138, 9);
                PaintStack(painter, 44, 158, 6);
                PaintStack(painter, 156, 156, 4);
                PaintCoin(painter, 102, 148, 72);
                break;
            case 4:
                PaintSack(painter);
                PaintStack(painter, 40, 180, 3);
                PaintCoin(painter, 166, 166, 54);
                break;
            default:
                PaintChest(painter);
                PaintCoin(painter, 26, 174, 44);
                PaintCoin(painter, 174, 172, 48);
                break;
        }
        PaintAt(painter, 166, 52, 30, 0, () => painter.Draw(glint, goldLight));
        PaintAt(painter, 22, 66, 18, 0, () => painter.Draw(glint, goldLight));
    }

    private static void PaintGems(Painter painter, int amount)
    {
        foreach ((float x, float y, float size, float degrees) in amount <= 1 ? [(100, 94, 184, 0)] : stones.TakeLast(amount + 1))
            PaintAt(painter, x, y, size, degrees, () => Array.ForEach(facets, part => painter.Draw(part.Facet, part.Colour)));
    }

    private static void PaintCoin(Painter painter, float x, float y, float size) => PaintAt(painter, x, y, size, 0, () =>
    {
        var face = new Rect(-50, -50, 100, 100);
        painter.Oval(face with { Y = -44 }, goldDark);
        painter.Oval(face, Fill.Slant(goldLight, Colour.Lerp(gold, goldDark, 0.2f)));
        painter.Oval(face.Grow(-11), Fill.Slant(Colour.Lerp(gold, goldDark, 0.55f), gold));
        painter.Draw(star, Fill.Down(goldLight, Colour.Lerp(gold, goldLight, 0.3f)));
    });

    private static void PaintStack(Painter painter, float x, float bottom, int coins)
    {
        for (int i = 0; i < coins; i++)
        {
            var top = new Rect(x - 36 + i * 7 % 5 - 2, bottom - 22 - i * 11, 72, 26);
            Fill edge = Fill.Across(gold, goldDark);
            painter.Oval(top with { Y = top.Y + 11 }, Colour.Lerp(goldDark, Colour.Black, 0.35f));
            painter.Oval(top with { Y = top.Y + 9 }, edge);
            painter.Box(new Rect(top.X, top.Y + 13, top.Width, 9), edge);
            painter.Oval(top, Fill.Across(goldLight, gold));
            painter.Oval(new Rect(top.X + 10, top.Y + 5, 52, 16), Fill.Across(Colour.Lerp(gold, goldDark, 0.35f), gold));
        }
    }

    private static void PaintSack(Painter painter)
    {
        foreach ((int x, int y) in ((int, int)[])[(78, 32), (122, 32), (100, 24)])
            PaintCoin(painter, x, y, 36);
        painter.Draw(sack, Fill.Glow(Colour.Hex("#C98B4E"), Colour.Hex("#63330F"), new(0.38f, 0.5f), new(0.75f, 0.75f)));
        painter.Box(new Rect(66, 56, 68, 11), Fill.Down(goldLight, goldDark), 5.5f);
        PaintCoin(painter, 100, 124, 62);
    }

    private static void PaintChest(Painter painter)
    {
        painter.Draw(lid, Fill.Down(wood, woodDark));
        painter.Stroke(lid, Fill.Down(gold, goldDark), 7);
        for (int row = 2; row >= 0; row--)
        {
            for (int i = 0; i < 6 - row; i++)
                PaintCoin(painter, 45 + row * 11 + i * 22, 100 - row * 16 - i % 2 * 4, 32);
        }
        var box = new Rect(24, 104, 152, 78);
        painter.Box(box, Fill.Down(wood, woodDark), 8);
        painter.Box(new Rect(24, 130, 152, 2), woodDark);
        painter.Box(new Rect(24, 154, 152, 2), woodDark);
        painter.Frame(box, Fill.Slant(goldLight, goldDark), 9, 8);
        painter.Box(new Rect(85, 104, 30, 40), Fill.Down(goldLight, gold), 8);
        painter.Box(new Rect(96, 118, 8, 17), woodDark, 4);
    }

    /// <summary>Paints what was drawn around the origin, 100 wide, at a place and in a size.</summary>
    private static void PaintAt(Painter painter, float x, float y, float size, float degrees, Action paint)
    {
        painter.Save();
        painter.Transform(
            Matrix3x2.CreateScale(size / 100) * Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)) * Matrix3x2.CreateTranslation(x, y));
        paint();
        painter.Restore();
    }
}
