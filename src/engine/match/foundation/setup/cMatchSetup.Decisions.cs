/*
 * Works out how strongly the player about to decide leans towards each plan. ModDecisionWeights
 * first resets each MODDED weight to the shared base value times the bot profile's factor, then
 * ModForRole applies the tactical role and PersonaliseDecisionWeights the player's attributes. The
 * weights, attr, attrCombo and factors are static, so one decision must be finished before the
 * next player's begins.
 */
using static ME.FormationData;

namespace ME;

/// <summary>
/// The weights of a player's plans. They hold for the decision under way only: the next player's decision overwrites them.
/// </summary>
public partial class cMatchSetup
{
    /// <summary>
    /// A lasting object, like the weights below: a decision changes its content through Reset,
    /// ModPosition and ModPersonal, so a reference kept elsewhere shows the latest player's weight.
    /// </summary>
    public static readonly DecisionWeight MODDED_CROSS_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_CLEAR_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_CLEAR_PANIC_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_PASS_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_BACKPASS_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_LONGBALL_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_SPACEBALL_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_THROUGH_BALL_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_HOLD_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_STANDOFF_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_CATCH_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_PUNCH_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_DRIBBLE_WEIGHT = new(0);
    public static readonly DecisionWeight MODDED_SHOOT_WEIGHT = new(0);

    /// <summary>
    /// Holds the same objects as the fields above, not copies. Static initialisers run in textual
    /// order, so the array must stay below those fields, or it would be filled with nulls. A new
    /// weight has to be added here as well as to the resets in ModDecisionWeights.
    /// </summary>
    public static readonly DecisionWeight[] PlanWeights =
    [
        MODDED_CROSS_WEIGHT, MODDED_CLEAR_WEIGHT, MODDED_CLEAR_PANIC_WEIGHT, MODDED_PASS_WEIGHT, MODDED_BACKPASS_WEIGHT,
        MODDED_LONGBALL_WEIGHT, MODDED_SPACEBALL_WEIGHT, MODDED_THROUGH_BALL_WEIGHT, MODDED_HOLD_WEIGHT, MODDED_STANDOFF_WEIGHT,
        MODDED_CATCH_WEIGHT, MODDED_PUNCH_WEIGHT, MODDED_DRIBBLE_WEIGHT, MODDED_SHOOT_WEIGHT,
    ];

    /// <summary>The attributes of the player who decided last.</summary>
    [NotCarried] public static PlayerData? attr;
    /// <summary>
    /// Scratch store for one weighted mix of attributes at a time. PersonaliseDecisionWeights
    /// resets it before each new mix, and AdjustPersonalMod reads whatever it holds at that moment.
    /// </summary>
    [OutlivesMatch] public static readonly PlayerData.AttributeCombo attrCombo = new();
    /// <summary>
    /// Keeps the limits set last. Personalise overwrites all five before it uses them, but a direct
    /// call of AdjustPersonalMod works with those left behind.
    /// </summary>
    [OutlivesMatch] public static readonly PersonalWeightFactors factors = new();

    /// <summary>
    /// Fetched at each call, so a change of profile shows in the next value read. It needs
    /// cMatch.instance and its m_botAI to be set.
    /// </summary>
    private static MatchBotProfile Bot => cMatch.instance.m_botAI.CurrentProfile;

    /// <summary>
    /// Multiplies the bot's factor by the shared base: with a base of 1000, a factor of 1.2 gives
    /// 1200. The getters below work alike, and none of them includes role or attributes.
    /// </summary>
    public static float GetCROSS_WEIGHTValue() => Bot.MODDED_CROSS_WEIGHT * CROSS_WEIGHT.value;

    public static float GetCLEAR_WEIGHTValue() => Bot.MODDED_CLEAR_WEIGHT * CLEAR_WEIGHT.value;

    public static float GetCLEAR_PANIC_WEIGHTValue() => Bot.MODDED_CLEAR_PANIC_WEIGHT * CLEAR_PANIC_WEIGHT.value;

    public static float GetPASS_WEIGHTValue() => Bot.MODDED_PASS_WEIGHT * PASS_WEIGHT.value;

    public static float GetBACKPASS_WEIGHTValue() => Bot.MODDED_BACKPASS_WEIGHT * BACKPASS_WEIGHT.value;

