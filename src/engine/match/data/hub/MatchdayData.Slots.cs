/*
 * Holds the callbacks through which the match asks the host for data and tells it what happens.
 * One side registers a function in a slot, or assigns one to a plain delegate field, and the other
 * side calls it through MatchdayData.instance. CleanupDelegates empties the slots that belong to
 * one match; MatchdayData.Reset runs it, so registration has to come after a reset. ReleaseMatch
 * quietens another group: update, rollback, effects, abilities and set-piece targets. Nullable
 * delegate fields need a null test before a call, while the other plain delegates start with a
 * default function.
 */
using ME.MatchdayEvent;

namespace ME.Data;

/// <summary>
/// What the match asks of the host. A function that is called without a test has a harmless answer from the start.
/// </summary>
public sealed partial class MatchdayData
{
    /// <summary>Column and row of a line-up slot (counted from 0) in a formation.</summary>
    public DelegateHandlerInOut<DelegateStructs.FormationPos, int[]> FormationPosHandler = new();
    public DelegateHandlerInOut<int, int> CountryIDHandler = new();
    public DelegateHandlerInOut<short, int[]> CountrySeasonalHandler = new();
    /// <summary>
    /// The answer may be null, so the caller needs a path that works without a logo file.
    /// </summary>
    public DelegateHandlerInOut<int, string?> GetTeamLogoFilenameHandler = new();
    public DelegateHandlerInOut<string, string> GetTranslation = new();
    /// <summary>Fills the {name} places of a text.</summary>
    public DelegateHandlerInOut<DelegateStructs.StringReplace, string> TemplateReplace = new();
    /// <summary>
    /// Null is an allowed answer; a caller has to cope with a number for which there is no
    /// formation.
    /// </summary>
    public DelegateHandlerInOut<int, FormationData.FormationDataFor2DPitch?> GetFormation = new();
    /// <summary>
    /// Shares its request type with GetPlayerStatAverage, so one request can be put to both, and
    /// the slot that is called decides which kind of figure comes back.
    /// </summary>
    public DelegateHandlerInOut<DelegateStructs.PlayerStatReq, int> GetPlayerStat = new();
    public DelegateHandlerInOut<DelegateStructs.PlayerStatReq, int> GetPlayerStatAverage = new();
    /// <summary>
    /// Clubs are keyed by a short here, in GetClubName and in IsLicensedClub, while
    /// GetManagedClubID answers an int. Passing that answer on needs an explicit cast.
    /// </summary>
    public DelegateHandlerInOut<short, string?> GetClubShortName = new();
    public DelegateHandlerInOut<short, string?> GetClubName = new();
    public DelegateHandlerInOut<int, int> GetLeagueAssociationID = new();
    public DelegateHandlerInOut<int, bool> CheckCompetitionExists = new();
    public DelegateHandlerInOut<int, bool> IsPlayerInjured = new();
    public DelegateHandlerOut<int> GetContCompStage = new();
    public DelegateHandlerIn<DelegateStructs.ReplaceImage> SetClubLogo = new();
    public DelegateHandlerIn<DelegateStructs.ReplaceImage> SetPlayerImage = new();
    public DelegateHandlerInOut<int, string?> GetSponsorFileName = new();
    public DelegateHandlerOut<bool> IsCreateClubSave = new();
    public DelegateHandlerOut<int> GetManagedClubID = new();
    public DelegateHandlerVoid SetSceneQuality = new();
    public DelegateHandlerOut<int> GetMatchRatingDiff = new();
    public DelegateHandlerInOut<int, int> GetStadiumCapacity = new();
    /// <summary>
    /// A plain delegate, null until somebody assigns it and null again after CleanupDelegates, so
    /// test it before the call.
    /// </summary>
    public Func<object, int, int[]>? SelectBestPlayersForNewFormation;
    public DelegateHandlerInOut<byte, byte> GetFormationToCounter = new();
    public DelegateHandlerInOut<TeamID, bool> DoesPlayerHavePendingCustomFormation = new();
    public DelegateHandlerVoid InitOppTactics = new();
    /// <summary>Given the user's own side.</summary>
    public DelegateHandlerIn<TeamID> InitOppTacticsAnalysis = new();

