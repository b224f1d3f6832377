/*
 * Asks for the objective toast to be hidden; it names none.
 */
namespace Zavo;

public sealed class HideObjectiveToast : EventBase;
