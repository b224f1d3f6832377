/*
 * Tracks a player's energy in two separate ways: a stored level, full at 1, that UpdateEnergy and
 * Recharge change, and a window set by SetUsingEnergy, over which GetEnergy(time) falls in a
 * straight line from 1 to 0. Running empty sets WaitingForRecharge, which blocks use until
 * Recharge tops the level up and clears the flag.
 */
namespace ME;

/// <summary>One player's live energy between states.</summary>
public class Vorn_PlayerEnergyData
{
    public float currentEnergyVal = 1f;
    [WhenShown] public float StartUsingEnergyTime, FinishUsingEnergyTime;
    [WhenShown] public bool energyInUse;
    /// <summary>Emptied; usable again only when full.</summary>
    [WhenShown] public bool WaitingForRecharge;

    public float CurrentEnergy => currentEnergyVal;

    public float GetEnergy() => currentEnergyVal;

    /// <summary>
    /// Reads only the window, not currentEnergyVal. With a window from 10 to 14, time 11 gives
    /// 0.75, a time before 10 gives 1 and one after 14 gives 0.
    /// </summary>
    public float GetEnergy(float time)
    {
        if (time > FinishUsingEnergyTime)
            return 0f;
        if (time < StartUsingEnergyTime)
            return 1f;
        float length = FinishUsingEnergyTime - StartUsingEnergyTime;
        // A window of no length would divide 0 by 0; at its single moment the energy counts as
        // full.
        return length == 0f ? 1f : 1f - Math.Clamp((time - StartUsingEnergyTime) / length, 0f, 1f);
    }

    public void SetUsingEnergy(float startTime, float endTime)
    {
        StartUsingEnergyTime = startTime;
        FinishUsingEnergyTime = endTime;
        energyInUse = true;
    }

    public void SetNotUsingEnergy() => energyInUse = false;

    public void UpdateEnergy(float decreaseRate)
    {
        currentEnergyVal -= decreaseRate;
        if (currentEnergyVal > 0f)
            return;
        // The excess is dropped: 0.1 less 0.25 becomes 0, not -0.15, so recovery starts from 0.
        currentEnergyVal = 0f;
        WaitingForRecharge = true;
    }

    public void Recharge(float increaseBy)
    {
        currentEnergyVal += increaseBy;
        if (currentEnergyVal <= 1f)
            return;
        // A sum above 1 is clipped and ends the use and the wait together; until then the flags
        // stay as they are.
        currentEnergyVal = 1f;
        energyInUse = WaitingForRecharge = false;
        // Moves the window far into the past, where GetEnergy(time) yields 0; CanWeUseEnergy(time)
        // therefore has to test energyInUse first.
        StartUsingEnergyTime = FinishUsingEnergyTime = float.MinValue;
    }

    public bool AreWeUsingEnergy(float time) =>
        !WaitingForRecharge && energyInUse && StartUsingEnergyTime <= time && time <= FinishUsingEnergyTime;

    public bool CanWeUseEnergy(float time) => !WaitingForRecharge && (!energyInUse || GetEnergy(time) > 0f);
    public bool CanWeUseEnergy() => !WaitingForRecharge && currentEnergyVal > 0f;
}
