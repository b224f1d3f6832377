namespace ME;

/// <summary>Cards, injuries, goals and the end: who stops, who leaves, and what play goes on with.</summary>
public partial class cTeam
{
    /// <summary>The fouled side acts; the card is shown while play gets ready for the restart.</summary>
    public void ProcessCardWithNoStop()
    {
        if (homeAway == match.teamVal)
            new ShownCard(this).ShowInPassing();
    }

    public void processCard()
    {
        if (homeAway == match.teamVal)
            new ShownCard(this).ShowInStop();
    }

    public void processSendingOff()
    {
        ESI info = match.engineStateInfo;
        if ((TeamID)info.GetInt("team") != homeAway)
            return;

        float seconds = 0.1f;
        if (players.TryGetValue(info.GetInt("playerNum"), out cPlayer? player))
        {
            player.removeRun();
            seconds = MathF.Max(player.leavePitch("tunnel", dirIndex), 0.1f);
        }
        squad.DropPendingChanges(match.time + seconds);

        v3d foulPos = info.GetVec("foulPos");
        formationToBallPos(foulPos, homeAway, new cFormation.cFormationOptions { speed = 3 });
        otherTeam.formationToBallPos(foulPos, homeAway, new cFormation.cFormationOptions { speed = 3 });
        match.GoOn(info.GetInt("kickState"), info, match.time + seconds);
    }

    /// <summary>The injured player's side acts, one step a state: assess, treat, go on or go off.</summary>
    public void processInjury()
    {
        if (homeAway != match.teamVal)
            return;

        ESI info = match.engineStateInfo;
        if (!playerCache.TryGetValue(info.GetInt("playerNum"), out cPlayer? injured)
            || !soccerEngine.injuries.data.TryGetValue(info.GetInt("injID"), out cInjuries.cInjuredPart? part))
        {
            Log.Error($"Injury {info.GetInt("injID")} of player {info.GetInt("playerNum")} is unknown; play goes on.");
            match.GoOn(info.GetInt("foulEs", engineStates.FREE_BALL), info.Get<ESI>("foulEsi") ?? new ESI(), match.time + 0.1f);
            return;
        }

        new InjuryBreak(this, info, injured, part).TakeStep();
    }

    /// <summary>At the end everybody walks off; who stands close to the tunnel's side goes straight in.</summary>
    public float returnPlayersToTunnel(float speed)
    {
        v3d tunnel = soccerEngine.places.tunnel;
        float longest = 0.1f;
        foreach ((_, cPlayer player) in players)
        {
            v3d start = player.startPosition;
            v3d target = start.vy >= 34 && v3d.dist(start, tunnel) >= 3 ? tunnel : tunnel - new v3d(0, 8, 0);
            if (v3d.dist(start, target) <= 3)
                continue;
            longest = MathF.Max(longest,
                player.moveAndRotate(target, 1, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Walk)));
            player.newRun.stopAtEnd(100);
        }

        return longest;
    }

    /// <summary>Gives the seconds that it takes.</summary>
    public float celebrateGoal(ESI esi, int shootoutDir) => new Celebration(this, esi).Begin();

    public bool checkForInjuredPlayer()
    {
        foreach ((_, cPlayer player) in teamPos)
            if (player.getIndyType(0) == indyTypes.INJURED)
                return true;
        return false;
    }
}
