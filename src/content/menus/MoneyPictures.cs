using System.Numerics;
using Platform;
using static Platform.Coin;

namespace Content;

/// <summary>Coins and gems in growing amounts. The first picture of each is the currency's sign.</summary>
public static class MoneyPictures
{
    private const float Size = 200;
    private const int Last = 8;

    private static readonly Colour wood = Colour.Hex("#8A4B22"), woodDark = Colour.Hex("#43200D");

    private static readonly Shape glints = new(
        "M166 37 q1.5 13.5 15 15 q-13.5 1.5 -15 15 q-1.5 -13.5 -15 -15 q13.5 -1.5 15 -15 Z " +
        "M22 57 q1 8 9 9 q-8 1 -9 9 q-1 -8 -9 -9 q8 -1 9 -9 Z");
    private static readonly Shape sack =
        new("M72 62 Q26 100 28 146 Q30 182 100 182 Q170 182 172 146 Q174 100 128 62 L146 30 Q100 44 54 30 Z");
    private static readonly Shape lid = new("M30 100 L22 48 Q22 22 50 22 L150 22 Q178 22 178 48 L170 100 Z");

    // Where the stones of a heap lie, and how large they are; a larger amount takes more from the end.
    private static readonly (float X, float Y, float Size, float Degrees)[] stones =
    [
        (100, 22, 56, 0), (46, 76, 64, -22), (154, 76, 64, 22), (100, 56, 76, 0), (44, 136, 76, -24), (156, 136, 76, 24),
        (100, 122, 116, 0),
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

    private static void Add(string name, Action<Painter> paint) => MenuPictures.Add(name, Size, Size, paint);

    private static void PaintCash(Painter painter, int amount)
    {
        switch (amount)
        {
            case <= 1:
                PaintCoin(painter, 100, 100, 184);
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
        painter.Draw(glints, GoldLight);
    }

    private static void PaintGems(Painter painter, int amount)
    {
        foreach ((float x, float y, float size, float degrees) in amount <= 1 ? [(100, 94, 184, 0)] : stones.TakeLast(amount + 1))
            PaintSign(painter, Currency.Credits, new Vector2(x, y), size, degrees);
    }

    private static void PaintCoin(Painter painter, float x, float y, float size) =>
        PaintSign(painter, Currency.Cash, new Vector2(x, y), size);

    private static void PaintStack(Painter painter, float x, float bottom, int coins)
    {
        for (int i = 0; i < coins; i++)
        {
            var top = new Rect(x - 36 + i * 7 % 5 - 2, bottom - 22 - i * 11, 72, 26);
            Fill edge = Fill.Across(Gold, GoldDark);
            painter.Oval(top with { Y = top.Y + 11 }, Colour.Lerp(GoldDark, Colour.Black, 0.35f));
            painter.Oval(top with { Y = top.Y + 9 }, edge);
            painter.Box(new Rect(top.X, top.Y + 13, top.Width, 9), edge);
            painter.Oval(top, Fill.Across(GoldLight, Gold));
            painter.Oval(new Rect(top.X + 10, top.Y + 5, 52, 16), Fill.Across(Colour.Lerp(Gold, GoldDark, 0.35f), Gold));
        }
    }

    private static void PaintSack(Painter painter)
    {
        foreach ((int x, int y) in ((int, int)[])[(78, 32), (122, 32), (100, 24)])
            PaintCoin(painter, x, y, 36);
        painter.Draw(sack, Fill.Glow(Colour.Hex("#C98B4E"), Colour.Hex("#63330F"), new(0.38f, 0.5f), new(0.75f, 0.75f)));
        painter.Box(new Rect(66, 56, 68, 11), Fill.Down(GoldLight, GoldDark), 5.5f);
        PaintCoin(painter, 100, 124, 62);
    }

    private static void PaintChest(Painter painter)
    {
        painter.Draw(lid, Fill.Down(wood, woodDark));
        painter.Stroke(lid, Fill.Down(Gold, GoldDark), 7);
        for (int row = 2; row >= 0; row--)
        {
            for (int i = 0; i < 6 - row; i++)
                PaintCoin(painter, 45 + row * 11 + i * 22, 100 - row * 16 - i % 2 * 4, 32);
        }
        var box = new Rect(24, 104, 152, 78);
        painter.Box(box, Fill.Down(wood, woodDark), 8);
        painter.Box(new Rect(24, 130, 152, 2), woodDark);
        painter.Box(new Rect(24, 154, 152, 2), woodDark);
        painter.Frame(box, Fill.Slant(GoldLight, GoldDark), 9, 8);
        painter.Box(new Rect(85, 104, 30, 40), Fill.Down(GoldLight, Gold), 8);
        painter.Box(new Rect(96, 118, 8, 17), woodDark, 4);
    }
}
