/*
 * Chooses clips by tags and flags, scores each against a query and returns them sorted.
 * FindCandidates fills one static list for both RunQuery and the root motion query and hands out a
 * span over it, so a query must finish before the next one starts and two threads must not run
 * queries at once. Score sums the weighted scores for height, speed, direction and tags into the
 * result's m_weight, then lowers the sum for kicks beyond the player's skill or effort. Falling
 * and ForFoot serve both kinds of query.
 */
using System.Runtime.InteropServices;
using static VisualEngine.QueryWeights.BaseValues;

namespace VisualEngine;

/// <summary>Ranks the clips whose tags fit a query. A store that is handed in is filled in place of a new one.</summary>
public static partial class QueryRunner
{
    /// <summary>
    /// A clip must run on for longer than this after contact to pass the length filter.
    /// </summary>
    private const float ShortestClipSeconds = 0.35f;

    /// <summary>
    /// Reused to spare a new list for each query; its content lasts only until the next call of
    /// FindCandidates.
    /// </summary>
    [ME.OutlivesMatch]
    private static readonly List<AnimationMetaData> candidates = [];

    /// <summary>
    /// A lengthFilter of 0 or less turns off the whole length test, its lower bound included; clips
    /// without a clip object are skipped either way.
    /// </summary>
    public static QueryResultStore RunQuery(
        in Query query, QueryWeights weights, bool searchMirroredAnims, float lengthFilter, QueryResultStore? store = null)
    {
        store ??= new QueryResultStore();
        store.m_results.Clear();
        int order = 0;
        foreach (ref readonly AnimationMetaData candidate in FindCandidates(query))
        {
            if (candidate.Clip == null || lengthFilter > 0 && !FitsLength(candidate, lengthFilter))
                continue;
            Score(query, store.Add(candidate, weights, order++), isInverse: false);
            if (searchMirroredAnims)
                Score(query, store.Add(candidate, weights, order++), isInverse: true);
        }
        store.SortResultsByWeight(query.FootThatTouchedLast);
        return store;
    }

    /// <summary>
    /// Removes entries from the caller's own list, unlike FilterOutAnimsByLength, which returns a
    /// new one.
    /// </summary>
    public static void FilterOutAnimsAccordingToQueryFlagsInPlace(List<AnimationMetaData> list, MiscFlagQueryData flags) =>
        list.RemoveAll(record => !flags.DoesMetadataMatchConditions(record));

    public static List<AnimationMetaData> FilterOutAnimsByLength(List<AnimationMetaData> list, float maxLength) =>
        list.FindAll(record => FitsLength(record, maxLength));

    /// <summary>
    /// The lower bound is exclusive and the upper inclusive: with a maximum of 1, a length of 0.35
    /// fails and 1 passes. A maximum of 0.35 or less lets nothing through.
    /// </summary>
    private static bool FitsLength(in AnimationMetaData record, float maxLength) =>
        record.Clip != null && record.LengthAfterInputContact > ShortestClipSeconds
            && record.LengthAfterInputContact <= maxLength;

    /// <summary>
    /// The span points into the list's storage, so adding to or clearing candidates while a caller
    /// loops over it would corrupt that loop.
    /// </summary>
    private static ReadOnlySpan<AnimationMetaData> FindCandidates(in Query query)
    {
        candidates.Clear();
        AnimationLibraryUtils.CollectMatchingAnimations(AnimationLibraryService.Required.GetMetaDataList(),
            query.m_MandatoryTags.Tags, query.m_OptionalTags.Tags, query.m_ExcludedTags.Tags, candidates);
        if (query.m_flagsToCheckFor.m_toCheckFor.Count > 0)
            FilterOutAnimsAccordingToQueryFlagsInPlace(candidates, query.m_flagsToCheckFor);
        return CollectionsMarshal.AsSpan(candidates);
    }

    /// <summary>
    /// The inverse contact is what makes a second, mirrored result out of the same clip.
    /// </summary>
    private static BallContactData ForFoot(BallContactData contact, Foot foot, bool isInverse) =>
        isInverse ? contact.GetInverseOfFootContactData(foot) : contact.GetFootContact(foot);

    private static void Score(in Query query, QueryPotentialResult result, bool isInverse)
    {
        (result.PlayerRootMotionPath, result.BallMotionPath) = (null, null);
        // Counts even for a clip that lacks an input or output contact; such a clip leaves just
        // below with this as its only score.
        result.m_weight += query.m_distanceToTarget.GetModifierValue(result.m_metadata);
        if (result.m_metadata is not { InputContact.contactData: { } input, OutputContact.contactData: { } output })
            return;
        input = ForFoot(input, query.KickData.FootToUse, isInverse);
        output = ForFoot(output, query.KickData.FootToUse, isInverse);
        // Must be set before WeighedBallSpeed is called, which tells the ball's way out from its
        // way in by this flag.
        output.IsOutput = true;
        // One mirrored contact is enough to mirror the whole clip.
        result.m_mirrorResult = input.IsMirrored || output.IsMirrored;

        QueryWeights weights = result.Weights;
        QueryResultData arriving = QueryHelpers.PerformReceiveBallAngleCheck(input, query.m_queryPositions);
        QueryResultData leaving = QueryHelpers.PerformCanApplyDirectionCheck(
            output, query.m_queryOutputVelocity.DirectionAnimationSpace, query.m_queryPositions);
        // When the Ball group is present, its Height replaces HeightDifference, and ContactHeight
        // changes its source too.
        result.m_weight += InputHeightScore(query, result, input) * (weights.Ball?.Height ?? weights.HeightDifference);
        result.m_weight += PlayerVelocityScore(query, result) * weights.PlayerVelocity;
        // Multiplies the plain count of tags, so the weight has to be negative for unmatched tags
        // to cost anything.
        result.m_weight += result.m_metadata.TagContainer.CountUnmatchedTags(query.m_OptionalTags)
            * weights.UnmatchedOptionalTags;
        result.m_weight += DirectionScore(arriving) * k_BallEntryDirection * weights.InputBallDirection;
        result.m_weight += WeighedBallSpeed(query, weights, input);
        result.m_weight += DirectionScore(leaving) * k_BallExitDirection * weights.OutputBallDirection;
        result.m_weight += WeighedBallSpeed(query, weights, output);
        if (KickDataOf(query, result) is not { } kick)
            return;
        // A difficulty 0.1 above the skill leaves 0.75 of the weight and 0.2 above leaves half.
        // There is no floor: 0.4 above gives 0, and more turns a positive weight negative.
        Reduce(result, 1 - 0.5f * MathF.Max(kick.KickDifficulty - query.KickData.PlayerSkill, 0) / 0.2f);
        // Effort is judged half as strictly: it takes an excess of 0.4 to halve the weight.
        Reduce(result, 1 - 0.5f * MathF.Max(kick.KickEffort - query.KickData.PlayerEffort, 0) / 0.4f);
    }

