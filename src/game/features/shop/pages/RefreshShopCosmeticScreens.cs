namespace Shop.Events;

/// <summary>The shop has its new cosmetics.</summary>
public sealed class RefreshShopCosmeticScreens : BaseEvent;
