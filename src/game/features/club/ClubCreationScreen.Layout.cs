namespace Zavo;

public sealed partial class ClubCreationScreen
{
    /// <summary>Why a name is refused is said above the title, not over it.</summary>
    private const float RoomForMessages = 200;

    private readonly Button[] bundleButtons = new Button[bundles.Length];
    private TextField nameField = null!;

    public static Widget Make()
    {
        var screen = new ClubCreationScreen
        {
            ScreenID = UIConstants.Screen.ClubCreation, ShowTopBar = false, HasTooltip = false
        };
        var page = new Widget
        {
            Back = Application.Quit,
            Content =
            [
                new Column
                {
                    Name = "Container", Gap = 40, Gather = 0.5f, ContentAnchor = Anchor.TopCentre,
                    Padding = (Look.PageMargin, RoomForMessages, Look.PageMargin, 40),
                    Content =
                    [
                        new Text(Translation.GetText("zavo-club-creation"), Look.Title) { Name = "ScreenTitle" },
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
                                    Submitted = _ => screen.CheckForValidation(),
                                }.As(out screen.nameField),
                            ],
                        },
                        new Row
                        {
                            Name = "BundleSelector", Gap = Look.Gap, Height = 380,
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
        };
        page.Add(screen);
        return page;
    }

    private Widget BundleButton(StarterBundle bundle, int position)
    {
        bundleButtons[position] = new Button(clicked: () => HighlightSelected(position))
        {
            Name = $"Bundle{bundle.ID}", Width = 300, Padding = 24,
            Content =
            [
                new Image { Name = "Image", Anchor = Anchor.Centre, Height = 280, Margin = (0, 0, 0, 20) }.As(out Image kit),
                new Image { Name = "Badge", Anchor = Anchor.BottomRight, Height = 110 }.As(out Image badge),
            ],
        };
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.Kit, bundle.KitID, kit);
        _ = AddressablesController.Instance.LoadAddressableByType(AddressableData.AddressableSpriteType.Badge,
            bundle.BadgeID, badge);
        return bundleButtons[position];
    }
}
