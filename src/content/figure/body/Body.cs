/*
 * Describes the parts of a player's body and kit as pieces and groups them into the sculptures
 * that are used. A piece joins a shape function from Garments or Limbs with the box that holds it,
 * a rule for its bones, the shapes that shade it and a paint function. Paired pieces are described
 * on the positive x side only. In a sculpture the first list wears the kit's material and the
 * second the skin's, so moving a piece between lists changes what it is painted with.
 */
using System.Numerics;
using Platform;
using static Content.Forms;
using static Content.Shaping;
using static Content.Garments;
using static Content.Limbs;

namespace Content;

/// <summary>A player below the neck. His kit takes the first material; skin and boots take the second.</summary>
internal static class Body
{
    /// <summary>
    /// The box has to hold the whole shape: the hem at 0.935 lies just above its lower side at
    /// 0.90. Lengthen the shirt in Garments and this must grow as well.
    /// </summary>
    public static readonly Piece ShirtPiece =
        new(Shirt, new(-0.39f, 0.90f, -0.16f), new(0.39f, 1.57f, 0.16f), 0.008f, 2400, 760, 190)
        {
            Bind = BindTop, Surroundings = Dressed, Paint = static (at, light) => Cloth(KitPicture.OnShirt(at), at, light),
        };

    /// <summary>
    /// Shaded by its own form alone, and painted with a fixed light of 0.95 in place of the
    /// computed one.
    /// </summary>
    public static readonly Piece CollarPiece =
        new(Collar, new(-0.11f, 1.42f, -0.12f), new(0.11f, 1.58f, 0.12f), 0.003f, 520, 230, 0)
        {
            Bind = BindTop, Surroundings = Collar, Paint = static (at, _) => Cloth(KitPicture.OnTrim, at, 0.95f),
            FarGrowth = 0.006f,
        };

    /// <summary>
    /// Modelled on the hanging arm and then moved by Raise, as the gloves are.
    /// </summary>
    public static readonly Piece Arms = new(ArmAndHand, new(0.11f, 0.73f, -0.08f), new(0.25f, 1.37f, 0.08f),
        0.004f, 1000, 320, 56)
    {
        Bind = BindArm, Surroundings = Dressed, Paint = Skin, Place = Raise, IsPair = true, ShadeReach = 0.035f,
    };

    private static readonly Piece shorts = new(Shorts, new(-0.22f, 0.60f, -0.15f), new(0.22f, 1.04f, 0.14f),
        0.008f, 1200, 400, 110)
    {
        Bind = BindLeg, Surroundings = Dressed, Paint = static (at, light) => Cloth(KitPicture.OnShorts(at), at, light),
    };

    private static readonly Piece socks = new(Sock, new(0.01f, 0.03f, -0.11f), new(0.17f, 0.47f, 0.08f), 0.005f, 380, 130, 40)
    {
        Bind = BindLeg, Surroundings = Dressed, Paint = static (at, light) => Cloth(KitPicture.OnSocks(at), at, light),
        IsPair = true,
    };

    /// <summary>
    /// Bare skin runs from 0.40 to 0.72, past the sock's top at 0.448 and the shorts' hem near
    /// 0.635, so that no gap opens at either edge.
    /// </summary>
    private static readonly Piece legs = new(BareLeg, new(0, 0.38f, -0.10f), new(0.19f, 0.74f, 0.11f), 0.006f, 440, 150, 44)
    {
        Bind = BindLeg, Surroundings = Dressed, Paint = Skin, IsPair = true, ShadeReach = 0.05f,
    };

    private static readonly Piece boots = new(Boot, new(0.03f, -0.015f, -0.09f), new(0.15f, 0.12f, 0.22f), 0.004f, 520, 130, 32)
    {
        Bind = BindFoot, Surroundings = Boot, IsPair = true, ShadeReach = 0.02f,
        Paint = static (at, light) => (BootPicture.On(at), new Colour(light, light, light)),
    };

    /// <summary>
    /// The shape is given for the hanging arm, but shading and paint receive the raised place,
    /// hence ByArm in both. Across, the picture spans 0.0625 to either side of ArmX; downwards it
    /// runs from 0.96 to 0.71.
    /// </summary>
    private static readonly Piece gloves = new(Glove, new(0.10f, 0.72f, -0.08f), new(0.24f, 0.97f, 0.09f), 0.004f, 700, 200, 36)
    {
        Bind = BindArm, Surroundings = static at => Glove(ByArm(at)), Place = Raise, IsPair = true, ShadeReach = 0.02f,
        Paint = static (at, light) =>
            (new Vector2((ByArm(at).X - ArmX) * 8 + 0.5f, (0.96f - ByArm(at).Y) * 4), new Colour(light, 0, 0)),
    };

    /// <summary>
    /// Must stay below the pieces: static initialisers run in the order of the text, and a piece
    /// further down would still be null. This body has no cloth on the shin, the stretch that Socks
    /// covers.
    /// </summary>
    public static Sculpture WithoutSocks { get; } = new("body", [ShirtPiece, CollarPiece, shorts], [Arms, legs, boots]);
    public static Sculpture WithSocks { get; } =
        new("body in socks", [ShirtPiece, CollarPiece, shorts, socks], [Arms, legs, boots]);
    public static Sculpture Socks { get; } = new("socks", [[socks]]);
    public static Sculpture Gloves { get; } = new("gloves", [[gloves]]);

    /// <summary>Skin glows red in its creases. No picture covers it.</summary>
    public static (Vector2, Colour) Skin(Vector3 at, float light) =>
        (default, new Colour(0.3f + 0.7f * light, 0.1f + 0.9f * light, 0.06f + 0.94f * light, 0));

    /// <summary>Beside its light, cloth tells its shader how far to the front and to the side a place is.</summary>
    public static (Vector2, Colour) Cloth(Vector2 uv, Vector3 at, float light) =>
        (uv, new Colour(light, 0.5f + at.Z * 3, KitPicture.OnShirt(at).X));

    /// <summary>It ends, and draws in, a little way inside the shorts and the sock.</summary>
    private static float BareLeg(Vector3 at) =>
        Within(Leg(at) + 0.012f * (Rise(0.44f, 0.40f, at.Y) + Rise(0.66f, 0.72f, at.Y)), MathF.Abs(at.Y - 0.56f) - 0.16f, 0.02f);
}
