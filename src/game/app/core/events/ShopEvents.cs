namespace Zavo;

public sealed class PackOpeningEvent(List<Player> newPlayerIDs, Player bestPlayer, string packType) : EventBase
{
    /// <summary>The pack's kind: the second word of its name.</summary>
    public readonly string packType = KindOf(packType);

    public List<Player> NewPlayerIDs { get; set; } = newPlayerIDs;
    public Player BestPlayer { get; set; } = bestPlayer;

    /// <summary>A name of one word is its own kind.</summary>
    internal static string KindOf(string packName) => packName.Split(' ') is [_, var kind, ..] ? kind : packName;
}

/// <summary>Each amount is the old balance minus the new one, so a gain is negative.</summary>
public sealed class CurrencyValueChanged(long creditsChanged, long cashChanged) : EventBase
{
    public readonly long creditsChanged = creditsChanged;
    public readonly long cashChanged = cashChanged;
}

/// <summary>The very first cards of a club, the best first.</summary>
public sealed class FirstTimePackOpening : EventBase
{
    public List<Player> Players { get; set; }
    public Player? BestPlayer { get; set; }

    public FirstTimePackOpening(List<Player> players)
    {
        Players = [.. players.OrderByDescending(static player => player.PlayerData.AdjustedRating)];
        BestPlayer = Players.FirstOrDefault();
    }
}

public sealed class OnCostemicPurchase(Button button, SceneObject purchased) : EventBase
{
    public Button Button { get; set; } = button;
    public SceneObject Purchased { get; set; } = purchased;
}

public sealed class OpenMatchPack : EventBase;

public sealed class PackOpeningEventNew(RewardData packData, string packType) : EventBase
{
    public RewardData PackData { get; set; } = packData;
    public string PackType { get; set; } = PackOpeningEvent.KindOf(packType);
}

public sealed class PackValueChanged : EventBase;

public sealed class PlayPackRecieved(int packSlotKey) : EventBase
{
    public readonly int packSlotKey = packSlotKey;
}

public sealed class UpdateFreePack : EventBase;
public sealed class UpdateMatchPacks : EventBase;
public sealed class UpdateShop : EventBase;
public sealed class UpdateShopNotifications : EventBase;

/// <summary>The spotlight has other players on offer.</summary>
public sealed class RefreshSpotlight(bool forcedRefresh) : EventBase
{
    public bool ForcedRefresh { get; } = forcedRefresh;
}
