namespace Zavo;

/// <summary>Brings an element of a list into view.</summary>
public sealed class ScrollToComponent : Component
{
    private const float duration = 0.35f;

    public void ScrollTo(ScrollView list, Widget elementTo) => list.ScrollTo(elementTo, duration);
}
