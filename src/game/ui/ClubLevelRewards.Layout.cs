/*
 * Builds the card that shows what the next club level brings, and keeps hold of the parts that the
 * drawing code fills later. Create runs the constructor, which hands the finished card back
 * through its out parameter, and then puts the behaviour on that card. Titles and values start
 * empty, so the words come only with DrawRewards.
 */
namespace Zavo;

public sealed partial class ClubLevelRewards
{
    private readonly Text title;
    private readonly RewardTile exchange, training, stadium, cash;

    public ClubLevelRewards(out Widget panel) => panel = new Card
    {
        Name = "ClubLevelRewards",
        Content =
        [
            new Text("", Look.Section) { Name = "Title" }.As(out title),
            new Grid
            {
                Columns = 2, Gap = 16,
                Content =
                [
                    new RewardTile("ExchangeReward", Icons.Swap).As(out exchange),
                    new RewardTile("TrainingReward", Icons.Bolt).As(out training),
                    new RewardTile("StadiumReward", Icons.Home).As(out stadium),
                    new RewardTile("CashReward", Icons.Chart).As(out cash),
                ],
            },
        ],
    };

    /// <summary>The panel with its behaviour.</summary>
    public static Widget Create()
    {
        // The order matters: the card exists only once the constructor has run, and the behaviour
        // must sit on it because DrawRewards hides the whole panel through its own Object.
        var behaviour = new ClubLevelRewards(out Widget panel);
        panel.Add(behaviour);
        return panel;
    }

    /// <summary>One thing that the level brings, with a picture where there is one.</summary>
    private sealed class RewardTile : Row
    {
        public RewardTile(string name, Shape sign)
        {
            Name = name;
            Gap = 16;
            ContentAnchor = Anchor.MiddleAcross;
            // DrawRewards loads pictures for the exchange and stadium tiles alone; training and
            // cash have just their sign.
            AddChild(new Disc(sign, Look.Accent, 72)
            {
                Content = [new Image { WaitsForPicture = true, Name = "ImageCrest" }.As(out Image crest)],
            });
            AddChild(new Column
            {
                Gap = 2, Grow = 1,
                Content =
                [
                    new Widget { Name = "TitleBG", Content = [new Text("", Look.Small) { Name = "Title" }.As(out Text title)] },
                    new Text("", Look.BodyStrong) { Name = "Value" }.As(out Text value),
                ],
            });
            (ImageCrest, Title, Value) = (crest, title, value);
        }

        public Image ImageCrest { get; }
        public Text Title { get; }
        public Text Value { get; }
    }
}
