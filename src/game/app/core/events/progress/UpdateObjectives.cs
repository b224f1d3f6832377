/*
 * Asks for the objectives to be refreshed, without listing any.
 */
namespace Zavo;

public sealed class UpdateObjectives : EventBase;
