/*
 * Settles how a shot ends: cut out by the keeper or a defender, played on as a free ball, saved in
 * a dive, or run to the goal or the line. The CutOut methods send the stopper to the ball through
 * RunIntoFlight and finish in EndShot, as does ReachGoalOrLine when no dive saves the shot.
 * RunFree and a save in ReachGoalOrLine instead complete a result filled by the player code. They
 * share match.ball.posList, where point i is reached i * FlightStep from now, and
 * ShotFlight.OnTarget, which must be right before the shot event is written.
 */
namespace ME;

/// <summary>Who stops a shot, or where it ends.</summary>
public static partial class ModularMatchSections
{
    /// <summary>
    /// Adds block events and brakes the men concerned, but leaves the ball's flight and the outcome
    /// of the shot alone.
    /// </summary>
    private static void ThrowBlockersInTheWay(cMatch match, cTeam opponents, v3d from)
    {
        foreach ((int position, cPlayer opponent) in opponents.teamPos)
        {
            // Number 1 is the keeper, whose dives are handled elsewhere, and a man closer than 2
            // to the starting point is passed over too.
            if (position == 1 || v3d.dist(opponent.getPosition(0), from) < 2)
                continue;
            int reached = FirstPointWithinDive(match.ball, opponent, 0.35f);
            if (reached < 0)
                continue;
            MEEventHelpers.AddBlockMEEvent(opponent.Pointer, match.time + reached * FlightStep);
            opponent.newRun.FinishAtTime(match.time);
            opponent.newRun.slowToStop(9, 5);
            opponent.playerMoved(true, false);
        }
    }

    /// <summary>
    /// Gives the index of the earliest flight point the player can dive to, or -1 for none. It
    /// starts at 1 because point 0 belongs to time zero; callers multiply the index by FlightStep
    /// to get seconds.
    /// </summary>
    private static int FirstPointWithinDive(cBall ball, cPlayer player, float tolerance)
    {
        for (int i = 1; i < ball.posListLength; i++)
            if (player.interceptPointDive(ball.posList[i], i * FlightStep, tolerance) >= 0)
                return i;
        return -1;
    }

    private static cInterception FindShotInterception(cMatch match, cTeam opponents, ShotFlight shot)
    {
        v3d[] points = match.ball.posList;
        int last = shot.Reachable.Count - 1;
        cInterception found = opponents.shotCheckInterception(points, shot.Reachable, FlightStep,
            last, 0, 0.5f, shot.Action.ignorePlayers);
        // Only a keeper found for an ability shot is tested again; a defender, or nobody, is
        // returned as found.
        if (!shot.Strike.FromAbility || found.player is not { teamPos: 1 } keeper)
            return found;

        // A special shot beats a keeper who would have to go far for it.
        float reach = keeper.interceptPointList(shot.Reachable, points, last, FlightStep, 0, 0.5f,
            keeper.getPosition(0), 4, keeper.maxSpeed() / 2, 0, 0);
        // The second test used half his top speed. If he fails it the interception is empty, and
        // no defender is looked for in his place.
        return reach >= 0 ? new cInterception(keeper, (int)reach, 0) : new cInterception();
    }

    /// <summary>
    /// Lays the stopper's run so that he meets the ball at that point, and gives the seconds until
    /// then.
    /// </summary>
    private static float RunIntoFlight(cMatch match, cPlayer stopper, int pointIndex)
    {
        float time = pointIndex * FlightStep;
        v3d point = match.ball.posList[pointIndex];
        float topSpeed = stopper.maxSpeed();
        stopper.playerMoved(false, false);
        stopper.move(point, 2, topSpeed, time);
        // Being on time may demand more speed than he has. With a top speed of 7, an end speed of
        // 9.5 exceeds 7 + 2, so the run is cleared and laid again with 1 in place of 2.
        if (v3d.length(stopper.newRun.endVelocity()) > topSpeed + 2)
        {
            stopper.playerMoved(false, false);
            stopper.move(point, 1, topSpeed, time);
        }

        return time;
    }

