/*
 * Draws one colour-coded mask and puts it on a flat sprite for the "Masked" shader. The mask is
 * static and shared, while Make gives each figure its own root and sprite.
 */
using System.Numerics;
using Platform;

namespace Content;

/// <summary>A player as one small picture. Red, green and blue mark shirt, sleeves and shorts; what is black is skin.</summary>
internal static class FlatFigure
{
    private static readonly Picture mask = new DrawnPicture(48, 96, static painter =>
    {
        painter.Oval(new Rect(18, 1, 12, 15), Colour.Black);
        painter.Stroke(new Shape("M12 24 L8 38 L10 52 M36 24 L41 37 L38 50 M19 58 L18 92 M29 58 L32 76 L30 92"),
            Colour.Black, 5.5f);
        painter.Draw(new Shape("M14 46 L34 46 L36 65 L26 65 L24 57 L23 65 L13 65 Z"), new Colour(0, 0, 1));
        painter.Stroke(new Shape("M14 21 L10 30 M34 21 L39 30"), new Colour(0, 1, 0), 7);
        // Red is painted last and covers the inner ends of the green sleeves; its two lower boxes
        // colour the socks like the shirt.
        painter.Draw(
            new Shape("M13 19 L24 16 L35 19 L34 49 L14 49 Z M15 74 L22 74 L21 92 L15 92 Z M29 74 L35 74 L33 92 L27 92 Z"),
            new Colour(1, 0, 0));
    });

    public static SceneObject Make()
    {
        var root = new SceneObject("QuickPlayer");
        // Half of the sprite's 1.8 height, so that a centred sprite stands on the root.
        SceneObject sprite = root.AddChild(new SceneObject("Sprite") { LocalPosition = new Vector3(0, 0.9f, 0) });
        sprite.Add(new SpriteModel(mask, new Vector2(0.9f, 1.8f))).Material!.Shader = "Masked";
        return root;
    }
}
