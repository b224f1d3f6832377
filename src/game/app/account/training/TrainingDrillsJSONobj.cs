namespace Zavo;

public sealed class TrainingDrillsJSONobj
{
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public int PlayerPosition { get; set; }

    public string Name { get; set; } = "";
    public int DrillType { get; set; }
    public int DurationType { get; set; }
    public int ImageID { get; set; }
}
