namespace Zavo;

internal sealed class MatchEventRow : Row
{
    public MatchEventRow(UIMatchEvent first)
    {
        (First, Gap, Height, Gather) = (first, 2 * Look.Step, 40, first.team == TeamID.HOME ? 1 : 0);
        Icon.Kind = first.myType;
        // The icons of both sides meet in the middle.
        Content = first.team == TeamID.HOME ? [Label, Icon] : [Icon, Label];
    }

    public UIMatchEvent First { get; }
    public EventIcon Icon { get; } = new();
    public Text Label { get; } = new("", Look.Body);
}
