using static Zavo.DivisionUpdate;

namespace Zavo;

public sealed partial class PostMatchScreen
{
    private const float GapBelowScore = 320;

    private int? abilitiesUsed, buttonPresses;

    public void DoubleRewardsAd()
    {
        doubleRewardButton.Interactable = false;
        AdsController.Instance.ShowRewardVideo(RewardVideoType.RV_PostMatchReward);
    }

    public void SetRowXP(string statName, int xp)
    {
        int goals = (data.userAtHome ? data.homeTeamStats : data.awayTeamStats)!.score;
        string amount = Helpers.FormatNumberString(xp);
        rewards.Points.Find<Text>($"TextPanel/{statName}/Value")?.Value =
            statName != "Goals" ? "+" + amount : goals > 0 ? $"{goals} X {amount}" : amount;
    }

    /// <summary>Controls and abilities are gone by the time that their use is told.</summary>
    private void NoteUse() => (abilitiesUsed, buttonPresses) = (SpecialAbilityController.Instance?.AbilityUsedCounter,
        AnalogInputButtonPass.instance?.ButtonUsedCounter + AnalogInputButtonShoot.instance?.ButtonUsedCounter);

    private void LogAnalytics()
    {
        LogDivisionChange();
        if (abilitiesUsed is { } abilities)
            AnalyticsEventLogger.LogEvent("matchAbilitiesUsed", "abilitiesUsed", abilities, false);
        if (buttonPresses is { } presses)
            AnalyticsEventLogger.LogEvent("matchButtonPresses", "buttonPress", presses, false);
    }

    private static void LogDivisionChange()
    {
        if (Result.divisionUpdate is not { promoType: var change and not PromotionType.NoChange })
            return;
        var standing = new Dictionary<string, string>
        {
            ["matchesPlayed"] = $"{Account.Division.GetGamesPlayed()}",
            ["currentDivision"] = $"Div_{Account.Division.DivisionID}",
        };
        AnalyticsEventLogger.LogEvent(change == PromotionType.Relegation ? "divisionDowngrade" : "divisionUpgrade",
            standing, false);
        if (change == PromotionType.Champions)
            AnalyticsEventLogger.LogEvent("titleWin", false);
    }

    /// <summary>Only the advert changes the cash while this page is open.</summary>
    private void ShowDoubledCash(CurrencyValueChanged changed)
    {
        if (!doubleRewardButton.Interactable && changed.cashChanged == -Result.cashAmount)
            rewards.ShowCash(2 * Result.cashAmount);
    }

    /// <summary>The menus, which else tell of a failure, are gone as long as there is a match.</summary>
    private void OfferDoublingAgain(ServerCallError error)
    {
        if (error.ServerCall is not SaveUserProfileAfterAds)
            return;
        doubleRewardButton.Interactable = true;
        if (ZavoController.Instance.IsMatchScene())
            page.AddChild(new Platform.Toast(error.ServerCall.FailureWords) { Margin = (0, GapBelowScore, 0, 0) });
    }
}
