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

    /// <summary>Became complete with the latest reply.</summary>
    public bool updated;
}
