/*
 * Thrown by MatchdayData.Validate; the text constructor puts a fixed prefix before the detail.
 */
namespace ME.Data;

public sealed class MatchdayNotValidException : Exception
{
    public MatchdayNotValidException() { }

    public MatchdayNotValidException(string detail) : base($"MatchdayData is invalid: {detail}") { }
}
