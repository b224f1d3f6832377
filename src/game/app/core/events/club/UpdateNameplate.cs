/*
 * Asks for the nameplate to be refreshed; its text isn't included.
 */
namespace Zavo;

public sealed class UpdateNameplate : EventBase;
