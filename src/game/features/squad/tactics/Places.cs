using static Zavo.TacticsConstants;

namespace Zavo;

/// <summary>Who suits which place of a formation.</summary>
public static class Places
{
    public enum Fit { Good, Near, Wrong }

    private const int Lanes = 3, Outfield = OnThePitch - 1;

    /// <summary>The positions that a place asks for, as the automatic pick and the list to choose from have them.</summary>
    public static int PositionsOf(FormationPosData place) => FormationData.GetFormationPosition(place.pos);

    public static Fit FitOf(PlayerData player, FormationPosData place) => StepsTo(player, place) switch
    {
        0 => Fit.Good,
        1 => Fit.Near,
        _ => Fit.Wrong,
    };

    /// <summary>
    /// The same men in the places of another formation, each where he suits best and, where several suit him alike, near to
    /// where he stood.
    /// </summary>
    public static void ChangeFormation(int[] lineUp, int from, int to)
    {
        int[] men = lineUp[1..OnThePitch];
        int[,] ways = CostsOfMoving(men, FormationData.zavo_formations[from], FormationData.zavo_formations[to]);
        // For each set of places, as bits: what it costs at least to fill them with the first men, and where the last one goes.
        int[] costs = new int[1 << Outfield], lastPlaces = new int[1 << Outfield];
        Array.Fill(costs, int.MaxValue, 1, costs.Length - 1);
        for (int filled = 0; filled < costs.Length - 1; filled++)
        {
            int man = BitOperations.PopCount((uint)filled);
            for (int place = 0; place < Outfield; place++)
            {
                int then = filled | 1 << place, cost = costs[filled] + ways[man, place];
                if (then != filled && cost < costs[then])
                    (costs[then], lastPlaces[then]) = (cost, place);
            }
        }
        for ((int man, int filled) = (Outfield - 1, costs.Length - 1); man >= 0; man--)
        {
            lineUp[lastPlaces[filled] + 1] = men[man];
            filled &= ~(1 << lastPlaces[filled]);
        }
    }

    private static int[,] CostsOfMoving(int[] men, FormationPosData[] from, FormationPosData[] to)
    {
        const int MoreThanAnyWay = 10_000;
        int[,] costs = new int[Outfield, Outfield];
        for (int man = 0; man < Outfield; man++)
        {
            if (ZavoController.Zavoaccount.GetPlayer(men[man]) is not { } player)
                continue;
            int[] stood = from[man + 1].pos;
            for (int place = 0; place < Outfield; place++)
            {
                int[] next = to[place + 1].pos;
                (int across, int along) = (next[0] - stood[0], next[1] - stood[1]);
                int steps = StepsTo(player.PlayerData, to[place + 1]);
                costs[man, place] = steps * steps * MoreThanAnyWay + across * across + along * along;
            }
        }
        return costs;
    }

    /// <summary>Lines between his positions and those of the place, and one more for another lane.</summary>
    private static int StepsTo(PlayerData player, FormationPosData place)
    {
        int wanted = PositionsOf(place);
        if (player.Plays(wanted))
            return 0;
        int played = FormationData.FormationPositionList.Find(player.Plays);
        return BitsOf(played).SelectMany(_ => BitsOf(wanted), StepsBetween).DefaultIfEmpty(Outfield).Min();
    }

    private static int StepsBetween(int one, int other)
    {
        if (one == 0 || other == 0)
            return Outfield;
        ((int line, int lane), (int otherLine, int otherLane)) =
            (Math.DivRem(one - 1, Lanes), Math.DivRem(other - 1, Lanes));
        return Math.Abs(line - otherLine) + (lane == otherLane ? 0 : 1);
    }

    private static IEnumerable<int> BitsOf(int positions) => Enumerable.Range(0, 16).Where(bit => (positions & 1 << bit) != 0);
}
