/*
 * Decides whether a defender takes the ball off a dribbler at a given moment of the dribble.
 * Tackle_Qev_Unified picks the tackler, checks his rest time, kind of tackle, speed and distance,
 * and passes a ChallengeData to GoForBall, which gets the winner and applies WinTackle or
 * LoseTackle. Null means the dribble goes on, whether nobody tackled or the tackle was lost; only
 * a lost one sets data.Beaten. A side steered by the user acts on his buttons, any other on the
 * bot profile and chance. An interval is an offset from match.time, and falls and cut runs use the
 * absolute sum of both.
 */
namespace ME;

/// <summary>A defender goes for the ball while the dribbler touches it on.</summary>
public static partial class ModularMatchSections
{
    /// <summary>
    /// Counted from a tackler's last lost tackle, since LoseTackle sets LastTackleTime. After
    /// losing at 100 he is still held back at 104 and free just after it.
    /// </summary>
    private const float SecondsBetweenTackles = 4;
    /// <summary>
    /// Used for sides the user does not steer; his own slides come from the button.
    /// </summary>
    private const float SlideChance = 0.33f;
    /// <summary>
    /// Compared with the tackler's own speed and with his speed relative to the dribbler; one of
    /// the two below it is enough.
    /// </summary>
    private const float FastestTackle = 6;
    private const float OnTheGroundWhenTackled = 3.5f;
    /// <summary>
    /// Applies to a standing tackle only, as a beaten slider is put on the ground by SlideTo.
    /// </summary>
    private const float OnTheGroundWhenBeaten = 2;

    /// <summary>Gives a result only when the defender wins; a lost tackle lets the dribble go on.</summary>
    public static cPlayResult? Tackle_Qev_Unified(cPlayer dribbler, float interval, TackleData data)
    {
        cMatch match = soccerEngine.match;
        cTeam defenders = dribbler.team.otherTeam;
        List<int> ignore = defenders.getIndependent(false);
        // The keeper and men who are already independent may not be picked as the nearest tackler.
        ignore.Add(defenders.getKeeperNum());
        dribbler.JustPerfomedAnalogTackle = false;

        // The user's ability must not serve those who tackle him back.
        bool steered = IsSteeredByUser(defenders.homeAway);
        (bool superTackle, bool superSlide) = (steered && isSuperTackle, steered && isSuperSlide);
        // The longer reach needs both the ability and its own button, so a super slide does not
        // lengthen a standing tackle.
        bool super = (superTackle && match.RealtimeInputTackle) || (superSlide && match.RealtimeInputSlideTackle);
        float reach = super ? 3 : 1;
        if (GetTacklingPlayer(dribbler, data.BallTarget, interval, ignore) is not { } tackler || !tackler.IsAbleToTackle(0))
            return null;
        if (match.time - tackler.LastTackleTime <= SecondsBetweenTackles)
        {
            // A user who holds his button wants him to stay at the ball meanwhile.
            if (steered)
                tackler.DefensivePlayerRundown(dribbler, interval, data.AccelMod);
            return null;
        }
        if (ChooseSlide(match, tackler) is not { } slide)
            return null;

        // Must come before the positions and velocities are read, so that they reflect his run at
        // the dribbler.
        tackler.DefensivePlayerRundown(dribbler, interval, data.AccelMod);
        v3d place = dribbler.getPosition(interval);
        v3d tacklerPlace = tackler.getPosition(interval);
        v3d tacklerVelocity = tackler.getVelocity(interval);
        tackler.LastTacklingPlayerPos = tacklerPlace;
        // A tackler at 8 chasing a dribbler who runs at 5 the same way passes, because they differ
        // by only 3; running head-on they would differ by 13 and he would fail.
        bool slowEnough = v3d.length(tacklerVelocity) < FastestTackle
            || v3d.length(tacklerVelocity - dribbler.getVelocity(interval)) < FastestTackle;
        float apart = v3d.dist(tacklerPlace, place);
        // The reach is exclusive: at a distance of exactly 1 an ordinary tackle does not happen.
        // Nothing has been counted as a tackle yet, but the run-down stays in force.
        if (!slowEnough || apart >= reach)
            return null;

        var challenge = new ChallengeData
        {
            Player1 = dribbler,
            Player2 = tackler,
            TacklePos = place,
            TimeOffset = interval,
            IsDribble = true,
            IsSuperTackle = superTackle,
            IsSuperSlideTackle = superSlide,
        };
        cPlayResult? result = GoForBall(match, challenge, slide, tacklerVelocity);
        if (result == null)
            data.Beaten = tackler;
        // From here on the steps apply to won and lost tackles alike.
        match.UseTacklePressUp();
        cNewRun.LastRunOfPlayerToPerformTackle = tackler.newRun;
        if (steered)
            cPlayer.LastInputTackleTime = match.time;
        return result;
    }

