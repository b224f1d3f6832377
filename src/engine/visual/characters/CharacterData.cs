/*
 * Names the roles a character can have; team and kit colours follow from them.
 */
namespace Assets.Character;

public static class CharacterData
{
    public enum Type { HOME_GOALKEEPER, AWAY_GOALKEEPER, HOME_PLAYER, AWAY_PLAYER, REFEREE, PHYSIO, MEDIC, LINESMAN, NONE }
}
