namespace Zavo;

/// <summary>A footballer's skills in groups: those that matter for his place first.</summary>
public sealed class AttributeTable : Row
{
    private const float Strong = 80, Fair = 60;

    // In the order of the values that the groups give.
    private static readonly Dictionary<GroupedAttributes, string[]> names = new()
    {
        [GroupedAttributes.Attk] =
            ["creativity", "movement", "finishing", "longshots", "crossing", "volleying", "pace", "passing"],
        [GroupedAttributes.Def] = ["marking", "tackling", "positioning", "strength", "concentration", "determination"],
        [GroupedAttributes.Tech] = ["composure", "flair", "dribbling", "control", "corners", "freekicks", "penalties"],
        [GroupedAttributes.Phys] = ["pace", "strength", "aerial", "workrate", "stamina"],
        [GroupedAttributes.GK] =
            ["commandOfArea", "distribution", "handling", "oneOnOnes", "shotStopping", "positioning", "savingPenalties"],
        [GroupedAttributes.Mental] = ["aggression", "composure", "concentration", "flair", "leadership"],
    };

    public AttributeTable()
    {
        Gap = 32;
        ContentAnchor = Anchor.TopEdge;
    }

    public void Show(PlayerData player)
    {
        foreach (SceneObject old in Children.ToArray())
            old.Destroy();
        GroupedAttributes[] groups = player.PlayerIsGoalKeeper()
            ? [GroupedAttributes.GK, GroupedAttributes.Def, GroupedAttributes.Phys, GroupedAttributes.Mental]
            : [GroupedAttributes.Attk, GroupedAttributes.Tech, GroupedAttributes.Def, GroupedAttributes.Phys];
        foreach (GroupedAttributes group in groups)
            AddChild(Group(group, player.GetAttributeGroup(group)));
    }

    private static Column Group(GroupedAttributes group, float[] values) => new()
    {
        Name = $"{group}", Grow = 1, Gap = 6,
        Content =
        [
            new Text(Translation.GetText($"attr-group-{group}"), Look.SmallStrong) { Margin = (0, 0, 0, 6) },
            .. names[group].Zip(values, Skill),
        ],
    };

    private static Row Skill(string name, float value) => new()
    {
        Name = name, Gap = 12,
        Content =
        [
            new Text(Translation.GetText($"attr-{name}"), Look.Small with { Size = 20 }) { Grow = 1 },
            new Text($"{MathF.Round(value)}", Look.SmallStrong with { Figures = true, Colour = ColourOf(value) }),
        ],
    };

    private static Colour ColourOf(float value) => value >= Strong ? Look.Good : value >= Fair ? Look.Ink : Look.Quiet;
}