    public static float GetLONGBALL_WEIGHTValue() => Bot.MODDED_LONGBALL_WEIGHT * LONGBALL_WEIGHT.value;

    public static float GetSPACEBALL_WEIGHTValue() => Bot.MODDED_SPACEBALL_WEIGHT * SPACEBALL_WEIGHT.value;

    public static float GetTHROUGH_BALL_WEIGHTValue() => Bot.MODDED_THROUGH_BALL_WEIGHT * THROUGH_BALL_WEIGHT.value;

    public static float GetHOLD_WEIGHTValue() => Bot.MODDED_HOLD_WEIGHT * HOLD_WEIGHT.value;

    public static float GetSTANDOFF_WEIGHTValue() => Bot.MODDED_STANDOFF_WEIGHT * STANDOFF_WEIGHT.value;

    public static float GetCATCH_WEIGHTValue() => Bot.MODDED_CATCH_WEIGHT * CATCH_WEIGHT.value;

    public static float GetPUNCH_WEIGHTValue() => Bot.MODDED_PUNCH_WEIGHT * PUNCH_WEIGHT.value;

    public static float GetDRIBBLE_WEIGHTValue() => Bot.MODDED_DRIBBLE_WEIGHT * DRIBBLE_WEIGHT.value;

    public static float GetSHOOT_WEIGHTValue() => Bot.MODDED_SHOOT_WEIGHT * SHOOT_WEIGHT.value;

    /// <summary>
    /// Works out all weights for a player about to decide. The bot's noise makes the order of the first lines binding.
    /// </summary>
    public static void ModDecisionWeights(cPlayer player)
    {
        MODDED_CROSS_WEIGHT.Reset(GetCROSS_WEIGHTValue());
        MODDED_CLEAR_WEIGHT.Reset(GetCLEAR_WEIGHTValue());
        MODDED_CLEAR_PANIC_WEIGHT.Reset(GetCLEAR_PANIC_WEIGHTValue());
        MODDED_PASS_WEIGHT.Reset(GetPASS_WEIGHTValue());
        MODDED_BACKPASS_WEIGHT.Reset(GetBACKPASS_WEIGHTValue());
        MODDED_LONGBALL_WEIGHT.Reset(GetLONGBALL_WEIGHTValue());
        MODDED_SPACEBALL_WEIGHT.Reset(GetSPACEBALL_WEIGHTValue());
        MODDED_THROUGH_BALL_WEIGHT.Reset(GetTHROUGH_BALL_WEIGHTValue());
        MODDED_HOLD_WEIGHT.Reset(GetHOLD_WEIGHTValue());
        MODDED_STANDOFF_WEIGHT.Reset(GetSTANDOFF_WEIGHTValue());
        MODDED_CATCH_WEIGHT.Reset(GetCATCH_WEIGHTValue());
        MODDED_PUNCH_WEIGHT.Reset(GetPUNCH_WEIGHTValue());
        MODDED_DRIBBLE_WEIGHT.Reset(GetDRIBBLE_WEIGHTValue());
        MODDED_SHOOT_WEIGHT.Reset(GetSHOOT_WEIGHTValue());
        // Role and attributes modify the weights reset above, so both calls must come after the
        // last Reset.
        ModForRole(player.currentTacticalRole);
        PersonaliseDecisionWeights(player);
    }

