/*
 * Checks how a player's skills and random noise shape the weights behind his decisions. The
 * weights are static members of cMatchSetup, so a test resets a weight or runs ModDecisionWeights
 * before it reads one. Personal and SetSkills isolate the part that comes from skill; the noise
 * test works with the seeds of the shared generators.
 */
namespace Engine.Tests.Foundation;

public sealed class DecisionWeightTests
{
    private readonly cPlayer player = new HeadlessMatch(FixtureMaker.Make(1)).Match.HomeTeam.playerCache[9];

    [Theory]
    [InlineData(0, 90, 0.8f, 0.8f, 1.1f)]
    [InlineData(1, 90, 1.2f, 1.1f, 0.8f)]
    public void Skill_decides_what_a_player_tries(float skill, int rating, float dribble, float longBall, float clear)
    {
        SetSkills(skill, rating);
        Assert.Equal(dribble, Personal(cMatchSetup.MODDED_DRIBBLE_WEIGHT), 5);
        Assert.Equal(longBall, Personal(cMatchSetup.MODDED_LONGBALL_WEIGHT), 5);
        Assert.Equal(clear, Personal(cMatchSetup.MODDED_CLEAR_WEIGHT), 5);
        Assert.Equal(1, Personal(cMatchSetup.MODDED_HOLD_WEIGHT));
    }

    [Fact]
    public void A_weak_player_hits_long_balls_all_the_same()
    {
        // At a rating of 90 the same lack of skill gives 0.8 for long balls, so the low rating is
        // what lifts the weight above 1.
        SetSkills(0, 40);
        Assert.Equal(1.0923f, Personal(cMatchSetup.MODDED_LONGBALL_WEIGHT), 3);
    }

    [Fact]
    public void The_same_noise_gives_the_same_weights()
    {
        int noise = DeterministicRandoms.Noise.seed;
        int chance = DeterministicRandoms.Match.seed;
        cMatchSetup.ModDecisionWeights(player);
        float first = cMatchSetup.MODDED_PASS_WEIGHT.value;
        cMatchSetup.ModDecisionWeights(player);
        Assert.NotEqual(first, cMatchSetup.MODDED_PASS_WEIGHT.value);

        // Putting the seed back repeats the draws and so the weights. The match's own seed must
        // not move, or noise would change the course of play.
        DeterministicRandoms.Noise.seed = noise;
        cMatchSetup.ModDecisionWeights(player);
        Assert.Equal(first, cMatchSetup.MODDED_PASS_WEIGHT.value);
        Assert.Equal(chance, DeterministicRandoms.Match.seed);
    }

    private float Personal(DecisionWeight weight)
    {
        // Starting from 1 makes the result the bare factor for the player.
        weight.Reset(1);
        cMatchSetup.PersonaliseDecisionWeights(player);
        return weight.value;
    }

    private void SetSkills(float skill, int rating)
    {
        PlayerData a = player.attributes;
        // All nine skills get the same value, so the expected weights do not depend on how they
        // are mixed.
        foreach (PlayerData.Attribute attribute in (PlayerData.Attribute[])
            [a.dribbling, a.pace, a.stamina, a.flair, a.passing, a.longPassing, a.crossing, a.composure, a.creativity])
            attribute.value = skill;
        player.playerSetup.rating = rating;
    }
}
