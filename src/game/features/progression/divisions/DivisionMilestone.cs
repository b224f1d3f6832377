/*
 * Draws a milestone card with a title, the points needed and up to three reward boxes. Show ranks
 * the rewards and fills the boxes in that order; a pack with a featured player gets a portrait
 * before its own picture. ShowPlayer may draw that portrait only later, when the server has sent
 * the player's data. The title is set from outside.
 */
using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>One threshold of a division with the rewards for reaching it.</summary>
internal sealed class DivisionMilestone : Card
{
    private const int Boxes = 3;
    private const float PictureSide = 120;

    private readonly Row boxes;

    public DivisionMilestone(string name, Colour colour)
    {
        (Name, Grow, Floats, Fill) = (name, 1, false, Fill.Down(Colour.Lerp(Look.Raised, colour, 0.18f), Look.Surface));
        AddChild(new Row
        {
            Content =
            [
                Title = new Text("", Look.BodyStrong) { Name = "Title", Grow = 1 },
                Requirement = new Text("", Look.BodyStrong with { Colour = colour }) { Name = "Requirement" },
            ],
        });
        AddChild(new Row { Name = "Rewards", Gather = 0.5f, Height = PictureSide + 40 }.As(out boxes));
    }

    public Text Title { get; }

    public Text Requirement { get; }

    public void Show(int points, List<RewardItem>? rewards)
    {
        Requirement.Value = $"{points} {Translation.GetText("pts")}";
        // Empties the row so that Show can run again; the child count then tells how many boxes
        // are taken.
        boxes.Replace();
        // Packs come first, then premium and free currency, then the rest. OrderBy is stable, so
        // equal ranks keep the reversed order: packs A and B appear as B, A.
        foreach (RewardItem reward in Enumerable.Reverse(rewards ?? []).OrderBy(RankOf))
        {
            // A pack can take two boxes, so the limit is tested before each. If two are taken, the
            // portrait gets the third and the pack's own picture is left out.
            if (boxes.Children.Count < Boxes && FeaturedPlayer(reward) is { } playerID)
                ShowPlayer(AddBox(Square("Backing", PictureSide), reward), playerID);
            if (boxes.Children.Count < Boxes)
                AddBox(new RewardPicture(PictureSide), reward).Show(reward);
        }
    }

    private static int RankOf(RewardItem reward) =>
        reward switch { PackReward => 0, PremiumCurrencyReward => 1, FreeCurrencyReward => 2, _ => 3 };

    private static int? FeaturedPlayer(RewardItem reward)
    {
        if (reward is not PackReward pack)
            return null;

        string division = $"{ZavoController.Zavoaccount.Division.DivisionID}";
        // An unknown pack, missing contents or no entry with a player ID other than -1 gives null,
        // and the pack shows only its own picture.
        return StaticData.GetPackDataByTypeAndID(pack.PackID ?? "", pack.packRewardType ?? "", division)
            ?.MetaData?.Contents.FirstOrDefault()?.Find(static entry => entry.PlayerID != -1)?.PlayerID;
    }

    private static void ShowPlayer(Image backing, int playerID)
    {
        if (StaticData.PlayerDataDict.ContainsKey(playerID))
            Draw();
        else
            ZavoController.Instance.ServerCallController.RequestServerCall(new GetSpecificPlayerData([playerID], _ => Draw()));

        void Draw()
        {
            // After a request the box may already have been replaced, or the player may still be
            // missing, so both are tested at the time of drawing.
            if (!backing.IsAlive || !StaticData.PlayerDataDict.TryGetValue(playerID, out PlayerData? player))
                return;

            UIController.Instance.LoadPlayerCardBackingImage(backing, (CardConstants.PlayerCardType)player.CardType);
            Image photo = backing.AddChild(Square("PlayerImage", PictureSide * 0.66f));
            PlayerPortrait.Load(player, photo);
        }
    }

    private T AddBox<T>(T picture, RewardItem reward) where T : Widget
    {
        boxes.AddChild(new Column
        {
            Name = $"RewardBox{boxes.Children.Count}", Gap = 4,
            Content = [picture, Centred("Amount", AmountOf(reward), Look.SmallStrong)],
        });
        // Handed back so that the caller can fill the picture once it sits in its box.
        return picture;
    }
}
