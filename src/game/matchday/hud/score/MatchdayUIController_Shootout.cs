namespace Zavo;

/// <summary>Marks the kicks of a shoot-out on their panel as they are seen. Shots in play are none of them.</summary>
public sealed class MatchdayUIController_Shootout(PenaltyParent panel)
{
    public void InitListener() => SeController.instance.match.OnShootoutKick += panel.SetPenTaken;
}
