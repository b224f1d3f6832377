public sealed class PenaltyShootoutTests
{
    [Fact]
    public void Every_draw_has_kicks_for_its_score()
    {
        for (int draw = 0; draw < 100; draw++)
            Assert.NotNull(PenaltyShootout.getPenNumShots(PenaltyShootout.GetPenScore(draw), draw));
    }

    [Theory]
    [InlineData(3, 0, 3, 3, 1)]
    [InlineData(0, 3, 3, 3, 2)]
    [InlineData(4, 4, 6, 5, 0)]
    public void A_shootout_is_over_when_a_side_cant_be_caught(
        int first, int second, int firstTaken, int secondTaken, int expected) =>
        Assert.Equal(expected, PenaltyShootout.isShootoutWinner(first, second, firstTaken, secondTaken));

    [Fact]
    public void The_seed_decides_the_score_and_the_kicks_add_up_to_it()
    {
        HashSet<(int, int)> scores = [];
        for (int seed = 1; seed <= 100; seed++)
        {
            var shootout = new PenaltyShootout(seed);
            int Goals(int side) => shootout.penScoreMissPositions.Count(turn => turn[side] == PenaltyShootout.Scored);
            Assert.Equal((shootout.shootoutScore[0], shootout.shootoutScore[1]), (Goals(0), Goals(1)));
            Assert.Equal(shootout.penNumShots[1],
                shootout.penScoreMissPositions.Count(static turn => turn[1] != PenaltyShootout.NotTaken));
            scores.Add((Goals(0), Goals(1)));
        }
        Assert.Equal(8, scores.Count);
    }
}
