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
    public cInterceptPointGenResult? interceptPointGen(cInterceptPointGenConfig config) => throw new NotImplementedException();
    public cInterceptPointGenSingleResult? interceptPointGenSingle(p3d projectile, float timeStep, float tolerance, bool pruneUp, float interval, float extraTime) => throw new NotImplementedException();
    public float interceptPointList(List<int> idxList, v3d[] posList, int last, float timeStep, float tolerance, float flatTolerance, float speed, float interval, float extraTime) => throw new NotImplementedException();
    public float interceptPointList(List<int> idxList, v3d[] posList, int last, float timeStep, float tolerance, float flatTolerance, v3d pointToRemainNear, float maxDist, float speed, float interval, float extraTime) => throw new NotImplementedException();
    public cPlayResult? sliderInterceptPointList(List<int> idxList, v3d[] posList, int first, float timeStep, float tolerance, float speed) => throw new NotImplementedException();
    public float interceptPointDive(v3d ballPos, float time, float tolerance) => throw new NotImplementedException();
    public float getInterceptPointTime(v3d vPoint, float interval, bool useMaxSpeed) => throw new NotImplementedException();
    public float GetInterceptionReactionTime(float ballHeight, cPlayer? kicker, bool controlling) => throw new NotImplementedException();
    public v3d receiveBallPos(v3d ballPos, float minSpeed, float maxSpeed, float interval, bool createEvent = false) => throw new NotImplementedException();
    public float getFlatTolerance() => 1 + 0.7f * attributes.marking.value;
    public cInterceptPointGenResult GetCachedInterceptResult() => throw new NotImplementedException();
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
    public bool PerformedKeeperCharge;
    public float TimeKeeperChargePerformed = -1;
    public float LastTimePlayerWasTackled = -1;
    public float LastTackleTime = -1;
    public float TimeInPossession;
    public v3d LastTacklingPlayerPos;
    public bool failedTackle;
    public bool FailedToTackle;
    public cPlayer? LastSuccessfulSlideTarget;
    // 5.114 - 5.116
    public v3d passPos;
    public cPlan? getBestPassScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, bool allowTurn, int specialType, float interceptTime, float interval) => throw new NotImplementedException();
    public float GetSafePassMultiplier(float closestOppositionInterceptTime) => throw new NotImplementedException();
    public static bool passGoesThroughBox(v3d ourGoal, v3d passStart, v3d passDest) => throw new NotImplementedException();
    public List<cPlayer> getPlayersInRect(int goalDirection, v3d pos, float lowX, float highX, float lowY, float highY, float interval) => throw new NotImplementedException();
    public cPlan? getBackPassScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
    public void getCrossScore(cDecisionResult decisionResult, int shotType, cPlanData planData, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
    public bool getLongBallScore(cDecisionResult decisionResult, int shotType, cPlanData planData, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
    public void getSpaceBallScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, cSpaceballConfig.DecisionConfig config, float interceptTime, float interval, cSpaceballConfig.ForceOutcome? forceOutcome) => throw new NotImplementedException();
    public cPlayResult longBall(cActionLongball action) => throw new NotImplementedException();
    public cPlayResult spaceBall(cActionSpaceball action) => throw new NotImplementedException();
    public v3d getCrossCurl(v3d passPos, float interval) => throw new NotImplementedException();
    public static float GetErrorRadius(float attribute, float mod) => ((1 - attribute) * 2.9f + 0.1f) * mod;
    // 5.118
    public Foot chooseFoot(cAction.Type actionType, v3d ballPos, v3d kickTarget, float interval) => throw new NotImplementedException();
    public Foot longBallChooseFoot(v3d ballPos, v3d kickTarget, float interval) => throw new NotImplementedException();
    public cFootTurnRes? chooseFootAndTurnPass(cAction.Type actionType, v3d startPos, v3d passDest, float[] kickArc, float interval, bool getShort) => throw new NotImplementedException();
    public cFootTurnRes chooseFootAndTurn(cAction.Type actionType, v3d startPos, v3d passDest, float[] kickArc, float interval) => throw new NotImplementedException();
    public v3d getVecToGoal(float interval) => throw new NotImplementedException();
    public v3d GetOppositionGoalPos() => throw new NotImplementedException();
    public float getOffsideError() => throw new NotImplementedException();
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
    public void getKeeperActionScore(cDecisionResult decisionResult, bool preselect, float interval) => throw new NotImplementedException();
    public v3d getPunchVelocity() => throw new NotImplementedException();
    public v3d blockPos(v3d vPoint, float dist) => throw new NotImplementedException();
    public void pause(float time, indyTypes type, float timeOffset, bool deadStop) => throw new NotImplementedException();
    public void fallOver(float timeOffset, bool postHeader, bool instantStop, float fallLength) => throw new NotImplementedException();
    // 5.123
    public v3d debugDivePos;
    public cPlayResult keeperCatchBall(bool jumpingCatch, int goalDir, bool deflect) => throw new NotImplementedException();
    public cPlayResult KeeperSmother() => throw new NotImplementedException();
    public cPlayResult keeperPunchBall(cActionPunchBall action) => throw new NotImplementedException();
    public cPlayResult keeperDeflectBall(float controlTotal, int goalDir) => throw new NotImplementedException();
    public bool checkDive(cPlayer kicker, cCollisionInfo collInfo, cPlayResult result, int goalDirection, v3d shotTarget, out bool addedAnim, List<int>? idxList, float timeStep, bool penalty, bool shotOnTarget, bool hasEnoughReactionTime) => throw new NotImplementedException();
    public float keeperDive(v3d startPos, v3d target, float time, int goalDirection, v3d diveVector, ref float reactionTime, bool penalty) => throw new NotImplementedException();
    public v3d CalculateDiveVector(v3d kickerStartPos, v3d keeperStartPos, v3d divePos) => throw new NotImplementedException();
    public void AddKeeperDiveAnimation(cPlayer keeper, v3d diveVector, float interceptTime, bool success) => throw new NotImplementedException();
    public bool CheckPlayerExists(int playerNum) => throw new NotImplementedException();
    public cPlayer? ConvertPlayerNumToPlayer(int playerNum, TeamID team) => throw new NotImplementedException();
    public cPlayResult interceptFreeBallNew(p3d projectile, TeamID pruneUp, bool challenge, bool block, List<cPlayer>? ignore, bool throwin, bool dive, float timeStep, bool backPass, bool controlling, InterceptTarget? ballTarget, bool genVisEngineActions) => throw new NotImplementedException();
    // 5.124
    public p3d calcKick(v3d target, cRange speedRange, v3d curl, v3d startPos, float launchAngle, float friction, float airFriction, bool stayFlat, float interval) => throw new NotImplementedException();
    public p3d calcKickFromAngle(float angle, v3d start, v3d end, v3d curl, float gravity, float interval, cRange? speedRange = null) => throw new NotImplementedException();
    public p3d calcFreeBall(v3d velocity, v3d curl, v3d startPos, float gravity, float interval = 0) => throw new NotImplementedException();
    public float getKickControlTotal(cControlInfo? info, float interval) => throw new NotImplementedException();
    public cActionControl handleKickControl(cAction.Type kickType, v3d targetPos, cControlInfo? info, float controlTotal, float interval, Foot foot, cPlayer? targetPlayer) => throw new NotImplementedException();
    public float getControlInterceptTime(cActionControl actionControl, float timestep, float interval) => throw new NotImplementedException();
    public v3d getBestInterceptPoint(v3d[] ballPoints, int firstIdx, int lastIdx, float timeStep, out float bestTime) => throw new NotImplementedException();
    // 5.125
    public cControlInfo? getControlInfo(float interval) => throw new NotImplementedException();
    public cPlayResult control(cActionControl action) => throw new NotImplementedException();
    public cPlayResult positionBall(cActionPositionBall action) => throw new NotImplementedException();
    public cPlayResult turnToAngle(cActionTurn action) => throw new NotImplementedException();
    public void CheckAndInsertControlAnim(float resultT) => throw new NotImplementedException();
    public void HandleControlAnimation(cAction action, float resultT) => throw new NotImplementedException();
    // 5.126
    public cPlayResult interceptFreeBallNew(InterceptFreeBallConfig config, bool genVisEngineActions) => throw new NotImplementedException();
    public cPlayResult PerformFreeBallInterception(InterceptFreeBallConfig config, cInterceptPointGenResult interceptionResult, bool genVisEngineActions) => throw new NotImplementedException();
    public cPlayResult deflection(cActionDeflection action) => throw new NotImplementedException();
    public void setInterceptRotation(v3d ballPoint, float arrivalTime) => throw new NotImplementedException();
    public void InterceptMoveTowardsPoint(cPlayer player, v3d point, float maxSpeed, float distance, float interval) => throw new NotImplementedException();
    public void interceptRotate(v3d ballStartPos, v3d ballEndPos, float arrivalTime) => throw new NotImplementedException();
    // 5.127
    public SpaceballCustomData[] customSpaceballData = new SpaceballCustomData[(int)eConfigType.TOTAL_CONFIG_TYPES];
    public SpaceballCustomResult[] customSpaceballResults = new SpaceballCustomResult[(int)eConfigType.TOTAL_CONFIG_TYPES];
    public cPlayResult spaceBallCustom(cActionSpaceball action) => throw new NotImplementedException();
    public SpaceballCustomResult GetCustomSpaceballScore(SpaceballCustomData data) => throw new NotImplementedException();
    public SpaceballCustomResult GetHighestScoringCustomSpaceBall() => throw new NotImplementedException();
    public cPlayResult spaceBallAftermath(cPlayResult result, v3d passPos) => throw new NotImplementedException();
    public bool WillProjectileReachGoal(p3d projectile, out cCollisionInfo? col) => throw new NotImplementedException();
    // 5.128
    public cPlayResult longKick(LongKickConfig config, bool generateVisEngAction) => throw new NotImplementedException();
    public cPlayResult longKick(v3d vTarget, float angle, float radius, TeamID pruneUp, List<cPlayer>? ignorePlayers, v3d curl, bool clampWidth, float distLimit, bool throwin, bool generateVisEngAction, int specialAbilityID) => throw new NotImplementedException();
    public cPlayResult longBallAftermath(cPlayResult result, v3d passPos) => throw new NotImplementedException();
    public cFootTurnRes? chooseFootAndTurnKick(cAction.Type actionType, v3d startPos, v3d passDest, float[] kickArc, float interval, bool getShort) => throw new NotImplementedException();
    public cTurnRes turnToFaceTarget(v3d start, v3d end, float[] kickArc, float interval, cFootTurnRes footTurnRes) => throw new NotImplementedException();
    // 5.129
    public bool standOff;
    public bool StandOff { get => standOff; set => standOff = value; }
    public cPlayResult holdBall(cActionHoldBall action) => throw new NotImplementedException();
    public cPlayResult? standoff(cActionStandoff action) => throw new NotImplementedException();
    // 5.130
    public cPlayResult? AIPerformsFreeKick(cTeam.freeKickTypes type, ESI? options) => throw new NotImplementedException();
    public cPlan selectFreekickAction(int specialShotType) => throw new NotImplementedException();
    public cShotAimRes selectFreekickAim(v3d ballPos, int goalDirection) => throw new NotImplementedException();
    public cPlayerPos? getBestThrowScore() => throw new NotImplementedException();
    public ESI createDeadBallEngineStateInfo(cCollisionInfo collInfo) => throw new NotImplementedException();
    public void lineUpForKick(v3d playerPos, float interval) => throw new NotImplementedException();
    public FormationData.TacticalPos GetTacticalPos() => throw new NotImplementedException();
    public float ratePlayerForRole(string role) => throw new NotImplementedException();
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