    /// <summary>
    /// Hands fixed factors to ModPosition for the plans a role favours or avoids: above 1 raises,
    /// below 1 lowers, so a STOPPER gets 1.05 for clearing and 0.8 for dribbling. A role without a
    /// case, and a plan its case doesn't name, keeps the weight as it was reset.
    /// </summary>
    private static void ModForRole(PlayerRoles role)
    {
        switch (role)
        {
            case PlayerRoles.STOPPER:
                MODDED_CLEAR_WEIGHT.ModPosition(1.05f);
                MODDED_LONGBALL_WEIGHT.ModPosition(1.05f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(0.8f);
                break;
            case PlayerRoles.GENERAL_DEF:
                MODDED_DRIBBLE_WEIGHT.ModPosition(0.8f);
                break;
            case PlayerRoles.BALL_PLAYING_DEF:
                MODDED_PASS_WEIGHT.ModPosition(1.05f);
                MODDED_SPACEBALL_WEIGHT.ModPosition(1.05f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(0.9f);
                break;
            case PlayerRoles.BALL_WINNING_MID:
                MODDED_BACKPASS_WEIGHT.ModPosition(1.1f);
                MODDED_SPACEBALL_WEIGHT.ModPosition(0.8f);
                break;
            // Both roles share this case, but ADV_PLAYMAKER has its own below, which changes
            // dribbling and back passes too.
            case PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.PLAYMAKER:
                MODDED_SPACEBALL_WEIGHT.ModPosition(1.05f);
                break;
            case PlayerRoles.BOX_TO_BOX:
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.05f);
                break;
            case PlayerRoles.WINGER:
                MODDED_BACKPASS_WEIGHT.ModPosition(0.7f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.1f);
                break;
            case PlayerRoles.ADV_PLAYMAKER:
                MODDED_SPACEBALL_WEIGHT.ModPosition(1.05f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.1f);
                MODDED_BACKPASS_WEIGHT.ModPosition(0.8f);
                break;
            case PlayerRoles.TARGET_MAN:
                MODDED_HOLD_WEIGHT.ModPosition(1.2f);
                break;
            case PlayerRoles.WIDE_FORWARD:
                MODDED_BACKPASS_WEIGHT.ModPosition(0.7f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.05f);
                break;
            case PlayerRoles.DEEP_LYING_FORWARD:
                MODDED_PASS_WEIGHT.ModPosition(1.05f);
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.1f);
                break;
            case PlayerRoles.WING_BACK or PlayerRoles.SUPPORT_STRIKER or PlayerRoles.FINISHER or PlayerRoles.GENERAL_FORWARD:
                MODDED_DRIBBLE_WEIGHT.ModPosition(1.1f);
                break;
        }
    }

    /// <summary>What a player does well he does more often. Holding and standing off are left alone.</summary>
    public static void PersonaliseDecisionWeights(cPlayer player)
    {
        // attr stays set after the method ends, so its readers see this player until the next
        // call.
        PlayerData a = attr = player.attributes;
        float rating = player.playerSetup.rating;

        // Weak players hit long balls whether they can or not.
        float longBallFloor = rating < lowerRatingLimit
            ? 1
            : 1 - (MathF.Min(rating, upperRatingLimit) - lowerRatingLimit) / (upperRatingLimit - lowerRatingLimit);

        // Each mix follows this pattern: empty the combo, add attributes with their shares, then
        // let Personalise turn the mix into a factor. Without the Reset, the attributes of the
        // plan before would count in this one.
        attrCombo.Reset();
        attrCombo.AddAverage(a.dribbling, a.pace, 1);
        attrCombo.Add(a.stamina, 0.2f);
        attrCombo.Add(a.flair, 0.1f);
        // Dribbling may rise to 1.2, where the other plans stop at the default of 1.1.
        Personalise(MODDED_DRIBBLE_WEIGHT, best: 1.2f);

        attrCombo.Reset();
        attrCombo.Add(a.passing, 1);
        attrCombo.Add(a.creativity, 0.2f);
        Personalise(MODDED_PASS_WEIGHT);

        attrCombo.Reset();
        attrCombo.Add(a.passing, 1);
        attrCombo.Add(a.concentration, 0.3f);
        Personalise(MODDED_BACKPASS_WEIGHT);

        attrCombo.Reset();
        // longBallFloor can take the place of a lower longPassing. It is 1 up to a rating of 50,
        // 0.5 at 67.5 and 0 from 85 on, so the floor fades out as players get better.
        attrCombo.AddBest(a.longPassing, longBallFloor, 1);
        attrCombo.Add(a.passing, 0.2f);
        attrCombo.Add(a.crossing, 0.1f);
        Personalise(MODDED_LONGBALL_WEIGHT);

        attrCombo.Reset();
        attrCombo.Add(a.crossing, 1);
        attrCombo.Add(a.passing, 0.2f);
        attrCombo.Add(a.longPassing, 0.1f);
        Personalise(MODDED_CROSS_WEIGHT);

        attrCombo.Reset();
        // The inverses turn the scale round: low composure, passing and creativity push towards
        // clearing, high ones away from it.
        attrCombo.AddInverse(a.composure, 1);
        attrCombo.AddInverse(a.passing, 0.4f);
        attrCombo.AddInverse(a.creativity, 0.3f);
        Personalise(MODDED_CLEAR_WEIGHT);
        // Uses the mix still in attrCombo, so no Reset may come between this call and the one
        // above.
        Personalise(MODDED_CLEAR_PANIC_WEIGHT);

        attrCombo.Reset();
        attrCombo.Add(a.longPassing, 1);
        attrCombo.Add(a.creativity, 0.8f);
        attrCombo.Add(a.flair, 0.5f);
        Personalise(MODDED_SPACEBALL_WEIGHT);

        attrCombo.Reset();
        attrCombo.Add(a.longPassing, 0.5f);
        attrCombo.Add(a.passing, 0.5f);
        attrCombo.Add(a.creativity, 0.9f);
        attrCombo.Add(a.flair, 0.7f);
        Personalise(MODDED_THROUGH_BALL_WEIGHT);

        attrCombo.Reset();
        attrCombo.Add(a.finishing, 1);
        attrCombo.Add(a.composure, 0.3f);
        attrCombo.Add(a.longshots, 0.2f);
        attrCombo.Add(a.flair, 0.2f);
        Personalise(MODDED_SHOOT_WEIGHT);

        attrCombo.Reset();
        attrCombo.Add(a.aerialAbility, 1);
        attrCombo.Add(a.commandOfArea, 0.8f);
        // With the median at 0.6 instead of 0.4, a mix of 0.5 lowers this weight, though it would
        // raise that of a plan with the default. Catching is judged the same way.
        Personalise(MODDED_PUNCH_WEIGHT, median: 0.6f);

        attrCombo.Reset();
        attrCombo.Add(a.handling, 1);
        attrCombo.Add(a.commandOfArea, 0.6f);
        attrCombo.Add(a.composure, 0.3f);
        attrCombo.Add(a.control, 0.2f);
        Personalise(MODDED_CATCH_WEIGHT, median: 0.6f);
    }

