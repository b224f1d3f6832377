using System.Collections.ObjectModel;

namespace ME.Data;

public static class SearchHelpers
{
    public static class BinarySearch
    {
        /// <summary>The last record that starts at or before the time, or -1. One record alone is always the answer.</summary>
        public static int FindBeforeOrAtTime<T>(List<T> timedObjects, int totalObjects, float time) where T : SearchableStartTime
        {
            if (totalObjects <= 1)
                return totalObjects - 1;
            int min = 0, max = totalObjects - 1;
            while (min <= max)
            {
                int mid = (min + max) / 2;
                // Never stop early: of several that start together the last counts, wherever the search began.
                if (time < timedObjects[mid].StartTime)
                    max = mid - 1;
                else
                    min = mid + 1;
            }
            return max;
        }

        /// <summary>The same over a list that tells of its changes.</summary>
        public static int FindBeforeOrAtTime<T>(ObservableCollection<T> timedObjects, int totalObjects, float time)
            where T : SearchableStartTime
        {
            if (totalObjects <= 1)
                return totalObjects - 1;
            int found = totalObjects - 1;
            while (found >= 0 && time < timedObjects[found].StartTime)
                found--;
            return found;
        }
    }
}
