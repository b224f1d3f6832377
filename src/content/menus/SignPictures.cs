using System.Numerics;
using Platform;

namespace Content;

/// <summary>The small pictures of the menus: rewards, the connection, and a stand-in for missing ones.</summary>
public static class SignPictures
{
    private const float Size = 96;

    // A set of pictures with its highest number, each a sign on a coloured disc.
    private static readonly (string Set, int Last, Shape Sign, Colour Colour)[] discs =
    [
        ("DraftPoints[Vorn_Draft-Points-", 3, Icons.Chart, Look.Accent),
        ("IconSpriteSheet[trainingicon", 10, Icons.Bolt, Look.Premium),
        ("BattlePassXP[xp", 5, Icons.Star, Look.Information),
        ("Vorn_ExchangeIcons[Vorn_ExchangeIcons_", 6, Icons.Swap, Look.Information),
        ("FormationSprites[Formation", 40, Icons.People, Look.Accent),
        ("trainingdrillsspritesheet[trainingdrillsspritesheet_", 30, Icons.Bolt, Look.Good),
    ];

    private static readonly string[] withStandIn =
    [
        "CashHQ", "CoinsHQ", "Cash", "Coins", "ConnectionIcon", "Packs", "BattlePasXP", "SpecialAbilities", "Trophy",
        "ExchangeImage", "DivisionPatterns", "Badge", "Kit", "Nameplate", "LargePlayerCardImage", "SmallPlayerCardImage",
        "StadiumIcon", "Stadium_Seat", "Stadium_CornerFlag", "Stadium_PitchStyle", "SeasonPassBackgroud", "Emotes", "Formation",
        "DrillTypes", "CornerFlags", "PitchPatterns",
    ];

    public static void Register()
    {
        foreach ((string set, int last, Shape sign, Colour colour) in discs)
            Add(set, last, _ => painter => PaintDisc(painter, sign, colour));
        Add("Vorn_Connection_Icons[Vorn_Connection_Icons_", 5, static number => painter => PaintConnection(painter, number));
        AddOne("BattlePassXP[xp", static painter => PaintDisc(painter, Icons.Star, Look.Good));
        AddOne("PlayerRatingHexagon", PaintHexagon);
        foreach (string missing in withStandIn)
            AddOne("default" + missing, static painter => PaintDisc(painter, Icons.Ball, Look.Quiet));
    }

    private static void Add(string set, int last, Func<int, Action<Painter>> paint)
    {
        for (int number = 0; number <= last; number++)
            AddOne($"{set}{number}]", paint(number));
    }

    private static void AddOne(string name, Action<Painter> paint) => MenuPictures.Add(name, Size, Size, paint);

    private static void PaintDisc(Painter painter, Shape sign, Colour colour)
    {
        var area = new Rect(2, 2, Size - 4, Size - 4);
        painter.Oval(area, Fill.Down(Colour.Lerp(colour, Look.GroundTop, 0.55f), Colour.Lerp(colour, Look.GroundTop, 0.82f)));
        painter.Arc(area, 0, 360, colour.WithAlpha(0.8f), 4);
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(2.2f) * Matrix3x2.CreateTranslation(Size / 2 - 26.4f, Size / 2 - 26.4f));
        painter.Stroke(sign, Colour.Lerp(colour, Colour.White, 0.55f), 2);
        painter.Restore();
    }

    /// <summary>Two lie behind a card's rating, so each is thin.</summary>
    private static void PaintHexagon(Painter painter)
    {
        var hexagon = new Shape("M48 3 L88 26 L88 70 L48 93 L8 70 L8 26 Z");
        painter.Draw(hexagon, Look.GroundTop.WithAlpha(0.28f));
        painter.Stroke(hexagon, Colour.White.WithAlpha(0.3f), 2);
    }

    private static void PaintConnection(Painter painter, int level)
    {
        Colour colour = level >= 4 ? Look.Good : level >= 2 ? Look.Premium : Look.Bad;
        for (int bar = 0; bar < 5; bar++)
            painter.Box(new Rect(4 + bar * 20, 74 - bar * 14, 10, 14 + bar * 14), bar < level ? colour : Look.Line, 4);
    }
}
