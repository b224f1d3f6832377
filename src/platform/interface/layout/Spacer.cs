namespace Platform;

/// <summary>Empty room that grows and so pushes its neighbours apart.</summary>
public sealed class Spacer : Widget
{
    public Spacer() => Grow = 1;
}
