namespace ME.Data;

public enum MatchdayKitStyle
{
    noStripes = 0, verticalStripes = 1, alternateSleeves = 2, centreStripe = 3, horizontalStripes = 4,
    checkeredDiamonds = 5, alternativeSleeves = 6, armStripes = 7, verticalLines = 8, centreStripeHorizontal = 9,
    chequeredDiamonds = 10, diagonalStripe = 11, halfHalf = 12, topStripe = 13, differentColouredSleeves = 14,
    Block = 15, Stripes = 16, Sleeves = 17, HalfHalf = 18, Hoops = 19,
}
