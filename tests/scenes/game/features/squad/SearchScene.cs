/*
 * Drives the squad's advanced search through its criteria, first by position and rating, then by
 * name and colour. The steps share one open squad: filters chosen in one step stay until a reset
 * button is pressed in a later one, and the results are read through Shown. The field sought
 * carries a player from the step that picks him to the steps that look for him, where SearchFor
 * types his name.
 */
using System.Numerics;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>The squad is searched by position, rating, nationality and name.</summary>
public sealed class SearchScene : ClubScene
{
    /// <summary>
    /// Set by the step that looks for a known name and again by the one after it. SearchFor types
    /// whatever it holds, so it must not be called earlier.
    /// </summary>
    private Player sought = null!;

    public SearchScene()
    {
        Step("search the squad for nothing", driver =>
        {
            Press(driver, "Tactics", "ViewSquadButton", "AdvancedSearchButton", "SearchButton");
            driver.Expect(driver.Sees(Translation.GetText("zavo-no-search-criteria")), "it asks what to look for");
        });
        Step("choose all positions", driver =>
        {
            driver.Wait(2);
            Press(driver, "PositionButton", "SelectAllButton");
        });
        // The first press chose all positions; the second clears them, so that just the two named
        // here remain.
        Step("choose only keepers and strikers", driver => Press(driver, "SelectAllButton", "zavo-pos-gk", "zavo-pos-fc"));
        Step("pull the highest rating below the lowest", driver =>
        {
            Press(driver, "ConfirmButton", "RatingButton", "FirstSlider");
            driver.Expect(((Text)In(driver, "TopPanel", "Text")).Value == Translation.GetText("Squad-Rating"), "it has its name");
            // Pulling the upper handle far to the left takes it past the lower one. The lower must
            // follow, and both texts then show the same number.
            driver.Drag("SecondSlider", new Vector2(-200, 0));
            driver.Expect(driver.Read("FirstSliderText") == driver.Read("SecondSliderText"), "the lowest goes with it");
        });
        Step("leave the rating as it was and look at the countries", driver =>
        {
            // Going back instead of confirming drops the rating just set, which would otherwise
            // narrow the search below.
            GoBack(driver);
            Press(driver, "NationalityButton");
        });
        // Confirming with no country chosen must not filter anybody out.
        Step("choose none, but only the eleven", driver => Press(driver, "ConfirmButton", "FirstXIButton"));
        Step("search", driver =>
        {
            Press(driver, "SearchButton");
            // Worked out from the line-up itself and not from the search, so the two can be
            // compared. Order doesn't matter, as both are compared as sets.
            IEnumerable<Player> wanted = ZavoController.Zavoaccount.GetTacticsPlayersOnPitch()
                .Where(static card => (PlayerPosition)card.PlayerData.Position is PlayerPosition.GK or PlayerPosition.FC);
            driver.Expect(Shown.ToHashSet().SetEquals(wanted), "the keeper and the strikers of the eleven are found");
        });
        Step("show all and search for a name that nobody has", driver =>
        {
            Press(driver, "ResetFiltersButton", "AdvancedSearchButton", "NameField");
            driver.Type("xqx");
            Press(driver, "QuickSearchButton");
            driver.Expect(driver.Sees(Translation.GetText("zavo-no-results")), "it says so and stays open");
        });
        Step("search for one that somebody has", driver =>
        {
            sought = ZavoController.Zavoaccount.Players.Values.Last();
            Press(driver, "ResetButton", "NameField");
            driver.Type(Helpers.GetNormalisedText(sought.PlayerData.Surname).ToLowerInvariant());
            driver.Press(Key.Enter);
            driver.Wait(2);
            // Finding him is not enough, since an unfiltered page would show him as well; the
            // small count proves that the name narrowed it.
            driver.Expect(Shown.Contains(sought) && Shown.Count < 10, "he is found without capitals and accents");
        });
        Step("search on for one whom that search left out", driver =>
        {
            // Picks the first player whose surname matches none of the cards now shown. Searching
            // within the earlier result must then find nobody, though the club has him. First
            // throws if there is no such player.
            sought = ZavoController.Zavoaccount.Players.Values.First(
                card => Shown.TrueForAll(other => !IsCalled(other, card.PlayerData.Surname)));
            SearchFor(driver);
            driver.Expect(driver.Sees(Translation.GetText("zavo-no-results")), "only the cards shown are looked through");
        });
        Step("show all, choose his colour and search again", driver =>
        {
            // The reset brings the whole squad back, without which he could not be found; the
            // button of a colour bears the name of its card type.
            Press(driver, "CloseButton", "ResetFiltersButton", $"{sought.CardType}");
            SearchFor(driver);
            driver.Expect(Shown.Contains(sought), "he is found");
            driver.Expect(((Button)In(driver, "CardTypeFilters", $"{sought.CardType}")).IsChosen, "his colour stays chosen");
        });
    }

    /// <summary>
    /// Types the surname as it is written, capitals and accents included, where the earlier step
    /// typed it without them.
    /// </summary>
    private void SearchFor(Driver driver)
    {
        Press(driver, "AdvancedSearchButton", "NameField");
        driver.Type(sought.PlayerData.Surname);
        driver.Press(Key.Enter);
        driver.Wait(1);
    }

    /// <summary>
    /// Asks the search's own matching about a single card, so that a name counts as a match here
    /// just when it would in the dialog.
    /// </summary>
    private static bool IsCalled(Player card, string name) => AdvancedSearchModal.SearchByName([card], name).Count > 0;

    /// <summary>
    /// Read anew on each use, and only from the page that is shown. The squad must be open, or
    /// there is nothing to read from.
    /// </summary>
    private static List<Player> Shown => Scenes.FindFirst<SquadModal>()!.currentPlayersInPage;
}
