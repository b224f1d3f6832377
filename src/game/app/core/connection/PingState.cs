/*
 * Tells how InternetHandler's latest echo went; an answer of 1000 milliseconds or more is
 * PingFailed.
 */
namespace Zavo;

public enum PingState
{
    internetAvailable, internetUnavailable, pingSent, waitingPing, PingReceived, PingFailed, PingFailedException,
    PingFailedNotReachable, PingSucceded,
}
