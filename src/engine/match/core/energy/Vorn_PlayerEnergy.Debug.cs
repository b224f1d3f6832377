namespace ME;

/// <summary>Bars that a tool shows beside those of the match. No match adds any.</summary>
public partial class Vorn_PlayerEnergy
{
    public readonly Dictionary<cPlayer, Vorn_PlayerEnergyData> EnergyData = [];

    /// <summary>A defender's bar shows what he has at this moment, not what his state began and ends with.</summary>
    public void Update(float time)
    {
        foreach ((cPlayer player, Vorn_PlayerEnergyData energy) in EnergyData)
        {
            try
            {
                UpdatePlayer(player, time);
                if (DoWeNeedToDrawUIForDefender(player))
                    player.SetEnergyIndicator(energy.currentEnergyVal);
            }
            catch (Exception error)
            {
                Log.Error("Error setting player energy visual " + error.Message);
            }
        }
    }
}
