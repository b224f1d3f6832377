/*
 * Asks for the shop's notifications to be refreshed, without a count.
 */
namespace Zavo;

public sealed class UpdateShopNotifications : EventBase;
