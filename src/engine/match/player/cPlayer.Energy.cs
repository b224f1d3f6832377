namespace ME;

/// <summary>Tiredness, and the speeds that follow from it.</summary>
public partial class cPlayer
{
    public const float MAX_ACCEL = 20;
    public const float MIN_ACCEL_FITNESS_MUL = 0.9f;
    public const float KEEPER_MIN_ACCEL_FITNESS_MUL = 0.97f;
    public const float MIN_SPEED = 7.5f;
    public const float MAX_SPEED = 9;
    public const float MIN_SPEED_FITNESS_MUL = 0.82f;
    public const float KEEPER_MIN_SPEED_FITNESS_MUL = 0.97f;
    public const float DRIBBLE_DIRECTION_BASE = 3;
    public const float DRIBBLE_DIRECTION_SKILL_VARIATION = 10;
    public const float DRIBBLE_DIRECTION_FITNESS_VARIATION = 8;
    public const float DRIBBLE_KICK_BASE = 1;
    public const float DRIBBLE_SKILL_VARIATION = 0.3f;
    public const float DRIBBLE_FITNESS_VARIATION = 0;
    public const float DoubleTapDribbleMinSpeed = 3.8f;

    private static readonly float[] FreshnessByFitness = [0, 0, 78.5f, 0.85f, 85, 0.92f, 100, 1];
    private static readonly float[] FitnessByFreshness = [0, 0, 0.85f, 78.5f, 0.92f, 85, 1, 100];

    public float freshness = 1;
    public float workDone;
    public float fatigue;
    public float energy = 1;
    public float dribbleChain;
    public float m_MaxAccelCached;
    public float m_MaxAccelCachedTime = -1;
    public float Energy_Qev_Start = 1;
    public float Energy_Qev_End = 1;
    public bool IsSprinting;
    public bool IsRunningDown;
    public float SuperSprintStartTime = -1;
    public float SuperSprintEndTime = -1;
    public Vorn_PlayerEnergyData EnergyData = new();
    [WhenShown] public bool IndependentEnergyUse;
    public float reactionTime;

    private bool IsKeeperByPosition => currentTacticalPos == FormationData.TacticalPos.GK;

    public float fitnessToFreshness(float fitness) => Math.Clamp(cGameutil.scoreFromArray(fitness, FreshnessByFitness), 0.2f, 1);

    /// <summary>The fitness shown in the statistics, 0 to 100.</summary>
    public float getFitness() => cGameutil.scoreFromArray(freshness, FitnessByFreshness);

    /// <summary>Called once a minute of match time.</summary>
    public void calcFreshness()
    {
        workDone = Math.Clamp(workDone, 0, 1);
        freshness = 1;
        soccerEngine.matchStats.updateFitness(team.homeAway, playerNum, getFitness());
    }

    public void updateWorkdone(float timeTaken)
    {
        workDone += timeTaken / 5000 * Maths.Pow(effort, 4) * 4;
        if (effort > 0.7f)
            fatigue += Maths.Pow((effort - 0.7f) / 0.3f, 4) * timeTaken * 0.01f;
        fatigue = Math.Clamp(fatigue * Maths.Exp(-timeTaken / 10), 0, 1);
        effort = 0;
    }

    public void UpdateEnergy(float timeTaken) => energy = 1;

    public void injuryFreshness(float amount) => workDone += amount / (1 - (0.82f + 0.03f * attributes.stamina.value));

    public float maxAccel()
    {
        if (match.time == m_MaxAccelCachedTime)
            return m_MaxAccelCached;
        float tired = IsKeeperByPosition ? KEEPER_MIN_ACCEL_FITNESS_MUL : MIN_ACCEL_FITNESS_MUL;
        m_MaxAccelCached = MAX_ACCEL * (tired + (1 - tired) * freshness) * GetWorkrateSpeedMultiplier();
        m_MaxAccelCachedTime = match.time;
        return m_MaxAccelCached;
    }

    public float maxSpeed(bool useEnergy = false)
    {
        float tired = IsKeeperByPosition ? KEEPER_MIN_SPEED_FITNESS_MUL : MIN_SPEED_FITNESS_MUL;
        return (MIN_SPEED + (MAX_SPEED - MIN_SPEED) * attributes.pace.value) * (tired + (1 - tired) * freshness);
    }

    public float InterceptMaxSpeed() => maxSpeed();

    public float GetWorkrateSpeedMultiplier() => team.inst?.workrateid.value switch
    {
        Tactics.WorkrateHigh => 1.02f,
        Tactics.WorkrateLow => 0.98f,
        _ => 1,
    };

