/*
 * Builds the widgets of the two-track season pass: a side bar that sells the premium pass, and a
 * level list that scrolls sideways. Create makes the behaviour and its page in one go and joins
 * them. The list starts with two empty Tracks, unlocked and locked; PlaceLevel fills them later,
 * and PlaceRankUp puts the rank-up button between them.
 */
using static Zavo.SeasonWidgets;

namespace Zavo;

public sealed partial class BattlePassModal
{
    /// <summary>
    /// The widgets of a level stand in just one of the two and move from locked to unlocked when
    /// the level is reached.
    /// </summary>
    private readonly Tracks unlocked = new("Unlocked"), locked = new("Locked");
    private readonly Widget rankUpParent;
    private readonly CostButton buyPremiumButton;
    private readonly Text seasonEndText;
    private readonly ScrollView scrollView;

    private BattlePassModal(out Widget page)
    {
        // Translation keys, each of which becomes a line of its own with a dash before it.
        string[] promises = ["more-rewards", "double-xp", "faster-pack-openings"];
        // It has no parent yet; PlaceRankUp gives it one, and moves it on with each new level.
        rankUpParent = new QuonButton(Translation.GetText("zavo-rank-up"), clicked: BuyLevelBoost) { Name = "RankUpButton" };
        page = new Widget { Content = [ModalFrame.Page(new Text("", QuietBody) { Name = "SeasonEnd" }.As(out seasonEndText))] };
        // Children[0] is the frame just made, the only content of the page. Anything put before it
        // would receive the row instead.
        page.Children[0].AddChild(new Row
        {
            Name = "Content", Grow = 1,
            Content =
            [
                new Floodlit(Look.Premium)
                {
                    Name = "SideBar", Width = 440, Horizon = 0.4f,
                    Content =
                    [
                        Drawn(SeasonPassRules.PremiumPicture, 340),
                        Centred("Title", Translation.GetText("zavo-season-pass-gold"), Look.Section),
                        new Text(string.Join('\n', promises.Select(static key => $"- {Translation.GetText(key)}")),
                            Look.SmallStrong with { Capitals = true })
                        {
                            Name = "Bullets", MaxLines = 6,
                        },
                        new Spacer(),
                        new CostButton(ButtonKind.Premium, UnlockPremium) { Name = "BuyPremium", Anchor = Anchor.TopEdge }
                            .As(out buyPremiumButton),
                    ],
                },
                new ScrollView { Grow = 1, IsLevel = true, Scrolled = new Row { Gap = 16, Content = [unlocked, locked] } }
                    .As(out scrollView),
            ],
        });
    }

    public static Widget Create() => new BattlePassModal(out Widget page) { ModalID = UIConstants.Modal.SeasonPass }.On(page);

    /// <summary>
    /// As wide as a reward, so that it stands in line with those above and below. The line reaches
    /// 8 out on both sides, which closes the gap of 16 to the next level. PlaceRankUp finds the
    /// circle by its name, so the name must stay.
    /// </summary>
    private static Widget LevelElement(int level) => new()
    {
        Name = $"Level{level}", Width = TrackReward.Side,
        Content =
        [
            new Panel(Look.Line) { Height = 6, Anchor = Anchor.MiddleAcross, Margin = (-8, 0) },
            new Panel(Look.Quiet)
            {
                Name = "Circle", Width = 64, Height = 64, Corner = 32, Anchor = Anchor.Centre,
                Content = [Centred("Text", $"{level}", Look.BodyStrong with { Colour = Look.OnAccent })],
            },
        ],
    };

    /// <summary>
    /// Three rows with the same gap, so that the free reward, the level and the paid reward of one
    /// level form a column.
    /// </summary>
    private sealed class Tracks : Column
    {
        public Tracks(string name)
        {
            (Name, Gather) = (name, 0.5f);
            // The order of adding is the order from top to bottom. The rows exist by now, since
            // property initialisers run before this body.
            AddChild(Free);
            AddChild(Level);
            AddChild(Paid);
        }

        public Row Free { get; } = new() { Name = "RewardRowFree", Gap = 16 };

        public Row Level { get; } = new() { Name = "RewardLevelRow", Gap = 16, Height = Look.ControlHeight };

        public Row Paid { get; } = new() { Name = "RewardRowPaid", Gap = 16 };
    }
}
