namespace Zavo;

/// <summary>One player's row of the ratings. A mark takes no room until it has something to tell.</summary>
public sealed class RatingsTableElement : Row
{
    internal readonly Text playerName = new("", Look.SmallStrong) { Grow = 1 },
        condition = new("", Look.Small with { Figures = true }) { Width = 72, Align = 1 },
        ratingStarText = new("-", Look.BodyStrong with { Figures = true }) { Name = "Rating", Width = 64, Align = 1 },
        subTimeOn = Count(), subTimeOff = Count(), goals = Count(), ownGoals = Count(), assists = Count();

    internal readonly EventIcon card = new();

    private readonly Icon injuryIcon = Sign(Icons.Plus, Look.Bad);

    public RatingsTableElement(bool endsEleven)
    {
        (Height, Gap, Margin) = (42, 2 * Look.Step, (0, 0, 0, endsEleven ? 2 * Look.Step : 0));
        Content =
        [
            playerName, injuryIcon, card,
            Mark(goals, Icons.Ball, Look.Ink), Mark(ownGoals, Icons.Ball, Look.Bad), Mark(assists, Icons.Swap, Look.Information),
            Mark(subTimeOn, Icons.Up, Look.Good), Mark(subTimeOff, Icons.Down, Look.Bad), condition, ratingStarText,
            endsEleven ? new Panel(Look.Line)
            {
                Name = "SubDivider", IgnoresLayout = true, Anchor = Anchor.BottomEdge, Height = Look.Hairline, Offset = new(0, 9),
            } : null,
        ];
        card.SetActive(false);
        SetInjured(false);
    }

    public void SetInjured(bool val) => injuryIcon.SetActive(val);

    public void SetFitness(float val) => condition.Value = Writing.Percent(MathF.Round(val));

    internal static void Show(Text mark, int count)
    {
        mark.Value = $"{count}";
        mark.Parent!.SetActive(count > 0);
    }

    private static Text Count() => new("", Look.SmallStrong with { Figures = true });

    private static Icon Sign(Shape shape, Colour colour) =>
        new(shape, colour) { Width = 26, Height = 26, Anchor = Anchor.Centre };

    private static Row Mark(Text count, Shape sign, Colour colour)
    {
        var mark = new Row { Gap = 4, Content = [Sign(sign, colour), count] };
        mark.SetActive(false);
        return mark;
    }
}
