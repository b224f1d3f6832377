/*
 * Collects the terms, curves, circles and reject reason behind a player's score so that a tool can
 * show them. The static adders write to Current and do nothing while it is null.
 */
namespace ME;

public partial class cPlayerSpecificDecisionData
{
    public string rejectReason = "";
    public readonly List<(string Description, float Value)> scoreValues = [], averageValues = [];
    public readonly List<cScoreArrayData> scoreArrays = [];
    public readonly List<cDistanceCircleData> distanceCircles = [];

    /// <summary>The player whose score is being made up, while a tool asks for explanations.</summary>
    internal static cPlayerSpecificDecisionData? Current { get; set; }

    /// <summary>
    /// Sets the flag together with the target and its starting score, so a target given here counts
    /// as valid at once.
    /// </summary>
    internal void SetTarget(v3d target, float score) => (targetPosition, startingScore, isValidScore) = (target, score, true);

    /// <summary>
    /// A later reason overwrites an earlier one, whereas the lists keep growing.
    /// </summary>
    public static void AddRejectReason(string reason) => Current?.rejectReason = reason;

    /// <summary>
    /// While Current is null the argument after ?. is not evaluated, so no record is allocated.
    /// </summary>
    public static void AddScoreArray(string description, float[] scoreArray, float value, bool normalisedX = false) =>
        Current?.scoreArrays.Add(new cScoreArrayData(description, scoreArray, value, normalisedX));

    public static void AddDistanceCircle(float radius, v3d position, string description) =>
        Current?.distanceCircles.Add(new cDistanceCircleData(radius, position, description));
}
