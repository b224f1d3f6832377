/*
 * Lists what a signal can mean; an unset field means ThrowIn.
 */
namespace VisualEngine;

public enum RefSignal
{
    ThrowIn = 0, Corner = 1, Offside = 2, FreeKick = 3, Sub = 4, GoalKick = 5, Penalty = 6, LinesmanOffside = 7,
}
