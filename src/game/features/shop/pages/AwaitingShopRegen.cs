namespace Shop.Events;

/// <summary>The cosmetics on offer ran out, and the shop is about to get new ones.</summary>
public sealed class AwaitingShopRegen : BaseEvent;
