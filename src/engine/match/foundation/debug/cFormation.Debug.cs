namespace ME;

public static partial class cFormation
{
    /// <summary>Marks for some seconds where the fourth man of the side in play is to stand.</summary>
    public static void DrawDebugFormationPoint(cPlayer player, Colour colour)
    {
        const int Watched = 4;
        if (player.teamPos != Watched || player.team.homeAway != cMatch.instance.teamVal)
            return;
        SeController scene = SeController.instance;
        var place = new SeController.pitchDebugPoint(player.formationPosition, colour);
        SceneObject mark = scene.DrawDebugPoint(place, transparent: false);
        mark.LocalScale = new Vector3(0.2f, 0.1f, 0.2f);
        scene.RunafterTime(5, mark.Destroy);
    }
}
