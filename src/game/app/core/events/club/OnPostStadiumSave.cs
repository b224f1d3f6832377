/*
 * Signals that the stadium was saved; what was saved isn't included.
 */
namespace Zavo;

public sealed class OnPostStadiumSave : EventBase;
