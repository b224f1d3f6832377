namespace ME;

/// <summary>Who comes away with a contested ball, and whether the keeper rushes out to take it.</summary>
public static partial class ModularMatchSections
{
    public static cPlayer.cTackleRes CalculateWinnerOfChallengeForBall(cPlayer player1, cPlayer player2, v3d tacklePos,
        float timeOffset, bool isDribble, cPlayer? forceWinner, bool isSlideTackle, bool isSuperTackle,
        bool isSuperSlideTackle) =>
        CalculateWinnerOfChallengeForBall(new ChallengeData
        {
            Player1 = player1,
            Player2 = player2,
            ForceWinner = forceWinner,
            TacklePos = tacklePos,
            TimeOffset = timeOffset,
            IsDribble = isDribble,
            IsSlideTackle = isSlideTackle,
            IsSuperTackle = isSuperTackle,
            IsSuperSlideTackle = isSuperSlideTackle,
        });

    public static cPlayer.cTackleRes CalculateWinnerOfChallengeForBall(ChallengeData data)
    {
        float chance = GetTackleSuccessChances(data).Chance;
        cPlayer winner = soccerEngine.rand.Float() < chance ? data.Player2 : data.Player1;
        if (Debug_YouAlwaysWin && winner.team != soccerEngine.match.UserTeam)
            winner = winner == data.Player1 ? data.Player2 : data.Player1;
        return new cPlayer.cTackleRes(winner, winner == data.Player1 ? data.Player2 : data.Player1);
    }

    public static cTackleSuccessData GetTackleSuccessChances(ChallengeData data)
    {
        (float skill1, float skill2) = data.IsDribble ? DribbleSkills(data) : LooseBallSkills(data.Player1, data.Player2);
        float boost = ChallengeBoost(data.Player2);
        return new cTackleSuccessData
        {
            Chance = skill2 / (skill2 + skill1) + boost,
            Player1Skill = skill1,
            Player2Skill = skill2,
            Player2Boost = boost,
        };
    }

    private static (float dribbler, float tackler) DribbleSkills(ChallengeData data)
    {
        bool keeper = data.Player2.teamPos == 1;
        float dribbler = (data.Player1.attributes.dribbling.value + 0.01f) * (keeper ? 0.2f : 1);
        float tackler = keeper ? data.Player2.attributes.oneOnOnes.value + 0.3f : data.Player2.attributes.tackling.value + 0.01f;
        if (data.IsSuperTackle)
            tackler += 0.5f;
        else if (data.IsSuperSlideTackle)
            tackler += 0.7f;
        else if (data.IsSlideTackle)
            tackler += 0.3f;
        return (dribbler, tackler);
    }

    private static (float skill1, float skill2) LooseBallSkills(cPlayer player1, cPlayer player2)
    {
        bool keeper1 = player1.teamPos == 1;
        bool keeper2 = player2.teamPos == 1;
        float skill1 = (keeper1 ? KeeperPresence(player1) : player1.attributes.strength.value) + 0.01f;
        float skill2 = keeper2
            ? KeeperPresence(player2) + 0.01f
            : player2.attributes.strength.value + 0.01f + player2.attributes.tackling.value;
        return (skill1 * (keeper2 ? 0.2f : 1), skill2 * (keeper1 ? 0.2f : 1));
    }

    private static float KeeperPresence(cPlayer keeper) => MathF.Max(keeper.attributes.strength.value,
        MathF.Max(keeper.attributes.commandOfArea.value, keeper.attributes.aerialAbility.value));

    /// <summary>The difficulty of the match: the computer side wins more at home, the user more against it.</summary>
    private static float ChallengeBoost(cPlayer challenger)
    {
        cMatch match = soccerEngine.match;
        cTeam team = challenger.team;
        if (!team.isBot)
            return team.otherTeam.isBot ? match.m_botAI.CurrentProfile.OppTackleSuccessBoost : 0;
        return match.ball.getPosition(0).vx * team.goalDirection < 15
            ? match.m_botAI.CurrentProfile.TackleSuccessBoost
            : 0;
    }

    public static cPlayResult? KeeperCharge_Qev_Unified(cPlayer dribbler, float interval, TackleData data)
    {
        cMatch match = soccerEngine.match;
        if (Debug_StopOppTackling && IsSteeredByUser(dribbler.team.homeAway))
            return null;
        if (dribbler.GetOppositionKeeper() is not { } keeper)
            return null;

        data.Projectile.genPoints(match.ball, interval, data.TimeStep, false);
        List<int> reachable = p3d.prunePoints(match.ball.posList, match.ball.posListLength, false);
        if (!keeper.CanPerformKeeperCharge(interval)
            || !keeper.PerformKeeperCharge(match.ball.posList, reachable, 0.1f, interval))
            return null;

        MEEventHelpers.AddTackleMEEvent(keeper.Pointer, match.time + interval, dribbler.Pointer, true,
            false, false, true, false, false, 0);
        dribbler.fallOver(interval - 0.01f, false, false, 3);
        dribbler.closestOpposition = null;
        keeper.closestOpposition = null;
        keeper.PerformedKeeperCharge = true;
        keeper.TimeKeeperChargePerformed = match.time;

        var info = new ESI();
        info.Set("type", "tackle");
        return new cPlayResult
        {
            engineStateVal = engineStates.KEEPER_MAKING_SAVE,
            engineStateInfo = info,
            teamInPlay = keeper.team.homeAway,
            playerOnBall = keeper.playerNum,
            action = actions.LONG_BALL,
        };
    }
}
