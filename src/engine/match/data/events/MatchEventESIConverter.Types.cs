/*
 * Tells which type of value belongs to an event field's name. The table lists the names by type,
 * parted by spaces, and GetDataType spreads it into a static dictionary on first use.
 */
namespace ME;

public sealed partial class MatchEventESIConverter
{
    private static readonly (Type Type, string Keys)[] KeysByType =
    [
        (typeof(uint),
            "subjectId markTarget passTarget tackled fouler leavingPl joiningPl target playerTarget playerInjured winner loser"),
        (typeof(int), "eventType emotion severity speed refReaction signal"),
        (typeof(float), "startTime pauseLength leavePitchTime playerOnAngle impactTime"),
        (typeof(bool),
            "isGoal tackleLoss visual forceSlide allowReaction takingControl isControl success background postHeader isInjured isOff"),
        (typeof(Vector3), "targetPos passTargetPos throwTarget placement pickupLocation dodgePos dirToFace positionBall"),
    ];

    [OutlivesMatch] private static Dictionary<string, Type>? typeDictionary;

    /// <summary>What kind of value a field of an event holds.</summary>
    public Type GetDataType(string key)
    {
        // Each name becomes one pair, such as "signal" with int. ToDictionary throws when a name
        // occurs twice, so a name may stand in one row only.
        typeDictionary ??= KeysByType.SelectMany(row => row.Keys.Split(' '), (row, name) => (name, row.Type)).ToDictionary();
        // An unknown name throws KeyNotFoundException, so add a new field to the table before
        // asking for its type.
        return typeDictionary[key];
    }
}
