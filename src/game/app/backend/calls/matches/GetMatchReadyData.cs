namespace Zavo;

/// <summary>Brings the account up to date on the way back from a match.</summary>
public sealed class GetMatchReadyData : ServerCall
{
    public GetMatchReadyData(Action? action) : base(AjaxRequest.DataTitles.zavo_GetMatchReadyData)
    {
        PostSerCallDel = action;
        showLoadingSpinner = false;
        allowedInMaintenanceMode = true;
    }

    /// <summary>On the pages after a match the season pass gets its points, and they would count twice.</summary>
    public bool ArePointsStillToCome { get; init; }

    public override void SetupServerCall()
    {
        postData["callLoc"] = 0;
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        if (data.TryRead("updatedData", out AfterMatchBattlePassData items))
            ZavoController.Instance.PostMatchController?.SetBattlePassReward(items);
        if (data.TryRead("newPlayerData", out OrderedDictionary<int, PlayerData> records))
            account.PopulateUsersPlayerData(records.Values, false);
        if (data["updateMatchedRelatedData"] is JObject related)
            ApplyMatch(account, related);
        if (data.TryRead("Zavo_Clan", out UserClanData group))
            account.UserClanData = group;
        if (data["updateMatchedRelatedData"] is JObject news)
            ZavoController.Instance.UpdateUserObjectives(news);
    }

    private void ApplyMatch(ZavoAccount account, JObject related)
    {
        if (related.TryRead("updatedDivisionData", out Dictionary<int, DivisionHistory> history))
            account.DivisionHistory = history;
        if (related.TryRead("updatedClub", out Club club))
            account.Club = club;
        account.PreviousDivision = account.Division;
        if (related.TryRead("updateDivision", out UsersDivision division))
            account.Division = division;
        if (related.TryRead("updatedFixtures", out PastFixture[] fixtures))
            account.LastFixtures = fixtures;
        if (related.TryRead("updatedSeasonalData", out SeasonalData season))
            account.SeasonalData = season;
        if (!ArePointsStillToCome && !ZavoController.Instance.IsMatchScene()
            && related.TryRead("updatedBattlePass", out UsersBattlePass pass))
            account.battlePassData = pass;
        if (related.TryRead("updatedTacticsPlayers", out List<Player> players))
            account.AddPlayers(players);
        if (related["squadAfterHostedMatch"] is JObject squad)
            MatchEndServerCall.ApplySquad(account, squad);
        if (related.TryRead("updatedPlayerExchangeChallenges", out List<PlayerExchangeData> challenges))
            StaticData.PlayerExchangeChallengeData = [.. challenges.OrderBy(static challenge => challenge.EndDate)];
        if (related.TryRead("completedChallenges", out List<string> completed))
            account.CompletedExchangeChallenges = completed;
    }
}
