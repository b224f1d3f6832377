namespace Zavo;

/// <summary>The names of enumerations, made once, for code that writes them often.</summary>
public static class EnumPrecompute
{
    public static string ImageType_ToString(ImageType value) => Names<ImageType>.Of(value);
    public static string MatchEventType_ToString(MatchEventType value) => Names<MatchEventType>.Of(value);
    public static string MatchEvent_ToString(cMatch.MatchEvent value) => Names<cMatch.MatchEvent>.Of(value);
    public static string MatchRunMode_ToString(MatchRunMode value) => Names<MatchRunMode>.Of(value);
    public static string PlayerPosition_ToString(PlayerPosition value) => Names<PlayerPosition>.Of(value);
    public static string TeamID_ToString(TeamID value) => Names<TeamID>.Of(value);
    public static string TypeToAnalyse_ToString(TypeToAnalyse value) => Names<TypeToAnalyse>.Of(value);
    public static string actions_ToString(actions value) => Names<actions>.Of(value);
    public static string alerts_ToString(alerts value) => Names<alerts>.Of(value);
    public static string cDecisionAxis_ToString(cDecisionAxis value) => Names<cDecisionAxis>.Of(value);
    public static string cDecisionOperator_ToString(cDecisionOperator value) => Names<cDecisionOperator>.Of(value);
    public static string cornerDir_ToString(MatchCameraController.cornerDir value) =>
        Names<MatchCameraController.cornerDir>.Of(value);
    public static string eAttackingDecisions_ToString(eAttackingDecisions value) => Names<eAttackingDecisions>.Of(value);
    public static string eDecisionSet_ToString(eDecisionSet value) => Names<eDecisionSet>.Of(value);
    public static string eDecisionState_ToString(eDecisionState value) => Names<eDecisionState>.Of(value);
    public static string eDefensiveDecisions_ToString(eDefensiveDecisions value) => Names<eDefensiveDecisions>.Of(value);
    public static string eFormationSetPiece_ToString(eFormationSetPiece value) => Names<eFormationSetPiece>.Of(value);
    public static string eOnBallDecisions_ToString(eOnBallDecisions value) => Names<eOnBallDecisions>.Of(value);
    public static string eventStates_ToString(eventStates value) => Names<eventStates>.Of(value);
    public static string formAddonTypes_ToString(formAddonTypes value) => Names<formAddonTypes>.Of(value);
    public static string formPlayerTypes_ToString(formPlayerTypes value) => Names<formPlayerTypes>.Of(value);
    public static string formationActions_ToString(formationActions value) => Names<formationActions>.Of(value);
    public static string goalDir_ToString(MatchCameraController.goalDir value) => Names<MatchCameraController.goalDir>.Of(value);
    public static string indyTypes_ToString(indyTypes value) => Names<indyTypes>.Of(value);
    public static string personTypes_ToString(personTypes value) => Names<personTypes>.Of(value);
    public static string playerAction_ToString(playerAction value) => Names<playerAction>.Of(value);
    public static string runStates_ToString(runStates value) => Names<runStates>.Of(value);
    public static string sectionModes_ToString(sectionModes value) => Names<sectionModes>.Of(value);
    public static string subPlan_ToString(subPlan value) => Names<subPlan>.Of(value);
    public static string tackleTypes_ToString(tackleTypes value) => Names<tackleTypes>.Of(value);

    private static class Names<T> where T : struct, Enum
    {
        private static readonly Dictionary<T, string> names =
            Enum.GetValues<T>().Distinct().ToDictionary(static value => value, static value => value.ToString());

        /// <summary>Combined flags have no name of their own.</summary>
        public static string Of(T value) => names.GetValueOrDefault(value) ?? value.ToString();
    }
}
