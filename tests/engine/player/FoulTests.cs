/*
 * Checks what checkFoul makes of a tackle and what the referee signals after an offside, with the
 * players stood on a PitchBench. The constructor sets the static cReferee.ForceFouls and Dispose
 * clears it, so the flag holds during each test here and does not stay set for tests that run
 * later. Judge stands both players at the given spot and then asks the tackled one for the result.
 */
namespace Engine.Tests;

public sealed class FoulTests : IDisposable
{
    private readonly PitchBench bench = new();

    public FoulTests()
    {
        bench.PutBall(0);
        cReferee.ForceFouls = true;
    }

    public void Dispose() => cReferee.ForceFouls = false;

    /// <summary>
    /// HomePlayer(9) is fouled and attacks the goal at 45, so a foul at 35 lies in the defenders'
    /// area and one at 20 in front of it.
    /// </summary>
    [Theory]
    [InlineData(35, engineStates.PENALTY_PREPARE)]
    [InlineData(20, engineStates.FREE_KICK_PREPARE)]
    [InlineData(-35, engineStates.FREE_KICK_PREPARE)] // the fouled side's own area
    public void The_place_of_a_foul_makes_the_restart(float x, int restart)
    {
        cPlayResult result = Judge(x, apart: 1)!;
        ESI info = result.engineStateInfo!;
        // When the foul also injures, the outer info has type "inj" and carries the foul's own
        // info under "foulEsi".
        ESI foul = info.GetText("type") == "inj" ? info.Get<ESI>("foulEsi")! : info;

        Assert.Equal(restart, foul.GetInt("kickState"));
        Assert.Equal((int)TeamID.AWAY, foul.GetInt("team"));
        Assert.Equal((actions.FOUL, TeamID.HOME), (result.action, result.teamInPlay));
        Assert.Equal(indyTypes.FALLING, bench.AwayPlayer(4).getIndyType(2.4f));
    }

    [Fact]
    public void Players_out_of_reach_foul_nobody() => Assert.Null(Judge(0, apart: 2.5f));

    [Fact]
    public void A_keeper_is_never_injured_by_a_foul()
    {
        var contact = new cInjuryProps { teamPos = 1, playerHeight = 1.9f, height = 0.1f, danger = 100 };
        Assert.DoesNotContain(Enumerable.Range(0, 200),
            _ => bench.HomePlayer(1).checkForInjury(contact, bench.HomePlayer(1), bench.AwayPlayer(4)).GetBool("isInjured"));
    }

    [Fact]
    public void After_an_offside_the_referee_points_to_the_free_kick()
    {
        List<RefSignalMEEvent> signals = [];
        // The cast throws on an event of another kind, so orchestrate may raise nothing but
        // referee signals here.
        MEEventManager.OnMEEventGenerated += told => signals.Add((RefSignalMEEvent)told);
        bench.Match.time = 100;
        bench.Match.engineStateInfo = new ESI();
        bench.Match.engineStateInfo.Set("type", "offside");

        cPlayResult result = bench.HomePlayer(9).orchestrate()!;

        Assert.Equal((engineStates.FREE_KICK_PREPARE, TeamID.AWAY), (result.engineStateVal, result.teamInPlay));
        Assert.Equal([(MERefSignal.Offside, 100), (MERefSignal.FreeKick, 104)],
            signals.Where(signal => signal.Subject == bench.Match.referee.m_Pointer)
                .Select(signal => (signal.eventToSignal, signal.StartTime)));
    }

    private cPlayResult? Judge(float x, float apart)
    {
        cPlayer fouled = bench.Stand(bench.HomePlayer(9), x);
        cPlayer tackler = bench.Stand(bench.AwayPlayer(4), x, apart);
        return fouled.checkFoul(new cFoul { tackledPlayer = fouled, tackler = tackler, type = tackleTypes.CHOP });
    }
}
