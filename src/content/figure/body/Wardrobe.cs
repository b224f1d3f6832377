using System.Numerics;
using Platform;
using static Content.Forms;
using static Content.Shaping;
using static Content.Garments;

namespace Content;

/// <summary>What a manager wears. Tops come with the arms, in a slot of their own before the cloth.</summary>
internal static class Wardrobe
{
    private static readonly Piece longTop =
        new(LongShirt, new(-0.58f, 0.90f, -0.16f), new(0.58f, 1.56f, 0.16f), 0.008f, 2600, 900, 240)
        {
            Bind = BindTop, Surroundings = LongShirt, Paint = Body.ShirtPiece.Paint,
        };

    private static readonly Piece trousers =
        new(Garments.Trousers, new(-0.21f, 0.05f, -0.15f), new(0.21f, 1.04f, 0.14f), 0.008f, 1600, 560, 160)
        {
            Bind = Limbs.BindLeg, Surroundings = static at => MathF.Min(Garments.Trousers(at), Shirt(at)), Paint = Plain,
        };

    private static readonly Piece shoes = new(Limbs.Shoe, new(0.03f, -0.015f, -0.09f), new(0.15f, 0.12f, 0.22f),
        0.005f, 360, 120, 32)
    {
        Bind = Limbs.BindFoot, Surroundings = Limbs.Shoe, IsPair = true,
        Paint = static (at, light) => (BootPicture.On(at), new Colour(light, 0, 0)),
    };

    public static Sculpture ShortTop { get; } = new("short-sleeved top", [Body.Arms], [Body.ShirtPiece, Body.CollarPiece]);
    public static Sculpture LongTop { get; } = new("long-sleeved top", [Body.Arms], [longTop, Body.CollarPiece]);
    public static Sculpture Trousers { get; } = new("trousers", [[trousers]]);
    public static Sculpture Shoes { get; } = new("shoes", [], [shoes]);
    public static Sculpture Trainers { get; } = new("trainers", [[shoes]]);
    public static Sculpture Beanie { get; } = OnHead("beanie", BeanieForm, HeadForm.BindHair);
    public static Sculpture Cap { get; } = OnHead("cap", CapForm, HeadForm.BindHair);
    public static Sculpture Scarf { get; } = OnHead("scarf", ScarfForm, static _ => (Bone.Neck, Bone.Neck, 0));

    private static (Vector2, Colour) Plain(Vector3 at, float light) => (default, new Colour(light, 0, 0));

    private static Sculpture OnHead(string name, Form form, Func<Vector3, (Bone, Bone, float)> bind) => new(name,
        [[new Piece(form, new(-0.14f, 1.42f, -0.15f), new(0.14f, 1.86f, 0.2f), 0.004f, 700, 260, 70)
        {
            Bind = bind, Surroundings = form, Paint = Plain
        }]]);

    private static float BeanieForm(Vector3 at)
    {
        float aboveEdge = at.Y - 1.705f - at.Z * 0.32f;
        return Within(HeadForm.Skull(at) - 0.012f - 0.006f * Rise(0.036f, 0.028f, aboveEdge) - 0.012f * Rise(1.76f, 1.82f, at.Y),
            -aboveEdge, 0.006f);
    }

    private static float CapForm(Vector3 at)
    {
        float peak = Egg(at with { Y = at.Y + at.X * at.X * 3 }, new(0, 1.744f, 0.10f), new(0.078f, 0.007f, 0.082f));
        return Blend(Within(HeadForm.Skull(at) - 0.011f, 1.718f + at.Z * 0.2f - at.Y, 0.005f), peak, 0.008f);
    }

    private static float ScarfForm(Vector3 at) =>
        new Vector2(Column(at.X, at.Z + 0.006f, 0.076f, 0.080f), (at.Y - 1.53f + at.Z * 0.3f) * 0.75f).Length() - 0.022f;
}
