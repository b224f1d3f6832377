/*
 * Asks for the map's crests to be refreshed, all without details.
 */
namespace Zavo;

public sealed class UpdateMapCrests : EventBase;
