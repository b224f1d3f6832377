/*
 * Names a foot or both; an unset field reads as RIGHT.
 */
namespace ME;

public enum Foot { RIGHT = 0, LEFT = 1, BOTH = 2 }
