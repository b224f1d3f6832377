/*
 * Builds a linesman by the base's steps with his own model and type; the appearance gives only the
 * height, not the model.
 */
using Assets.Character;

namespace VisualEngine;

public sealed class VisualMatchLinesman() : VisualMatchCharacter(VisualMatchReferee.GenericPlayerData(), TeamID.UNDEFINED)
{
    protected override SceneObject GeneratePlayer(PlayerModelStaticData.Appearance appearance) =>
        PlayerModelController.Instance.GenerateLinesman();

    protected override void SetType() => Type = CharacterData.Type.LINESMAN;
}
