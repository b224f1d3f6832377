namespace ME;

public static partial class PitchData
{
    public static class Objects
    {
        /// <summary>The frame of one goal as boxes on the ground, each given as [maximum corner, minimum corner].</summary>
        public class Goal
        {
            public readonly int sign;
            public readonly v3d[] goalAABB = [], goalAABBwhole = [], goalAABBback = [], goalAABBside0 = [], goalAABBside1 = [];
            public readonly List<v3d[]> goalBoxes = [];

            public Goal() { }

            public Goal(int sign)
            {
                this.sign = sign;
                float back = 46.95f * sign, line = 45f * sign, behind = back + 0.5f * sign;
                goalAABB = cRun.makeAABB(back, 3.66f, line, -3.66f);
                goalAABBwhole = cRun.makeAABB(behind, 4.16f, line + 0.05f * sign, -4.16f);
                goalAABBback = cRun.makeAABB(behind, 4.16f, back - 0.5f * sign, -4.16f);
                goalAABBside0 = cRun.makeAABB(behind, 4.16f, line - 0.5f * sign, 3.16f);
                goalAABBside1 = cRun.makeAABB(behind, -3.16f, line - 0.5f * sign, -4.16f);
                goalBoxes.AddRange([goalAABBside0, goalAABBside1, goalAABBback]);
            }
        }
    }
}
