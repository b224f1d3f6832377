namespace Zavo;

public static class ClubHelpers
{
    /// <summary>From which rating on a hexagon is shown.</summary>
    public static readonly IReadOnlyList<(int Rating, int Hexagon)> RatingHexMap =
        [(0, 1), (60, 1), (66, 2), (71, 3), (77, 4), (86, 5)];

    public static Picture? LoadRatingHexImage(int avgRating)
    {
        int hexagon = RatingHexMap.TakeWhile(entry => entry.Rating <= avgRating).LastOrDefault(RatingHexMap[0]).Hexagon;
        string path = $"RatingHex/ratingHex_{hexagon}";
        if (Resources.Has(path))
            return Resources.Load<Picture>(path);
        Debug.LogError($"Failed to load rating hex image at path: {path}.");
        return null;
    }

    /// <summary>An empty place counts as 0, and not as what its colour would take off.</summary>
    public static int GetAverageRating(IReadOnlyCollection<PlayerData> players) => players.Count == 0
        ? 0
        : (int)MathF.Ceiling(players.Sum(static player => Math.Max(0, player.AdjustedRating)) / (float)players.Count);

    /// <summary>What a card's colour takes off the footballer's rating.</summary>
    public static int GetDeductionDisplay(PlayerData player) =>
        player.CardType is >= 0 and < (int)CardConstants.PlayerCardType.Gold ? 5 * player.CardType - 20 : 0;
}
