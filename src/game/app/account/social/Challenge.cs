namespace Zavo;

/// <summary>An objective with its progress.</summary>
public sealed class Challenge
{
    public int ID;
    public ZavoConstants.ChallengeCategory Category;
    public int Type;
    public string? Name, Description, RewardType;

    /// <summary>The first is the number to reach.</summary>
    public object?[] Value = new object?[3];

    public bool complete, claimed;
    public int ProgressValue;
    public RewardItem? Reward;

    /// <summary>Moved with the latest reply, and the user has not been told.</summary>
    public bool updated;

    [JsonIgnore]
    public int Target => Convert.ToInt32(Value[0], System.Globalization.CultureInfo.InvariantCulture);

    public string GetTitle() => Translation.WithNumber(Name ?? "", Target);

    public string GetTask() => Translation.WithNumber(Description ?? "", Target);
}
