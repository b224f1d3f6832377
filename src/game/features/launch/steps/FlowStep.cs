namespace Zavo;

/// <summary>Opens something for the user. It has ended when anybody raises <see cref="OnCompletedFlowStep"/>.</summary>
public class FlowStep
{
    /// <summary>Gets what the step before handed on.</summary>
    public Action<object?>? FlowAction { get; set; }

    public bool Completed { get; private set; }

    protected static EventManager Events => ZavoController.Instance.Events;

    protected static PostMatchController? PostMatch => ZavoController.Instance.PostMatchController;

    protected static int MatchesPlayed => ZavoController.Zavoaccount.Club.GetNumberOfMatchesPlayed();

    /// <summary>
    /// What was handed on is a record in the same run, and JSON or its text after a restart. Null if it is none.
    /// </summary>
    public static T? Read<T>(object? data) where T : class
    {
        try
        {
            return data switch
            {
                null => null,
                T record => record,
                string or JValue => JsonConvert.DeserializeObject<T>($"{data}"),
                _ => JToken.FromObject(data).ToObject<T>(),
            };
        }
        catch (Exception unreadable) when (unreadable is JsonException or ArgumentException)
        {
            return null;
        }
    }

    public virtual void RunFlowStep(object? data) => FlowAction?.Invoke(data);

    public void CompleteFlowStep() => Completed = true;

    protected static void Complete() => ResourceController.CompleteFlowStep();

    protected static void EndCheckpoint() => Events.Emit(new OnCompletedCheckpoint());

    protected static void Teach(UIConstants.Screen page, UIConstants.Screen tutorial) => UIController.Instance.ChangeScreen(
        page, backFunc: false, () => TutorialController.Instance?.ShowTutorialForScreen(tutorial, force: true));
}
