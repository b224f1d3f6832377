using System.Globalization;
using Zavo;

namespace ME;

// What developers try out on the game server, with accounts that the settings name. No client is needed.
public sealed partial class ServerSide
{
    public const string TestAccount = "hostTestAccount", TestOpponent = "hostTestOpponent", TestPlayers = "hostTestPlayers";

    public static string TestJWT() => MatchKey.SignToken(Settings.GetText(TestAccount), awayUID: null);

    public Task<bool> TestPreMatch() =>
        AskForTeams(Settings.GetText(TestAccount), Settings.GetText(TestOpponent), static _ => { });

    /// <summary>Only a match that has begun has a squad from which they may come.</summary>
    public Task<bool> TestSubs() => ValidateSubs(
        CreateFakePlayer(Settings.GetText(TestAccount)),
        [.. Settings.GetText(TestPlayers).Split(',', StringSplitOptions.RemoveEmptyEntries)
            .Select(static id => int.Parse(id, CultureInfo.InvariantCulture))]);
}
