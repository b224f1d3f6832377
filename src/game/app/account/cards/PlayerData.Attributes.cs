/*
 * Gathers a footballer's skills into arrays by group, for code that shows or sums them.
 * GetAttributeGroup picks the getter, and each getter builds a new array from PlayerAttributes,
 * which must not be null. Values carry no names, so the order within an array is what tells a
 * reader which skill is which. Writing to an array does not change the footballer.
 */
namespace Zavo;

public partial class PlayerData
{
    /// <summary>The six values on the face of an outfield player's card.</summary>
    public float[] GetPlayerCardAttributes() =>
    [
        PlayerAttributes.Tackling, PlayerAttributes.Finishing, PlayerAttributes.Passing,
        PlayerAttributes.Dribbling, PlayerAttributes.Strength, PlayerAttributes.Pace,
    ];

    /// <summary>
    /// Default and any number without an arm of its own get the default six, so an unknown group
    /// does not throw.
    /// </summary>
    public float[] GetAttributeGroup(GroupedAttributes group) => group switch
    {
        GroupedAttributes.Attk => GetAttackingAttributes(),
        GroupedAttributes.Def => GetDefensiveAttributes(),
        GroupedAttributes.Tech => GetTechnicalAttributes(),
        GroupedAttributes.Phys => GetPhysicalAttributes(),
        GroupedAttributes.GK => GetGoalKeepingAttributes(),
        GroupedAttributes.Mental => GetMentalAttributes(),
        GroupedAttributes.LongTech => GetLongTechAttributes(),
        _ => GetDefaultAttributes(),
    };

    /// <summary>
    /// Eight values. Pace is also among the physical ones, so adding up groups counts it twice.
    /// </summary>
    public float[] GetAttackingAttributes() =>
    [
        PlayerAttributes.Creativity, PlayerAttributes.Movement, PlayerAttributes.Finishing, PlayerAttributes.Longshots,
        PlayerAttributes.Crossing, PlayerAttributes.Volleying, PlayerAttributes.Pace, PlayerAttributes.Passing,
    ];

    /// <summary>
    /// Six values, with Strength shared with the physical group.
    /// </summary>
    public float[] GetDefensiveAttributes() =>
    [
        PlayerAttributes.Marking, PlayerAttributes.Tackling, PlayerAttributes.Positioning, PlayerAttributes.Strength,
        PlayerAttributes.Concentration, PlayerAttributes.Determination,
    ];

    public float[] GetTechnicalAttributes() =>
    [
        PlayerAttributes.Composure, PlayerAttributes.Flair, PlayerAttributes.Dribbling, PlayerAttributes.Control,
        PlayerAttributes.Corners, PlayerAttributes.Freekicks, PlayerAttributes.Penalties,
    ];

    /// <summary>
    /// Groups differ in length, five here against eight for attack, so compare averages and not
    /// sums.
    /// </summary>
    public float[] GetPhysicalAttributes() =>
    [
        PlayerAttributes.Pace, PlayerAttributes.Strength, PlayerAttributes.AerialAbility, PlayerAttributes.WorkRate,
        PlayerAttributes.Stamina,
    ];

    /// <summary>
    /// The seven goalkeeping skills appear in no other group.
    /// </summary>
    public float[] GetGoalKeepingAttributes() =>
    [
        PlayerAttributes.GkCommandOfArea, PlayerAttributes.GkDistribution, PlayerAttributes.GkHandling,
        PlayerAttributes.GkOneOnOnes, PlayerAttributes.GkShotStopping, PlayerAttributes.GkPositioning,
        PlayerAttributes.GkSavingPenalities,
    ];

    /// <summary>
    /// Composure and Flair are technical too, and Concentration is defensive too.
    /// </summary>
    public float[] GetMentalAttributes() =>
    [
        PlayerAttributes.Aggression, PlayerAttributes.Composure, PlayerAttributes.Concentration, PlayerAttributes.Flair,
        PlayerAttributes.Leadership,
    ];

    /// <summary>
    /// Fifteen values drawn from defence, attack and technique, plus LongPassing.
    /// </summary>
    public float[] GetLongTechAttributes() =>
    [
        PlayerAttributes.Marking, PlayerAttributes.Tackling, PlayerAttributes.Positioning, PlayerAttributes.Movement,
        PlayerAttributes.Finishing, PlayerAttributes.Dribbling, PlayerAttributes.Longshots, PlayerAttributes.Crossing,
        PlayerAttributes.Control, PlayerAttributes.LongPassing, PlayerAttributes.Passing, PlayerAttributes.Penalties,
        PlayerAttributes.Freekicks, PlayerAttributes.Corners, PlayerAttributes.Creativity,
    ];

    /// <summary>
    /// Differs from GetPlayerCardAttributes only in the second value, LongPassing instead of
    /// Finishing, so labels for one do not fit the other.
    /// </summary>
    public float[] GetDefaultAttributes() =>
    [
        PlayerAttributes.Tackling, PlayerAttributes.LongPassing, PlayerAttributes.Passing, PlayerAttributes.Dribbling,
        PlayerAttributes.Strength, PlayerAttributes.Pace,
    ];
}
