namespace Zavo;

/// <summary>One reward as the server names it: what it is called, how it looks, and what it does to the account.</summary>
public abstract class RewardItem
{
    /// <summary>One of <see cref="ZavoConstants.RewardsItemIDsServer"/>.</summary>
    public int ItemID;

    public abstract string GetName();

    /// <summary>Returns at once; the picture appears when it has been loaded.</summary>
    public abstract void GetImage(Image imageToChange, params object[]? args);

    public abstract void GiveRewardToUser(string placement);

    /// <summary>-1 for what has no amount.</summary>
    public virtual int GetRewardAmount() => -1;

    /// <summary>The clip that reveals it.</summary>
    public abstract string GetAnimationClip();

    public int GetrRewardType() => ItemID;

    public bool IsPlayerReward() => ItemID == (int)ZavoConstants.RewardsItemIDsServer.SelectedPlayer;
}
