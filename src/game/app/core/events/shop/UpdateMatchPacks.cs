/*
 * Asks for the match packs to be refreshed, without listing them.
 */
namespace Zavo;

public sealed class UpdateMatchPacks : EventBase;
