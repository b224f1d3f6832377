namespace ME;

/// <summary>The ring that spreads on the grass where it was tapped; twice for a double tap.</summary>
public sealed class SwipeTappedController(PlateModel ring) : Component
{
    private const float Seconds = 0.6f;

    public void Show(bool doubleTapped)
    {
        ring.Enabled = true;
        Tween.Run(this, Seconds, share => Spread(doubleTapped && share < 1 ? share * 2 % 1 : share), purpose: "tap");
    }

    public void Hide() => ring.Enabled = false;

    private void Spread(float share) => (ring.Size, ring.Colour) = (new(0.6f + 1.6f * share), ring.Colour.WithAlpha(1 - share));
}
