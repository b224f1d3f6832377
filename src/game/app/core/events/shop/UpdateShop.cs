/*
 * Asks for the shop to be refreshed; no offers are included.
 */
namespace Zavo;

public sealed class UpdateShop : EventBase;
