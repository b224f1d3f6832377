using static ME.MatchRollback;

namespace Engine.Tests.Core;

public class RollbackRequestTests
{
    private readonly MatchRollbacks requests = new cMatch().Rollbacks;

    [Fact]
    public void A_dribble_does_not_undo_a_pass_that_is_still_to_be_played()
    {
        var pass = requests.AddRollback(5f, Reason.INPUT, TeamID.HOME);
        Assert.Null(requests.AddRollback(4f, Reason.DRIBBLE_INPUT, TeamID.HOME));
        Assert.Same(pass, requests.GetRollback(0f));
    }

    [Fact]
    public void A_dribble_after_a_pass_that_was_played_is_taken()
    {
        requests.AddRollback(5f, Reason.INPUT, TeamID.HOME)!.SetRolledBack();
        Assert.NotNull(requests.AddRollback(5f, Reason.DRIBBLE_INPUT, TeamID.HOME));
    }

    [Fact]
    public void An_earlier_pass_replaces_a_dribble()
    {
        requests.AddRollback(5f, Reason.DRIBBLE_INPUT, TeamID.HOME);
        var pass = requests.AddRollback(4f, Reason.INPUT, TeamID.HOME);
        Assert.Same(pass, requests.GetNextRollback());
        pass!.SetRolledBack();
        Assert.Null(requests.GetRollback(0f));
    }

    [Fact]
    public void A_restart_prepared_again_moves_its_moment()
    {
        requests.AddFixedRollback(3f, FixedRollbackType.Corner);
        Assert.Equal(13f, requests.GetFixedInputMaxTime(FixedRollbackType.Corner));
        requests.AddFixedRollback(6f, FixedRollbackType.Corner);
        requests.AddMaxInputTimeToFixedRollback(FixedRollbackType.Corner, 6f);
        Assert.Equal((6f, 6f),
            (requests.GetFixedInputTime(FixedRollbackType.Corner), requests.GetFixedInputMaxTime(FixedRollbackType.Corner)));
    }
}
