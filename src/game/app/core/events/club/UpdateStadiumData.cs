/*
 * Signals that stadium data needs updating, without bringing the data.
 */
namespace Zavo;

public sealed class UpdateStadiumData : EventBase;
