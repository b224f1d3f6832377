using Engine.Tests.Scene;
using Platform;
using Zavo;

public class ShownGameStaticsTests
{
    [Fact]
    public void NoStaticFieldKeepsAnythingOfAMatchAndItsPicture() =>
        StaticFields.AssertNothingStays(typeof(GameStatics).Assembly, PlayAndReset);

    private static void PlayAndReset()
    {
        using (var day = new MatchDayTests())
            day.EscapeAsksAndAMatchThatIsLeftIsNotBooked();
        GameLoop.Reset();
        GameStatics.Reset();
    }
}
