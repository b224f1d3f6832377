namespace ME;

public static partial class PitchData
{
    public static class Objects
    {
        /// <summary>One goal seen from above, as boxes with their greatest corner first.</summary>
        public class Goal
        {
            /// <summary>Which end: 1 or -1.</summary>
            public float sign;
            public v2d[] goalAABB = [];
            public v2d[] goalAABBwhole = [];
            public v2d[] goalAABBback = [];
            public v2d[] goalAABBside0 = [];
            public v2d[] goalAABBside1 = [];
            public List<v2d[]> goalBoxes = [];

            public Goal() { }

            public Goal(float sign)
            {
                float back = 46.95f * sign;
                float line = 45 * sign;
                this.sign = sign;
                goalAABB = cRun.makeAABB(back, 3.66f, line, -3.66f);
                goalAABBwhole = cRun.makeAABB(back + 0.5f, 4.16f, line + 0.05f, -4.16f);
                goalAABBback = cRun.makeAABB(back + 0.5f, 4.16f, back - 0.5f, -4.16f);
                goalAABBside0 = cRun.makeAABB(back + 0.5f, 4.16f, line - 0.5f, 3.16f);
                goalAABBside1 = cRun.makeAABB(back + 0.5f, -3.16f, line - 0.5f, -4.16f);
                goalBoxes = [goalAABBside0, goalAABBside1, goalAABBback];
            }
        }
    }
}
