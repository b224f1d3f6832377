/*
 * Turns decision kinds into labels meant for reading, with one switch for each of the on-ball,
 * attacking and defending enums. cDecisionResult.Name picks the method by its decisionSet and
 * casts its int type to the matching enum, so the same number can give a different label in each
 * set.
 */
namespace ME;

public static class cDecisionNames
{
    /// <summary>
    /// A member without an arm comes out under its own enum name, and a number cast to no member
    /// comes out as its digits, so an unlisted kind gives a rougher label and not an exception.
    /// </summary>
    public static string GetOnBallDecisionName(eOnBallDecisions type) => type switch
    {
        eOnBallDecisions.UNKNOWN => "Unknown",
        eOnBallDecisions.PASS_FORWARDS => "Forward Pass",
        eOnBallDecisions.PASS_BACKWARDS => "Back Pass",
        eOnBallDecisions.CROSS => "Cross",
        eOnBallDecisions.LONG_BALL => "Long Ball",
        eOnBallDecisions.CLEARANCE => "Clearance",
        eOnBallDecisions.DRIBBLE_FORWARDS => "Dribble",
        eOnBallDecisions.SHOOT => "Shoot",
        eOnBallDecisions.STANDOFF => "Standoff",
        eOnBallDecisions.SPACE_BALL => "Space Ball",
        eOnBallDecisions.THROUGH_BALL => "Through Ball",
        eOnBallDecisions.CONTROL => "Control",
        eOnBallDecisions.HOLD_BALL => "Hold Ball",
        eOnBallDecisions.KEEPER_ACTION => "Keeper Action",
        eOnBallDecisions.TACKLE => "Tackle",
        eOnBallDecisions.INTERCEPT_SELF => "Intercept Self",
        _ => type.ToString(),
    };

    /// <summary>
    /// This enum and the defensive one both have FOLLOW_FORMATION; the prefixes Att and Def tell
    /// the two labels apart.
    /// </summary>
    public static string GetAttackingDecisionName(eAttackingDecisions type) => type switch
    {
        eAttackingDecisions.FOLLOW_FORMATION => "Att Formation",
        eAttackingDecisions.FORWARD_RUN_PEEL_AWAY => "Peel Away",
        eAttackingDecisions.FORWARD_RUN_BETWEEN_LINES => "Run Between Lines",
        eAttackingDecisions.FORWARD_RUN_MIDFIELD => "Midfield Run",
        eAttackingDecisions.RUN_INTO_BOX => "Run Into Box",
        eAttackingDecisions.OVERLAPPING_RUN => "Overlapping Run",
        eAttackingDecisions.SHOW_FOR_PASS => "Show For Pass",
        eAttackingDecisions.LOOK_FOR_SPACE => "Look For Space",
        eAttackingDecisions.SUPPORT_PLAYER_ON_BALL => "Support Player",
        eAttackingDecisions.RECEIVE_PASS => "Receive Pass",
        _ => type.ToString(),
    };

    public static string GetDefendingDecisionName(eDefensiveDecisions type) => type switch
    {
        eDefensiveDecisions.FOLLOW_FORMATION => "Def Formation",
        eDefensiveDecisions.INTERCEPT => "Intercept",
        _ => type.ToString(),
    };
}
