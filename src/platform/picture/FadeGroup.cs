namespace Platform;

/// <summary>The opacity of all plates and labels on its object and below it.</summary>
public sealed class FadeGroup : Component
{
    public float Opacity { get; set; } = 1;
}
