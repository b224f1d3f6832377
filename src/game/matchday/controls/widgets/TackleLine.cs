/*
 * Rebuilds a line of two points in each late update, from the tackling defender to the player on
 * the ball, while PageSlots can switch the whole object through the delegate set in OnCreated.
 */
namespace Zavo;

/// <summary>The line from the user's defender to the man whom he runs down.</summary>
internal sealed class TackleLine(LineModel myRenderer) : Component
{
    private const float FurthestAcross = 50;

    private static readonly Vector3 lift = new(0, 0.1f, 0);

    protected override void OnCreated() => PageSlots.Instance.ShowTackleLine = Object.SetActive;

    protected override void OnLateUpdate()
    {
        // Cleared before the checks, so an early return leaves no line instead of the last
        // frame's.
        myRenderer.Points.Clear();
        if (SeController.instance is not { quon: not null } scene
            || TackleLineUI.instance.GetTacklingPlayer() is not { } defender)
            return;
        Vector3 from = TackleLineUI.GetPositionForPlayer(defender);
        Vector3 to = TackleLineUI.GetPositionForPlayer(scene.GetCurrentPlayerOnBall(true));
        if (MathF.Abs(from.Z) >= FurthestAcross || MathF.Abs(to.Z) >= FurthestAcross)
            return;
        myRenderer.Points.Add(from + lift);
        myRenderer.Points.Add(to + lift);
    }
}
