/*
 * Asks for the stadium data to be reverted, without bringing old values.
 */
namespace Zavo;

public sealed class RevertStadiumData : EventBase;
