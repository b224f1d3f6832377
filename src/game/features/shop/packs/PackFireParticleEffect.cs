using static Zavo.CardConstants;

namespace Zavo;

/// <summary>Sparks that fly out of a pack, in the colour of its best card.</summary>
public sealed class PackFireParticleEffect : Widget
{
    private const float Seconds = 1.1f, Reach = 760;

    private readonly (Vector2 Way, float Size)[] sparks = new (Vector2, float)[90];
    private float flown = 1;

    public PackFireParticleEffect() =>
        (Name, Width, Height, Anchor, IgnoresPointer) = ("Flames", 2 * Reach, 2 * Reach, Anchor.Centre, true);

    public PlayerCardType bestCardType { get; private set; } = (PlayerCardType)(-1);

    public Colour Colour { get; private set; } = Colour.White;

    public static Colour? ColourOf(PlayerCardType type) => type switch
    {
        PlayerCardType.Silver => Colour.Hex("#A4A4A4"),
        PlayerCardType.Green => Colour.Hex("#6BE22C"),
        PlayerCardType.Blue => Colour.Hex("#3BB7F1"),
        PlayerCardType.Purple => Colour.Hex("#A44AD6"),
        PlayerCardType.Gold => Colour.Hex("#F1D833"),
        (PlayerCardType)(-1) => Colour.White,
        _ => null,
    };

    public void InitParticleEffect(PlayerCardType cardType)
    {
        (bestCardType, Colour) = (cardType, ColourOf(cardType) ?? Colour);
        AudioController.Instance.PlaySFX(AudioController.SoundEffect.PACK_OPENING);
        for (int i = 0; i < sparks.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
            sparks[i] = (new Vector2(cos, sin) * Chance.Range(0.45f, 1) * Reach, Chance.Range(4f, 13f));
        }
        Tween.Run(this, Seconds, share => Change(ref flown, share), purpose: "fly");
    }

    protected override void Paint(Painter painter)
    {
        if (flown >= 1)
            return;

        Colour glowing = Colour.Lerp(Colour.White, Colour, 0.4f + flown * 0.6f).WithAlpha(MathF.Min(1, 5 * (1 - flown)));
        foreach ((Vector2 way, float size) in sparks)
            painter.Line(Size / 2 + way * flown * (0.7f + 0.28f * flown), Size / 2 + way * flown, glowing, size * (1.2f - flown));
    }
}
