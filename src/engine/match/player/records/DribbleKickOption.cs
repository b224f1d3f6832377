/*
 * Holds one candidate touch of a dribble and the base score that its intent and length give it.
 * DribbleObstacle.CalculateKickResult later weighs that base by the free room at the destination,
 * so destination has to be filled in before that call.
 */
namespace ME;

/// <summary>One touch along a direction.</summary>
public class DribbleKickOption
{
    public cPlayer.DribbleKickDistance kickDistance;
    public cPlayer.eDribbleIntent intent;
    public v3d destination;
    public float distance;
    public float baseScore;
    public float kickScore;

    public DribbleKickOption(cPlayer.eDribbleIntent intent, cPlayer.DribbleKickDistance kickDistance)
    {
        this.intent = intent;
        this.kickDistance = kickDistance;
        baseScore = GetDefaultScore(intent, kickDistance);
        // Starts at the full base because each obstacle can only lower it, through a minimum.
        kickScore = baseScore;
    }

    public static float GetDefaultScore(cPlayer.eDribbleIntent intent, cPlayer.DribbleKickDistance kickDistance)
    {
        if (kickDistance == cPlayer.DribbleKickDistance.CLOSE)
            return 1;
        // CLOSE has already returned 1, so only AVERAGE and FAR get here: KNOCK_AND_RUN scores 1.5
        // or 2.
        bool far = kickDistance == cPlayer.DribbleKickDistance.FAR;
        return intent switch
        {
            cPlayer.eDribbleIntent.KNOCK_AND_RUN => far ? 2 : 1.5f,
            cPlayer.eDribbleIntent.ADVANCE or cPlayer.eDribbleIntent.BYLINE or cPlayer.eDribbleIntent.WIDE
                or cPlayer.eDribbleIntent.INSIDE or cPlayer.eDribbleIntent.CUT_INSIDE => far ? 1.5f : 1.25f,
            _ => far ? 1.2f : 1.1f,
        };
    }
}
