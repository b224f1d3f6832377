using Platform;
using PlayerData = ME.Data.PlayerData;

namespace Content;

/// <summary>
/// Head and shoulders of a player as they stand on his card, drawn from the same record as his figure in a match. The
/// field is 300 x 320, with the face around its middle.
/// </summary>
public sealed partial class Portrait
{
    private const float Width = 300, Height = 320;
    private const float Middle = 150, EyeLine = 136, MouthLine = EyeLine + 50;

    private readonly PersonLook look;
    private readonly Colour shirt, trim, shade, deep, brow;

    /// <summary>Half the width of the face at the cheeks, and where the chin ends.</summary>
    private readonly float cheek, chin;
    private readonly float browTilt, browWidth, eyeGap, noseWidth, mouthWidth;
    private readonly Colour iris;

    private Portrait(PersonLook look, Colour shirt, Colour trim)
    {
        (this.look, this.shirt, this.trim) = (look, shirt, trim);
        shade = Colour.Lerp(look.Skin, Colour.Hex("#4A1E14"), 0.22f);
        deep = Colour.Lerp(look.Skin, Colour.Hex("#2A0F0A"), 0.5f);
        brow = Colour.Lerp(look.Hair, Colour.Hex("#1A100A"), 0.35f);
        var own = new Random(look.Face * 7919 + 13);
        cheek = 54 + 6 * own.NextSingle();
        chin = 208 + 8 * own.NextSingle();
        browTilt = 6 * own.NextSingle() - 3;
        browWidth = 6.5f + 3 * own.NextSingle();
        eyeGap = 24 + 3 * own.NextSingle();
        noseWidth = 8 + 4 * own.NextSingle();
        mouthWidth = 17 + 5 * own.NextSingle();
        iris = own.Next(2) == 0 && look.Skin.R > 0.85f ? Colour.Hex("#4F7396") : Colour.Hex("#3A2418");
    }

    private Colour Lips => Colour.Lerp(look.Skin, Colour.Hex("#8E2F33"), 0.42f);

    public static Picture Make(PlayerData player, Colour shirt, Colour trim) => Make(PersonLook.Of(player), shirt, trim);

    public static Picture Make(PersonLook look, Colour shirt, Colour trim) =>
        new DrawnPicture(Width, Height, new Portrait(look, shirt, trim).Paint);

    private void Paint(Painter painter)
    {
        PaintHairBehind(painter);
        PaintShoulders(painter);
        PaintHead(painter);
        PaintBeard(painter);
        PaintEyes(painter, Mood.Calm);
        PaintNose(painter);
        PaintMouth(painter, Mood.Calm);
        PaintHair(painter);
    }

    private void PaintShoulders(Painter painter)
    {
        Draw(painter, $"M{Middle - 30} 176 L{Middle - 32} 232 Q{Middle} 262 {Middle + 32} 232 L{Middle + 30} 176 Z", look.Skin);
        // The chin's shadow on the neck.
        Draw(painter, $"""
            M{Middle - 30} 190 Q{Middle} {chin + 26} {Middle + 30} 190 L{Middle + 31} 210
            Q{Middle} {chin + 40} {Middle - 31} 210 Z
            """, deep.WithAlpha(0.45f));
        FormattableString body = $"M6 320 Q8 262 62 246 L112 228 Q150 272 188 228 L238 246 Q292 262 294 320 Z";
        Draw(painter, body, Fill.Down(Colour.Lerp(shirt, Colour.White, 0.08f), Colour.Lerp(shirt, Colour.Black, 0.22f)));
        Draw(painter, $"M6 320 Q8 262 62 246 L70 244 Q52 270 50 320 Z", Colour.Black.WithAlpha(0.14f));
        Draw(painter, $"M294 320 Q292 262 238 246 L230 244 Q248 270 250 320 Z", Colour.Black.WithAlpha(0.20f));
        painter.Stroke(new Shape("M112 228 Q150 274 188 228"), trim, 8);
        painter.Stroke(new Shape("M62 247 L108 230 M238 247 L192 230"), trim.WithAlpha(0.8f), 3.5f);
    }

    private void PaintHead(Painter painter)
    {
        foreach (int side in (int[])[-1, 1])
        {
            float x = Middle + side * (cheek + 1);
            painter.Oval(new Rect(x - 10, EyeLine - 8, 20, 36), side < 0 ? look.Skin : shade);
            painter.Oval(new Rect(x - 5 + side * 1.5f, EyeLine, 9, 20), deep.WithAlpha(0.35f));
        }
        painter.Draw(Head(), Fill.Across(Colour.Lerp(look.Skin, Colour.White, 0.07f), Colour.Lerp(look.Skin, shade, 0.75f)));
        painter.Save();
        painter.Clip(Head());
        painter.Oval(new Rect(Middle - cheek + 6, EyeLine + 14, 30, 24), Colour.Hex("#D8503C").WithAlpha(0.07f));
        painter.Oval(new Rect(Middle + cheek - 36, EyeLine + 14, 30, 24), Colour.Hex("#D8503C").WithAlpha(0.07f));
        Draw(painter, $"""
            M{Middle + cheek + 4} 80 L{Middle + cheek + 4} 220 L{Middle + 8} 226
            Q{Middle + cheek - 10} 190 {Middle + cheek - 10} 130 Z
            """, deep.WithAlpha(0.13f));
        painter.Restore();
    }

