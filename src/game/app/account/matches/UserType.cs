/*
 * Kinds of user; the default value is Winning, so Standard must be set explicitly.
 */
namespace Zavo;

public enum UserType { Winning, Losing, FirstTime, Standard }
