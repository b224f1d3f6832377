namespace ME;

/// <summary>Two men who went up for one ball; the first won it. A number of -1 stands for nobody.</summary>
public record AerialChallenge(int winner, TeamID winnerSide, int loser, TeamID loserSide, v3d position);