    public DelegateHandlerIn<int> SetYellowCard = new();
    public DelegateHandlerOut<bool> CanUnpauseOverview = new();
    public DelegateHandlerVoid ShowOverview = new();
    public DelegateHandlerVoid HideOverview = new();
    public DelegateHandlerVoid DeactivateOverviewContent = new();
    public DelegateHandlerInOut<float, Colour> GetFitnessColour = new();
    public DelegateHandlerInOut<short, bool> IsLicensedClub = new();
    public DelegateHandlerIn<float> AssistantManAdviceCheck = new();
    public DelegateHandlerIn<bool> SetPenaltyUIActive = new();
    /// <summary>Home and away score, each frame until a shoot-out has begun.</summary>
    public Action<int, int>? SetPenaltyScores;
    /// <summary>The goal pop-up is gone.</summary>
    public DelegateHandlerVoid EndGoalScored = new();
    public DelegateHandlerIn<bool> ShowMatchPlayerCard = new();
    public DelegateHandlerIn<bool> ShowMatchOverShield = new();
    public DelegateHandlerIn<bool> ShowScoreboard = new();
    public DelegateHandlerIn<bool> ShowCameraOptions = new();
    /// <summary>
    /// The writing half of a pair whose reading half is GetDebugSpeedHandler. Nothing here links
    /// the two, so they agree only if both registered functions work on the same value.
    /// </summary>
    public DelegateHandlerIn<float> SetDebugSpeedHandler = new();
    /// <summary>
    /// Separate from GoalScoredUIHandler, which takes a GoalEvent and not a GoalScoredInfo. A
    /// function registered for one is not registered for the other.
    /// </summary>
    public DelegateHandlerIn<DelegateStructs.GoalScoredInfo> GoalScored = new();
    public DelegateHandlerOut<Colour> GetCardColourHandler = new();
    public DelegateHandlerIn<DelegateStructs.GoalEvent> GoalScoredUIHandler = new();
    public DelegateHandlerIn<DelegateStructs.ShotEvent> ShotTakenUIHandler = new();
    public DelegateHandlerIn<DelegateStructs.CardEvent> CardShownUIHandler = new();
    public DelegateHandlerIn<DelegateStructs.CornerEvent> CornerGivenUIHandler = new();
    public DelegateHandlerIn<DelegateStructs.PossessionEvent> PossessionBarUIHandler = new();
    public DelegateHandlerIn<DelegateStructs.MatchEndData> EndMatchHandler = new();
    public DelegateHandlerVoid LeaveMatch = new();

    /// <summary>Minutes.</summary>
    public DelegateHandlerOut<float> GetMatchLengthHandler = new();
    public DelegateHandlerOut<bool> IsDesktopHandler = new();
    public DelegateHandlerOut<int> GetTotalPlayerCount = new();
    public DelegateHandlerOut<int> GetOutfieldPlayerCount = new();
    public DelegateHandlerOut<int> GetSubstitutePlayerCount = new();
    public DelegateHandlerOut<int> GetTotalSubsAllowed = new();

    /// <summary>
    /// This slot and the next three have the same type, so a function registered in the wrong one
    /// still compiles.
    /// </summary>
    public DelegateHandlerIn<int> OnPlayerSentOff = new();
    public DelegateHandlerIn<int> OnPlayerSubbedOn = new();
    public DelegateHandlerIn<int> OnPlayerSubbedOff = new();
    public DelegateHandlerIn<int> OnPlayerYellowCard = new();
    /// <summary>Player, side and time.</summary>
    public Action<int, TeamID, float>? OnPlayerInjured;