    /// <summary>
    /// Applies the outcome in a fixed order: ball, players, event, slide. The slide comes last
    /// because it replaces the tackler's run after a win as well as after a loss.
    /// </summary>
    private static cPlayResult? GoForBall(cMatch match, ChallengeData challenge, bool slide, v3d velocity)
    {
        (cPlayer dribbler, cPlayer tackler, float interval) = (challenge.Player1, challenge.Player2, challenge.TimeOffset);
        float time = match.time + interval;
        (tackleTypes foul, int ability) = KindOf(slide, slide ? challenge.IsSuperSlideTackle : challenge.IsSuperTackle);
        // A dribbler in his boost cannot lose the ball, whatever the challenge says.
        bool won = CalculateWinnerOfChallengeForBall(challenge).winner == tackler && !Qev_SpecialAbilitiesData.InDribbleBoost;
        if (won && slide)
            KnockBallAway(match, tackler, velocity, interval);
        cPlayResult? result = won ? WinTackle(match, dribbler, tackler, time, foul) : null;
        if (!won)
            LoseTackle(dribbler, tackler, time, slide);

        MEEventHelpers.AddTackleMEEvent(tackler.Pointer, time, dribbler.Pointer, won, slide,
            !won && !slide, false, won && !slide, true, ability);
        if (slide)
            SlideTo(tackler, challenge.TacklePos, interval, time);
        return result;
    }

    /// <summary>A user's side tackles by his button and with his man; any other side by itself.</summary>
    public static cPlayer? GetTacklingPlayer(cPlayer dribbler, v3d tacklePos, float interval, List<int>? ignore)
    {
        cMatch match = soccerEngine.match;
        cTeam defenders = dribbler.team.otherTeam;
        // For a steered side neither the ignore list nor the waiting time is consulted.
        if (IsSteeredByUser(defenders.homeAway))
            return match.RealtimeInputTackle ? cPlayer.qevDefensive : null;
        if (Debug_StopOppTackling && IsSteeredByUser(dribbler.team.homeAway))
            return null;

        if (defenders.getClosePlayer2(tacklePos, interval, ignore).player is not { } candidate)
            return null;
        // Only the nearest man is considered; if he must wait, no one else is asked.
        return MustWait(candidate, dribbler) ? null : candidate;
    }

