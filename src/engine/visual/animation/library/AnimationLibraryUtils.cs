/*
 * Searches the clip catalogue by tags, by name and for groups of clips that several characters
 * play together. A single clip is tested on its own tags; a group refers to its clips by index
 * into the same list, and every one of them must carry the mandatory tags. Optional tags work
 * differently in the two searches: for single clips they filter, for groups they only set the
 * order. The methods keep no state, and the list must be the one that the groups' indices were
 * made for.
 */
using System.Runtime.InteropServices;

namespace VisualEngine;

public static class AnimationLibraryUtils
{
    public static List<AnimationMetaData> FindMatchingAnimations(
        List<AnimationMetaData> list, AnimationLibraryTag mandatory, AnimationLibraryTag optional, AnimationLibraryTag excluded)
    {
        List<AnimationMetaData> found = [];
        CollectMatchingAnimations(list, mandatory, optional, excluded, found);
        return found;
    }

    /// <summary>
    /// Without a match this is the default record, whose Clip is null.
    /// </summary>
    public static AnimationMetaData FindAnimationWithName(List<AnimationMetaData> list, string name) =>
        list.Find(record => record.Clip?.Name == name);

    /// <summary>
    /// The group must hold at least animationCount entries, which the caller below checks first.
    /// The count of missing optional tags means something only when the result is true.
    /// </summary>
    public static bool DoesMultiCharacterAnimationMatchTags(
        MultiCharacterAnimationMetaData group, int animationCount, List<AnimationMetaData> list,
        AnimationLibraryTag mandatory, AnimationLibraryTag optional, out int unmatchedOptionalTagCount)
    {
        unmatchedOptionalTagCount = 0;
        for (int i = 0; i < animationCount; i++)
        {
            AnimationTagContainer tags = list[group.m_SingleAnimationData[i].AnimationIndex].TagContainer;
            // Summed over the group: if one clip lacks one optional tag and the other two, the
            // group scores 3.
            unmatchedOptionalTagCount += tags.CountUnmatchedTags(optional);
            if (tags.DoesQueryMatch(mandatory))
                continue;
            // The clips before this one may have added to the count, and a failed match must not
            // hand out a partial sum.
            unmatchedOptionalTagCount = 0;
            return false;
        }
        return true;
    }

    /// <summary>Those that lack the fewest optional tags come first.</summary>
    public static List<T> FindMatchingMultiCharacterAnimations<T>(
        List<AnimationMetaData> list, List<MultiCharacterAnimationMetaData> groups,
        AnimationLibraryTag mandatory, AnimationLibraryTag optional) where T : struct, IMultiCharacterQueryMatch
    {
        // The match type itself says how many characters it is for, so a default value is enough
        // to ask.
        int count = default(T).AnimationCount;
        List<T> matches = [];
        foreach (MultiCharacterAnimationMetaData group in groups)
        {
            // The size is compared first, because the tag check indexes up to count and would run
            // past the end of a smaller group.
            if (group.m_SingleAnimationData.Count != count
                || !DoesMultiCharacterAnimationMatchTags(group, count, list, mandatory, optional, out int unmatched))
                continue;
            var match = new T { UnmatchedOptionalTagCount = unmatched };
            for (int i = 0; i < count; i++)
            {
                SingleCharacterAnimationData one = group.m_SingleAnimationData[i];
                // The index is resolved here, so a match carries the record itself along with its
                // start offset, angle range and distance range.
                match[i] = new SingleAnimationQueryMatchData(list[one.AnimationIndex], one.AnimationStartTimeOffset,
                    one.AngleRangeCenter, one.AngleRangeWidth, one.MinDistance, one.MaxDistance);
            }
            matches.Add(match);
        }
        // OrderBy is stable, so groups that lack equally many tags keep the catalogue's order.
        return [.. matches.OrderBy(match => match.UnmatchedOptionalTagCount)];
    }

    internal static void CollectMatchingAnimations(List<AnimationMetaData> list,
        AnimationLibraryTag mandatory, AnimationLibraryTag optional, AnimationLibraryTag excluded, List<AnimationMetaData> found)
    {
        // The span hands out records by reference, without copying each one. The list must not
        // grow or shrink meanwhile, so found has to be a different list.
        foreach (ref readonly AnimationMetaData record in CollectionsMarshal.AsSpan(list))
        {
            AnimationTagContainer tags = record.TagContainer;
            // One excluded tag is enough to reject a record, and one optional tag enough to admit
            // it. With no optional tags given, that last test is skipped, as there would be
            // nothing to match.
            if (tags.DoesQueryMatch(mandatory) && !tags.IsPartialMatch(excluded)
                && (optional == 0 || tags.IsPartialMatch(optional)))
                found.Add(record);
        }
    }
}