    /// <summary>
    /// Null is an allowed answer here and in the next two slots, so check for it before using the
    /// object.
    /// </summary>
    public DelegateHandlerOut<SceneObject?> GetMatchBallTransformHandler = new();
    /// <summary>
    /// Typed as object, so the reader has to test and cast the answer to the camera type it
    /// expects.
    /// </summary>
    public DelegateHandlerOut<object?> GetActiveMatchCameraHandler = new();
    public DelegateHandlerOut<SceneObject?> GetOverviewParentHandler = new();
    /// <summary>The time that is shown.</summary>
    public DelegateHandlerOut<float> GetSeControllerTimeHandler = new();
    /// <summary>The time at which the engine stands.</summary>
    public DelegateHandlerOut<float> GetMatchTimeHandler = new();
    public DelegateHandlerOut<float> GetMatchSimTimeHandler = new();
    public DelegateHandlerOut<float> GetDebugSpeedHandler = new();
    public DelegateHandlerOut<int> GetSpeedLevelHandler = new();
    public DelegateHandlerOut<bool> IsInFastModeHandler = new();
    public DelegateHandlerOut<bool> IsInReplayHandler = new();
    /// <summary>Shown at normal speed although the match runs fast.</summary>
    public DelegateHandlerOut<bool> IsInHightlightHandler = new();
    /// <summary>Whether the engine's player on the ball is the one shown with it.</summary>
    public DelegateHandlerOut<bool> IsPlayerOnBallHandler = new();
    public DelegateHandlerOut<bool> ArePlayersVisibleHandler = new();
    public DelegateHandlerOut<bool> ShowDebugMarkingsHandler = new();
    public DelegateHandlerOut<bool> UseFloodLightsHandler = new();
    public DelegateHandlerOut<bool> DoesSoccerEngineExistHandler = new();
    public DelegateHandlerOut<bool> DoesMatchExistHandler = new();
    /// <summary>Whether a player may hold the ball in his hands now.</summary>
    public DelegateHandlerOut<bool> CanHoldBallInEngineStateHandler = new();
    public DelegateHandlerVoid AudioHandler = new();

    /// <summary>Puts badge and kit on a player's material.</summary>
    public DelegateHandlerIn<DelegateStructs.PlayerMaterialAssignment> GetTeamKitLogoHandler = new();
    public DelegateHandlerIn<DelegateStructs.PlayerMaterialAssignment> GetTeamSponsorHandler = new();
    public DelegateHandlerIn<DelegateStructs.PlayerMaterialAssignment> GetIRLKit = new();
    public DelegateHandlerIn<DelegateStructs.RefMaterialAssignment> GetRefKitHandler = new();
    /// <summary>Styles the circle under a player.</summary>
    public DelegateHandlerIn<DelegateStructs.PlayerCircleAssignment> GetPlayerCircleHandler = new();
    /// <summary>
    /// Null until assigned, so call it with a null test. The second argument is untyped, and the
    /// receiver has to cast it.
    /// </summary>
    public Action<short, object>? PopulateClubBadge;

    /// <summary>
    /// A public field, not an event: assigning with = drops the listeners already there, so add
    /// with +=. CleanupDelegates sets it to null, after which listeners have to be added again.
    /// </summary>
    public Action<cTactics>? OnOppTacticsChange;
    /// <summary>The host asks for the change itself; nobody reads the answer.</summary>
    /// <param name="tmix">1 for the away side.</param>
    /// <param name="plyoff_plyix">The place in the line-up to fill.</param>
    /// <param name="isOpp">The side is not the user's.</param>
    public delegate int GetBestSub(int tmix, int plyoff_plyix, bool isOpp);

    /// <summary>
    /// Starts as NoSubstitute, so it can be called without a null test. CleanupDelegates puts that
    /// default back, so the host has to assign its own function after a reset.
    /// </summary>
    public GetBestSub GetBestSubInMatch = NoSubstitute;

    /// <summary>
    /// This and the next two questions have no default answer, so the caller decides what null
    /// means. For example, ?.Invoke() == true treats an empty slot as no.
    /// </summary>
    public Func<bool>? ShouldStripCutscenes;
    public Func<bool>? ShouldStripHighDefFaces;
    public Func<bool>? ShouldStripIRLKits;
    /// <summary>Which of the two steps a quick match takes.</summary>
    public Func<bool> ShouldUseSlowQuickMode = No;
    /// <summary>
    /// Needs a null test like the three questions above, but CleanupDelegates leaves it alone, so
    /// an assignment outlasts a reset.
    /// </summary>
    public Func<object[]>? GetTransitionSpriteElements;
    /// <summary>
    /// Answers false until the host assigns a function. Neither CleanupDelegates nor ReleaseMatch
    /// touches this field or IsGameInLowQuality, so both keep the host's function from match to
    /// match.
    /// </summary>
    public Func<bool> ShouldDisplayTransitionSwipe = No;
    public Func<bool> IsGameInLowQuality = No;

