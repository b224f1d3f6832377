namespace Zavo;

/// <summary>How near the user is to owning more cards than the club can hold.</summary>
public static class SquadCapState
{
    public enum AccountPlayerCapState { Undercap, Under400, Under450, Warning, CapBuffer, Full }

    public static (string WarningKey, AccountPlayerCapState State) GetAccountPlayerCountState()
    {
        AccountPlayerCapState state = ZavoController.Zavoaccount.GetNumberOfPlayersOnAccount() switch
        {
            < ZavoConstants.SquadCapUndercap => AccountPlayerCapState.Undercap,
            < ZavoConstants.SquadCapWarning1 => AccountPlayerCapState.Under400,
            < ZavoConstants.SquadCapWarning2 => AccountPlayerCapState.Under450,
            < ZavoConstants.SquadCapSoftCap => AccountPlayerCapState.Warning,
            < ZavoConstants.SquadCapMaxCap => AccountPlayerCapState.CapBuffer,
            _ => AccountPlayerCapState.Full,
        };
        return (GetAccountWarningText(state), state);
    }

    /// <summary>Asked before anything that brings cards.</summary>
    public static bool HasRoomOrSaysSo()
    {
        (string warning, AccountPlayerCapState state) = GetAccountPlayerCountState();
        if (state == AccountPlayerCapState.Full)
            UIController.Instance.ShowToast(Translation.GetText(warning));
        return state != AccountPlayerCapState.Full;
    }

    public static string GetAccountWarningText(AccountPlayerCapState state) => state switch
    {
        AccountPlayerCapState.Undercap => "zavo-squad-undercap",
        AccountPlayerCapState.Under400 or AccountPlayerCapState.Under450 or AccountPlayerCapState.Warning => "zavo-squad-warning",
        _ => "zavo-squad-full",
    };
}
