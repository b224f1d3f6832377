using System.Numerics;
using Assets.Character;
using Platform;

namespace Content;

/// <summary>What the officials carry. In a hand's frame x runs up the arm and y to the thumb.</summary>
internal static class Props
{
    private const float StickLength = 0.52f, FlagSide = 0.32f;

    // A flag is put into the hand with this turn; its stick then goes on from the arm, a little to the front.
    private static readonly Quaternion flagInHand = Rotations.FromEulerDegrees(new Vector3(63, 240, 252));
    private static readonly Quaternion stickInHand = Rotations.FromEulerDegrees(new Vector3(0, 180, -66));

    private static readonly Picture chequers = new DrawnPicture(64, 64, static painter =>
    {
        painter.Box(new Rect(0, 0, 64, 64), Colour.Hex("#FFE02E"));
        painter.Box(new Rect(0, 0, 32, 32), Colour.Hex("#F2452B"));
        painter.Box(new Rect(32, 32, 32, 32), Colour.Hex("#F2452B"));
    });

    public static SceneObject Card()
    {
        var card = new SceneObject("RefCard");
        Mesh mesh = new MeshBuilder().Box(new Vector3(-0.01f, 0.015f, -0.02f), new Vector3(0.115f, 0.085f, 0.003f)).Build("card");
        card.Add(new MeshModel(mesh, new Material("Plain", "Card")));
        card.Add(new RefereeCard());
        card.SetActive(false);
        return card;
    }

    public static SceneObject Flag()
    {
        var flag = new SceneObject("LinesmanFlag");
        var material = new Material("Lit", "Flag") { IsTwoSided = true }.Set("_BaseMap", chequers);
        SceneObject flying = Piece("ClothFlag", Bunting(static (u, v) => new Vector3(u * FlagSide, v, 0)), material);
        flying.Add(new Cloth());
        SceneObject furled = Piece("StaticFlag", Bunting(static (u, v) =>
            new Vector3(u * FlagSide * 0.42f, v + u * u * 0.07f, MathF.Sin(u * 9) * 0.02f)), material);
        furled.SetActive(false);
        var stick = new MeshBuilder { Colour = Colour.Hex("#1A1D24") }
            .Bar([new(0, -0.07f, 0), new(0, StickLength, 0)], 0.009f, 6);
        Piece("Stick", stick, new Material("Lit"));
        flag.Add(new LinesmanFlagVisual { ClothFlag = flying, StaticFlag = furled });
        flag.Add(new LinesmanFlag());
        return flag;

        SceneObject Piece(string name, MeshBuilder mesh, Material look)
        {
            SceneObject piece =
                flag.AddChild(new SceneObject(name) { LocalRotation = Quaternion.Inverse(flagInHand) * stickInHand });
            piece.Add(new MeshModel(mesh.Build(name), look) { CastsShadow = false });
            return piece;
        }

        static MeshBuilder Bunting(Func<float, float, Vector3> point) =>
            new MeshBuilder().Surface(8, 3, (u, v) => point(u, StickLength - FlagSide * (1 - v)));
    }

    /// <summary>It hangs from its handle.</summary>
    public static SceneObject Bag()
    {
        var mesh = new MeshBuilder { Colour = Colour.Hex("#C8322B") }
            .Box(new Vector3(0, -0.19f, 0), new Vector3(0.16f, 0.24f, 0.38f));
        mesh.Colour = Colour.White;
        mesh.Box(new Vector3(0, -0.19f, 0), new Vector3(0.164f, 0.14f, 0.045f));
        mesh.Box(new Vector3(0, -0.19f, 0), new Vector3(0.164f, 0.045f, 0.14f));
        mesh.Colour = Colour.Hex("#1A1D24");
        mesh.Bar([new(0, -0.08f, -0.09f), new(0, 0, -0.06f), new(0, 0, 0.06f), new(0, -0.08f, 0.09f)], 0.01f, 6);
        var bag = new SceneObject("physioBag");
        bag.Add(new MeshModel(mesh.Build("bag"), new Material("Lit", "Bag")));
        return bag;
    }
}
