/*
 * Asks for the stadium screen's UI to be enabled; the counterpart of DisableStadiumScreenUI.
 */
namespace Zavo;

public sealed class EnableStadiumScreenUI : EventBase;
