/*
 * Turns the sampled paths and the ball's data into the separate scores of a root motion query.
 * Most methods measure an error, take off a free margin, divide by a range and pass it to Falling,
 * which gives 1 for no error and 0 at the end of the range. They read PlayerRootMotionPath and
 * BallMotionPath, so CalculateCharacterPositionsDuringAnimation must have filled these. The
 * callers apply the weights, except for QueryRarity, which changes the summed weight itself.
 */
using ME;
using static VisualEngine.QueryInformation;
using static VisualEngine.QueryPotentialResult;

namespace VisualEngine;

public static partial class QueryRunner
{
    /// <summary>
    /// Compares where the player really is at the clip's start with where the clip would have him,
    /// shifted by the path offset; 20 cm are free and nothing is left from 3.2 m on.
    /// </summary>
    private static float QueryPositionScoreBeforeContact(QueryPotentialResult result)
    {
        RootMotionPath path = result.PlayerRootMotionPath!;
        return GetDistanceScore(path.CharPositionsBefore[0], path.AnimPositionsBefore[0] + result.AnimationPathOffset, 0.2f, 3);
    }

    private static float QueryPositionScoreAfterContact(QueryPotentialResult result)
    {
        RootMotionPath path = result.PlayerRootMotionPath!;
        return GetDistanceScore(path.CharPositionsAfter[0], path.AnimPositionsAfter[0] + result.AnimationPathOffset, 0.2f, 3);
    }

    /// <summary>
    /// A body turned 30 degrees away from the clip scores two thirds, and one turned 90 degrees or
    /// more scores 0.
    /// </summary>
    private static float QueryRotationScoreBeforeContact(RootMotionPath path) =>
        GetRotationScore(path.CharRotationsBefore[0], path.AnimRotationsBefore[0], 90);

    private static float QueryRotationScoreAfterContact(RootMotionPath path) =>
        GetRotationScore(path.CharRotationsAfter[0], path.AnimRotationsAfter[0], 90);

    private static float QueryDirectionScoreOfContact(RootMotionPath path)
    {
        float start = Side(path.AnimPositionsBefore[0], path.CharPositionsBefore[0]);
        float end = Side(path.AnimPositionsAfter[0], path.CharPositionsAfter[0]);
        // Half the score needs both sides to fit: 1 and 0 give 0.25, while 1 and 1 give 1.
        return 0.25f * start + 0.25f * end + 0.5f * start * end;

        float Side(Vector3 clipPoint, Vector3 playerPoint)
        {
            Vector3 clip = Flat(clipPoint - path.AnimPositionAtContact), player = Flat(playerPoint - path.CharPositionAtContact);
            // The first 5 degrees are free and 60 or more give 0. The factor before it runs from 0
            // to 2 and favours a player who covers more ground than the clip: 5 m against 0.25 m
            // on the same heading doubles the score, and the reverse gives 0.
            return (1 + Reach(player) - Reach(clip)) * Falling((MathF.Abs(AngleAboutUp(clip, player)) - 5) / 55);
        }

        // Maps a way of 0.25 m or less to 0 and one of 5 m or more to 1.
        static float Reach(Vector3 way) => Math.Clamp((way.Length() - 0.25f) / 4.75f, 0, 1);
    }

    /// <summary>A clip that starts farther out than the player would pull him backwards, which costs ten times as much.</summary>
    private static float QueryStartPositionDifferenceOfContact(in Query query, QueryPotentialResult result)
    {
        Vector3 ball = result.BallMotionPath!.BallPositionAtContact;
        Vector3 start = query.QueryInfo.CharacterPositionData.GetPositionRelativeToContactTime(-result.BallContact!.ContactTime);
        float clip = Flat(ball - result.PlayerRootMotionPath!.AnimPositionsBefore[0])
            .Length(), player = Flat(ball - start).Length();
        // A clip starting 5 cm too far out scores 0.5, the same as one starting 50 cm too near.
        return Falling(clip > player ? (clip - player) / 0.1f : player - clip);
    }

    private static float QueryContactPositionDifference(QueryInformation info, RootMotionPath path)
    {
        Vector3 fromBall = path.AnimPositionAtContact - info.BallPositionData.PositionAtContactXZ;
        float degrees = MathF.Abs(AngleAboutUp(info.ContactDiffNormalised, Rotations.Normalize(fromBall))) - 20;
        float metres = MathF.Abs(info.ContactDist - fromBall.Length()) - 0.2f;
        // Distance counts three quarters and angle one quarter, after free margins of 20 degrees
        // and 0.2 m. An error of 65 degrees and 1.2 m gives 0.125 + 0.375 = 0.5.
        return 0.25f * Falling(degrees / 90) + 0.75f * Falling(metres * 0.5f);
    }

