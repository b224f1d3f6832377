/*
 * Gives goal kinds, limits and speeds by key. The tables are static and so shared by all matches,
 * and readonly fixes only the reference: an entry written at run time changes for every match.
 * Reading an absent key through the indexer throws KeyNotFoundException, and the compiler can't
 * check string keys, so a key must be renamed together with its readers. In aiDefines the shares
 * for off target, blocked, saved and scored, 0.45, 0.31, 0.21 and 0.03, add up to 1 and should be
 * changed together.
 */
namespace ME;

public partial class cMatchSetup
{
    public static readonly Dictionary<int, string> goalTypes = new()
    {
        [1] = "openplay",
        [2] = "header",
        [3] = "corner",
    };

    /// <summary>Limits of shots and set pieces: metres, radians and shares.</summary>
    public static readonly Dictionary<string, float> aiDefines = new()
    {
        ["crossFKDistX"] = 20,
        ["crossFKDistY"] = 25,
        ["directFKDistMin"] = 25,
        ["directFKDistMax"] = 30,
        ["maxHeightKick"] = 0.2f,
        ["maxHeightVolley"] = 0.8f,
        ["maxHeightDivingHeader"] = 1.2f,
        ["maxDistTapIn"] = 2,
        ["outPostTapIn"] = 1,
        ["inPostAimTapIn"] = 1,
        ["noCurlDistX"] = 5,
        ["maxDistPlaced"] = 20,
        ["maxDistShot"] = 30,
        ["maxDistVolley"] = 20,
        ["maxAboveHeadHeader"] = 0.3f,
        ["maxDistHeader"] = 12,
        ["maxShotDist"] = 28,
        ["maxShotWidth"] = 15,
        ["maxHeaderDist"] = 12,
        ["maxHeaderWidth"] = 9,
        ["narrowShotDist"] = 2,
        ["narrowShotAllowedWidth"] = 8,
        ["neverShootNarrowDist"] = 0.3f,
        ["maxShotErrH"] = 0.3926991f,
        ["maxShotErrV"] = 0.19634955f,
        ["maxHeadedShotErrV"] = 0.5235988f,
        ["maxShotErrPower"] = 0.5f,
        ["percShotsOutBox"] = 0.45f,
        ["shotsOutBoxOffTarget"] = 0.45f,
        ["shotsOutBoxBlocked"] = 0.31f,
        ["shotsOutBoxSaved"] = 0.21f,
        ["shotsOutBoxScored"] = 0.03f,
        ["shotsOutsideBoxSavedMin"] = 0.7f,
        ["shotsOutisdeBoxSavedMax"] = 1,
        ["maxTackleReachDistance"] = 1,
        ["challengeWinChance"] = 0.2f,
    };

    /// <summary>Speeds in metres a second.</summary>
    public static readonly Dictionary<string, float> movements = new()
    {
        ["walk"] = 2,
        ["sprint"] = 12,
        ["jog"] = 6,
        ["back"] = -5,
    };
}
