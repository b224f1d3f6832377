namespace Zavo;

internal sealed class MatchEventRow : Row
{
    public MatchEventRow(UIMatchEvent first)
    {
        (First, Gap, Height, Gather) = (first, 2 * Look.Step, 40, first.team == TeamID.HOME ? 1 : 0);
        Icon = GetIcon(first.myType);
        // The icons of both sides meet in the middle.
        Content = first.team == TeamID.HOME ? [Label, Icon] : [Icon, Label];
    }

    public UIMatchEvent First { get; }
    public EventIcon Icon { get; }
    public Text Label { get; } = new("", Look.Body);

    private static EventIcon GetIcon(UIMatchEventType type) => new() { Kind = type };
}
