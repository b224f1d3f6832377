/*
 * Builds a page with a clock, a headline, a reason where there is one, and a button that quits.
 * Make asks Reason for the wording before it lays out the widgets, then adds the screen component,
 * which carries the screen ID, to the finished page. Reason looks at the server's maintenance
 * notice first and at the seasons after it. PreparingSeason puts the season's number into the
 * translated sentence.
 */
using System.Text.RegularExpressions;

namespace Zavo;

/// <summary>Shown in place of the game while the server is being looked after or a season changes.</summary>
public sealed partial class MaintenanceModeScreen : BaseScreenUI
{
    public static Widget Make()
    {
        // Read once while the page is built; a notice that changes later doesn't alter a page
        // already made.
        string reason = Reason();
        var page = new Widget
        {
            Back = Application.Quit,
            Content =
            [
                new Ground(),
                new Column
                {
                    Name = "Container", Gap = 24, Gather = 0.5f, ContentAnchor = Anchor.TopCentre,
                    Content =
                    [
                        new Icon(Icons.Clock, Look.Accent) { Width = 96, Height = 96 },
                        new Text(Translation.GetText("qev-server-maintenance"), Look.Title)
                        {
                            Name = "ContentText", Align = 0.5f, MaxLines = 2, MaxWidth = 1200,
                        },
                        new Text(reason, Look.Section with { Colour = Look.Quiet, Weight = FontWeight.Regular })
                        {
                            // With no reason the text is hidden, and the headline and button stand
                            // alone.
                            Name = "ReasonText", Align = 0.5f, MaxLines = 3, MaxWidth = 1000,
                        }.Hidden(reason.Length == 0),
                        new Button(Translation.GetText("quit-game"), clicked: Application.Quit)
                        {
                            Name = "CloseButton", Margin = (0, 24, 0, 0), Width = 320, IsFirstFocus = true,
                        },
                    ],
                },
            ],
        };
        page.Add(new MaintenanceModeScreen { ScreenID = UIConstants.Screen.MaintenanceMode, ShowTopBar = false });
        return page;
    }

    private static string Reason()
    {
        // An enabled notice counts only with a reason that isn't empty; without one the seasons
        // decide. The reason is a translation key, not the finished sentence.
        CustomerDataController store = CustomerDataController.Instance;
        if (store.maintenance is { Enabled: true, Reason.Length: > 0 } maintenance)
            return Translation.GetText(maintenance.Reason);
        // The major season is tested first, so it wins when both have finished. Its number is
        // added to a start year, while the minor one is shown as it is.
        SeasonDataContainer season = ZavoMetaData.MetaData.SeasonData;
        if (store.HasMajorSeasonFinishedNotEnded())
            return PreparingSeason(season.MajorSeasonNumber + ZavoConstants.MajorSeasonStartYear);
        return store.HasMinorSeasonFinishedNotEnded() ? PreparingSeason(season.MinorSeasonNumber) : "";
    }

    /// <summary>The text has an x of its own where the number goes.</summary>
    public static string PreparingSeason(int number) =>
        Placeholder().Replace(Translation.GetText("qev-season-preparing"), $"{number}");

    /// <summary>
    /// Matches a lower-case x only as a word by itself: with 5, "Season x is next" becomes "Season
    /// 5 is next", and the x in "next" stays.
    /// </summary>
    [GeneratedRegex(@"\bx\b")]
    private static partial Regex Placeholder();
}