    /// <summary>
    /// Starts as Nowhere, which answers v3d.zero. The vector alone does not show whether a target
    /// was chosen, so ask HasGotSetPieceInputTarget as well.
    /// </summary>
    public Func<v3d> GetSetPieceInputTarget = Nowhere;
    public Func<v3d> GetShotSetPieceInputTarget = Nowhere;
    /// <summary>Whether the user has chosen where a set piece goes.</summary>
    public Func<bool> HasGotSetPieceInputTarget = No;

    /// <summary>
    /// Answers 60 until the host assigns its own function; neither clean-up method sets it back.
    /// </summary>
    public Func<int> GetTargetFramerate = () => 60;
    public Func<int> GetQualitySettingIndex = () => 0;

    /// <summary>
    /// ReleaseMatch quietens this slot and the next two, while CleanupDelegates leaves them
    /// registered.
    /// </summary>
    public DelegateHandlerIn<DelegateStructs.SpecialEffectAssignment> VisualEventHandler = new();
    public DelegateHandlerIn<DelegateStructs.SpecialEffectAssignment> SoundEventHandler = new();
    public DelegateHandlerIn<DelegateStructs.BotAbilityAssignment> BotAbilityHandler = new();
    public DelegateHandlerIn<bool> EnableGamepadSupport = new();
    /// <summary>Whether a computer player may use this ability now.</summary>
    public Func<DelegateStructs.BotAbilityCondition, bool> GetAbilityCondition = _ => false;

    /// <summary>
    /// Turned on by SetOnUpdate and off by ReleaseMatch. Registering directly on OnUpdate does not
    /// set it, so go through SetOnUpdate if the flag has to be right.
    /// </summary>
    public bool SetOnUpdateVal;
    /// <summary>Each frame, with the time that is shown.</summary>
    public DelegateHandlerIn<float> OnUpdate = new();
    /// <summary>The time from which the match is played anew.</summary>
    public DelegateHandlerIn<float> OnRollback = new();

    /// <summary>Side, player, ability and time.</summary>
    public Func<TeamID, int, int, float, object?>? TestForPassiveAbility;
    /// <summary>Who has switched this ability on.</summary>
    public Func<int, AbilityActivationEvent?>? GetAbilityActivation;

    /// <summary>
    /// Neither clean-up method touches this slot or GetNerfedPlayerRating, so one registration
    /// serves later matches too.
    /// </summary>
    public DelegateHandlerIn<DelegateStructs.PlayerCardImageAssignment> SetPlayerCardBacking = new();
    /// <summary>The rating to show for a player id.</summary>
    public DelegateHandlerInOut<int, int> GetNerfedPlayerRating = new();

