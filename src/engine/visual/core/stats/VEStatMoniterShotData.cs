namespace VisualEngine;

public sealed class VEStatMoniterShotData
{
    public int ShotsTaken;
    public int ShotsOnTarget;
    public int ShotsBlocked;

    /// <summary>By the scorer's entity id.</summary>
    public readonly Dictionary<uint, int> Goals = [];

    public void OnShotTaken(bool onTarget, bool blocked)
    {
        ShotsTaken++;
        ShotsOnTarget += onTarget ? 1 : 0;
        ShotsBlocked += blocked ? 1 : 0;
    }

    public void OnGoal(uint scorer) => Goals[scorer] = Goals.GetValueOrDefault(scorer) + 1;

    public override string ToString() => $" Taken:{ShotsTaken} On Target:{ShotsOnTarget} Blocked: {ShotsBlocked}";
}
