/*
 * Asks for the stadium screen's UI to be disabled, without details.
 */
namespace Zavo;

public sealed class DisableStadiumScreenUI : EventBase;
