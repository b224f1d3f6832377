using Newtonsoft.Json;

namespace Server;

/// <summary>An objective and how far the player has come.</summary>
public sealed class Objective
{
    public int ID { get; set; }
    public ObjectiveKind Category { get; set; }
    public ObjectiveTask Type { get; set; }
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public string RewardType { get; set; } = "";
    public int[] Value { get; set; } = [0, 0, 0];
    [JsonProperty("complete")] public bool IsComplete { get; set; }
    [JsonProperty("claimed")] public bool IsClaimed { get; set; }
    public int ProgressValue { get; set; }
    public object? Reward { get; set; }

    public void Reach(int progress)
    {
        ProgressValue = Math.Min(progress, Value[0]);
        IsComplete = ProgressValue == Value[0];
    }
}
