namespace Server;

/// <summary>An ability from training; it wears off match by match.</summary>
public sealed class TrainedAbility
{
    public int AbilityID { get; set; }
    public int Duration { get; set; }
    public int MaxDuration { get; set; }
    public bool PreloadedAbility { get; set; }
}
