/*
 * Moves the footballers with the match, decides whether they are seen, and keeps the values that
 * go with them. UpdateAllPlayers refreshes the live positions and velocities first, then the
 * collisions, and then the figures of those on the pitch. ClampPlayers measures from the same live
 * time which two of each side are nearest to the ball. Energy runs apart from this, on the frame
 * clock, for players marked with IndependentEnergyUse.
 */
namespace ME;

/// <summary>Which footballers are seen, and what is shown around them.</summary>
public partial class SeController
{
    /// <summary>How far the nearest and the second nearest of each side are from the ball, and their numbers.</summary>
    public float homeCD1, homeCD2, awayCD1, awayCD2;
    /// <summary>
    /// A place that nobody fills keeps the number 0 and an infinite distance.
    /// </summary>
    public int homeCD1Pl, homeCD2Pl, awayCD1Pl, awayCD2Pl;

    /// <summary>
    /// The three name properties share one number: 0 hides the names, 1 shows them, 2 shows all.
    /// Setting one to false therefore overwrites the others' choice: ShouldShowAllPlayerNames =
    /// false gives 0 even where 1 stood.
    /// </summary>
    public bool ShouldShowPlayerNames { get => showPlayerNames == 1; set => showPlayerNames = value ? 1 : 0; }
    public bool ShouldShowAllPlayerNames { get => showPlayerNames == 2; set => showPlayerNames = value ? 2 : 0; }
    public bool ShouldHidePlayerNames { get => showPlayerNames == 0; set => showPlayerNames = value ? 0 : 1; }
    public bool ShouldShowPlayerFitness { get => showPlayerFitness == 1; set => showPlayerFitness = value ? 1 : 0; }

    public void UpdateAllPlayers(float ballSpeed)
    {
        UpdateLiveVectors();
        // Collisions get the offset into the current state: at time 12.5 with match.time 12 it is
        // 0.5.
        match.playerCollision.update(time - match.time);
        bool areVisible = ArePlayersVisible;
        Pages.QueuedUpdate?.Invoke(match.time);
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[match.HomeTeam, match.AwayTeam])
        {
            players.ShowSide(team, areVisible);
            foreach ((_, cPlayer player) in team.playerCache)
            {
                if (player.onPitch)
                    players.Update(player);
            }
        }
    }

    public void UpdateAllPlayersVisbility()
    {
        bool areVisible = ArePlayersVisible;
        players.ShowSide(match.HomeTeam, areVisible);
        players.ShowSide(match.AwayTeam, areVisible);
    }

    public void SetPlayerCirclesActive(bool active)
    {
        foreach (cPlayer player in match.AwayTeam.players.Values.Concat(match.HomeTeam.players.Values))
            PlayerObjectBridge.SetCircleVisibility?.Invoke(player, active);
    }

    public void SetPlayerReadyToAct(cPlayer player, bool isReady) => player.isReadyToAct = isReady;

    public void MakePlayerStopCelebrating(cPlayer player) =>
        (player.celebrationRole, player.isFacingScorer, player.celebrationLayerWeight) = (CelebrateRole.NONE, false, 0);

    /// <summary>
    /// Also clears isReadyToAct, so SetPlayerReadyToAct has to come after a reset to have an
    /// effect.
    /// </summary>
    public void ResetPlayerAnimationFlags(cPlayer player)
    {
        MakePlayerStopCelebrating(player);
        player.lockAngle = player.isCloseToBall = player.hasAnimatedLookDirection = player.isUpset = player.isClapping = false;
        player.isFouled = player.isInjured = player.isHoldingBall = player.isPassing = player.isReleasingBall = false;
        player.isSentOff = player.isReadyToAct = player.isDiving = player.isSliding = player.isJumping = false;
        player.isInWall = player.isIKOff = player.hitGroundAfterDive = false;
    }

    /// <summary>
    /// Moves no player: the clamping happens to the positions that NearestTwo measures with.
    /// </summary>
    public void ClampPlayers()
    {
        ((homeCD1, homeCD1Pl), (homeCD2, homeCD2Pl)) = NearestTwo(match.HomeTeam);
        ((awayCD1, awayCD1Pl), (awayCD2, awayCD2Pl)) = NearestTwo(match.AwayTeam);
    }

    public v3d GetPlayerPosition(cPlayer player, float time) => player.getPosition(time);

    /// <summary>A defender whose button is held spends his energy in real time, until his bar is full again.</summary>
    public void UpdateIndependentPlayerEnergy()
    {
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[match.HomeTeam, match.AwayTeam])
        {
            foreach ((_, cPlayer player) in team.players)
            {
                if (player.IndependentEnergyUse)
                    UpdateEnergyOf(player, Clock.Delta);
            }
        }
    }

    private void UpdateEnergyOf(cPlayer player, float seconds)
    {
        Vorn_PlayerEnergyData energy = player.EnergyData;
        // Whether energy is in use is asked by match time, but the amount follows the frame's
        // seconds. A player who is spending does not recharge in the same frame.
        if (energy.AreWeUsingEnergy(time))
        {
            energy.UpdateEnergy(playerInputEnergy.GetStaminaUsage(player, seconds) * IndependentEnergyUseMultiplier);
            return;
        }
        // While he is this player he neither recharges nor loses his mark.
        if (player == cPlayer.qevDefensive)
            return;
        energy.Recharge(playerInputEnergy.GetRechargeRate(player) * seconds);
        // Once the bar reaches 1 the mark falls and UpdateIndependentPlayerEnergy passes him over.
        // A rate of 0.2 over half a second hands Recharge 0.1.
        player.IndependentEnergyUse = energy.currentEnergyVal < 1;
    }

    internal void UpdateLiveVectors()
    {
        // In a frame without time the shift below would make the last and the present position
        // equal and lose the movement between them.
        if (FrameDeltaTime <= 0)
            return;
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[match.HomeTeam, match.AwayTeam])
        {
            foreach ((_, cPlayer player) in team.playerCache)
            {
                if (!player.onPitch)
                    continue;
                (player.m_livePosition, player.liveVelocity) = (player.getPosition(liveTime), player.getVelocity(liveTime));
                (player.posLastFrame, player.posThisFrame) =
                    (player.posThisFrame, player.m_livePosition.ToScreen(useHeight: true));
            }
        }
    }

    /// <summary>
    /// One pass is enough, since a new nearest pushes the old one into second place. Distances 9,
    /// 4, 6 give first 9, then 4 and 9, then 4 and 6. On a tie for nearest, the one met earlier
    /// stays first.
    /// </summary>
    private ((float, int) First, (float, int) Second) NearestTwo(cTeam team)
    {
        (float Distance, int Number) first = (float.PositiveInfinity, 0), second = first;
        foreach ((_, cPlayer player) in team.teamPos)
        {
            float distance = v3d.dist(match.clampInsideWalls(player.getPosition(liveTime), 0), ballPos);
            if (distance < first.Distance)
                (first, second) = ((distance, player.playerNum), first);
            else if (distance < second.Distance)
                second = (distance, player.playerNum);
        }
        return (first, second);
    }
}
