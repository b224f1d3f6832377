/*
 * Keeps the figures of each dribble handed to AddData and, while Draw is set, joins them with
 * coloured lines on every update. Callers reach it through Instance, which makes the component in
 * the active scene when none exists. Data is taken whether Draw is set or not, so earlier dribbles
 * show once it is switched on.
 */
namespace Zavo;

/// <summary>Draws where dribbles were meant to go and where they went, each joined to the next.</summary>
public sealed class DribbleDebug : Component
{
    private static readonly Colour player1 = new(1, 0, 0), player2 = new(0, 0, 1), ball1 = new(0, 1, 1), ball2 = new(1, 0, 1);

    private static DribbleDebug? instance;

    public bool Draw;

    private readonly List<DribbleDebugInfo> data = [];

    public static DribbleDebug Instance => instance.Exists()
        ? instance
        : instance = Scenes.Active!.Add(new SceneObject("Dribble Debug")).Add<DribbleDebug>();

    public void AddData(float t, Vector3 pt, Vector3 bt, Vector3 pe, Vector3 be, float a) =>
        data.Add(new DribbleDebugInfo(t, pt, bt, pe, be, a));

    protected override void OnUpdate()
    {
        if (!Draw)
            return;
        DebugLineView.Open();
        // Three entries give two pairs, 0 with 1 and 1 with 2; a single entry gives no line.
        foreach ((DribbleDebugInfo from, DribbleDebugInfo to) in data.Zip(data.Skip(1)))
        {
            ME.Debug.DrawLine(from.playerTarget, to.playerTarget, player1);
            ME.Debug.DrawLine(from.playerEnd, to.playerEnd, player2);
            ME.Debug.DrawLine(from.ballTarget, to.ballTarget, ball1);
            ME.Debug.DrawLine(from.ballEnd, to.ballEnd, ball2);
        }
    }
}
