using System.Numerics;

namespace Platform;

/// <summary>A one-coloured sign, drawn as lines on a field of 24 x 24.</summary>
public class Icon : Widget
{
    public const float Field = 24;

    public Icon(Shape? shape = null, Colour? colour = null)
    {
        Shape = shape;
        Colour = colour ?? Look.Ink;
        Width = Height = 36;
        Anchor = Anchor.Centre;
    }

    public Shape? Shape { get; set => Change(ref field, value); }
    public Colour Colour { get; set => Change(ref field, value); }
    public bool IsFilled { get; set => Change(ref field, value); }

    protected override void Paint(Painter painter)
    {
        if (Shape == null)
            return;
        painter.Save();
        painter.Transform(Matrix3x2.CreateScale(Size.X / Field, Size.Y / Field));
        if (IsFilled)
            painter.Draw(Shape, Colour);
        else
            painter.Stroke(Shape, Colour, 2.2f);
        painter.Restore();
    }
}
