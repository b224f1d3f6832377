namespace VisualEngine;

public sealed class VEStatMoniter_Shots : VEStatMoniter
{
    public const float OnTargetDist = 5;

    private static readonly Vector3 GoalMouth = new(45, 1.22f, 0);

    public readonly VEStatMoniterShotData HomeShotStats = new();
    public readonly VEStatMoniterShotData AwayShotStats = new();
    public ShotActionEvent? lastShotTaken;

    public override void CheckForStatChange(ActionEvent e, ActionEvent? nextEvent)
    {
        if (e.Subject == null || HasAlreadyProcessedEvent(e))
            return;
        VEStatMoniterShotData side = Of(e.Subject.Properties.HomeTeam);
        if (e is ContextActionEvent { Context: "GOAL" })
            Count(e, one => side.OnGoal(e.Subject.EntityID.GetIDVal(), one));
        if (e is not ShotActionEvent shot)
            return;
        Vector3 end = VisualEngineManager.instance!.GetBallTimeline().GetPosition(shot.StartTime + shot.ShotEndTime);
        Count(e, one => side.OnShotTaken(OnTarget(end), shot.ShotIntercepted, one));
        lastShotTaken = shot;
    }

    public override float[] GetStatResults() =>
        [HomeShotStats.ShotsTaken, AwayShotStats.ShotsTaken, HomeShotStats.ShotsOnTarget, AwayShotStats.ShotsOnTarget];

    public static bool OnTarget(Vector3 endPos) =>
        Vector3.Distance(endPos with { X = MathF.Abs(endPos.X) }, GoalMouth) < OnTargetDist;

    public static bool WasShotBlocked(ActionEvent e, ActionEvent? nextEvent) => nextEvent switch
    {
        ControlActionEvent => nextEvent.Subject?.Properties.HomeTeam != e.Subject?.Properties.HomeTeam,
        KeeperDeflectBallActionEvent parry => parry.deflectedBall,
        _ => nextEvent is KeeperSmotherBallActionEvent,
    };

    public string Results() => $"Home: {HomeShotStats} Away: {AwayShotStats}";

    internal VEStatMoniterShotData Of(bool home) => home ? HomeShotStats : AwayShotStats;
}