    private Shape Head() => Shape.Of(
        $"""
            M{Middle - cheek} 124 Q{Middle - cheek} 62 {Middle} 62 Q{Middle + cheek} 62 {Middle + cheek} 124
            L{Middle + cheek - 2} 154 Q{Middle + cheek - 7} 184 {Middle + 24} {chin - 5}
            Q{Middle} {chin + 5} {Middle - 24} {chin - 5} Q{Middle - cheek + 7} 184 {Middle - cheek + 2} 154 Z
            """);

    private void PaintEyes(Painter painter, Mood mood)
    {
        // How far the brows' inner and outer ends rise, and how far the upper and the lower lid close.
        (float inner, float outer, float upper, float lower) = mood switch
        {
            #pragma warning disable format // aligned by hand
            Mood.Cheering => (6,  3, 1, 5),
            Mood.Smiling  => (4,  2, 1, 5),
            Mood.Downcast => (7, -2, 4, 0),
            _             => (0,  0, 0, 0),
            #pragma warning restore format
        };
        foreach (int side in (int[])[-1, 1])
        {
            float x = Middle + side * eyeGap;
            Shape eye = Shape.Of($"""
                M{x - 11} {EyeLine + 1} Q{x} {EyeLine - 9 + upper} {x + 11} {EyeLine + 1}
                Q{x} {EyeLine + 8 - lower} {x - 11} {EyeLine + 1} Z
                """);
            painter.Oval(new Rect(x - 15, EyeLine - 11, 30, 22), deep.WithAlpha(0.16f));
            painter.Draw(eye, Colour.Hex("#F4F0EA"));
            painter.Save();
            if (mood != Mood.Calm)
                painter.Clip(eye);
            painter.Oval(new Rect(x - 5.4f, EyeLine - 5.2f, 10.8f, 10.8f), iris);
            painter.Oval(new Rect(x - 2.6f, EyeLine - 2.4f, 5.2f, 5.2f), Colour.Hex("#0C0806"));
            painter.Oval(new Rect(x + 0.6f, EyeLine - 3.6f, 2.8f, 2.8f), Colour.White);
            painter.Restore();
            painter.Stroke(Shape.Of($"""
                M{x - 12} {EyeLine + 1} Q{x} {EyeLine - 10 + upper} {x + 12} {EyeLine + 1}
                """), Colour.Lerp(deep, Colour.Black, 0.55f), 2.6f);
            painter.Stroke(Shape.Of($"""
                M{x - side * 14} {EyeLine - 15 + browTilt - inner}
                Q{x + side * 4} {EyeLine - 22 - outer * 1.5f} {x + side * 17} {EyeLine - 14 - outer}
                """), brow, browWidth);
        }
    }

    private void PaintNose(Painter painter)
    {
        painter.Stroke(Shape.Of($"""
            M{Middle + 4} {EyeLine + 4} Q{Middle + 8} {EyeLine + 22} {Middle + noseWidth} {EyeLine + 32}
            Q{Middle + 4} {EyeLine + 38} {Middle - 5} {EyeLine + 35}
            """), deep.WithAlpha(0.5f), 2.6f);
    }

    private void PaintClosedMouth(Painter painter, float cornersDown)
    {
        float corners = MouthLine + cornersDown;
        Draw(painter, $"""
            M{Middle - mouthWidth} {corners} Q{Middle - 7} {MouthLine - 6} {Middle} {MouthLine - 3}
            Q{Middle + 7} {MouthLine - 6} {Middle + mouthWidth} {corners}
            Q{Middle} {MouthLine + 12 - cornersDown * 1.5f} {Middle - mouthWidth} {corners} Z
            """, Lips);
        painter.Stroke(Shape.Of($"""
            M{Middle - mouthWidth - 1} {corners} Q{Middle} {MouthLine + 4 - cornersDown * 1.5f}
            {Middle + mouthWidth + 1} {corners}
            """), Colour.Lerp(Lips, Colour.Black, 0.5f), 2.2f);
    }

    private static void Draw(Painter painter, FormattableString path, in Fill fill) => painter.Draw(Shape.Of(path), fill);
}
