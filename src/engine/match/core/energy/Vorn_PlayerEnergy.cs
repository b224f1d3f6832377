namespace ME;

/// How fast sprinting empties a player, how fast he recovers, and when his bar is shown.
public partial class Vorn_PlayerEnergy
{
    const float BaseEnergyRechargeLength = 4f;

    /// Seconds that a full bar lasts at the lowest and at the highest stamina.
    public float lowStaminaDepleteTime = 3.33f, highStaminaDepleteTime = 4.5f;

    public bool CanUseEnergy(cPlayer player) => player.Energy_Qev_Start > 0f;
    public bool CanUseEnergy(cPlayer player, float time) => throw new NotImplementedException();
    public bool AreWeUsingEnergy(cPlayer player, float time) => false;
    public float GetCurrentEnergy(cPlayer player) => player.Energy_Qev_Start;
    public float GetStaminaUsage(cPlayer player, float time) => throw new NotImplementedException();
    public float GetRechargeRate(cPlayer player) => throw new NotImplementedException();
    public float GetBaseEnergy(float rating) => throw new NotImplementedException();
    public void UpdatePlayer(cPlayer player, float time) => throw new NotImplementedException();
}
