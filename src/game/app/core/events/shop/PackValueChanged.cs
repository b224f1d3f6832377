/*
 * Signals a changed pack value; the new value isn't included.
 */
namespace Zavo;

public sealed class PackValueChanged : EventBase;
