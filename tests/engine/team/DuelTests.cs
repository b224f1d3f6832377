namespace Engine.Tests.TeamPlay;

public class DuelTests
{
    private readonly StandingMatch game = new();

    [Theory]
    [InlineData(false, false, 0.5f, 0.5f, 0.5f)]
    [InlineData(false, true, 0.5f, 0.5f, 0.6645f)] // a super tackle
    [InlineData(true, false, 0.99f, 0.3f, 0.75f)] // a keeper at the dribbler's feet
    public void The_better_man_is_the_likelier_winner(bool keeper, bool super, float dribbling, float defending, float chance)
    {
        cPlayer dribbler = game.Attackers.teamPos[9];
        cPlayer tackler = game.Defenders.teamPos[keeper ? 1 : 4];
        dribbler.attributes.dribbling.value = dribbling;
        tackler.attributes.tackling.value = tackler.attributes.oneOnOnes.value = defending;
        var duel = new ChallengeData { Player1 = dribbler, Player2 = tackler, IsDribble = true, IsSuperTackle = super };
        Assert.Equal(chance, ModularMatchSections.GetTackleSuccessChances(duel).Chance, 3);
    }

    [Theory]
    [InlineData(28, 2, 4)] // the nearest who stands on the right side
    [InlineData(26, 2, 5)] // the present one stays, when he is hardly farther
    [InlineData(28, 8, 6)] // from behind only when he is there already
    public void Who_closes_a_man_down_stands_between_him_and_the_goal(float presentX, float behindX, int chosen)
    {
        cPlayer target = game.Attackers.teamPos[9];
        StandingMatch.Place(target, 10, 0);
        StandingMatch.Place(game.Defenders.teamPos[4], 22, 0);
        StandingMatch.Place(game.Defenders.teamPos[5], presentX, 0);
        StandingMatch.Place(game.Defenders.teamPos[6], behindX, 0);
        Assert.Equal(game.Defenders.teamPos[chosen],
            PlayerRundownHelpers.ChoosePlayerToRunDownTarget(target, new v3d(14, 0, 0), game.Defenders.teamPos[5]));
    }

    [Theory]
    [InlineData(3, 8, true)] // a roller
    [InlineData(24, 50, true)] // from afar, however hard
    [InlineData(33, 12, false)] // too hard to hold
    [InlineData(15, 4, false)] // from too near
    public void A_keeper_holds_what_he_can(float speed, float distance, bool holds)
    {
        cPlayer keeper = game.Defenders.teamPos[1];
        StandingMatch.Place(keeper, 44, 0);
        game.Match.teamVal = game.Defenders.homeAway;
        game.Match.playerOnBall = keeper.playerNum;
        game.Match.engineStateVal = engineStates.KEEPER_MAKING_SAVE;
        game.Match.engineStateInfo = new ESI();
        game.Match.engineStateInfo.Set("shotPos", new v3d(43 - distance, 0, 0));
        game.PutBall(43, 0, new v3d(speed, 0, 0));

        cPlayResult save = ModularMatchSections.ProcessSave_Qev(keeper, false, 0)!;
        Assert.Equal(holds, save.engineStateVal == engineStates.KEEPER_KICK_PREPARE);
    }

    [Theory]
    [InlineData(Foot.LEFT, 0, 1)]
    [InlineData(Foot.RIGHT, 0, -1)]
    [InlineData(Foot.RIGHT, -1, 1)] // the man in the way stands to the right
    [InlineData(Foot.LEFT, 1, -1)]
    public void A_blocked_dribbler_turns_to_his_foot_or_away_from_his_man(Foot foot, float opponentOffset, int side)
    {
        cPlayer dribbler = game.Attackers.teamPos[9];
        dribbler.preferredFoot = foot;
        StandingMatch.Place(dribbler, 5, 0);
        StandingMatch.Place(game.Defenders.teamPos[4], 7, opponentOffset);
        float score = 0;
        v3d way = ModularMatchSections.findBestDribble_Qev(dribbler, ref score, false, 0);
        Assert.Equal((0, side), (MathF.Round(way.vx), MathF.Round(way.vy)));
        Assert.Equal(1 - 1 / 6f, score, 4);
    }

    [Fact]
    public void A_spent_boost_and_a_steered_defender_do_not_reach_the_next_match()
    {
        ModularMatchSections.CanUseDribbleBoost = false;
        Qev_SpecialAbilitiesData.InDribbleBoost = true;
        cPlayer.qevDefensive = game.Defenders.teamPos[4];
        var next = new StandingMatch(8);
        Assert.True(ModularMatchSections.CanUseDribbleBoost);
        Assert.False(Qev_SpecialAbilitiesData.InDribbleBoost);
        Assert.Null(cPlayer.qevDefensive);
    }
}
