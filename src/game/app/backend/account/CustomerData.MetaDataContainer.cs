namespace Zavo;

public sealed partial class CustomerData
{
    /// <summary>What the server says about itself; the game's settings are in <see cref="Zavo.MetaDataContainer"/>.</summary>
    public sealed class MetaDataContainer
    {
        public VersionContainer Version { get; set; } = new();

        /// <summary>When the server answered; sets the server clock.</summary>
        public long ServerTime { get; set; }

        public ErrorSettings ErrorSettings { get; set; } = new();
        public int Stamina { get; set; }
        public long NextStaminaTimeLeft { get; set; }
    }
}