    /// <summary>The energy that the match controls and the energy bar read.</summary>
    public void UpdateEnergyQev(float timeTaken)
    {
        SeController scene = SeController.instance;
        float change = 0;
        if (IsSprinting || IsRunningDown)
        {
            // A super sprint costs nothing.
            if (match.time < SuperSprintStartTime || match.time > SuperSprintEndTime)
                change = -scene.playerInputEnergy.GetStaminaUsage(this, timeTaken);
        }
        else if (!IsControlledPlayer())
        {
            change = scene.playerInputEnergy.GetRechargeRate(this) * timeTaken;
        }
        if (change != 0)
            Energy_Qev_End = Math.Clamp(Energy_Qev_End + change, 0, 1);
    }

    public void UpdateSprintAvailable(float timeTaken)
    {
        Vorn_PlayerEnergy rates = SeController.instance.playerInputEnergy;
        cState? current = match.currentState;
        if (current == null || current.teamInPlay != team.homeAway || current.playerOnBall != playerNum)
        {
            IsSprinting = false;
        }
        else if (IsSprinting)
        {
            EnergyData.UpdateEnergy(rates.GetStaminaUsage(this, timeTaken));
            return;
        }
        if (!IndependentEnergyUse)
            EnergyData.Recharge(rates.GetRechargeRate(this) * timeTaken);
    }

    public void UpdateDribbleChain(float timeTaken)
    {
        if (dribbleChain > 0)
            dribbleChain = Math.Clamp(dribbleChain - timeTaken / cMatchSetup.DRIBBLE_CHAIN_RECOVER_TIME.value, 0, 1);
    }

    public void IncreaseDribbleChain(eDribbleIntent intent, float dribbleTime)
    {
        float rise = dribbleTime / cMatchSetup.DRIBBLE_CHAIN_INCREASE_TIME.value;
        if (intent is eDribbleIntent.ADVANCE or eDribbleIntent.BYLINE or eDribbleIntent.KNOCK_AND_RUN)
            rise *= 0.5f;
        dribbleChain = Math.Clamp(dribbleChain + rise, 0, 1);
    }

    public float GetDribbleSpeed(bool sprint)
    {
        float dribbling = attributes.dribbling.value;
        float speed = (sprint ? 0.8f + 0.1f * dribbling : 0.6f + 0.15f * dribbling) * maxSpeed() * (0.87f + 0.13f * freshness);
        if (speed < DoubleTapDribbleMinSpeed && match.DribbleInfo.Speed > 2)
            speed = DoubleTapDribbleMinSpeed;
        if (sprint && match.DribbleInfo.SuperSprintEnabled
            && match.time >= SuperSprintStartTime && match.time <= SuperSprintEndTime)
            speed *= 1 + match.DribbleInfo.SuperSprintValue / 100;
        return speed;
    }

    public float DribbleKickVariation() =>
        DRIBBLE_KICK_BASE
            - DRIBBLE_SKILL_VARIATION * (1 - attributes.dribbling.value) * (0.75f + 0.25f * soccerEngine.rand.Float());

    /// <summary>How far a touch strays from its direction, in radians.</summary>
    public float DribbleDirectionVariation()
    {
        float degrees = DRIBBLE_DIRECTION_BASE + DRIBBLE_DIRECTION_SKILL_VARIATION * (1 - attributes.dribbling.value)
            + DRIBBLE_DIRECTION_FITNESS_VARIATION * (1 - freshness);
        float side = soccerEngine.rand.Float() < 0.5f ? degrees : -degrees;
        return v3d.degToRad(side * soccerEngine.rand.Float());
    }

    public float dribbleError() => 3 - 1.8f * attributes.dribbling.value * (0.82f + 0.18f * freshness);

    public float GetReactionTime()
    {
        float first = soccerEngine.rand.Float();
        float second = soccerEngine.rand.Float();
        return 0.2f + 0.1f * first + (1 - attributes.concentration.value) * 0.2f * second;
    }

    /// <summary>
    /// The player under the user's control: the next man on the ball when he is of the user's side, else the present one, but in
    /// a fifty-fifty the one who fights for it.
    /// </summary>
    private bool IsControlledPlayer()
    {
        if (team.isBot || team.homeAway != match.managedTeam)
            return false;
        SwipeKickInputController controls = SwipeKickInputController.Instance;
        // A keeper who holds a shot is in one too, but nobody fights him for it.
        if (match.fiftyFiftyState && !controls.IsBallControlled())
            return controls.GetFiftyFiftyPlayer() == this;
        return match.nextTeamInPlay == match.managedTeam ? match.nextPlayerOnBall == playerNum : isPOB();
    }
}
