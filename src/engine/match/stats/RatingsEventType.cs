/*
 * Lists the kinds of mark a RatingsChangeEvent carries in myType.
 */
namespace ME;

public enum RatingsEventType { SubOn, SubOff, Goal, Assist, YellowCard, RedCard, OwnGoal, Injury }
