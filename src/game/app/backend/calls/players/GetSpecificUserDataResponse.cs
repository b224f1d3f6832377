namespace Zavo;

public sealed class GetSpecificUserDataResponse(JObject jsonData, string dataName) : ServerResponse(jsonData)
{
    public override void UpdateUsersAccount(string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        if (dataName == "Zavo_Training")
            account.Training = Data[dataName]!.Read<Training>();
        else if (dataName == "Zavo_Facility")
            account.Stadium = Data[dataName]!.Read<ClubStadium>();
    }
}
