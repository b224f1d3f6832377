/*
 * Asks for the division info to be refreshed, without bringing it.
 */
namespace Zavo;

public sealed class UpdateDivisionInfo : EventBase;
