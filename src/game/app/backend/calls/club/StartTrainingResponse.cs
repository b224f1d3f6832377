namespace Zavo;

public sealed class StartTrainingResponse(JObject jsonData) : ServerResponse(jsonData)
{
    public override void UpdateUsersAccount(string placement)
    {
        ZavoController.Zavoaccount.Training = jsonData["Zavo_Training"]!.Read<Training>();
        ZavoController.Instance.UpdateUserObjectives(jsonData);
        SetCurrencyValues().ApplyCash("StartTraining");
    }
}
