/*
 * Holds the values that the attribute getters of PlayerData copy into arrays. A skill that is not
 * filled in stays 0, and no range is enforced here.
 */
namespace Zavo;

/// <summary>A footballer's 35 skills.</summary>
public sealed class PlayerAttributes
{
    public float Leadership, LongPassing, LongThrows, Creativity, Movement, Finishing, Longshots, Crossing, Volleying, Pace,
        Passing, Strength, AerialAbility, Aggression, WorkRate, Stamina, Composure, Flair, Dribbling, Control, Corners,
        Freekicks, Penalties, Marking, Tackling, Positioning, Concentration, Determination, GkCommandOfArea, GkDistribution,
        GkHandling, GkOneOnOnes, GkShotStopping, GkPositioning, GkSavingPenalities;
}
