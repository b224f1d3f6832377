/*
 * Plays a match day that is left early, resets the loop and then the game's statics, and has
 * StaticFields check what stays behind.
 */
using Engine.Tests.Scene;
using Platform;
using Zavo;

public class ShownGameStaticsTests
{
    [Fact]
    public void No_static_field_keeps_anything_of_a_match_and_its_picture() =>
        StaticFields.AssertNothingStays(typeof(GameStatics).Assembly, PlayAndReset);

    private static void PlayAndReset()
    {
        using (var day = new MatchDayTests())
            day.Escape_asks_and_a_match_that_is_left_is_not_booked();
        GameLoop.Reset();
        GameStatics.Reset();
    }
}
