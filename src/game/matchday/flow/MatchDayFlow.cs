using VelderSpace;
using MatchType = Zavo.ZavoConstants.MatchType;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The one way from the menus into a match: check the line-up, save it, offer the advert, take the road.</summary>
public static class MatchDayFlow
{
    /// <summary>Of the match that was started last.</summary>
    public static MatchType Type { get; internal set; }

    /// <summary>Raised when the server has the tactics that a match waits for. No other save may start one.</summary>
    internal static SaveTactics SavedForMatch { get; } = new();

    /// <summary>Whether the match is played with a host and another player.</summary>
    public static bool IsOnline => Type is MatchType.Division or MatchType.FirstTimeUser or MatchType.Friendly;

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public static void StartMatchFlowForType(MatchType type)
    {
        Type = type;
        if (!AreTacticsValidBeforeMatch())
            return;
        TacticsController.GetInstance().BringRolesInStep();
        if (TacticsController.GetInstance().TacticsChanged())
            ZavoController.Instance.ServerCallController.RequestServerCall(new SaveUserProfile(SavedForMatch));
        else
            MatchSetup();
    }

    /// <summary>Tells the user why not.</summary>
    public static bool AreTacticsValidBeforeMatch()
    {
        TacticsValidation.Validation validation = TacticsValidation.TacticsAreValid();
        if (validation == TacticsValidation.Validation.InvalidDuplicatePlayer)
            UIController.Instance.ShowToast(Translation.GetText("zavo-tactics-duplicate-player"));
        else if (validation == TacticsValidation.Validation.Invalid)
            InvalidLineupError();
        return validation == TacticsValidation.Validation.Valid;
    }

    public static void InvalidLineupError()
    {
        int empty = TacticsValidation.GetInvalidDivisionTactics().Count(static slot => slot.IsEmpty);
        UIController.Instance.ShowToast(TacticsValidation.DescribeEmptySlots(empty));
        UIController.Instance.ChangeScreen(
            Screen.Tactics, backFunc: false,
            static () => ZavoController.Instance.Events.Emit(new HighlightEmptyPlayerTacticsCard()));
    }

    /// <summary>An advert may boost a player before the match.</summary>
    public static void MatchSetup()
    {
        bool isBoosted = Account.GetPlayers(Account.Tactics.lineUp).Any(static player => player.PreMatchBoost);
        bool isNewUser = ZavoController.Instance.GetCurrentGamestate() == GameStatePending.NewUser;
        if (isBoosted || isNewUser || IsOnline && ClientPlug.IsAwaitedByHost)
            StartMatchOfType();
        else if (AdsController.Instance.IsRewardVideoAvailable(RewardVideoType.RV_PreMatchBoost))
            ZavoController.Instance.Events.Emit(new PreMatchAdModalOpts());
        else
            AdsController.Instance.ShowInterstitial();
    }

    public static void StartMatchOfType()
    {
        ModalController.Instance.HideSpinnerModal();
        Action? road = Type switch
        {
            MatchType.FirstTimeUser => EnterFirstTimeUserFlow,
            MatchType.Division => EnterDivisionFlow,
            MatchType.Offline => EnterOfflineMatch,
            MatchType.Tutorial => EnterMatchTutorial,
            _ => null,
        };
        road?.Invoke();
    }

    /// <summary>Against another player, wherever he sits.</summary>
    public static void EnterDivisionFlow()
    {
        AnalyticsEventLogger.LogEvent("matchPlay", "division", $"Div_{Account.Division.DivisionID}", false);
        Enter(static () => QuonNetworkManager.GetOrCreate().clientPlug.StartOnlineMatch(MatchType.Division, ""));
    }

    public static void EnterFirstTimeUserFlow()
    {
        AutoPick.AutoPickTeam();
        EnterDivisionFlow();
    }

    public static void EnterOfflineMatch() => Enter(OfflineMatchLoader.CreateOfflineMatch);

    public static void EnterMatchTutorial() => Enter(OfflineMatchLoader.CreateOfflineMatchTutorial);

    public static void EnterClanFriendly() { }

    /// <summary>After a search that came to nothing. No page leads to that dialog.</summary>
    public static void SearchAgain() => ZavoController.Instance.Events.Emit(new LocalMatchIPInputModalOpts());

    public static void SetupPrematchScreenBasedOnType(MatchType type) => UIController.Instance.ChangeScreen(Screen.PreMatch);

    private static void Enter(Action createMatch)
    {
        // The server would forget the last match over the next one.
        if (OfflineMatchLoader.instance.SendKeptResult())
        {
            UIController.Instance.ShowToast(Translation.GetText("match-result-waits"));
            if (IsOnline)
                SearchAgain();
            return;
        }
        SetupPrematchScreenBasedOnType(Type);
        createMatch();
    }
}
