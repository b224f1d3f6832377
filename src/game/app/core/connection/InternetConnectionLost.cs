/*
 * Carries no data; sent after at least five unanswered echoes in a row.
 */
namespace Zavo;

public sealed class InternetConnectionLost : EventBase;
