namespace ME;

/// <param name="scoreArray">Pairs of a distance and what it is worth.</param>
/// <param name="scoreValue">What the pairs gave.</param>
/// <param name="normalisedX">The distances are shares of half the pitch.</param>
public sealed record cScoreArrayData(string arrayDescription, float[] scoreArray, float scoreValue, bool normalisedX = false);
