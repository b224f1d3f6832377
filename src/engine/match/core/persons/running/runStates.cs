/*
 * Declares two run states, of which NONE is the default, 0.
 */
namespace ME;

public enum runStates { NONE, FORMATION }
