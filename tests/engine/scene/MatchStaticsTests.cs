using System.Runtime.CompilerServices;

namespace Engine.Tests.Scene;

public class MatchStaticsTests
{
    [Fact]
    public void No_static_field_keeps_anything_of_a_match() =>
        StaticFields.AssertNothingStays(typeof(cMatch).Assembly, PlayAndReset, prepare: ReleaseHub);

    [Fact]
    public void A_match_that_is_over_can_be_collected()
    {
        WeakReference match = PlayBriefly();
        MatchStatics.Reset();
        GC.Collect();
        Assert.False(match.IsAlive);
    }

    private static void ReleaseHub() => MatchdayData.instance.ReleaseMatch();

    private static void PlayAndReset()
    {
        new HeadlessMatch(FixtureMaker.Make(2)).Play();
        _ = new ScriptedMatch(3, framesPerSecond: 30, minutes: 2);
        MatchStatics.Reset();
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference PlayBriefly()
    {
        var game = new HeadlessMatch(FixtureMaker.Make(2), minutes: 1);
        game.Play();
        return new WeakReference(game.Match);
    }
}