    /// <summary>
    /// The index counts in shot.Reachable, whose entries are in turn indices into the ball's
    /// posList.
    /// </summary>
    private static cPlayResult CutOutByKeeper(cMatch match, ShotFlight shot, cPlayer keeper, int index)
    {
        float time = RunIntoFlight(match, keeper, shot.Reachable[index]);
        // Braking and getting up follow the run to the ball, so RunIntoFlight has to come first.
        keeper.newRun.slowToStop(18, 0.01f);
        keeper.newRun.standStill(keeper.PlayerMovementModel.KeeperDiveGetUpTimeFast);
        Announce("IsNextSave", true);
        shot.Shooter.AddKeeperDiveAnimation(keeper, keeper.getPosition(time) - shot.From, match.time + time, true);
        match.fiftyFiftyState = true;

        ESI info = NewShotInfo();
        info.Set("players", new[]
        {
            new cPlayerID(match.playerOnBall, match.teamVal), new cPlayerID(match.prevPlayerOnBall, match.prevTeamInPlay)
        });
        info.Set("shotPos", shot.From);
        return EndShot(match, shot, time, engineStates.KEEPER_MAKING_SAVE, info, keeper, false);
    }

    private static cPlayResult CutOutByDefender(cMatch match, ShotFlight shot, cPlayer defender, int index)
    {
        float time = RunIntoFlight(match, defender, shot.Reachable[index]);
        KeeperDivesInVain(match, shot);
        // Must precede EndShot, which hands OnTarget to the shot event. The record's shotOnTarget
        // comes from IsGood and is not affected.
        shot.OnTarget = false;
        ESI info = NewShotInfo();
        // Overwrites the type "shot" that NewShotInfo has put in.
        info.Set("type", "tackle");
        info.Set("interceptVel", v3d.zero);
        return EndShot(match, shot, time, engineStates.INTERCEPT, info, defender, true);
    }

    private static void KeeperDivesInVain(cMatch match, ShotFlight shot)
    {
        if (shot.Keeper == null)
            return;
        // This only times a dive that does not stop the ball, hence a tolerance of 6 against the
        // blockers' 0.35. If even that finds no point, he dives at the end of the flight.
        int reached = FirstPointWithinDive(match.ball, shot.Keeper, 6);
        if (reached < 0)
            reached = match.ball.posListLength - 1;
        v3d dive = shot.Shooter.CalculateDiveVector(shot.Shooter.startPosition, shot.Keeper.startPosition, shot.Strike.Aim);
        shot.Shooter.AddKeeperDiveAnimation(shot.Keeper, dive, match.time + reached * FlightStep, false);
    }

    private static cPlayResult RunFree(cMatch match, ShotFlight shot, p3d flight)
    {
        cPlayResult result = shot.Shooter.interceptFreeBallNew(
            new cPlayer.InterceptFreeBallConfig { projectile = flight, timeStep = FlightStep }, true);
        ESI info = result.engineStateInfo ??= new ESI();
        if (shot.IsPenalty)
            info.Set("shotInfo", 1);
        info.Set("shotBlocked", false);
        info.Set("shotOnTarget", shot.IsGood);
        Announce("IsNextSave", false);
        AddShotEvent(match, shot, shot.OnTarget, result.t, true);
        return result;
    }

