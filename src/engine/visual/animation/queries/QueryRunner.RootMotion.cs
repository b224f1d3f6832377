/*
 * Ranks the clips that carry their own root motion by how well their path fits the player and the
 * ball. RunQueryWithRootmotion takes the candidates from FindCandidates, drops those that
 * UsesRootmotion rejects and scores the rest as they are and, on request, mirrored.
 * ScoreWithRootmotion chooses the contact and the mirror flag, then has the positions of clip,
 * player and ball sampled at the clip's start, at contact and at its end. The later scores read
 * those samples from the result, so sampling has to come first. Each score is multiplied by its
 * weight and added to m_weight, and a weight of zero or less skips it.
 */
using static VisualEngine.QueryPotentialResult;

namespace VisualEngine;

public static partial class QueryRunner
{
    /// <summary>
    /// Lays each clip's path so that its contact falls on the ball, and holds it against the player's real way.
    /// </summary>
    public static QueryResultStore RunQueryWithRootmotion(
        in Query query, QueryWeights weights, bool searchMirroredAnims, QueryResultStore? store = null)
    {
        store ??= new QueryResultStore();
        store.m_results.Clear();
        // Counts results and not clips, so a mirrored result takes the number right after its
        // plain one and skipped clips leave no gaps.
        int order = 0;
        foreach (ref readonly AnimationMetaData candidate in FindCandidates(query))
        {
            if (!UsesRootmotion(candidate))
                continue;
            // Add hands back the stored result and scoring fills it in place, so all scoring must
            // be done before the sort below.
            ScoreWithRootmotion(query, store.Add(candidate, weights, order++), isInverse: false);
            if (searchMirroredAnims)
                ScoreWithRootmotion(query, store.Add(candidate, weights, order++), isInverse: true);
        }
        store.SortResultsByWeight(query.FootThatTouchedLast);
        return store;
    }

    public static List<AnimationMetaData> FilterOutAnimsWithoutRootmotion(List<AnimationMetaData> list) =>
        list.FindAll(static record => UsesRootmotion(record));

    /// <summary>
    /// Gives 1 within the tolerance, then falls in a straight line to 0 at tolerance plus limit.
    /// With 0.2 and 3, a gap of 1.7 scores 0.5 and one of 3.2 scores 0.
    /// </summary>
    public static float GetDistanceScore(Vector3 a, Vector3 b, float tolerance, float limit) =>
        Falling((Vector3.Distance(a, b) - tolerance) / limit);

    public static float GetRotationScore(Quaternion a, Quaternion b, float limitDegrees)
    {
        // A quaternion and its negative are the same turn, hence the absolute value; the cap at 1
        // keeps a rounding excess from making Acos return NaN.
        float dot = MathF.Min(MathF.Abs(Quaternion.Dot(a, b)), 1);
        // Turns of less than about 0.16 degrees count as equal. Beyond that the score falls
        // evenly: 45 degrees off with a limit of 90 gives 0.5.
        return dot > 0.999999f ? 1 : Falling(float.RadiansToDegrees(2 * MathF.Acos(dot)) / limitDegrees);
    }

    private static bool UsesRootmotion(in AnimationMetaData record)
    {
        // A clip passes only with a clip object, the root motion mark on its input contact and a
        // path; the scoring relies on this when it reads InputContact without a null check.
        if (record is not { Clip: { } clip, InputContact.contactData.UseRootmotionPath: true })
            return false;
        if (record.RootMotionMovement == null)
            MissingPartners.Report($"The clip \"{clip.Name}\" is marked for root motion but has no path; it is never chosen.");
        return record.RootMotionMovement != null;
    }

    /// <summary>
    /// Expects result.Weights to have both its Ball and its Player group; either one missing ends
    /// in a null reference.
    /// </summary>
    private static void ScoreWithRootmotion(in Query query, QueryPotentialResult result, bool isInverse)
    {
        BallContactData contact = ForFoot(result.m_metadata.InputContact!.contactData!, query.KickData.FootToUse, isInverse);
        (result.BallContact, result.m_mirrorResult) = (contact, contact.IsMirrored);
        // Runs after the mirror flag is set, because the clip's positions are worked out with that
        // flag.
        QueryRootMotionPosition(query, result);

        QueryWeights.BallWeights ball = result.Weights.Ball!;
        if (ball.Direction > 0)
            result.m_weight += QueryBallDirection(query, result) * ball.Direction;
        if (ball.Speed > 0)
            result.m_weight += QueryBallExitSpeed(query, contact) * ball.Speed;
        if (ball.Height > 0)
            result.m_weight += InputHeightScore(query, result, contact) * ball.Height;
        if (ball.DetailedHeight > 0)
            result.m_weight += QueryInputDetailedYAxis(query, result, contact) * ball.DetailedHeight;
        // Stays last, since it scales or replaces the sum of all the scores above.
        QueryRarity(query, result);
    }

