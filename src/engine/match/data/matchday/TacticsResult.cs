/*
 * Carries a verdict on tactics together with its message.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsResult(bool isValid, string message) : MatchdayEventBase
{
    public bool isValid { get; } = isValid;
    public string message { get; } = message;
}
