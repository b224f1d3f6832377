namespace Zavo;

/// <summary>Founds the club of a new user.</summary>
public sealed class CreateClub : ServerCall
{
    private readonly bool isOver18, gdprAccepted;

    public CreateClub(bool isOver18, bool gdprAccepted, Action? postCall) : base(AjaxRequest.DataTitles.zavo_InitialiseUserZavo)
    {
        this.isOver18 = isOver18;
        this.gdprAccepted = gdprAccepted;
        PostSerCallDel = postCall;
    }

    /// <summary>The account takes it over only from the reply. Without one, what the account holds is sent.</summary>
    public Club? Chosen { get; init; }

    public override void SetupServerCall()
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        Club club = Chosen ?? account.Club;
        postData["clubName"] = club.Name;
        postData["stadiumName"] = Chosen?.Name ?? account.Stadium.Name;
        postData["badgeID"] = club.BadgeID;
        postData["kitID"] = club.Kit.HomeID;
        postData["bannerID"] = club.BannerID;
        postData["gdprAccepted"] = gdprAccepted;
        postData["trackingData"] = CustomerDataController.Instance.GenerateNewDeviceData(isOver18);
        base.SetupServerCall();
    }

    public override void ServerCallBack(JObject data, string placement)
    {
        if (!CustomerDataController.JsonDataGetSuccess(data))
        {
            Debug.LogError("Failure to create club.");
            return;
        }
        Logins.Write();
        ZavoAccount account = ZavoController.Zavoaccount;
        JToken updated = data["updatedData"]!, club = updated["Zavo_Club"]!;
        account.Stadium.Name = updated["Zavo_Facility"]!["Name"]!.Read<string>();
        account.Club.Name = club["Name"]!.Read<string>();
        account.Club.BadgeID = club["BadgeID"]!.Read<int>();
        account.Club.BannerID = club["BannerID"]!.Read<int>();
        account.Club.Kit.UpdateKit(club["Kit"]!["HomeID"]!.Read<int>());
        account.Stadium.SetStadiumCapacity();
        account.nextOpponent = data["nextOpponent"]!.Read<NextOpponentData>();
        OpenStarterPack();
    }

    /// <summary>Its players are in the account from the beginning.</summary>
    public static void OpenStarterPack()
    {
        // When there was one setting for all clubs, another may have had its lessons.
        ClubSettings.Set(ClubLevelStartOnboardingFlowStep.CompletedSetting, 0);
        var updated = new PackUpdatedData { UpdatedOrNewPlayers = ZavoController.Zavoaccount.Players };
        PackOpeningController.OpenPackWithAnimation(new RewardData { UpdatedData = updated }, "Initial", "Starter");
    }
}
