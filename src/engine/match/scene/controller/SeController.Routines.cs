namespace ME;

public partial class SeController
{
    /// <summary>Null in a match without a scene.</summary>
    public SeControllerDriver? Driver { get; internal set; }

    public SceneObject Object => Driver!.Object;

    public Routine StartRoutine(IEnumerable<Wait> steps) => Driver!.StartRoutine(steps);

    /// <summary>The seconds are the game's, so they stand still in a pause.</summary>
    public Routine RunafterTime(float time, Action action) => StartRoutine(CO_RunafterTime(time, action));

    private static IEnumerable<Wait> CO_RunafterTime(float time, Action action)
    {
        yield return Wait.Seconds(time);
        action();
    }
}
