/*
 * Gives a kit the inherited id and colours, adding nothing itself.
 */
namespace Zavo;

public sealed class TeamKitData : TeamColorData;