    /// <summary>
    /// Needs shot.Collision to be set. The keeper's dive is checked first, and only if it does not
    /// save the shot does the collision decide the next state.
    /// </summary>
    private static cPlayResult ReachGoalOrLine(cMatch match, ShotFlight shot)
    {
        cCollisionInfo collision = shot.Collision!;
        bool addedDive = false;
        var saved = new cPlayResult { engineStateInfo = NewShotInfo() };
        if (shot.Keeper != null
            && shot.Keeper.checkDive(shot.Shooter, collision, saved, shot.Direction, shot.Strike.Aim, out addedDive,
                shot.Reachable, FlightStep, shot.IsPenalty, shot.IsGood, true))
        {
            ESI savedInfo = saved.engineStateInfo ??= NewShotInfo();
            // Keeps a shotPos that checkDive may already have written.
            savedInfo.SetIfMissing("shotPos", shot.From);
            savedInfo.Set("shotInfo", 1);
            savedInfo.Set("shotBlocked", false);
            savedInfo.Set("shotOnTarget", shot.IsGood);
            Announce("IsNextSave", false);
            AddShotEvent(match, shot, false, 0, true);
            return saved;
        }

        // Stops a keeper from getting a second dive when checkDive has already added one. Without
        // a keeper the flag stays false and the call returns at once.
        if (!addedDive)
            KeeperDivesInVain(match, shot);
        ESI deadBall = shot.Shooter.createDeadBallEngineStateInfo(collision);
        int state = deadBall.GetInt("engineState");
        if (state == engineStates.OUT_OF_PLAY)
        {
            // Cleared before EndShot, so that the event does not count a ball out of play as on
            // target.
            shot.OnTarget = false;
            MEEventHelpers.AddEmotionMEEvent(shot.Shooter.Pointer, match.time + collision.t, MEEmotion.Sad, null);
        }

        return EndShot(match, shot, collision.t, state, deadBall.Get<ESI>("engineStateInfo") ?? NewShotInfo(),
            shot.Shooter, false);
    }

    /// <summary>
    /// The holder's team and number become the side and player in possession of the result, so a
    /// defender or keeper passed here takes the ball over.
    /// </summary>
    private static cPlayResult EndShot(cMatch match, ShotFlight shot, float time, int engineState,
        ESI info, cPlayer holder, bool blocked)
    {
        AddShotEvent(match, shot, shot.OnTarget, time, false);
        if (shot.IsPenalty)
            info.Set("shotInfo", 1);
        info.Set("shotBlocked", blocked);
        info.Set("shotOnTarget", shot.IsGood);
        // Values a caller or the dead-ball info has already set win over these defaults.
        info.SetIfMissing("shooterPosition", shot.From);
        info.SetIfMissing("shotEndPos", shot.Strike.Aim);
        Announce("IsNextSave", blocked, true);
        Announce("IsNextMiss", !shot.IsGood, true);
        Announce("IsNextSet", true, true);
        return new cPlayResult
        {
            t = time,
            engineStateVal = engineState,
            engineStateInfo = info,
            teamInPlay = holder.team.homeAway,
            playerOnBall = holder.playerNum,
        };
    }

    private static ESI NewShotInfo()
    {
        var info = new ESI();
        info.Set("type", "shot");
        return info;
    }

    /// <summary>
    /// Takes onTarget apart from the shot because a dive save is logged as false without changing
    /// shot.OnTarget.
    /// </summary>
    private static void AddShotEvent(cMatch match, ShotFlight shot, bool onTarget, float endTime, bool intercepted) =>
        MEEventHelpers.AddShotMEEvent(shot.Shooter.Pointer, match.time, shot.Strike.Aim.ToScreen(true),
            onTarget, shot.Strike.Speed,
            shot.Shooter.attributes.finishing.value, shot.Strike.AbilityID, shot.Action.IsSetPiece, endTime, intercepted);

    /// <summary>
    /// Tells the picture ahead of time what becomes of the shot. Without <paramref name="replace"/> an earlier word stands.
    /// </summary>
    private static void Announce(string name, bool value, bool replace = false)
    {
        MEVariableMirror mirror = SeController.instance.MEMirror;
        // Comes first in both cases, as the replacing branch fetches the variable by its name.
        mirror.AddMirrorVariable(name, value, typeof(bool));
        if (replace)
            mirror.GetMirrorVariable(name).SetValue(value);
    }
}
