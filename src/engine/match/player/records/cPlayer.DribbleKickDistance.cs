/*
 * Orders the lengths of a dribble touch; DribbleKickOption scores CLOSE at 1 and longer ones
 * higher.
 */
namespace ME;

public partial class cPlayer
{
    public enum DribbleKickDistance { CLOSE = 0, AVERAGE = 1, FAR = 2 }
}
