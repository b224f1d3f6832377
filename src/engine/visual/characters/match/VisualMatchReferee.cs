/*
 * Makes an official from generic data: the base builds the figure with the referee model, and the
 * overrides add the card's setup and mark the animation timelines as a referee's.
 */
using Assets.Character;

namespace VisualEngine;

/// <summary>Any of the five officials.</summary>
public sealed class VisualMatchReferee() : VisualMatchCharacter(GenericPlayerData(), TeamID.UNDEFINED)
{
    public override void SetPlayerData() => PlayerData = GenericPlayerData();

    public override void GenerateVisuals()
    {
        base.GenerateVisuals();
        RefereeCard.InitializeRefereeCard(PlayerVisual.playerObject);
    }

    protected override SceneObject GeneratePlayer(PlayerModelStaticData.Appearance appearance) =>
        PlayerModelController.Instance.GenerateReferee();

    protected override void CreateAnimationNode()
    {
        base.CreateAnimationNode();
        // The node exists only once the base has made it.
        PlayerVisual.animationPlayerNode.RunTimeline.isReferee = true;
        PlayerVisual.animationPlayerNode.OverrideRunTimeline.isReferee = true;
    }

    protected override void SetType() => Type = CharacterData.Type.REFEREE;

    /// <summary>
    /// Static because the base constructor's argument needs it before there is an instance. Each
    /// call gives a new object, so officials don't share their data.
    /// </summary>
    internal static PlayerData GenericPlayerData() =>
        new() { height = 1.85f, weight = 80, skinColour = 1, hairStyle = 1, hairColour = 2, facialHair = 1 };
}
