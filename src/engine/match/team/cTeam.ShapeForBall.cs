using static ME.FormationData.TacticalPos;

namespace ME;

/// <summary>
/// After every state: who decides anew, where both sides stand, and how each spot breathes. Runs on the side named in
/// the formation parameters, for both.
/// </summary>
public partial class cTeam
{
    public void formationsToBallPos(cFormation.cFormationParams formationParams)
    {
        match.CalculateAttackers(formationParams.teamInPlay);
        new ShapeForBall(match.attackers!, match.defenders!, formationParams).TakeUp(homeAway);
    }

    /// <summary>Gives new decision sets to those who are free to decide.</summary>
    public void GenerateDecisionSets(bool attacking)
    {
        eDecisionSet wanted = attacking ? eDecisionSet.ATTACKING : eDecisionSet.DEFENDING;
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer player = quickTeamPos[i];
            if (!player.makeNewDecision)
            {
                bool keepsKind = player.prevDecisionSet == wanted && player.playerDecisions != null;
                player.makeNewDecision = !keepsKind || !player.decisionPersistentData.IsLocked(match.nextStateTime);
            }
            if (!player.makeNewDecision)
                continue;
            player.playerDecisions = attacking ? player.attackingPlayerDecisions : player.defendingPlayerDecisions;
            player.playerDecisions.Reset();
            player.prevDecisionSet = wanted;
        }
    }

    public void GenerateReactionTimes()
    {
        for (int i = 0; i < quickTeamLength; i++)
        {
            if (quickTeamPos[i].formationReactionTime == 0f)
                quickTeamPos[i].formationReactionTime = quickTeamPos[i].GetReactionTime();
        }
    }

    public void GenerateAdditionalFactors()
    {
        CalculateWidePlayerAttackingInfluences();
        CalculateFormationPositionLines();
    }

    /// <summary>How much of his flank each wide man has to himself, from back to front.</summary>
    public void CalculateWidePlayerAttackingInfluences() => new FlankInfluence(this).Share();

    public void CalculateFormationPositionLines()
    {
        cFormation.FormationCounts counts = formationCounts;
        counts.Reset();
        for (int i = 0; i < quickTeamLength; i++)
        {
            switch (quickTeamPos[i].currentTacticalPos)
            {
                case DC:
                    counts.defenders++;
                    break;
                case DLR:
                    counts.defenders++;
                    counts.totalDLR++;
                    break;
                case DM:
                    counts.defensiveMidfielders++;
                    counts.totalDMC++;
                    break;
                case DMLR:
                    counts.defensiveMidfielders++;
                    counts.totalDMLR++;
                    break;
                case MC or MLR:
                    counts.midfielders++;
                    break;
                case AM or AMLR:
                    counts.attackingMidfielders++;
                    break;
                case FC or FLR:
                    counts.forwards++;
                    break;
            }
        }
    }

    /// <summary>Finds everybody's place and plans his run there. Temporary places only serve to look ahead.</summary>
    public void PlayersToFormationPositions(v3d ballPos, bool isTemporary, cFormation.cFormationOptions options)
    {
        TeamID inPlay = match.teamVal == homeAway ? homeAway : TeamID.UNDEFINED;
        v3d ball = v3d.pitchPos(goalDirection, KeepFromDroppingBack(ballPos, match.ball.getPosition(0f).vx, inPlay));
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer player = quickTeamPos[i];
            player.formationPosChanged = false;
            player.willMakeFormationRun = false;
            player.formationRunSpeed = options.speed;
            cFormation.CalculateFormationPosition(player, ball);
        }
        new RoomAmongMates(this).Make();
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer player = quickTeamPos[i];
            if (player.currentFormationData.formationAction != formationActions.PRESSURE_POB
                && !player.IsControlledByUser() && !player.isIndependent(0f))
                cFormation.MakeFormationRun(player, ball, options);

            if (!isTemporary)
                player.formationReactionTime = MathF.Max(player.formationReactionTime - StateLength, 0f);
            if (!player.formationPosChanged)
                player.formationPosBaseShape = v3d.vNull;
            else if (isTemporary)
                player.formationPosBaseShape = player.formationPitchPos
                    - new v3d(player.formationNoise.x * goalDirection, player.formationNoise.y * goalDirection, 0f);
        }
        offsideTrapLine = -HalfLength;
    }

    public void StoreStateEndPositions(bool storeBall)
    {
        float interval = MathF.Max(StateLength, 0.01f);
        foreach ((_, cPlayer player) in teamPos)
            player.stateEndPosition = player.getPosition(interval);
        if (storeBall)
            match.ball.stateEndPosition = match.ball.getPosition(interval);
    }

    public void RevertFormationRuns()
    {
        foreach ((_, cPlayer player) in teamPos)
        {
            if (!player.willMakeFormationRun)
                continue;
            if (!player.isIndependent(0f))
                player.removeRun();
            player.willMakeFormationRun = false;
        }
    }

    /// <summary>Every 4 to 10 seconds a man's noise is drawn anew.</summary>
    public void UpdateOffsetSeeds()
    {
        DeterministicRandom rand = soccerEngine.rand;
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer player = quickTeamPos[i];
            player.noiseSeedUpdateTime -= StateLength;
            if (player.noiseSeedUpdateTime >= 0f)
                continue;
            // States keep the old values, so they are replaced and not overwritten.
            player.formationNoiseValues = new float[cPlayer.TOTAL_NOISE_VALUES];
            for (int n = 0; n < player.formationNoiseValues.Length; n++)
                player.formationNoiseValues[n] = rand.Float();
            player.noiseSeedUpdateTime = rand.Float() * 6f + 4f;
        }
    }

    /// <summary>Moves every spot a little off its place; attackers lean towards the opponents' back line.</summary>
    public void UpdateFormationOffset(v3d ballPos, bool attacking)
    {
        float line = attacking ? OpponentsBackLine(ballPos) : 0f;
        float settled = Clamp01(StateLength / (attacking ? 1.5f : 2.5f));
        (float stretch, float widest, float narrowest) = attacking ? (1f, 6f, 3f) : (0.4f, 3f, 1f);
        float freedom = 1f;
        for (int i = 0; i < quickTeamLength; i++)
        {
            cPlayer player = quickTeamPos[i];
            freedom = StateInstructions.creativity.value switch
            {
                Tactics.CreativityDisciplined => 1f,
                Tactics.CreativityNormal => 1.5f,
                Tactics.CreativityAdventurous => 2f,
                _ => freedom,
            };
            float flat = 1f;
            if (player.currentTacticalPos is DM or DMLR)
            {
                flat = 0.6f;
                freedom *= 0.8f;
            }
            else if (player.currentTacticalPos is DC or DLR)
            {
                flat = 0.3f;
                freedom *= 0.6f;
            }

            float skill = player.attributes.positioning.value;
            v2d point = player.RandomPointInCircle(Lerp(widest * freedom, narrowest * freedom, skill),
                Lerp(flat, stretch * flat, skill), 7, 8);
            ref Vector2 spot = ref formationReport.formationPositions[player.teamPos - 1];
            float lean = attacking ? LeanToLine(line - (spot.X + point.x), flat * widest * freedom) : 0f;
            var noise = new Vector2(lean * 0.1f + point.x * 0.1f, point.y);
            player.formationNoise = new v2d(
                Lerp(player.prevFormationNoise.x, noise.X, settled),
                Lerp(player.prevFormationNoise.y, noise.Y, settled));
            spot = new Vector2(
                Math.Clamp(spot.X + player.formationNoise.x, -43f, 43f),
                Math.Clamp(spot.Y + player.formationNoise.y, -31f, 31f));
        }
    }

    /// <summary>The second-last opponent's spot, or the ball when it is further on, in the own frame.</summary>
    private float OpponentsBackLine(v3d ballPos)
    {
        float deepest = float.MinValue;
        float line = float.MinValue;
        for (int i = 0; i < otherTeam.quickTeamLength; i++)
        {
            float depth = -otherTeam.formationReport.formationPositions[otherTeam.quickTeamPos[i].teamPos - 1].X;
            if (depth > deepest)
            {
                line = deepest;
                deepest = depth;
            }
            else if (depth > line)
                line = depth;
        }
        cFormation.cFormationParams request = match.formationParams;
        if (request.isSet && request.scenario == cFormation.cFormationParams.FormationScenario.PlayerInControl)
            line = MathF.Max(line, ballPos.vx * goalDirection);
        return MathF.Max(line, 0f);
    }

    private static float LeanToLine(float gap, float reach)
    {
        const float Share = -0.6f;
        if (gap < 0f)
            return gap + reach * Share;
        return gap < reach ? (reach - gap) * Share : 0f;
    }
}
