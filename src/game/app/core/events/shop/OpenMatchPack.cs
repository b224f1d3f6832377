/*
 * Asks for a match pack to be opened without naming it.
 */
namespace Zavo;

public sealed class OpenMatchPack : EventBase;
