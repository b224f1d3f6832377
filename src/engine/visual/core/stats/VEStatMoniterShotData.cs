namespace VisualEngine;

public sealed class VEStatMoniterShotData
{
    public int ShotsTaken;
    public int ShotsOnTarget;
    public int ShotsBlocked;

    /// <summary>By the scorer's entity id.</summary>
    public readonly Dictionary<uint, int> Goals = [];

    public void OnShotTaken(bool onTarget, bool blocked, int shots = 1)
    {
        ShotsTaken += shots;
        ShotsOnTarget += onTarget ? shots : 0;
        ShotsBlocked += blocked ? shots : 0;
    }

    public void OnGoal(uint scorer, int goals = 1)
    {
        Goals[scorer] = Goals.GetValueOrDefault(scorer) + goals;
        if (Goals[scorer] == 0)
            Goals.Remove(scorer);
    }

    public override string ToString() => $" Taken:{ShotsTaken} On Target:{ShotsOnTarget} Blocked: {ShotsBlocked}";
}
