namespace Zavo;

/// <summary>Collects the reward of an objective.</summary>
public sealed class ClaimCompletedChallenge : ServerCallDelegate
{
    private readonly int objectiveID, objectiveCategory;

    public ClaimCompletedChallenge(int objectiveID, int objectiveCategory, Action<object>? updateFunc)
        : base(AjaxRequest.DataTitles.ClaimCompletedObjective)
    {
        this.objectiveID = objectiveID;
        this.objectiveCategory = objectiveCategory;
        updateDataFunc = updateFunc;
    }

    public override void SetupServerCall()
    {
        postData["objectiveId"] = objectiveID;
        postData["objectiveCategory"] = objectiveCategory;
        base.SetupServerCall();
    }

    public override object ServerCallBack(JObject data)
    {
        if (data.ContainsKey("error"))
        {
            UIController.Instance.ShowToast((string?)data["data"]?["error"] ?? errorMessage, false);
            return data;
        }
        if (data["updatedData"] is JObject news)
            ZavoController.Instance.UpdateUserObjectives(news);
        ZavoController.Instance.UpdateUserAccount(data, "objectives");
        return data;
    }
}
