using static Zavo.AddressableData;
using static Zavo.DivisionUpdate;

namespace Zavo;

public sealed partial class PostMatchScreen
{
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
        points.Find<Text>($"TextPanel/{statName}/Value")?.Value =
            statName != "Goals" ? "+" + amount : goals > 0 ? $"{goals} X {amount}" : amount;
    }

    private static string Gain(long amount) => "+" + Helpers.FormatNumberString(amount);

    private static void Load(AddressableSpriteType kind, int id, Image image) =>
        _ = AddressablesController.Instance.LoadAddressableByType(kind, id, image);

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
            cash.Value.Value = Gain(2 * Result.cashAmount);
    }

    private void SetupDivisionChange()
    {
        packPanel.SetActive(Result.DivisionHasChanged());
        divisionChange.SetActive(Result.DivisionHasChanged());
        if (Result.divisionUpdate is not { promoType: var change })
            return;
        UIController.Instance.LoadDivisionCrest(divisionCrest, Account.Division.DivisionID + 1);
        changeText.Value = Translation.GetText($"match-division-{change}".ToLowerInvariant());
        promotion.SetActive(change is PromotionType.Promotion or PromotionType.Champions);
        relegated.SetActive(change == PromotionType.Relegation);
        divisionCrest.SetActive(change != PromotionType.Champions);
        trophy.SetActive(change == PromotionType.Champions);
        if (trophy.ActiveSelf)
            UIController.Instance.LoadTrophyImage(trophy, data.DivisionID + 1);
        if (packPanel.ActiveSelf)
            AudioController.Instance.PlaySFX(AudioController.SoundEffect.SHIELD_FALLING);
    }

    private void SetupRewards()
    {
        Debug.Log("Post Match: setup rewards screen");
        smallRewards.SetActive(true);
        doubleRewardButton.Interactable = AdsController.Instance.IsRewardVideoAvailable(RewardVideoType.RV_PostMatchReward);
        pack.SetActive(Result.matchReward?.packData != null);
        if (Result.matchReward?.packData is { } won)
        {
            // A pack is won without a change of division too.
            packPanel.SetActive(true);
            UIController.Instance.LoadPackImage(won.PackID, packImage);
            packName.Value = Translation.GetText(ZavoConstants.GetPackTypeNameForTranslation(won.PackID!));
        }
        cash.SetActive(Result.cashAmount > 0);
        cash.Value.Value = Gain(Result.cashAmount + Math.Max(0, Result.divisionUpdate?.cash ?? 0));
        credits.SetActive(Result.creditsAmount > 0);
        credits.Value.Value = Gain(Result.creditsAmount);
        points.SetActive(Result.battlePassData?.BPXPAdded > 0);
        points.Value.Value = Gain(Result.battlePassData?.BPXPAdded ?? 0);
        AudioController.Instance.PlaySFX(AudioController.SoundEffect.PACK_RECEIEVE_CASH);
    }

    private void ShowExpiredItems()
    {
        expiredCardsPart.SetActive(Controller.expiringCardsAfterMatch.Count > 0);
        expiredAbilitiesPart.SetActive(Controller.expiringAbilitiesAfterMatch.Count > 0);
        expiry.SetActive(expiredCardsPart.ActiveSelf || expiredAbilitiesPart.ActiveSelf);
        foreach (PlayerData player in Controller.expiringCardsAfterMatch)
        {
            var photo = new Image { Name = "Value", WaitsForPicture = true, Margin = 8 };
            Load(AddressableSpriteType.LargePlayerCardImage, player.CardType,
                expiredCards.AddChild(
                    new Image { Name = "Card", Width = 80, Height = 110, WaitsForPicture = true, Content = [photo] }));
            PlayerPortrait.Load(player, photo, isAction: true);
        }
        foreach ((int ability, int count) in Controller.expiringAbilitiesAfterMatch)
        {
            var amount = new Text($"{count}", Look.BodyStrong)
            {
                Name = "Value", Anchor = Anchor.BottomRight, Outline = Look.Veil
            };
            Load(AddressableSpriteType.SpecialAbilities, ability,
                expiredAbilities.AddChild(
                    new Image { Name = "Ability", Width = 80, Height = 80, WaitsForPicture = true, Content = [amount] }));
        }
    }
}
