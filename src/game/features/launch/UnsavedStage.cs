namespace Zavo;

/// <summary>How far a user was led while the server couldn't be told. It stays on this machine until a save succeeds.</summary>
/// <param name="User">Missing in what older builds have kept.</param>
/// <param name="ServerState">With <paramref name="ServerStep"/>: what the server had then.</param>
internal sealed record UnsavedStage(long State, long StateStep, object? Data, string? User, long ServerState, long? ServerStep)
{
    private const string Setting = "GameStage";

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    private static string? CurrentUser => SignInService.Instance.CurrentUser?.UserId;

    public static void Keep(GameStage stage)
    {
        UnsavedStage? earlier = Read();
        var kept = new UnsavedStage(
            stage.State, stage.StateStep, stage.Data, CurrentUser, earlier?.ServerState ?? Account.GameStage?.State ?? 0,
            earlier != null ? earlier.ServerStep : Account.GameStage?.StateStep);
        Account.GameStage = stage;
        Settings.Set(Setting, JsonConvert.SerializeObject(kept, SaveGameStateClient.WithoutNulls));
        Settings.Save();
    }

    /// <summary>Unless the server has moved on by itself, as at the end of a season.</summary>
    public static void Restore()
    {
        if (Read() is not { } kept)
            return;
        GameStage sent = Account.GameStage ?? new GameStage();
        if (sent.State == kept.ServerState && sent.StateStep == (kept.ServerStep ?? sent.StateStep))
            Account.GameStage = new GameStage { State = kept.State, StateStep = kept.StateStep, Data = kept.Data };
        else
            Forget();
    }

    public static void Forget()
    {
        if (Read() == null)
            return;
        Settings.Delete(Setting);
        Settings.Save();
    }

    private static UnsavedStage? Read() =>
        FlowStep.Read<UnsavedStage>(Settings.GetText(Setting)) is { } kept && (kept.User ?? CurrentUser) == CurrentUser
            ? kept
            : null;
}