    private static float QueryBallDirection(in Query query, QueryPotentialResult result)
    {
        RootMotionPath path = result.PlayerRootMotionPath!;
        BallPath ball = result.BallMotionPath!;
        Vector3 leaving = ball.BallPositionsAfter[0] - ball.BallPositionAtContact;
        // The exit angle is measured from the same direction that was held fixed when the clip was
        // laid out; the default is the ball's way in.
        Vector3 reference = query.QueryInfo.MotionFixedDirection switch
        {
            FixedDirection.BallOut => leaving,
            FixedDirection.PlayerIn => path.CharPositionAtContact - path.CharPositionsBefore[0],
            FixedDirection.PlayerOut => path.CharPositionsAfter[0] - path.CharPositionAtContact,
            _ => ball.BallPositionAtContact - ball.BallPositionsBefore[0],
        };
        // Mirroring swaps left and right, so the clip's exit angle changes sign.
        float wanted = result.m_metadata.InputContact!.contactData!.BallExitDirection.Y * (result.m_mirrorResult ? -1 : 1);
        RotationHelpers.Clamp180Deg(ref wanted);
        float actual = AngleAboutUp(Flat(reference), leaving), difference = wanted - actual;
        // Two angles within half a turn can still lie up to 360 degrees apart, so the difference
        // is clamped as well before it is measured.
        RotationHelpers.Clamp180Deg(ref difference);
        // A ball leaving on the wrong side keeps a fifth of its score: wanted 20 and actual -10
        // give 0.67 * 0.2 = 0.13. A wanted angle of 0 has no wrong side.
        bool isOtherSide = wanted != 0 && wanted < 0 != actual < 0;
        return Falling(MathF.Abs(difference) / 90) * (isOtherSide ? 0.2f : 1);
    }

    private static float QueryBallExitSpeed(in Query query, BallContactData contact)
    {
        List<Vector3> after = query.QueryInfo.BallPositionData.PositionsAfterContact;
        // Takes the speed from the first two samples after contact, so the list must hold at least
        // two.
        float speed = Vector3.Distance(after[0], after[1]) / PositionData.k_Interval;
        // Negative inside the clip's range, which gives the full score. For a range of 15 to 20,
        // both 12 and 23 are 3 off and score 0.7.
        float excess = speed > contact.BallExitSpeedUpper
            ? speed - contact.BallExitSpeedUpper
            : contact.BallExitSpeedLower - speed;
        return Falling(excess / 10);
    }

    private static float QueryInputDetailedYAxis(in Query query, QueryPotentialResult result, BallContactData contact)
    {
        float above = MathF.Min(query.m_queryPositions.BallPosition.Y, 2) - ContactHeight(query, result, contact);
        // The first 0.3 is free. A ball above the contact scores 0 from 1.0 away, one below it
        // already from 0.8.
        return Falling((MathF.Abs(above) - 0.3f) / (above > 0 ? 0.7f : 0.5f));
    }

    /// <summary>
    /// Applies to kicks only; without kick data the weight stays as it is.
    /// </summary>
    private static void QueryRarity(in Query query, QueryPotentialResult result)
    {
        if (KickDataOf(query, result) is not { } kick)
            return;
        float rarity = kick.KickRarity;
        // Skill equal to the difficulty or higher keeps the full rarity, 0.25 short of it leaves
        // 0.55 of it, and 0.5 or more leaves a tenth.
        if (kick.KickDifficulty > 0)
            rarity *= 0.1f + 0.9f * Math.Clamp((query.KickData.PlayerSkill - kick.KickDifficulty + 0.5f) * 2, 0, 1);
        // Tests the rarity after the skill factor, so a value of 6 cut to 0.55 no longer wins
        // outright.
        if (rarity > 5)
            result.m_weight = 99999;
        // The draw makes the same query rank differently from call to call. A clip that loses it
        // stays in the results at a hundredth of its weight.
        if (Chance.Value > rarity)
            result.m_weight *= 0.01f;
    }

    /// <summary>
    /// The scores read the result as signed degrees and take its absolute value where the side does
    /// not matter.
    /// </summary>
    private static float AngleAboutUp(Vector3 from, Vector3 to) => BallContactHelpers.SignedAngle(from, to, Vector3.UnitY);
}
