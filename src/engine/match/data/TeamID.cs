/*
 * Numbers the two sides 0 and 1, with further values for undefined and both.
 */
namespace ME.Data;

public enum TeamID { UNDEFINED = -1, HOME = 0, AWAY = 1, BOTH = 2 }
