/*
 * Names three parts in a celebration; an unset field reads as NONE.
 */
namespace ME;

public enum CelebrateRole { NONE, SCORER, BACKGROUND }
