using static Zavo.CardConstants;

namespace Zavo;

public sealed partial class PlayerExchangeAutoPickCriteriaModal
{
    private readonly Dictionary<PlayerCardType, Button> tabs = [];
    private readonly Widget cardQualitySearch;
    private readonly Button nationalityButton, ratingButton, positionButton, searchButton, resetButton;

    private PlayerExchangeAutoPickCriteriaModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_080)
            {
                Content =
                [
                    new Column
                    {
                        Name = "Content", Gap = 16,
                        Content =
                        [
                            Option("CardQualitySearch", "zavo-card-rarity", new Row
                            {
                                Name = "CardTypeFilters", Gap = 12,
                                Content = [.. Enum.GetValues<PlayerCardType>()
                                    .Where(static type => type <= PlayerCardType.Gold).Select(Tab)],
                            }).As(out cardQualitySearch),
                            Option("NationalitySearch", "nationality", nationalityButton =
                                Picker(() => new FilterSelectModalOpts(UIConstants.Modal.CountrySelect, countryID))),
                            Option("RatingSearch", "Squad-Rating", ratingButton =
                                Picker(() => new RatingSliderModalOpts(lowerPlayerRating, upperPlayerRating))),
                            Option("PositionSearch", "position",
                                positionButton = Picker(() => new SearchPlayerPosModalOpts(positionIds))),
                        ],
                    },
                    new Row
                    {
                        Name = "Buttons", Gap = 16, Margin = (0, 16, 0, 0), Height = Look.ControlHeight,
                        Content =
                        [
                            new Button(Translation.GetText("zavo-reset"), clicked: ResetCriteria) { Name = "Cancel", Grow = 1 }
                                .As(out resetButton),
                            new QuonButton(Translation.GetText("search"), ButtonKind.Main, clicked: AutoPick)
                            {
                                Name = "Primary", Grow = 1
                            }
                                .As(out searchButton),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new PlayerExchangeAutoPickCriteriaModal(out Widget page)
    {
        ModalID = UIConstants.Modal.PlayerExchangeAutoPickCriteria,
    }.On(page);

    private static Row Option(string name, string captionKey, Widget choice)
    {
        choice.Width = 640;
        return new Row
        {
            Name = name, ContentAnchor = Anchor.MiddleLeft,
            Content =
                [new Text(Translation.GetText(captionKey), Look.BodyStrong with { Colour = Look.Quiet }) { Grow = 1 }, choice],
        };
    }

    private static Button Picker(Func<BaseModalEvent> request) =>
        new(" ", clicked: () => Events.Emit(request())) { Name = "Button" };

    private Button Tab(PlayerCardType type)
    {
        var icon = new Image { Name = "Icon", WaitsForPicture = true, Width = 34, Height = 48, Anchor = Anchor.Centre };
        icon.Opened = () => UIController.Instance.LoadPlayerCardBackingImage(icon, type);
        return tabs[type] = new Button(clicked: () => ToggleCardType(type))
        {
            Name = $"{type}", Grow = 1, Padding = 0, Content = [icon]
        };
    }
}
