/*
 * Builds the page on which a new club gets its name and starter bundle, and keeps the widgets that
 * the other half of the class reads and changes. Make creates the screen first, so that the tree
 * can use its methods as handlers and fill its fields. Typing then goes to ShowName, a press on a
 * bundle to HighlightSelected, and both submitting the field and the create button to
 * CheckForValidation.
 */
namespace Zavo;

public sealed partial class ClubCreationScreen
{
    /// <summary>Why a name is refused is said above the title, not over it.</summary>
    private const float RoomForMessages = 200;

    /// <summary>
    /// Runs parallel to bundles, as do the two arrays below: index i means the same bundle in all
    /// of them. BundleButton fills the slots, so HighlightSelected and ShowName need the finished
    /// tree.
    /// </summary>
    private readonly Button[] bundleButtons = new Button[bundles.Length];
    private readonly Widget[] selectionMarks = new Widget[bundles.Length];
    private readonly Text[] nameplates = new Text[bundles.Length];
    /// <summary>
    /// Null until Make reaches the text field in the tree and gives it out here.
    /// </summary>
    private TextField nameField = null!;

    public static Widget Make()
    {
        var screen = new ClubCreationScreen
        {
            ScreenID = UIConstants.Screen.ClubCreation, VisitEvent = "visitScreenClubCreation", ShowTopBar = false,
            HasTooltip = false,
        };
        // The spread in the bundle row runs its Select at once, so all the buttons and marks exist
        // before On receives the page.
        return screen.On(new Widget
        {
            Back = QuitQuestion.Ask,
            Content =
            [
                new StadiumEvening(),
                new Panel(Look.GroundTop.WithAlpha(0.72f)) { Corner = 0 },
                new Column
                {
                    Name = "Container", Gap = 40, Gather = 0.5f, ContentAnchor = Anchor.TopCentre,
                    Padding = (Look.PageMargin, RoomForMessages, Look.PageMargin, 40),
                    Content =
                    [
                        new Text(Translation.GetText("zavo-club-creation"), Look.PageTitle) { Name = "ScreenTitle" },
                        new Column
                        {
                            Name = "NameInput", Gap = 12, Width = 760,
                            Content =
                            [
                                new Text(Translation.GetText("zavo-club-name"), Look.Small) { Name = "Title" },
                                new TextField("", Translation.GetText("zavo-entertext"))
                                {
                                    Name = "InputField", MaxLength = Validator.maximumCharacterLength,
                                    Height = 88, IsFirstFocus = true,
                                    Changed = screen.ShowName, Submitted = _ => screen.CheckForValidation(),
                                }.As(out screen.nameField),
                            ],
                        },
                        new Row
                        {
                            Name = "BundleSelector", Gap = Look.Gap, Height = 400,
                            Content = [.. bundles.Select(screen.BundleButton)],
                        },
                        new Button(Translation.GetText("zavo-create"), ButtonKind.Main,
                            clicked: () => screen.CheckForValidation())
                        {
                            Name = "CreateButton", Width = 760, Height = 96,
                        },
                    ],
                },
            ],
        });
    }

    /// <summary>
    /// Select passes the index as position, which is the place in bundles and not the ID: the
    /// bundle with ID 4 has position 0. The click handler keeps that position.
    /// </summary>
    private Widget BundleButton(StarterBundle bundle, int position)
    {
        bundleButtons[position] = new Button(clicked: () => HighlightSelected(position))
        {
            Name = $"Bundle{bundle.ID}", Width = 300, Padding = 24,
            Content =
            [
                new Image { Name = "Image", WaitsForPicture = true }.As(out Image picture),
                new Text("", Look.SmallStrong)
                {
                    Name = "Nameplate", Height = 52, Anchor = Anchor.BottomEdge, Margin = (14, 0, 14, 16)
                }
                    .As(out nameplates[position]),
                new Icon(Icons.Check, Look.Accent) { Name = "Selected", Anchor = Anchor.TopRight, Margin = -8 }
                    .As(out selectionMarks[position]),
            ],
        };
        // The picture variable is assigned while the button is being built, so the load can only
        // be started after that.
        LoadCosmetic(bundle.ID, picture);
        return bundleButtons[position];
    }

    /// <summary>
    /// The sprite is looked up by the bundle's ID, not by its position. The result is discarded, as
    /// the loader is given the Image to fill.
    /// </summary>
    private static void LoadCosmetic(int bundleID, Image picture) =>
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.StarterBundles, bundleID, picture);
}
