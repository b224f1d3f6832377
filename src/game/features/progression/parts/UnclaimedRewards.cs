/*
 * Builds a card from the JSON list of rewards, all of it in the constructor. Show turns each token
 * into a picture with words beside it, and Rest counts those that do not fit. A null list gives
 * the title above an empty row.
 */
using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>What the user had not claimed when the season ended, and has been given by the server all the same.</summary>
internal sealed class UnclaimedRewards : Card
{
    private const int MostShown = 8;
    private const float PictureSide = 72;

    public UnclaimedRewards(JArray? rewards)
    {
        (Name, Fill, Floats, Padding, Gap) = ("Unclaimed", Look.Raised.WithAlpha(0.85f), false, (32, 20), 12);
        Content =
        [
            Centred("Title", Translation.GetText("season-unclaimed"), Look.Small with { Size = 24 }),
            new Row
            {
                Name = "Rewards", Gap = 40, Anchor = Anchor.TopCentre, ContentAnchor = Anchor.MiddleLeft,
                Content = [.. (rewards ?? []).Take(MostShown).Select(Show), rewards?.Count > MostShown ? Rest(rewards) : null],
            },
        ];
    }

    private static Row Show(JToken given)
    {
        // The token is read twice: as the reward, and for the "number" beside it. Without a number
        // it counts as 1, so a pack says "x1".
        RewardItem reward = given.Read<RewardItem>();
        var picture = new RewardPicture(PictureSide);
        picture.Show(reward);
        return new Row
        {
            Name = "Reward", Gap = 12, ContentAnchor = Anchor.MiddleLeft,
            Content = [picture, new Text(WordsFor(reward, (int?)given["number"] ?? 1), Look.BodyStrong) { Name = "Words" }],
        };
    }

    /// <summary>
    /// Used only above MostShown, so the number is at least 1: 11 rewards give "+3".
    /// </summary>
    private static Text Rest(JArray rewards) => new($"+{rewards.Count - MostShown}", Look.BodyStrong) { Name = "Rest" };

    /// <summary>
    /// Packs and players are matched before the amount is looked at. A player missing from the
    /// static data, or a reward without an amount, falls back to the reward's own name.
    /// </summary>
    private static string WordsFor(RewardItem reward, int number) => reward switch
    {
        PackReward => $"x{number}",
        PlayerReward player => StaticData.PlayerDataDict.GetValueOrDefault(player.PlayerID)?.ShortName ?? reward.GetName(),
        _ => AmountOf(reward) is { Length: > 0 } amount ? amount : reward.GetName(),
    };
}
