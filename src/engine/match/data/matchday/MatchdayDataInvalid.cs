/*
 * Carries the error message for invalid matchday data to listeners.
 */
namespace ME.MatchdayEvent;

public sealed class MatchdayDataInvalid(string errorMessage) : MatchdayEventBase
{
    public string errorMessage { get; } = errorMessage;
}
