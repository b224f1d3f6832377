namespace Assets.Character;

/// <summary>The colours of a formation line: first for a player in formation, then for an independent one.</summary>
public sealed class GradientPalette(params Gradient[] gradients) : Component
{
    public readonly Gradient[] gradients = gradients;
}
