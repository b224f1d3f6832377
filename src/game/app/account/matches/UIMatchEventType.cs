/*
 * Kinds of match event; Goal is 0 and so the default.
 */
namespace Zavo;

public enum UIMatchEventType { Goal, YellowCard, RedCard, OwnGoal }
