/*
 * Asks for the division slider to be refreshed; no position is included.
 */
namespace Zavo;

public sealed class UpdateDivisionSlider : EventBase;
