/*
 * Settles what the winner of a challenge does with the ball: shoot, pass, lay it into space or
 * simply control it. Play asks PlayGesture for a side steered by the user and PlayOwnChoice for
 * any other, and falls back to controlling the ball when neither gives a usable result. Both
 * report to Play through isShown whether the events for the picture have been sent, so that Play
 * adds only the missing one.
 */
using static ME.cPlayer;

namespace ME;

/// <summary>What the winner of a challenge does with the ball in the same instant.</summary>
internal sealed class WonDuel(cPlayer winner, cPlayer loser, MatchInput? gesture)
{
    private const float AerialHeight = 1, GestureShotSpeed = 15;

    private readonly cMatch match = cMatch.instance;
    private readonly cTeam team = winner.team;

    /// <summary>The picture has been told already what he does.</summary>
    private bool isShown = true;

    /// <summary>
    /// The answer is never null, since both a missing result and one whose time is not above zero
    /// are replaced by a control.
    /// </summary>
    public cPlayResult Play()
    {
        v3d ball = match.ball.getPosition(0);
        if (ball.vz >= AerialHeight)
            NoteAerialChallenge(ball);
        cPlayResult? result = team == match.UserTeam && !team.isBot ? PlayGesture() : PlayOwnChoice(ball);
        if (result is not { t: > 0 })
        {
            cControlInfo? info = winner.getControlInfo(0.5f);
            result = winner.control(winner.handleKickControl(
                cAction.Type.CONTROL, winner.getPosition(0), info, 0, 0.6f, Foot.BOTH, null));
            // Only a shot leaves isShown false, so this is reached without an event just when the
            // shot came to nothing and he controls the ball after all.
            if (!isShown)
                MEEventHelpers.AddControlMEEvent(winner.Pointer, match.time, result.t);
        }
        (result.engineStateInfo ??= new ESI()).Set("5050", true);
        return result;
    }

    /// <summary>For the statistics.</summary>
    private void NoteAerialChallenge(v3d ball)
    {
        match.ArialChallengeFlag = true;
        (match.ArialChallenger1, match.Challenger1Team) = (winner.playerNum, winner.team.homeAway);
        (match.ArialChallenger2, match.Challenger2Team) = (loser.playerNum, loser.team.homeAway);
        match.ArialChallengePosition = ball;
    }

    /// <summary>None when the gesture says nothing.</summary>
    private cPlayResult? PlayGesture()
    {
        winner.GetInfoFromInputFor5050(gesture, out v3d offset, out float power, out _, out bool isShot, out _, out _);
        // The length is compared squared, so an offset shorter than 0.00001 counts as no aim.
        bool aimed = v3d.lengthSquared(offset) >= 1e-10f;
        v3d from = winner.getPosition(0);
        // The aim starts at his own place but at the ball's height. A shot carries the offset ten
        // times as far, so an offset of (0.5, 0) aims 5 away instead of 0.5.
        v3d aim = new v3d(from.vx, from.vy, match.ball.getPosition(0).vz) + offset * (isShot ? 10 : 1);
        // A named receiver replaces the stick's aim and counts as aimed even with the stick at
        // rest. It has to come before the validation, which may still move the target.
        if (forceFiftyFiftyTarget is { } receiver)
            (aim, aimed) = (receiver.getPosition(0), true);
        winner.ValidateTargetDataFromInput(ref aim);
        isShown = !isShot;
        // A shot without aim gives null with isShown already false, so Play turns it into a
        // control and sends the event itself.
        if (isShot)
        {
            return aimed
                ? winner.shoot(new cActionShoot
                {
                    HasInput = true, Target = aim, ShowBallTrail = true, Speed = power * GestureShotSpeed
                })
                : null;
        }

        // Both events go out before the aim is checked, so they also cover the null below, where
        // Play controls the ball without sending another. The loser's is stamped 0.01 earlier than
        // the winner's.
        MEEventHelpers.AddFiftyFiftyMEEvent(loser.Pointer, match.time - 0.01f, false);
        MEEventHelpers.AddControlMEEvent(winner.Pointer, match.time, 0);
        if (!aimed)
            return null;
        return winner.spaceBall(new cActionSpaceball(winner.ThresholdFinalTargetPosition(aim, winner), from, 0)
        {
            speedRange = new cRange(power, 0),
            distLimit = 1,
            ThrottleSpaceball = true,
            customInput = true,
        });
    }

    /// <summary>An acrobat passes to his man wherever the stick points, or to nobody.</summary>
    private cPlayer? forceFiftyFiftyTarget =>
        MatchInputs.IsAcrobatPass(gesture) ? team.GetPlayerWithNumber(((MatchInputPass)gesture!).playerNum) : null;

    /// <summary>None when nothing is worth a pass or a shot.</summary>
    private cPlayResult? PlayOwnChoice(v3d ball)
    {
        // Option reads from playerDecisions, so it must be set and cleared before the first score
        // is asked for.
        winner.playerDecisions = winner.onBallPlayerDecisions;
        winner.playerDecisions.Reset();
        float opponentTime = team.otherTeam.firstToPoint(ball, null, 0).time;
        var planData = new cPlanData();
        winner.getBestPassScore(Option(eOnBallDecisions.PASS_FORWARDS), planData, null, true,
            (int)cSoccerEngine.specialShotTypes.OPEN_PLAY, opponentTime, 0);
        winner.getBackPassScore(Option(eOnBallDecisions.PASS_BACKWARDS), planData, null, opponentTime, 0);
        // Out of range the shot is never scored. The range depends on the ball's height as well as
        // on the distance.
        if (v3d.length(winner.getVecToGoal(0)) < winner.ShootingRange(ball.vz))
        {
            winner.getShotScore(Option(eOnBallDecisions.SHOOT), (int)cSoccerEngine.specialShotTypes.OPEN_PLAY,
                planData, null, opponentTime, 0);
        }

        // The last action of the best plan is the one played. A pass shorter than QuickestPlay
        // times its type's minimum gives null, and so does having no plan; Play then has him
        // control the ball.
        cPlayResult? result = winner.playerDecisions.GetHighestScoringResult().plan?.actions[^1] switch
        {
            cActionPass passed when v3d.dist(passed.passPos, ball) >= QuickestPlay * passed.passType.min =>
                winner.pass(passed, true),
            cActionShoot shot => winner.shoot(shot),
            cActionSpaceball spaced => winner.spaceBall(spaced),
            _ => null,
        };
        // A null result counts as shown too, so the loser's event is sent here and Play adds none.
        isShown = result?.action != actions.SHOOT;
        if (isShown)
            MEEventHelpers.AddFiftyFiftyMEEvent(loser.Pointer, match.time - 0.01f, false);
        return result;
    }

    private cDecisionResult Option(eOnBallDecisions decision) => winner.playerDecisions!.results[(int)decision];
}
