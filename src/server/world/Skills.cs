namespace Server;

/// <summary>The names of what a footballer can be good at.</summary>
public static class Skills
{
    public static readonly string[] OfTheField =
    [
        "Leadership", "LongPassing", "LongThrows", "Creativity", "Movement", "Finishing", "Longshots", "Crossing", "Volleying",
        "Pace", "Passing", "Strength", "AerialAbility", "Aggression", "WorkRate", "Stamina", "Composure", "Flair", "Dribbling",
        "Control", "Corners", "Freekicks", "Penalties", "Marking", "Tackling", "Positioning", "Concentration", "Determination",
    ];

    public static readonly string[] OfTheKeeper =
    [
        "GkCommandOfArea", "GkDistribution", "GkHandling", "GkOneOnOnes", "GkShotStopping", "GkPositioning", "GkSavingPenalities",
    ];

    public static readonly string[] All = [.. OfTheField, .. OfTheKeeper];
}
