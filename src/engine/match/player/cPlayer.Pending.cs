namespace ME;

public partial class cPlayer
{
    // 5.102
    public void runPlan(cPlan plan, float interval) => throw new NotImplementedException();
    public void endPlan() => throw new NotImplementedException();
    public bool CurrentlyIsTacticalPos(FormationData.TacticalPos position) => currentTacticalPos == position;
    // 5.104
    public List<cInterceptPointGenResult> possibleResults = [];
    public cInterceptPointGenResult? genResult;
    public cCollisionInfo? collInfo;
    public void PlayerInterceptCleanup() => throw new NotImplementedException();
    // 5.107
    public cPlayerDecisions? playerDecisions;
    public cPlayerOnBallDecisions onBallPlayerDecisions = new();
    public cPlayerAttackingDecisions attackingPlayerDecisions = new();
    public cPlayerDefendingDecisions defendingPlayerDecisions = new();
    public cPlayerDecisionPersistentData decisionPersistentData = new();
    public bool makeNewDecision = true;
    public eDecisionSet prevDecisionSet = eDecisionSet.UNDEFINED;
    public cDecisionResult? bestDecisionResult;
    public cDecisionResult? currentDecisionResult;
    public void SelectOffBallDecision(float interval) => throw new NotImplementedException();
    public void SelectAttackingPlan(float interval) => throw new NotImplementedException();
    public void SelectDefendingPlan(float interval) => throw new NotImplementedException();
    public void GetFollowFormationScore(bool attacking) => throw new NotImplementedException();
    public bool CurrentlyIsOneOfTheseTacticalPos(FormationData.TacticalPos[] positions) => throw new NotImplementedException();
    public bool IsUnableToPerformAction(eDecisionSet decisionSet, int decisionType) => throw new NotImplementedException();
    private cPlayerDecisions? DecisionsOfThisState() => throw new NotImplementedException();
    // 5.108
    public void GetPeelAwayScore(float interval) => throw new NotImplementedException();
    public void GetBetweenLinesScore(float interval) => throw new NotImplementedException();
    public void GetShowForPassScore(float interval) => throw new NotImplementedException();
    public void GetLookForSpaceScore(float interval) => throw new NotImplementedException();
    public void GetSupportScore(float interval) => throw new NotImplementedException();
    public void GetOverlappingRunScore(float interval) => throw new NotImplementedException();
    public void GetMidfieldRunScore(float interval) => throw new NotImplementedException();
    public void GetRunIntoBoxScore(float interval) => throw new NotImplementedException();
    public void GetReceiveBallScore() => throw new NotImplementedException();
    public bool IsPlayerStartingInsideOppositionBox() => throw new NotImplementedException();
    public bool HasRoleValidForIntoBoxRun() => throw new NotImplementedException();
    public v2d RandomPointInCircle(float radius, float xSize, int noiseIndex1, int noiseIndex2) => throw new NotImplementedException();
    // 5.109
    public float GetThreatLevel(v3d playerPos) => throw new NotImplementedException();
    public void DetermineMarkingPriority(float interval) => throw new NotImplementedException();
    public void CalculatePositionToPressurePlayerOnBall(cPlayer playerWithBall, v3d ballPos) => throw new NotImplementedException();
    public bool IsControlledByUser() => throw new NotImplementedException();
    public v3d GetPositionGoalSide(float distance, float matchTime) => throw new NotImplementedException();
    public static v3d clampToPenaltyArea(ref v3d point, float delta) => throw new NotImplementedException();
    public float formationsToPos(v3d pos, TeamID teamInPlay, cFormationOptions? options) => throw new NotImplementedException();
    public void GetMarkPlayerScore() => throw new NotImplementedException();
    // 5.110
    public bool CanPerformDefensiveRundown() => throw new NotImplementedException();
    public void DefensivePlayerRundown(cPlayer dribbler, float timeTaken, float accelMod) => throw new NotImplementedException();
    public v3d GetPositionToInterceptDribble(cPlayer tackler, float timeOffset, float speed) => throw new NotImplementedException();
    public float GetRundownDistance(cPlayer? closingDownPlayer, float timeOffset) => throw new NotImplementedException();
    public v3d GetMyGoalPos() => throw new NotImplementedException();
    public cPlayer? GetOppositionKeeper() => throw new NotImplementedException();
    public void CheckForPlayersWhoCouldTackle(float timeForPlayer) => throw new NotImplementedException();
    public bool ShouldWeAllowDribbleBasedOnLastTackle(float currentTime) => throw new NotImplementedException();
    public void PerformRundown(v3d targetPosition, float interceptTime, float speed) => throw new NotImplementedException();
    public void SuperTackleRundown(cPlayer targetPlayer, float timeTaken) => throw new NotImplementedException();
    public bool IsRundownValid(Vector3 targetPos, float timeToGetThere, cPlayer? playerToRunDown) => throw new NotImplementedException();
    public bool CanPerformKeeperCharge(float time) => throw new NotImplementedException();
    public bool ballInSixYardBox(float time) => throw new NotImplementedException();
    public bool ballInPenArea(float time) => throw new NotImplementedException();
    public bool AreThereDefenders(float time) => throw new NotImplementedException();
    public float GetKeeperRundownSpeed(v3d keeperPos, v3d ballPos) => throw new NotImplementedException();
    public bool PerformKeeperCharge(v3d[]? ballPoints, List<int>? idxList, float timeStep, float timeTakenPOB) => throw new NotImplementedException();
    public float GetKeeperChargeSuccessChance(float time) => throw new NotImplementedException();
    // 5.111
    public cPlayResult tackle(cActionTackle action) => throw new NotImplementedException();
    public static void createFoulCheck(cPlayer player, cPlayer interceptPlayer, tackleTypes type, ESI engineStateInfo) => throw new NotImplementedException();
    public cPlayResult? checkFoul(cFoul foul) => throw new NotImplementedException();
    public cPlayResult? checkDelayedEvents() => throw new NotImplementedException();
    public ESI checkForInjury(cInjuryProps injAttrs, cPlayer tackledPlayer, cPlayer interceptPlayer) => throw new NotImplementedException();
    public bool HandleFoul(cPlayer tackled, out float animLength, bool isInjured) => throw new NotImplementedException();
    public List<cPlayer> GetPlayersWhoCouldBeChallenging(float interval, v3d myPos) => throw new NotImplementedException();
    // 5.112
    public float speedNow;
    public void updateRotation(float interval) => throw new NotImplementedException();
    public float oldGetRotation(float time) => throw new NotImplementedException();
    public float getRotationToFacePoint(v3d pointToFace, float time) => throw new NotImplementedException();
    public float getRotationToFaceReferee(float time) => throw new NotImplementedException();
    public float getRotationToFaceTarget(v3d target, float time, bool updateRotType) => throw new NotImplementedException();
    public float getRotationToFaceGoal(bool yourGoal) => throw new NotImplementedException();
    public float GetPlayerCurrentSpeed() => throw new NotImplementedException();
    // 5.113
    public static cPlayer? qevDefensive;
    public static cPlayer? currentQevDefensive { get => qevDefensive; set => qevDefensive = value; }
    public static cPlayer? playerRunningDown;
    public static cPlayer? playerToMoniter;
    public static cPlayer? DefensivePlayerAtSlideInput;
    public static float LastInputTackleTime = -1;
    public static float LastSuccessfulSlideContact = -1;
    public static float LastSlideInput = -1;
    public static float LastSuccessfulSlide = -1;
    public bool IsDefensivePlayerUnderUserControl;
    public float LastThumbstickMoveTime = -1;
    public bool JustPerfomedAnalogTackle;
    public void DefensiveAnalogMovement(v3d destination, float speed) => throw new NotImplementedException();
    public static bool CouldPlayerBeTackledByQevDefensivePlayer(cPlayer onBall) => throw new NotImplementedException();
    public void OnDefensiveSwitchPlayer() => throw new NotImplementedException();
    public bool IsStateValidForDefensiveSwitch() => throw new NotImplementedException();
    public void OnMETakeBackOver(bool moveToFormationPosition) { }
    public bool CanDefensivePlayerTackle() => throw new NotImplementedException();
    public v3d GetTackleRundownPosition(cPlayer dribbler, float time) => throw new NotImplementedException();
    public void StartMovementTowardsBallMidState() => throw new NotImplementedException();
    // 5.110 fields
    public float LastTimePlayerWasTackled = -1;
    public float LastTackleTime = -1;
    public float TimeInPossession;
    public v3d LastTacklingPlayerPos;
    public bool failedTackle;
    public bool FailedToTackle;
    public cPlayer? LastSuccessfulSlideTarget;
    // 5.114 - 5.116
    public void getCrossScore(cDecisionResult decisionResult, int shotType, cPlanData planData, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
    public bool getLongBallScore(cDecisionResult decisionResult, int shotType, cPlanData planData, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
    public void getSpaceBallScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, cSpaceballConfig.DecisionConfig config, float interceptTime, float interval, cSpaceballConfig.ForceOutcome? forceOutcome) => throw new NotImplementedException();
    public cPlayResult longBall(cActionLongball action) => throw new NotImplementedException();
    public cPlayResult spaceBall(cActionSpaceball action) => throw new NotImplementedException();
    public v3d getCrossCurl(v3d passPos, float interval) => throw new NotImplementedException();
    public static float GetErrorRadius(float attribute, float mod) => ((1 - attribute) * 2.9f + 0.1f) * mod;
    // 5.118
    // 5.119
    public const int TOTAL_DRIBBLE_INTENTS = 10;
    public DribbleDirection FindBestDribble(ref float dribbleScore, eDribbleIntent intent, float interval) => throw new NotImplementedException();
    public DribbleDirection findBestControl(float interval) => throw new NotImplementedException();
    public bool isOnGround(float interval) => throw new NotImplementedException();
    // 5.120
    public bool getDribbleScore(cDecisionResult decisionResult, v3d vToGoal, cPlanData planData, cControlInfo? controlInfo, float interval) => throw new NotImplementedException();
    public bool handleDribbleControl(cDecisionResult decisionResult, cPlan plan, DribbleDirection dribbleInfo, cControlInfo? info, float interval) => throw new NotImplementedException();
    public bool IsInOwnPenaltyArea() => throw new NotImplementedException();
    // 5.121
    public void getShotScore(cDecisionResult decisionResult, int specialShotType, cPlanData planData, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
    public float CheckShoot(int specialType, cDecisionData? decisionData, cSoccerEngine.shotTypes shotType, float interval) => throw new NotImplementedException();
    public cShotAimRes selectShotAim(int goalDirection, v3d vToGoal, float distToGoal, cSoccerEngine.shotTypes shotType, cSoccerEngine.specialShotTypes specialType, bool shootout) => throw new NotImplementedException();
    public cShotAimRes GetShotAim(int goalDirection, v3d vToGoal, float distToGoal, cSoccerEngine.shotTypes shotType, float interval) => throw new NotImplementedException();
    public int selectShotSide(cInterceptors centreBlockers, cInterceptors lPostBlockers, cInterceptors rPostBlockers) => throw new NotImplementedException();
    public cSoccerEngine.shotTypes selectShotType(float interval) => throw new NotImplementedException();
    public Foot shootChooseFoot(v3d ballPos, v3d kickTarget, float interval) => throw new NotImplementedException();
    public bool CanShootFirstTime(float interval) => throw new NotImplementedException();
    public bool inShootingRange(v3d vPos, v3d vGoal) => throw new NotImplementedException();
    public bool inControl() => throw new NotImplementedException();
    public float getShotAngle(float distToGoal, v3d shotVec) => throw new NotImplementedException();
    // 5.122
    // 5.123
    // 5.124
    // 5.125
    // 5.126
    // 5.127
    public SpaceballCustomData[] customSpaceballData = new SpaceballCustomData[(int)eConfigType.TOTAL_CONFIG_TYPES];
    public SpaceballCustomResult[] customSpaceballResults = new SpaceballCustomResult[(int)eConfigType.TOTAL_CONFIG_TYPES];
    public cPlayResult spaceBallCustom(cActionSpaceball action) => throw new NotImplementedException();
    public SpaceballCustomResult GetCustomSpaceballScore(SpaceballCustomData data) => throw new NotImplementedException();
    public SpaceballCustomResult GetHighestScoringCustomSpaceBall() => throw new NotImplementedException();
    public cPlayResult spaceBallAftermath(cPlayResult result, v3d passPos) => throw new NotImplementedException();
    public bool WillProjectileReachGoal(p3d projectile, out cCollisionInfo? col) => throw new NotImplementedException();
    // 5.128
    // 5.129
    public bool standOff;
    public bool StandOff { get => standOff; set => standOff = value; }
    public cPlayResult holdBall(cActionHoldBall action) => throw new NotImplementedException();
    public cPlayResult? standoff(cActionStandoff action) => throw new NotImplementedException();
    // 5.130
    // 5.131
    public TeamID forceFiftyFiftyWinner = TeamID.NONE;
    public cPlayer? forceFiftyFiftyTarget;
    public float lastFiftyFiftyTime = -1;
    public cPlayResult Post5050(cActionFiftyFifty action, MatchInput? homeInput, MatchInput? awayInput) => throw new NotImplementedException();
    public void GetInfoFromInputFor5050(MatchInput? input, out v3d targetPos, out float power, out bool gotData, out bool isShot, out float startInputTime, out float stopInputTime) => throw new NotImplementedException();
    public void ValidateTargetDataFromInput(ref v3d target) => throw new NotImplementedException();
    public v3d ThresholdFinalTargetPosition(v3d pos, cPlayer winner) => throw new NotImplementedException();
    public static float CalculateDistanceScore(float dist, float close, float far) => Math.Clamp((dist - close) / (far - close), 0, 1);
}
