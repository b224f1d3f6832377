/*
 * Turns a person's data into a hidden figure that is ready to be animated. The constructor stores
 * the data and settles the type; GenerateVisuals then builds the model, parks it, adds locomotion
 * and makes the animation node. Derived classes replace single steps, such as the model or the
 * type, and keep that order.
 */
using Assets.Character;
using static Assets.Character.PlayerModelStaticData;

namespace VisualEngine;

/// <summary>Makes the figure of one person of a match.</summary>
public class VisualMatchCharacter
{
    /// <summary>Out of sight, until the visual engine gives it a place.</summary>
    private static readonly Vector3 waitingPlace = new(0, -100, 0);

    public PlayerVisuals PlayerVisual = null!;
    public PlayerData PlayerData;
    public CharacterData.Type Type;
    public TeamID teamID;

    public VisualMatchCharacter(PlayerData playerData, TeamID teamID)
    {
        (PlayerData, this.teamID) = (playerData, teamID);
        // A virtual call from the constructor: an override can rely on PlayerData and teamID, but
        // not on what its own constructor body sets.
        SetType();
    }

    public virtual void SetPlayerData() { }

    public virtual void GenerateVisuals()
    {
        var appearance = new Appearance(Type, PlayerData);
        PlayerVisual = PlayerVisuals.Generate(GeneratePlayer(appearance), appearance.Height);
        PlayerVisual.playerObject.Position = waitingPlace;
        PlayerVisual.playerObject.SetActive(false);
        // M22 of the world matrix is the rig's vertical scale as long as the rig stands upright.
        MovementAssets.Load()!.AddLocomotion(PlayerVisual.playerAnimObject, size: PlayerVisual.playerAnimObject.WorldMatrix.M22);
        CreateAnimationNode();
    }

    protected virtual SceneObject GeneratePlayer(Appearance appearance) =>
        PlayerModelController.Instance.GenerateMatchPlayer(appearance);

    protected virtual void CreateAnimationNode() =>
        PlayerVisual.animationPlayerNode = VisualEngineManager.instance!.AnimationPlayer.CreateNode(
        PlayerVisual.playerObject, PlayerVisual.playerAnimator, $"PlayerModel {teamID}{PlayerData.number} {PlayerData.number}|0");

    /// <summary>
    /// Whoever isn't HOME counts as away, so officials, whose team is UNDEFINED, override this.
    /// </summary>
    protected virtual void SetType() =>
        Type = teamID == TeamID.HOME ? CharacterData.Type.HOME_PLAYER : CharacterData.Type.AWAY_PLAYER;
}