    /// <summary>
    /// With a profile time of 3 and a dribbler 2 seconds on the ball, most men must wait, but one
    /// in the listed positions needs only 1.5 and may go.
    /// </summary>
    private static bool MustWait(cPlayer defender, cPlayer dribbler)
    {
        float wait = soccerEngine.match.m_botAI.CurrentProfile.TimeBetweenTackles;
        if (defender.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_GK_DC_DLR_DM))
            wait /= 2;
        return wait > dribbler.TimeInPossession;
    }

    /// <summary>Where a weak side leaves the user's man the ball for seconds, nobody may stand on it meanwhile.</summary>
    internal static bool KeepsOff(cPlayer defender, cPlayer dribbler) =>
        IsSteeredByUser(dribbler.team.homeAway) && MustWait(defender, dribbler);

    /// <summary>
    /// The foul kind matters only for a won tackle, as WinTackle alone uses it, while the ability
    /// number goes into the event either way.
    /// </summary>
    private static (tackleTypes Foul, int Ability) KindOf(bool isSlide, bool isSuper) => (isSlide, isSuper) switch
    {
        (true, true) => (tackleTypes.SHORT_SLIDE, (int)Qev_SpecialAbilitiesData.SpecialAbilityType.CrunchingTackle),
        (true, false) => (tackleTypes.SLIDE, 0),
        (false, true) => (tackleTypes.BARGE, (int)Qev_SpecialAbilitiesData.SpecialAbilityType.SuperTackle),
        _ => (tackleTypes.CHOP, 0),
    };

    /// <summary>True for a slide, false for a standing tackle, nothing when he does not tackle.</summary>
    private static bool? ChooseSlide(cMatch match, cPlayer tackler)
    {
        if (!IsSteeredByUser(tackler.team.homeAway))
            return match.EnableTackling ? soccerEngine.rand.Float() < SlideChance : null;
        // Asked first, so that a slide wins when both buttons are down.
        if (match.RealtimeInputSlideTackle)
            return true;
        return match.RealtimeInputTackle ? false : null;
    }

    /// <summary>
    /// Sends the ball along the flat line from tackler to ball as they stand now. The speed is his
    /// own times a factor from 1 to 2, held between 6 and 15: 5 times 1.5 gives 7.5, 2 times 2 is
    /// raised to 6, and 9 times 2 is cut to 15.
    /// </summary>
    private static void KnockBallAway(cMatch match, cPlayer tackler, v3d tacklerVelocity, float interval)
    {
        float time = match.time + interval;
        v3d direction = v3d.normalize(v3d.flattenZ(match.ball.getPosition(0) - tackler.getPosition(0)));
        float speed = Math.Clamp(v3d.length(tacklerVelocity) * DeterministicRandoms.Noise.minMax(1, 2), 6, 15);
        // Read before the flight is cut, since the new kick starts from this point at the same
        // time.
        v3d from = match.ball.getPositionAbs(time);
        match.ball.chopEnd(time);
        match.ball.kick(new p3d(from, direction * speed, time));
    }

    private static cPlayResult WinTackle(cMatch match, cPlayer dribbler, cPlayer tackler, float time, tackleTypes foul)
    {
        // The run is cut at the moment of the tackle first, so that lying down follows directly on
        // it.
        dribbler.newRun.chopEnd(time);
        dribbler.newRun.standStill(OnTheGroundWhenTackled);
        dribbler.setIndependent(indyTypes.FALLING, time - 0.01f, time + OnTheGroundWhenTackled, false);
        dribbler.KeepRun();
        tackler.JustPerfomedAnalogTackle = true;
        match.fiftyFiftyState = false;

        var info = new ESI();
        NoteTackle(info, winner: tackler, loser: dribbler, hasFailed: false);
        info.Set("interceptVel", v3d.zero);
        cPlayer.createFoulCheck(dribbler, tackler, foul, info);

        dribbler.closestOpposition = null;
        tackler.closestOpposition = null;
        RecordForm(dribbler, tackler, true);
        return new cPlayResult
        {
            playerOnBall = tackler.playerNum,
            teamInPlay = tackler.team.homeAway,
            engineStateVal = engineStates.PLAYER_IN_CONTROL,
            action = actions.DRIBBLE,
            engineStateInfo = info,
        };
    }

    /// <summary>For the event log. The winner's side is left out: with it the record would ask for a fifty-fifty.</summary>
    internal static void NoteTackle(ESI info, cPlayer winner, cPlayer loser, bool hasFailed)
    {
        info.Set("type", "tackle");
        info.Set("TackleFail", hasFailed);
        info.Set("TackleWinnerNum", winner.playerNum);
        info.Set("TackleLoserNum", loser.playerNum);
        info.Set("TackleLoserTeam", loser.team.homeAway);
    }

    private static void LoseTackle(cPlayer dribbler, cPlayer tackler, float time, bool slide)
    {
        // Starts the rest time that Tackle_Qev_Unified checks before his next attempt.
        tackler.LastTackleTime = time;
        tackler.FailedToTackle = true;
        RecordForm(dribbler, tackler, false);
        // SlideTo will replace his run and make him independent, so the standing fall is left out.
        if (slide)
            return;
        tackler.newRun.chopEnd(time);
        tackler.newRun.standStill(OnTheGroundWhenBeaten);
        tackler.setIndependent(indyTypes.FALLING, time - 0.01f, time + OnTheGroundWhenBeaten, false);
    }

    /// <summary>
    /// One duel gives one win and one loss: the dribbler gets the opposite of the tackler's
    /// outcome.
    /// </summary>
    private static void RecordForm(cPlayer dribbler, cPlayer tackler, bool won)
    {
        tackler.form.AddWinOrLoss(formPlayerTypes.defender, won, cConfidenceConstants.defenderTackle,
            cFormConstants.defenderTackle);
        dribbler.form.AddWinOrLoss(formPlayerTypes.frontlines, !won, cConfidenceConstants.dodgedTackle,
            cFormConstants.dodgedTackle);
    }

    /// <summary>
    /// Sends him to the place of the challenge and keeps him sliding for 1.5 seconds. The new move
    /// has to stand between ReleaseRun and KeepRun.
    /// </summary>
    private static void SlideTo(cPlayer tackler, v3d place, float interval, float time)
    {
        tackler.newRun.chopEnd(time);
        tackler.ReleaseRun();
        tackler.move(place, cSoccerEngine.runTypes.SPEED, 9, interval, 2, 1.5f);
        tackler.KeepRun();
        tackler.setIndependent(indyTypes.SLIDING, time - 0.01f, time + 1.5f, false);
    }
}
