using System.Numerics;

namespace Platform;

/// <summary>A line of text that stands in the scene, centred on its object.</summary>
public sealed class LabelModel(float heightMetres) : PlateModel(Vector2.Zero)
{
    private const float TypeSize = 32, Margin = 4;

    private static readonly Colour outline = Colour.Black.WithAlpha(0.75f);

    public string Text
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            var layout = new TextLayout(value, new TextStyle(TypeSize, FontWeight.Bold, Colour.White));
            Vector2 pixels = layout.Size + new Vector2(2 * Margin, 0);
            Picture = new DrawnPicture(
                pixels.X, pixels.Y, painter => painter.Text(layout, new Vector2(Margin, 0), Colour.White, outline));
            Size = pixels * (heightMetres / pixels.Y);
        }
    } = "";
}