    private static void QueryRootMotionPosition(in Query query, QueryPotentialResult result)
    {
        CalculateCharacterPositionsDuringAnimation(query, result);
        RootMotionPath path = result.PlayerRootMotionPath!;
        QueryWeights.PlayerWeights player = result.Weights.Player!;
        if (player.Position > 0)
        {
            // The way to the ball counts three times as much as the way after it: a start of 1 and
            // an end of 0.2 give 0.8.
            float start = QueryPositionScoreBeforeContact(result), end = QueryPositionScoreAfterContact(result);
            result.m_weight += (0.75f * start + 0.25f * end) * player.Position;
        }
        // Multiplied and not averaged, so a bad turn on either side sinks the score: 0.5 and 0.5
        // give 0.25.
        if (player.Rotation > 0)
            result.m_weight += QueryRotationScoreBeforeContact(path) * QueryRotationScoreAfterContact(path) * player.Rotation;
        if (player.Direction > 0)
            result.m_weight += QueryDirectionScoreOfContact(path) * player.Direction;
        if (player.StartDiff > 0)
            result.m_weight += QueryStartPositionDifferenceOfContact(query, result) * player.StartDiff;
        if (player.ContactDiff > 0)
            result.m_weight += QueryContactPositionDifference(query.QueryInfo, path) * player.ContactDiff;
    }

    private static void CalculateCharacterPositionsDuringAnimation(in Query query, QueryPotentialResult result)
    {
        // A result that already has its path objects keeps them, and their points are overwritten
        // below.
        RootMotionPath path = result.PlayerRootMotionPath ??= new RootMotionPath();
        BallPath ballPath = result.BallMotionPath ??= new BallPath();
        QueryInformation.PositionData player = query.QueryInfo.CharacterPositionData, ball = query.QueryInfo.BallPositionData;
        // Times count from contact. A clip with its contact at 0.4 s and 0.9 s left after it is
        // sampled at -0.4, 0 and 0.9, and the player and ball at the same moments.
        float start = -result.m_metadata.InputContact!.contactData!.m_ContactTime, end =
            result.m_metadata.LengthAfterInputContact;

        (path.AnimPositionAtContact, path.AnimRotationAtContact) = GetCharacterPositionAtRelativeTime(query, result, 0);
        (path.CharPositionAtContact, path.CharRotationAtContact) = (player.PositionAtContactXZ, player.RotationAtContact);
        ballPath.BallPositionAtContact = ball.PositionAtContactXZ;

        (Vector3 position, Quaternion rotation) = GetCharacterPositionAtRelativeTime(query, result, start);
        SetPoint(path.AnimPositionsBefore, position);
        SetPoint(path.AnimRotationsBefore, rotation);
        SetPoint(path.CharPositionsBefore, player.GetPositionRelativeToContactTime(start));
        SetPoint(path.CharRotationsBefore, player.GetRotationRelativeToContactTime(start));
        // The ball's height is removed so that directions taken from these points lie in the
        // ground plane; height has scores of its own.
        SetPoint(ballPath.BallPositionsBefore, Flat(ball.GetPositionRelativeToContactTime(start)));

        (position, rotation) = GetCharacterPositionAtRelativeTime(query, result, end);
        SetPoint(path.AnimPositionsAfter, position);
        SetPoint(path.AnimRotationsAfter, rotation);
        SetPoint(path.CharPositionsAfter, player.GetPositionRelativeToContactTime(end));
        SetPoint(path.CharRotationsAfter, player.GetRotationRelativeToContactTime(end));
        SetPoint(ballPath.BallPositionsAfter, Flat(ball.GetPositionRelativeToContactTime(end)));
    }

    /// <summary>
    /// Finds where the clip would put the character if its contact fell on the ball, given the
    /// player's scale, the mirror flag and the direction held fixed. Seconds are negative before
    /// contact.
    /// </summary>
    private static (Vector3, Quaternion) GetCharacterPositionAtRelativeTime(in Query query,
        QueryPotentialResult result, float seconds)
    {
        QueryInformation info = query.QueryInfo;
        return BallContactData.GetWorldRootMotionPositionAtTime(result.m_metadata.InputContact!.contactData!.m_ContactTime,
            seconds,
            result.m_mirrorResult, info.BallPositionData.PositionAtContactXZ, info.BaseAnimationRotation, result.m_metadata,
            query.PlayerScale, info.MotionFixedDirection);
    }

    /// <summary>
    /// Leaves exactly one point in the list, which is why the scores read index 0 and why a reused
    /// path does not grow.
    /// </summary>
    private static void SetPoint<T>(List<T> points, T point)
    {
        points.Clear();
        points.Add(point);
    }

    private static Vector3 Flat(Vector3 vector) => vector with { Y = 0 };
}
