/*
 * Brings a finished stadium upgrade into the account in two stages: SetResponseData reads currency
 * and stadium from the reply, and UpdateUsersAccount relies on both.
 */
namespace Zavo;

public sealed class FacilityUpgradeResponse(JObject jsonData) : ServerResponse(jsonData)
{
    public UpdatedCurrency ServerResponseCurrency { get; private set; } = new();
    public ClubStadium stadium { get; private set; } = new();

    public override void SetResponseData()
    {
        ServerResponseCurrency = SetCurrencyValuesWithData();
        stadium = Data["updatedFacilityObj"]!.Read<ClubStadium>();
        base.SetResponseData();
    }

    public override void UpdateUsersAccount(string placement)
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        // Adds one slot per run, so applying the same reply twice would add two.
        account.Training.TrainingSlots.Add(new TrainingSlot());
        ServerResponseCurrency.ApplyCredits("rushClubUpgrade");
        account.Stadium = stadium;
        account.SetNewClubLevel(Data["updatedFacilityLevel"]!.Read<int>());
        // Must follow the swap of the stadium, or the capacity would be set on the object being
        // replaced.
        account.Stadium.SetStadiumCapacity();
        ZavoController.Instance.Events.Emit(new UpdateClubLevelPanel());
        ZavoController.Instance.UpdateUserObjectives(Data);
    }
}
