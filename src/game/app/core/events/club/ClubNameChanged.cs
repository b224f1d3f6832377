/*
 * Signals a changed club name; the name itself isn't included.
 */
namespace Zavo;

public sealed class ClubNameChanged : EventBase;
