using MatchType = Zavo.ZavoConstants.MatchType;

namespace Zavo;

/// <summary>The one way from the menus into a match.</summary>
public static class MatchDayFlow
{
    /// <summary>Of the match that was started last.</summary>
    public static MatchType Type { get; private set; }

    public static void StartMatchFlowForType(MatchType type)
    {
        Type = type;
        MatchSetup();
    }

    /// <summary>An advert may boost a player before the match.</summary>
    public static void MatchSetup()
    {
        bool isBoosted = ZavoController.Zavoaccount.GetPlayers(ZavoController.Zavoaccount.Tactics.lineUp)
            .Any(static player => player.PreMatchBoost);
        if (isBoosted || !ModalController.Has(UIConstants.Modal.PreMatchAd))
            StartMatchOfType();
        else
            ZavoController.Instance.Events.Emit(new PreMatchAdModalOpts());
    }

    public static void StartMatchOfType()
    {
        ModalController.Instance.HideSpinnerModal();
        if (Type == MatchType.Offline)
            EnterOfflineMatch();
        else
            UIController.Instance.ShowToast(Translation.GetText("match-not-there-yet"));
    }

    public static void EnterOfflineMatch()
    {
        // The server would forget the last match over the next one.
        if (OfflineMatchLoader.instance.SendKeptResult())
        {
            UIController.Instance.ShowToast(Translation.GetText("match-result-waits"));
            return;
        }
        SetupPrematchScreenBasedOnType(Type);
        OfflineMatchLoader.CreateOfflineMatch();
    }

    public static void SetupPrematchScreenBasedOnType(MatchType type) =>
        UIController.Instance.ChangeScreen(UIConstants.Screen.PreMatch);
}
