using static Zavo.CardConstants;

namespace Zavo;

/// <summary>Makes room in the squad: sells the weakest cards of a type, several at a time.</summary>
public sealed partial class SquadCapSellModal : BaseModalUI
{
    /// <summary>So many cards of the line-up may be passed over in a row.</summary>
    private const int SkipAllowance = 20;

    private int shownPlayers;
    private long shownCash;

    /// <summary>The weakest of a type, as far as there are so many outside the line-up.</summary>
    public static List<int> PickWeakest(PlayerCardType type, int count)
    {
        List<int> picked = [];
        int allowance = SkipAllowance;
        IEnumerable<Player> ofType = Account.Players.Values.Where(card => card.CardType == type);
        foreach (Player card in ofType.OrderBy(static card => card.PlayerData.AdjustedRating))
        {
            if (!Account.Tactics.lineUp.Contains(card.PlayerID))
            {
                picked.Add(card.PlayerID);
                allowance = SkipAllowance;
            }
            else if (allowance-- < 2)
            {
                break;
            }
            if (picked.Count == count)
                break;
        }
        return picked;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AnalyticsEventLogger.LogEvent("visitSquadCapModal", true);
        Hear<RefreshCardsCount>(OnSold);
        SetModalTitle(Translation.GetText("zavo-squad-cap"));
        ShowCounts();
    }

    private void OnSold(RefreshCardsCount _)
    {
        string sold = Translation.WithNumber("squad-sold", shownPlayers - Account.Players.Count)
            .Replace("{Value}", Helpers.FormatNumberString(Account.ZavoCash - shownCash));
        UIController.Instance.ShowToast(sold, overrideShowing: true);
        ShowCounts();
    }

    private void ShowCounts()
    {
        (shownPlayers, shownCash) = (Account.Players.Count, Account.ZavoCash);
        string players = $"{shownPlayers}/{ZavoConstants.SquadCapMaxCap}";
        currentClubValueAmountText.Value = Helpers.FormatNumberString(shownCash);
        totalPlayersTitleText.Value = Translation.GetText("zavo-total-players-title").Replace("{Number}", players);
        foreach (SquadCapSellRow row in customSellObjectsList)
            row.ShowCount();
    }

    private static void Sell(PlayerCardType type, int count)
    {
        List<int> picked = PickWeakest(type, count);
        string fewer = picked.Count < count ? Translation.WithNumber("zavo-release-less-players", picked.Count) : "";
        if (ReasonToKeep(picked) is { } reason)
            UIController.Instance.ShowToast(reason, overrideShowing: true);
        else if (picked.Count == 0)
            UIController.Instance.ShowToast(fewer, overrideShowing: true);
        else
            Ask(type, picked, fewer);
    }

    private static void Ask(PlayerCardType type, List<int> picked, string fewer)
    {
        string value = Helpers.FormatNumberString(picked.Count * Helpers.GetPlayerClubValuePerRatingPointCost(type));
        string question = Translation.WithNumber("squad-sell-question", picked.Count).Replace("{Value}", value);
        Events.Emit(new GiveAwayOpts(
            Account.GetPlayers(picked), Translation.GetText("zavo-squad-cap"), $"{fewer} {question}".TrimStart(),
            Translation.GetText("profile-sell"), () => Request(new SellPlayers([.. picked], new RefreshCardsCount(type)))));
    }

    private static string? ReasonToKeep(List<int> picked) => SquadMinimum.Without(picked) switch
    {
        SquadMinimum.Lack.Players => Translation.GetText("zavo-squadcap-full-team-error"),
        SquadMinimum.Lack.Keeper => Translation.GetText("zavo-squadcap-gk-error"),
        _ => null,
    };
}
