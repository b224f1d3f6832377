/*
 * Scores the choices of the player on the ball and writes them into his onBallPlayerDecisions. The
 * constructor takes one snapshot of ball, goal distance and the opponents' time to the ball at the
 * given interval, and settles whether the engine may kick or pass for him. Score then runs the
 * scorers in a fixed order, because some of them read results written by those before. The struct
 * itself stays unchanged; the results live in the player.
 */
using static ME.eOnBallDecisions;

namespace ME;

public static partial class ModularMatchSections
{
    /// <summary>All that the player on the ball could do, each scored into his decisions.</summary>
    private readonly struct OnBallOptions
    {
        private const float LowEnoughForSpaceBall = 0.5f;
        private const string MayNotPass = "Opposition team can't pass (debugLetBotPass value set to false)";
        private const string TooHigh = "Ball is too high off the ground to attempt a long ball";

        private readonly cPlayer player;
        private readonly int specialShotType;
        private readonly cPlayer.cControlInfo? controlInfo;
        private readonly cPlayer.cPlanData planData;
        private readonly float interval, interceptTime, goalDistance, shootingRange;
        private readonly v3d ball, toGoal;
        /// <summary>
        /// mayPass implies engineKicks, so barring the engine's kicks bars its passes too.
        /// </summary>
        private readonly bool engineKicks, mayPass;

        public OnBallOptions(cPlayer player, int specialShotType, cPlayer.cControlInfo? controlInfo, float interval)
        {
            (this.player, this.specialShotType, this.controlInfo, this.interval) =
                (player, specialShotType, controlInfo, interval);
            cMatch match = soccerEngine.match;
            ball = match.ball.getPosition(interval);
            toGoal = player.getVecToGoal(interval);
            goalDistance = v3d.length(toGoal);
            shootingRange = player.ShootingRange(ball.vz);
            planData = new cPlayer.cPlanData { scoreVariance = ScoreVariance(player) };
            // The soonest time at which an opponent can reach the ball, worked out once and shared
            // by the scorers that weigh pressure.
            interceptTime = player.team.otherTeam.firstToPoint(ball, null, interval).time;

            // While a user's side keeps the ball, its kicks come from his inputs alone.
            engineKicks = !IsSteeredByUser(match.teamVal) || match.teamVal != match.nextTeamInPlay;
            // The debug switches hold back only outfield players of the side that is not HOME;
            // number 1 in the team order may still pass.
            bool botMayPass = player.team.homeAway == TeamID.HOME || player.teamPos == 1
                || (!SeController.instance.debugNoBotPass && !SeController.instance.debugKnobbleBots);
            mayPass = engineKicks && botMayPass;
        }

        /// <summary>The order counts: what is scored already is the mark for what follows.</summary>
        public void Score()
        {
            ScorePasses();
            // Dribbling depends on neither flag, so it is scored even when a user's inputs decide
            // the kicks.
            player.getDribbleScore(Option(DRIBBLE_FORWARDS), toGoal, planData, controlInfo, interval);
            // The other branch also takes in a player whose kicks the engine may not choose,
            // whatever his distance.
            if (engineKicks && goalDistance < shootingRange)
                player.getShotScore(Option(SHOOT), specialShotType, planData, controlInfo, interceptTime, interval);
            else
                Option(SHOOT).Reject("Too far away to shoot");
            // Only the player in team position 1 gets the keeper's option.
            if (engineKicks && player.teamPos == 1)
                player.getKeeperActionScore(Option(KEEPER_ACTION), true, interval);
            if (mayPass)
            {
                ScoreBallsIntoSpace();
                player.getBackPassScore(Option(PASS_BACKWARDS), planData, controlInfo, interceptTime, interval);
            }
            if (engineKicks && SeController.instance.debugAllScorers)
                ScoreSpareOptions();
        }

        private void ScorePasses()
        {
            if (!mayPass)
            {
                Option(PASS_FORWARDS).Reject(MayNotPass);
                Option(LONG_BALL).Reject(MayNotPass);
                return;
            }
            // Two passes in a row are barred for the forward pass alone; crosses and long balls
            // are still scored below.
            if (soccerEngine.match.action == actions.PASS)
                Option(PASS_FORWARDS).Reject("Not allowed to do passes back-to-back");
            else
                player.getBestPassScore(Option(PASS_FORWARDS), planData, controlInfo, true, 1, interceptTime, interval);

            // All three options need a ball low enough to strike long, so they are rejected
            // together and the forward pass keeps its score.
            if (ball.vz > cPlayer.TooHighToKickLong)
            {
                Option(CROSS).Reject(TooHigh);
                Option(LONG_BALL).Reject(TooHigh);
                Option(CLEARANCE).Reject(TooHigh);
                return;
            }
            player.getCrossScore(Option(CROSS), specialShotType, planData, controlInfo, interceptTime, interval);
            player.getLongBallScore(Option(LONG_BALL), specialShotType, planData, controlInfo, interceptTime, interval);
        }

        private void ScoreBallsIntoSpace()
        {
            if (ball.vz >= LowEnoughForSpaceBall || player.team.homeAway != soccerEngine.match.teamVal)
                return;
            cPlayerDecisions decisions = player.onBallPlayerDecisions;
            // A space ball is not scored while a shot leads, which is why shots must be scored
            // first. The count is tested before the leader is asked for, since there may be no
            // completed result yet.
            if (decisions.totalCompletedResults == 0 || decisions.GetHighestScoringDecision() != (int)SHOOT)
                player.getSpaceBallScore(Option(SPACE_BALL), planData, controlInfo, cSpaceballConfig.spaceBall,
                    interceptTime, interval, null);
            // A through ball needs the ball past halfway in the side's own direction: x = 10 with
            // goalDirection -1 gives -10, so none is scored.
            if (ball.vx * player.team.goalDirection > 0)
                player.getSpaceBallScore(Option(THROUGH_BALL), planData, controlInfo, cSpaceballConfig.throughBall,
                    interceptTime, interval, null);
        }

        private void ScoreSpareOptions()
        {
            // Read before the clearance is scored, so that score does not raise the mark. It is
            // then passed by reference, and whatever holding the ball makes of it is what the
            // standoff has to meet.
            float highScore = player.onBallPlayerDecisions.GetHighestScoringResult().scoreData.score;
            if (ball.vz <= cPlayer.TooHighToKickLong)
                player.getClearanceScore(Option(CLEARANCE), specialShotType, planData, controlInfo, interceptTime, interval);
            player.getHoldBallScore(Option(HOLD_BALL), ref highScore, interval);
            player.getStandoffScore(Option(STANDOFF), goalDistance < shootingRange, ref highScore, interval);
        }

        /// <summary>
        /// Results are indexed by the enum's number, so its values and the array must stay in step.
        /// </summary>
        private cDecisionResult Option(eOnBallDecisions decision) => player.onBallPlayerDecisions.results[(int)decision];

        private static float ScoreVariance(cPlayer player)
        {
            // Blends from the player's own rating towards the low-rated maximum, by a share held
            // between 0 and 1. With a rating of 0.8, a maximum of 0.2 and a share of 0.5, the
            // result is 0.8 - 0.6 * 0.5 = 0.5.
            float rating = player.attributes.rating / 100f;
            return rating + (cMatchSetup.PLAN_SCORE_FUZZ_LOW_RATED_MAX.value - rating)
                * Math.Clamp(cMatchSetup.PLAN_SCORE_FUZZ_HIGH_RATED_MAX.value, 0, 1);
        }
    }
}
