/*
 * Builds the page of the advanced search: a name field with a quick search button, one row for
 * each of four criteria, and the reset and search buttons. The constructor keeps in fields the
 * controls whose state changes, and ShowCriteria in the other half of the class writes the current
 * criteria into them. Clicks lead to the search, reset and picker methods there.
 */
namespace Zavo;

public sealed partial class AdvancedSearchModal
{
    private readonly TextField nameField;
    /// <summary>
    /// ShowCriteria sets the text and the chosen mark of the first four, and shows or hides the
    /// last.
    /// </summary>
    private readonly Button positionButton, nationalityButton, ratingButton, firstXIButton, resetButton;

    /// <summary>
    /// The callbacks read the instance's fields when they run, so the quick search gets the squad
    /// that InitModal stored, not the empty list present while the page is built.
    /// </summary>
    private AdvancedSearchModal(out Widget page) => page = new Widget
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
                            new Row
                            {
                                Gap = 16, Margin = (0, 0, 0, 16),
                                Content =
                                [
                                    new TextField(placeholder: Writing.InCapitals(Translation.GetText("zavo-enter-player-name")))
                                    {
                                        // Each change refreshes the criteria, because the reset
                                        // button depends on whether there is any text. Submitting
                                        // runs the full search, which joins the name with the
                                        // other criteria, while the button beside the field looks
                                        // for the name alone in the whole squad.
                                        Name = "NameField", Grow = 1, MaxLength = 40, IsFirstFocus = true,
                                        Changed = _ => ShowCriteria(), Submitted = _ => PerformSearch(),
                                    }.As(out nameField),
                                    new Button(icon: Icons.Search, clicked: () => PerformQuickSearch(squadPlayers))
                                    {
                                        Name = "QuickSearchButton",
                                    }.Square(),
                                ],
                            },
                            Criterion(
                                Translation.GetText("position"), "PositionButton", ShowPositionSelectModal, out positionButton),
                            Criterion(
                                Translation.GetText("nationality"), "NationalityButton", ShowCountrySelectModal,
                                out nationalityButton),
                            Criterion(
                                Translation.GetText("Squad-Rating"), "RatingButton", ShowRatingSliderModal, out ratingButton),
                            Criterion(
                                Translation.GetText("squad-first-eleven"), "FirstXIButton", ToggleFirstXI, out firstXIButton),
                        ],
                    },
                    new Row
                    {
                        Name = "Buttons", Gap = 16, Margin = (0, 16, 0, 0),
                        Content =
                        [
                            new Button(Translation.GetText("zavo-reset"), clicked: ResetSearch) { Name = "ResetButton", Grow = 1 }
                                .As(out resetButton),
                            new QuonButton(Translation.GetText("search"), ButtonKind.Main, clicked: PerformSearch)
                            {
                                Name = "SearchButton", Grow = 1,
                            },
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new AdvancedSearchModal(out Widget page) { ModalID = UIConstants.Modal.AdvancedSearch }.On(page);

    /// <summary>
    /// The button starts with a blank label that ShowCriteria replaces. Its fixed width of 600
    /// keeps the buttons of the four rows in line, as the label takes up the rest.
    /// </summary>
    private static Row Criterion(string label, string name, Action change, out Button button) => new()
    {
        ContentAnchor = Anchor.MiddleLeft,
        Content =
        [
            new Text(label, Look.BodyStrong with { Colour = Look.Quiet, Capitals = true }) { Grow = 1 },
            new Button(" ", clicked: change) { Name = name, Width = 600 }.As(out button),
        ],
    };
}
