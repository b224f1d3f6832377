/*
 * Builds a scrolling list with a panel for each club level and moves it to the club's own level.
 * Create runs the private constructor, which lays out the page and keeps its scroll view and list.
 * OnStart then adds the rows and starts the routine that scrolls. Each row holds four
 * ClubLevelReward widgets, which write their own texts for the level and may hide themselves.
 */
namespace Zavo;

/// <summary>All club levels, the highest first, with what each one brings.</summary>
public sealed class ClubLevelInfoModal : BaseModalUI
{
    private const float ScrollSeconds = 0.2f;

    private readonly ScrollView scroll;
    private readonly Column list;

    /// <summary>
    /// The page is handed out because Create needs it for On. The layout has to be built in the
    /// constructor, since As sets the two readonly fields in the midst of it.
    /// </summary>
    private ClubLevelInfoModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1920 - 2 * Look.PageMargin, 1_000)
            {
                Content =
                [
                    new ScrollView
                    {
                        Name = "Content", Grow = 1, Scrolled = new Column { Name = "List", Gap = 12, Padding = (0, 0, 20, 0) }
                            .As(out list),
                    }.As(out scroll),
                ],
            },
        ],
    };

    public static Widget Create() =>
        new ClubLevelInfoModal(out Widget page) { ModalID = UIConstants.Modal.ClubLevelInfo }.On(page);

    protected override void OnStart()
    {
        SetModalTitle(Translation.GetText("zavo-club-info"));
        // Level 1 has no row. Rewards are looked up or compared by the level below, so level 2 is
        // the lowest with something to show.
        for (int level = ZavoConstants.MaxClubLevel; level >= 2; level--)
            AddRow(level);
        StartRoutine(ScrollToLevel(ZavoController.Zavoaccount.ClubLevel));
    }

    private void AddRow(int level)
    {
        bool isCurrent = level == ZavoController.Zavoaccount.ClubLevel;
        // The name carries the level less one: level 5 is "ClubLevel4". ScrollToLevel finds the
        // row by the same rule, so both must change together. The club's own level is marked by
        // the coloured edge and the badge.
        list.AddChild(new Panel(Look.Raised.WithAlpha(0.55f))
        {
            Name = $"ClubLevel{level - 1}", Padding = 24, Corner = Look.SmallCorner,
            Edge = isCurrent ? Look.Accent : Colour.Clear,
            Content =
            [
                new Column
                {
                    Gap = 12,
                    Content =
                    [
                        new Row
                        {
                            Content =
                            [
                                new Text(Translation.WithNumber("zavo-club-level-number", level),
                                    Look.Section with { Capitals = true })
                                {
                                    Name = "Title",
                                },
                                isCurrent ? CurrentLevel() : null,
                            ],
                        },
                        new Row
                        {
                            Name = "Rewards", Gap = 16,
                            Content =
                            [
                                ClubLevelReward.Stadium().As(out ClubLevelReward stadium),
                                ClubLevelReward.Training().As(out ClubLevelReward training),
                                ClubLevelReward.Exchange().As(out ClubLevelReward exchange),
                                ClubLevelReward.Cash().As(out ClubLevelReward cash),
                            ],
                        },
                    ],
                },
            ],
        });
        (stadium.Width, training.Width, exchange.Width, cash.Width) = (420, 420, 360, 396);
        // The four widgets come out of the layout above through As, so they can be filled only
        // after it is built. The stadium is given no words here and shows its title alone.
        stadium.DrawStadiumReward(level);
        training.DrawTrainingRewards(level);
        exchange.DrawExchangeLevelRewards(level);
        cash.SetMatchCashMultiplier(level);
    }

    private static Badge CurrentLevel()
    {
        var badge = new Badge(Translation.GetText("zavo-current-level")) { Name = "CurrentLevel" };
        // The with expression makes a changed copy, so a style shared with other badges keeps its
        // own capitals setting.
        badge.Label.Style = badge.Label.Style with { Capitals = true };
        return badge;
    }

    /// <summary>The rows have their places only after a frame.</summary>
    private IEnumerable<Wait> ScrollToLevel(int level)
    {
        yield return Wait.NextFrame;
        // A club at level 1 looks for "ClubLevel0", finds no row, and the list stays where it is.
        if (list.Find<Widget>($"ClubLevel{level - 1}") is { } row)
            scroll.ScrollTo(row, ScrollSeconds);
    }
}