    /// <summary>
    /// Applies the current mix to one weight. The mix counts between 0.1 and 0.8, and the factor
    /// runs from 0.8 to best, passing 1 at the median. Both sets of limits must be in place before
    /// AdjustPersonalMod, which reads them from factors.
    /// </summary>
    private static void Personalise(DecisionWeight weight, float best = 1.1f, float median = 0.4f)
    {
        factors.SetResultLimits(0.8f, best);
        factors.SetAttributeLimits(0.1f, median, 0.8f);
        AdjustPersonalMod(weight);
    }

    /// <summary>
    /// Takes its input from the shared attrCombo and factors, so the caller must have filled both.
    /// </summary>
    public static void AdjustPersonalMod(DecisionWeight decision) =>
        decision.ModPersonal(GetPersonalWeight(attrCombo.GetComboResult(), factors));

    /// <summary>From the lowest result through 1 at the median to the highest.</summary>
    public static float GetPersonalWeight(float attribute, PersonalWeightFactors factors)
    {
        // The score is negative below the median and positive above it, which decides the side
        // used in the next step.
        float score = cGameutil.GetScoreBetweenLimits(attribute, factors.attributeMin, factors.attributeMedian,
            factors.attributeMax);
        // Each side is scaled by its own span, as the two limits need not lie equally far from 1.
        // With results of 0.8 to 1.1, a score of -1 gives 0.8, -0.5 gives 0.9, 0 gives 1 and 1
        // gives 1.1.
        return 1 + score * (score < 0 ? 1 - factors.resultMin : factors.resultMax - 1);
    }

    /// <summary>Between which results an attribute moves a weight.</summary>
    public class PersonalWeightFactors
    {
        public float resultMin;
        public float resultMax;
        public float attributeMin;
        public float attributeMedian;
        public float attributeMax;

        /// <summary>
        /// GetPersonalWeight needs min at or below 1 and max at or above it; otherwise the factor
        /// would fall as the attribute rises. Nothing is checked here.
        /// </summary>
        public void SetResultLimits(float min, float max) => (resultMin, resultMax) = (min, max);

        public void SetAttributeLimits(float min, float median, float max) =>
            (attributeMin, attributeMedian, attributeMax) = (min, median, max);
    }
}
