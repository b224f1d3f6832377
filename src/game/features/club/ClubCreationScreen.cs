/*
 * Holds the choices and rules for founding a club, while the other half builds the widgets. On
 * start the first bundle is marked and a fresh account is put in place; each press on a bundle
 * then replaces chosen. CheckForValidation is the gate: a name that passes both checks reaches
 * CreateClub, which makes a Club of name and bundle, logs the choices and sends the request with
 * PostCreateClub as its callback.
 */
namespace Zavo;

/// <summary>A new user names the club and chooses what it plays in.</summary>
public sealed partial class ClubCreationScreen : BaseScreenUI
{
    /// <summary>
    /// ID finds the bundle's picture; the other three go into the new Club, where NameplateID
    /// becomes BannerID.
    /// </summary>
    private readonly record struct StarterBundle(int ID, int KitID, int BadgeID, int NameplateID);

    /// <summary>In the order in which they are shown; the first is chosen until another is pressed.</summary>
    private static readonly StarterBundle[] bundles =
    [
        new(4, 57, 3, 43),
        new(3, 55, 2, 19),
        new(2, 54, 5, 44),
        new(1, 56, 4, 42),
    ];

    private StarterBundle chosen = bundles[0];

    /// <summary>
    /// Gives whether the request was made. The name rules are not asked if the banned-word check
    /// has already failed.
    /// </summary>
    public bool CheckForValidation()
    {
        string name = nameField.Value;
        if (!Validator.CheckBannedWordFromInputField(nameField, "zavo-club-name", name)
            || !Validator.NameIsValid(ZavoConstants.ClubName, name))
        {
            // Whoever types on means another name.
            nameField.Focus();
            return false;
        }
        CreateClub(name.Trim());
        return true;
    }

    protected override void OnStart()
    {
        SetupScreen();
        // Shows the choice that chosen already holds; without it no bundle would be marked before
        // the first press.
        HighlightSelected(0);
        ZavoController.Zavoaccount = new ZavoAccount();
    }

    private void ShowName(string name)
    {
        // Writes to all the nameplates, so the name is already there when another bundle is
        // pressed.
        foreach (Text nameplate in nameplates)
            nameplate.Value = name;
    }

    private void HighlightSelected(int position)
    {
        chosen = bundles[position];
        // Sets each position on or off, so the former choice needs no memory: position 3 marks the
        // bundle with ID 1 and clears the rest.
        for (int i = 0; i < bundles.Length; i++)
        {
            bundleButtons[i].IsChosen = i == position;
            selectionMarks[i].SetActive(i == position);
        }
    }

    private void CreateClub(string name)
    {
        // The nested braces set HomeID on the Kit that a new Club brings with it; they do not
        // create one.
        var club = new Club
        {
            Name = name, BadgeID = chosen.BadgeID, BannerID = chosen.NameplateID, Kit = { HomeID = chosen.KitID }
        };
        AnalyticsEventLogger.LogEvent(
            "newGame",
            new Dictionary<string, string>
            {
                ["clubName"] = name, ["stadiumName"] = name, ["languageCode"] = Translation.GetSavedLanguage()
            },
            false);
        AnalyticsEventLogger.LogEvent(
            "onboardingSelectClubColours", "colour", Account.Club.Kit.HomePrimaryColour, false);
        AnalyticsEventLogger.LogEvent("onboardingSelectName", "clubName", name, false);
        AnalyticsEventLogger.LogEvent("onboardingSelectKit", "kitID", chosen.KitID, false);
        AnalyticsEventLogger.LogEvent("onboardingSelectBadge", "badgeID", chosen.BadgeID, false);
        Request(new CreateClub(false, false, PostCreateClub) { Chosen = club });
    }

    private static void PostCreateClub() => AutoPick.AutoPickTeamFirstTimeUser();
}
