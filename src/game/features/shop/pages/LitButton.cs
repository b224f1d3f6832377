namespace Zavo;

/// <summary>A large button with a coloured light behind what it shows.</summary>
public class LitButton(Colour light) : QuonButton
{
    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        Colour centre = light.WithAlpha(light.A * (CanInteract ? 0.38f + 0.18f * Lit : 0.18f));
        painter.Box(
            new Rect(Vector2.Zero, Size), Fill.Glow(centre, light.WithAlpha(0), new(0.5f, 0.34f), new(0.72f, 0.56f)), Corner);
    }
}
