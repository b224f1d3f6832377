/*
 * Asks for the free pack to be refreshed, without details.
 */
namespace Zavo;

public sealed class UpdateFreePack : EventBase;
