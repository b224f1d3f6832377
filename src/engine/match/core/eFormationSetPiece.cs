/*
 * Lists the set-piece cases of a formation, with NONE as the default value.
 */
namespace ME;

public enum eFormationSetPiece { NONE, THROW_IN, KEEPER_KICK, GOAL_KICK, FREE_KICK }