    /// <summary>Empties the slots of the last match; what the game registers for good stays.</summary>
    public void CleanupDelegates()
    {
        // A new handler drops the function registered in the old one. Code that kept the old
        // handler no longer sees what is registered here, so read the slot through MatchdayData
        // each time. A new slot that belongs to a single match needs its own line in this method.
        FormationPosHandler = new();
        CountryIDHandler = new();
        CountrySeasonalHandler = new();
        GetTeamLogoFilenameHandler = new();
        GetTranslation = new();
        TemplateReplace = new();
        GetFormation = new();
        GetPlayerStat = new();
        GetPlayerStatAverage = new();
        GetClubShortName = new();
        GetClubName = new();
        GetLeagueAssociationID = new();
        CheckCompetitionExists = new();
        IsPlayerInjured = new();
        GetContCompStage = new();
        SetClubLogo = new();
        SetPlayerImage = new();
        GetSponsorFileName = new();
        IsCreateClubSave = new();
        GetManagedClubID = new();
        SetSceneQuality = new();
        GetMatchRatingDiff = new();
        GetStadiumCapacity = new();
        // A plain nullable delegate has no handler to renew; null is its empty state.
        SelectBestPlayersForNewFormation = null;
        GetFormationToCounter = new();
        DoesPlayerHavePendingCustomFormation = new();
        InitOppTactics = new();
        InitOppTacticsAnalysis = new();
        SetYellowCard = new();
        CanUnpauseOverview = new();
        ShowOverview = new();
        HideOverview = new();
        DeactivateOverviewContent = new();
        GetFitnessColour = new();
        IsLicensedClub = new();
        AssistantManAdviceCheck = new();
        SetPenaltyUIActive = new();
        SetPenaltyScores = null;
        EndGoalScored = new();
        ShowMatchPlayerCard = new();
        ShowMatchOverShield = new();
        ShowScoreboard = new();
        ShowCameraOptions = new();
        SetDebugSpeedHandler = new();
        GoalScored = new();
        GetCardColourHandler = new();
        GoalScoredUIHandler = new();
        ShotTakenUIHandler = new();
        CardShownUIHandler = new();
        CornerGivenUIHandler = new();
        PossessionBarUIHandler = new();
        EndMatchHandler = new();
        LeaveMatch = new();
        GetMatchLengthHandler = new();
        IsDesktopHandler = new();
        GetTotalPlayerCount = new();
        GetOutfieldPlayerCount = new();
        GetSubstitutePlayerCount = new();
        GetTotalSubsAllowed = new();
        OnPlayerSentOff = new();
        OnPlayerSubbedOn = new();
        OnPlayerSubbedOff = new();
        OnPlayerYellowCard = new();
        OnPlayerInjured = null;
        GetMatchBallTransformHandler = new();
        GetActiveMatchCameraHandler = new();
        GetOverviewParentHandler = new();
        GetSeControllerTimeHandler = new();
        GetMatchTimeHandler = new();
        GetMatchSimTimeHandler = new();
        GetDebugSpeedHandler = new();
        GetSpeedLevelHandler = new();
        IsInFastModeHandler = new();
        IsInReplayHandler = new();
        IsInHightlightHandler = new();
        IsPlayerOnBallHandler = new();
        ArePlayersVisibleHandler = new();
        ShowDebugMarkingsHandler = new();
        UseFloodLightsHandler = new();
        DoesSoccerEngineExistHandler = new();
        DoesMatchExistHandler = new();
        CanHoldBallInEngineStateHandler = new();
        AudioHandler = new();
        GetTeamKitLogoHandler = new();
        GetTeamSponsorHandler = new();
        GetIRLKit = new();
        GetRefKitHandler = new();
        GetPlayerCircleHandler = new();
        PopulateClubBadge = null;
        OnOppTacticsChange = null;
        // Goes back to the default and not to null, because the field is declared non-nullable and
        // may be called untested.
        GetBestSubInMatch = NoSubstitute;
        ShouldStripCutscenes = null;
        ShouldStripHighDefFaces = null;
        ShouldStripIRLKits = null;
        // The last field, in order of declaration, that is reset here. The slots declared below it
        // keep their functions, so where a new slot is declared should match how long it is meant
        // to live.
        ShouldUseSlowQuickMode = No;
    }

    /// <summary>
    /// Lets go of a finished match: what its objects answered is answered quietly until the next one registers.
    /// </summary>
    public void ReleaseMatch()
    {
        // Cleared before the update slot is quietened, the reverse of SetOnUpdate, so the flag is
        // not on while the empty function goes in.
        SetOnUpdateVal = false;
        // An empty function takes the place of the match's own, so a frame that still arrives
        // after the end does nothing. The slots below get the same treatment for late rollbacks,
        // effects and abilities.
        OnUpdate.Register(_ => { });
        OnRollback.Register(_ => { });
        VisualEventHandler.Register(_ => { });
        SoundEventHandler.Register(_ => { });
        BotAbilityHandler.Register(_ => { });
        // Refuses each ability until the next match assigns its own test. The field is
        // non-nullable, so null would break callers that do not test it.
        GetAbilityCondition = _ => false;
        // Nullable, unlike GetAbilityCondition, so null is enough here and for
        // TestForPassiveAbility.
        GetAbilityActivation = null;
        TestForPassiveAbility = null;
        EnableGamepadSupport = new();
        // Reset together with the two targets below, so that a place chosen in the last match is
        // not taken for a choice in the next.
        HasGotSetPieceInputTarget = No;
        // One assignment gives both fields the same default function.
        GetSetPieceInputTarget = GetShotSetPieceInputTarget = Nowhere;
    }

    /// <summary>
    /// Shared by the field initialisers and both clean-up methods, so a yes/no slot answers the
    /// same after a clean-up as at the start.
    /// </summary>
    private static bool No() => false;

    private static v3d Nowhere() => v3d.zero;

    /// <summary>
    /// Ignores its arguments and answers -1; it makes no change to the line-up.
    /// </summary>
    private static int NoSubstitute(int team, int playerOff, bool isOtherSide) => -1;
}
