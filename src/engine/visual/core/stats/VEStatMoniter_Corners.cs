namespace VisualEngine;

public sealed class VEStatMoniter_Corners : VEStatMoniter
{
    public int HomeCorners;
    public int AwayCorners;

    public override void CheckForStatChange(ActionEvent e, ActionEvent? nextEvent)
    {
        if (e is not ContextActionEvent { Context: "CORNER", Subject.Properties.HomeTeam: var isHome })
            return;
        Count(e, one => (isHome ? ref HomeCorners : ref AwayCorners) += one);
    }

    public override float[] GetStatResults() => [HomeCorners, AwayCorners];
}
