/*
 * Builds a footballer on top of the common figure: it adds the bone controller, the goalkeeper
 * flag and the marker, and then tells the match hub about the marker. The base has to run first,
 * because all this hangs on the figure and the animation node it makes.
 */
using Assets.Character;
using ME;

namespace VisualEngine;

/// <summary>A footballer, with the marker at his feet.</summary>
public sealed class VisualMatchPlayer(PlayerData playerData, TeamID teamID) : VisualMatchCharacter(playerData, teamID)
{
    private const string MarkerTemplate = "GameObjects/Match/QevPlayerCircle";

    public override void GenerateVisuals()
    {
        base.GenerateVisuals();
        RIKBoneController.AddTo(PlayerVisual.playerAnimator);
        PlayerVisual.animationPlayerNode.KeepsGoal = PlayerData.pos == (int)PlayerPosition.GK;
        // A child of the player's object, so it moves with him and stays hidden while he is.
        SceneObject marker = PlayerVisual.playerDetails = Resources.Instantiate(MarkerTemplate, PlayerVisual.playerObject)!;
        marker.LocalPosition = Vector3.Zero;
        PlayerDetailsCircleController circle = PlayerVisual.playerCircle = marker.GetInChildren<PlayerDetailsCircleController>()!;
        // Without a controller or fixture the name is worked out against an empty list.
        circle.SetName(PlayerData.NameAmong(SeController.instance?.fixtureInfo?.GetTeamData(teamID).players ?? []));
        circle.SetPlayerRating(PlayerData.id, PlayerData.rating);
        SetCircleColliderActive(true);

        MatchdayData hub = MatchdayData.instance;
        // The handler is optional. It gets PlayerData.id, not the squad number that SetPlayer
        // stores.
        if (hub.GetPlayerCircleHandler.IsSet)
            hub.GetPlayerCircleHandler.Execute(new DelegateStructs.PlayerCircleAssignment(marker, teamID, PlayerData.id));
        if (hub.ShowDebugMarkingsHandler.IsSet && hub.ShowDebugMarkingsHandler.Execute())
            marker.Find<Model>("DebugPos")?.Enabled = true;
    }

    public void SetCircleColliderActive(bool active) => PlayerVisual.playerCircle!.SetColliderActive(active);
}