    /// <summary>
    /// Foot, body and head each have their band of heights; a clip of another band than the ball's scores nothing.
    /// </summary>
    private static float InputHeightScore(in Query query, QueryPotentialResult result, BallContactData input)
    {
        // Balls above the ceiling are treated as being at it.
        float ball = MathF.Min(query.m_queryPositions.BallPosition.Y, QueryHelpers.k_heightCeiling);
        float contact = ContactHeight(query, result, input);
        if (Band(ball) != Band(contact))
            return 0;
        // In the lowest band any two heights fit fully. In the others the score runs from 1 down
        // to 0.6: a ball at 0.8 and a contact at 1.15 give 0.8.
        return Band(ball) == 0 ? 1 : 0.6f + 0.4f * Falling(MathF.Abs(ball - contact) / 0.7f);

        // Each limit belongs to the band above it, so 0.4 is already in the middle one and 1.2 in
        // the top one.
        static int Band(float height) => height < 0.4f ? 0 : height < 1.2f ? 1 : 2;
    }

    /// <summary>
    /// With a Ball group the height is the one stored with the clip. Without it, the contact point
    /// is turned with the player and raised by his own height above the origin.
    /// </summary>
    private static float ContactHeight(in Query query, QueryPotentialResult result, BallContactData input)
    {
        if (result.Weights.Ball != null)
            return result.m_metadata.InputContact!.contactData!.BallIdealHeight;
        QueryPositionData positions = query.m_queryPositions;
        return positions.PlayerPosition.Y + QueryHelpers.Turned(input.GetCombinedPosition(), positions.PlayerRotation).Y;
    }

    /// <summary>
    /// Compares speeds only, not headings. A clip without a velocity entry scores 0. Up to 0.5 off
    /// earns the full 5 points, 2.5 off earns 2.5, and 4.5 or more earns none.
    /// </summary>
    private static float PlayerVelocityScore(in Query query, QueryPotentialResult result)
    {
        if (result.m_metadata.GetQueryData<MovementVelocityData>(QueryDataType.MovementInitialVelocity) is not { } entry)
            return 0;
        float difference = entry.MovementVelocity.Length() - query.m_queryPositions.PlayerVelocityAnimationSpace.Length();
        return k_PlayerSpeed * Falling((MathF.Abs(difference) - 0.5f) * 0.25f);
    }

    /// <summary>
    /// The horizontal angle decides and the vertical one moves only a fifth: 1 and 0 give 0.8,
    /// while 0 and 1 give 0.
    /// </summary>
    private static float DirectionScore(in QueryResultData angles) =>
        angles.HorizontalAngleWeight * (0.8f + 0.2f * angles.VerticalAngleWeight);

    /// <summary>
    /// Picks the ball speed to test, the base value and the weight by the contact's IsOutput flag.
    /// </summary>
    private static float WeighedBallSpeed(in Query query, QueryWeights weights, BallContactData contact)
    {
        if (contact.IsOutput)
        {
            float leaving = query.m_queryOutputVelocity.SpeedAnimationSpace;
            return k_BallExitSpeed * QueryHelpers.PerformVelocityChecks(leaving, contact) * weights.OutputBallSpeed;
        }
        float arriving = query.m_queryPositions.InputBallVelocityAnimationSpace.Length();
        return k_BallEntrySpeed * QueryHelpers.PerformVelocityChecks(arriving, contact) * weights.InputBallSpeed;
    }

    /// <summary>
    /// Null when the query is not a kick, even if the clip has kick data; the callers then leave
    /// the weight alone.
    /// </summary>
    private static KickMetaData? KickDataOf(in Query query, QueryPotentialResult result) =>
        query.KickData.IsKick ? result.m_metadata.GetQueryData<KickMetaData>(QueryDataType.KickData) : null;

    /// <summary>A factor below 1 lowers a negative weight too.</summary>
    private static void Reduce(QueryPotentialResult result, float factor) =>
        result.m_weight = result.m_weight >= 0 ? result.m_weight * factor : result.m_weight * (2 - factor);

    /// <summary>1 up to 0, and 0 from 1 on.</summary>
    private static float Falling(float x) => 1 - Math.Clamp(x, 0, 1);
}
