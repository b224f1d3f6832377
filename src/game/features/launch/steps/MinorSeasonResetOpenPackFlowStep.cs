namespace Zavo;

/// <summary>Opens the season's pack. One that can't be opened now stays with the club, and the flow goes on.</summary>
public sealed class MinorSeasonResetOpenPackFlowStep : FlowStep
{
    public MinorSeasonResetOpenPackFlowStep() => FlowAction = static data =>
    {
        if (FindPackKey(data) is not { Length: > 0 } key)
            Events.Emit(new OnCompletedFlowStep(data));
        else
            Open(key);
    };

    private static string? FindPackKey(object? data)
    {
        if (Read<SeasonResetData>(data)?.endSeasonData is { Reward: not null } season)
            return season.Reward;
        // The record's own text has the word in it too, but is no key.
        string? text = data is string or JValue && $"{data}" is var words && !words.StartsWith('{') ? words : null;
        if (text?.Contains("Division") == true || ZavoController.Zavoaccount.SeasonalData == null)
            return text;
        return CustomerDataController.Instance.CustomerDataHolder.SeasonResetData?.endSeasonData?.Reward;
    }

    private static async void Open(string key)
    {
        object? reply = null;
        var call = new OpenPack(key, (opened, _) => reply = opened, returnAllPlayerData: false, "");
        try
        {
            ZavoController.Instance.ServerCallController.RequestServerCall(call);
            await call.Running;
        }
        catch (ServerCallException refused)
        {
            Debug.LogWarning(refused.Message);
            UIController.Instance.ShowToast(Translation.GetText("season-pack-missing"));
        }
        Events.Emit(new OnCompletedFlowStep(reply));
    }
}
