using static Zavo.CardConstants;

namespace Zavo;

/// <summary>Makes room in the squad: sells the weakest cards of a type, several at a time.</summary>
public sealed partial class SquadCapSellModal : BaseModalUI
{
    /// <summary>So many cards of the line-up may be passed over in a row.</summary>
    private const int SkipAllowance = 20;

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
        Hear<RefreshCardsCount>(_ => ShowCounts());
        SetModalTitle(Translation.GetText("zavo-squad-cap"));
        ShowCounts();
    }

    private void ShowCounts()
    {
        string players = $"{Account.Players.Count}/{ZavoConstants.SquadCapMaxCap}";
        currentClubValueAmountText.Value = Helpers.FormatNumberString(Account.ZavoCash);
        totalPlayersTitleText.Value = Translation.GetText("zavo-total-players-title").Replace("{Number}", players);
        foreach (SquadCapSellRow row in customSellObjectsList)
            row.ShowCount();
    }

    private static void Sell(PlayerCardType type, int count)
    {
        List<int> picked = PickWeakest(type, count);
        if (picked.Count < count)
            UIController.Instance.ShowToast(
                Translation.WithNumber("zavo-release-less-players", picked.Count), overrideShowing: true);
        if (ReasonToKeep(picked) is { } reason)
            UIController.Instance.ShowToast(reason, overrideShowing: true);
        else if (picked.Count > 0)
            Ask(type, picked);
    }

    private static void Ask(PlayerCardType type, List<int> picked)
    {
        string value = Helpers.FormatNumberString(picked.Count * Helpers.GetPlayerClubValuePerRatingPointCost(type));
        string question = Translation.WithNumber("squad-sell-question", picked.Count).Replace("{Value}", value);
        Events.Emit(new GiveAwayOpts(
            Account.GetPlayers(picked), Translation.GetText("zavo-squad-cap"), question,
            Translation.GetText("profile-sell"), () => Request(new SellPlayers([.. picked], new RefreshCardsCount(type)))));
    }

    private static string? ReasonToKeep(List<int> picked) => SquadMinimum.Without(picked) switch
    {
        SquadMinimum.Lack.Players => Translation.GetText("zavo-squadcap-full-team-error"),
        SquadMinimum.Lack.Keeper => Translation.GetText("zavo-squadcap-gk-error"),
        _ => null,
    };
}
