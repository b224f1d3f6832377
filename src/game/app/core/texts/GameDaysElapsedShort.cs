/*
 * Subtracts day counts as ints, so 3 less 5 is minus two days, without wrapping.
 */
namespace Zavo;

/// <summary>A count of whole days.</summary>
public readonly record struct GameDaysElapsedShort(ushort gameDaysElapsed)
{
    public static TimeSpan operator -(GameDaysElapsedShort one, GameDaysElapsedShort other) =>
        TimeSpan.FromDays(one.gameDaysElapsed - other.gameDaysElapsed);
}
