using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>One tier of the reward at a major season's end.</summary>
internal sealed class RewardTierRow : Card
{
    private readonly Image pack, currentMark;
    private readonly TierCards cards;

    public RewardTierRow(EndOfSeasonRewardPacks tier)
    {
        (Name, Floats, Padding) = (tier.PackName ?? "", false, (24, 10));
        AddChild(new Row
        {
            ContentAnchor = Anchor.MiddleLeft, Gap = 20,
            Content =
            [
                Square("Pack", 132).As(out pack),
                new Column
                {
                    Width = 190, Gap = 0,
                    Content =
                    [
                        new Text(TitleOf(tier), Look.Section) { Name = "Title" },
                        new Text(Translation.GetText("zavo-club-value"), Look.Small),
                        new Text($"{tier.ClubValue}", Look.BodyStrong with { Figures = true })
                        {
                            Name = "ClubValue",
                        },
                    ],
                },
                new Column
                {
                    Grow = 1, Gap = 8,
                    Content =
                    [
                        // Beside the cards the button would leave the highest tier too little room for them.
                        new Row
                        {
                            ContentAnchor = Anchor.MiddleLeft,
                            Content =
                            [
                                new Text(Translation.GetText("zavo-contains"), Look.Small with { Capitals = true }) { Grow = 1 },
                                RankUpButton = new QuonButton(Translation.GetText("zavo-rank-up"), ButtonKind.Premium)
                                {
                                    Name = "RankUpButton", Padding = (20, 4), Height = 54,
                                }.Hidden(),
                            ],
                        },
                        new TierCards().As(out cards),
                    ],
                },
                OwnBadge(88).Named("CurrentLevel").As(out currentMark),
            ],
        });
        IsCurrent = false;
    }

    public Button RankUpButton { get; }

    public bool IsCurrent
    {
        set
        {
            currentMark.Opacity = value ? 1 : 0;
            currentMark.IgnoresLayout = !value;
            Edge = value ? Look.Accent : Look.Line;
            Fill = value ? Colour.Lerp(Look.Raised, Look.Accent, 0.12f) : Colour.Lerp(Look.Surface, Look.Raised, 0.55f);
        }
    }

    public static string TitleOf(EndOfSeasonRewardPacks tier) => Translation.GetText($"zavo-{tier.PackName?.ToLowerInvariant()}");

    public static Task LoadPack(string? packType, Image image) => Enum.TryParse(packType, out CardConstants.PackType type)
        ? AddressablesController.Instance.GetPackTypeSprite(type, image)
        : Task.CompletedTask;

    public async Task ShowContents(int index, string? packType)
    {
        await LoadPack(packType, pack);
        if (IsAlive)
            cards.Show(index);
    }
}
