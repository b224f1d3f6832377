/*
 * Pairs a dribble intent with its score, both fixed once constructed.
 */
namespace ME;

public class cDribbleOption(int intent, float score)
{
    public readonly int intent = intent;
    public readonly float score = score;
}
