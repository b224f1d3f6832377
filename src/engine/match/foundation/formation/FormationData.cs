namespace ME;

/// <summary>The catalogue of formations that tactics screens and engine share. Read-only.</summary>
public static partial class FormationData
{
    public enum TacticalPos
    {
        UNKNOWN = -1, ALL_ROLES = 0, GK = 1, DC = 2, DLR = 3, DM = 4, DMLR = 5, MC = 6, MLR = 7,
        AM = 8, AMLR = 9, FC = 10, FLR = 11,
    }

    public enum PlayerRoles
    {
        EMPTY = 0,
        KEEPER = 1,
        MODERN_KEEPER = 2,
        GENERAL_DEF = 11,
        STOPPER = 10,
        BALL_PLAYING_DEF = 12,
        FULL_BACK = 13,
        WING_BACK = 14,
        GENERAL_MID = 23,
        BOX_TO_BOX = 22,
        PLAYMAKER = 24,
        BALL_WINNING_MID = 20,
        DEEP_LYING_PLAYMAKER = 21,
        WIDE_MID = 25,
        WINGER = 27,
        ADV_PLAYMAKER = 28,
        SUPPORT_STRIKER = 29,
        GENERAL_FORWARD = 44,
        TARGET_MAN = 40,
        FINISHER = 41,
        WIDE_FORWARD = 42,
        DEEP_LYING_FORWARD = 43,
    }

    public enum PosPriority { NONE, VERY_LOW, LOW, AVERAGE, HIGH, EXTREME, TOP }

    // A position is a mask: bit 0 the goalkeeper, then three lanes (left, centre, right) for each line from defence to attack.
    public const int AnyPosition = 65535;
    public const int AnyOutfieldPosition = 65534;
    public const int LeftRightBack = 90;
    public const int AnyWinger = 46720;
    public const int LeftBack = 18;
    public const int RightBack = 72;
    public const int LeftMid = 1152;
    public const int RightMid = 4608;
    public const int LeftWinger = 9344;
    public const int RightWinger = 37376;

    public const int PerfectPosScore = 10;
    public const int GoodPosScore = 9;
    public const int AveragePosScore = 5;
    public const int PoorPosScore = 3;

    public const byte GRID_NUM_ROWS = 9;
    public const byte GRID_NUM_COLS = 7;

    public const float PRIORITY_FACTOR_DEFAULT = 1.0f;
    public const float PRIORITY_FACTOR_VERY_LOW = 0.6666667f;
    public const float PRIORITY_FACTOR_LOW = 0.4f;
    public const float PRIORITY_FACTOR_AVERAGE = 0.25f;
    public const float PRIORITY_FACTOR_HIGH = 0.14285715f;
    public const float PRIORITY_FACTOR_EXTREME = 0.071428575f;
    public const float PRIORITY_FACTOR_TOP = 0.035714287f;

    public static FormationPosData[][] g_formations => zavo_formations;

    /// <summary>The slots are the catalogue's own; the first formation stands in for one without a layout.</summary>
    public static FormationDataFor2DPitch GetFormation(int formationid)
    {
        if (formationid < 0 || formationid >= zavo_formations.Length)
        {
            Log.Warning($"Formation {formationid} has no layout; {FormationNames[0]} is used.");
            formationid = 0;
        }
        return new FormationDataFor2DPitch
        {
            numrows = GRID_NUM_ROWS,
            numcols = GRID_NUM_COLS,
            positions = zavo_formations[formationid],
        };
    }

    /// <summary>The mask of a cell given as column and row; 0 outside the grid.</summary>
    public static int GetFormationPosition(int[] formationValues)
    {
        int[,] grid = ZavoGridPositionMap.posGrid;
        int x = formationValues[0];
        int y = formationValues[1];
        return x >= 0 && x < grid.GetLength(1) && y >= 0 && y < grid.GetLength(0) ? grid[y, x] : 0;
    }

    public static TacticalPos GetTacticalPosFromPosition(int[] formationValues) => GetFormationPosition(formationValues) switch
    {
        1 => TacticalPos.GK,
        4 => TacticalPos.DC,
        LeftBack or RightBack => TacticalPos.DLR,
        32 => TacticalPos.DM,
        256 or 896 => TacticalPos.MC,
        LeftWinger or RightWinger => TacticalPos.MLR,
        2048 => TacticalPos.AM,
        16384 => TacticalPos.FC,
        _ => TacticalPos.UNKNOWN,
    };

    /// <summary>How much a man in one position minds an opponent in another.</summary>
    public static int GetMarkingPosPriority(int yourTacticalPos, int oppTacticalPos)
    {
        int row = yourTacticalPos - (int)TacticalPos.DC;
        int column = oppTacticalPos - (int)TacticalPos.DC;
        bool known = row >= 0 && row < MarkingPriorities.GetLength(0) && column >= 0 && column < MarkingPriorities.GetLength(1);
        return known ? MarkingPriorities[row, column] : (int)PosPriority.NONE;
    }

    /// <summary>The higher the priority, the smaller the factor.</summary>
    public static float ConvertPriorityToFactor(int priority) => (PosPriority)priority switch
    {
        PosPriority.VERY_LOW => PRIORITY_FACTOR_VERY_LOW,
        PosPriority.LOW => PRIORITY_FACTOR_LOW,
        PosPriority.AVERAGE => PRIORITY_FACTOR_AVERAGE,
        PosPriority.HIGH => PRIORITY_FACTOR_HIGH,
        PosPriority.EXTREME => PRIORITY_FACTOR_EXTREME,
        PosPriority.TOP => PRIORITY_FACTOR_TOP,
        _ => PRIORITY_FACTOR_DEFAULT,
    };

    /// <summary>How well the first of a player's positions fits a cell.</summary>
    public static int GetChemistryPos(int playerPos, int x, int y)
    {
        int bit = BitOperations.TrailingZeroCount(playerPos);
        return bit < 16 ? ChemistryPositionGrid[bit, y, x] : PerfectPosScore;
    }

    /// <summary>Positions to try in turn when nobody fits the wanted one.</summary>
    public static int[] GetFallbackPosition(int position)
    {
        if ((position & 32) != 0)
            return FallbackDMC;
        if ((position & 256) != 0)
            return FallbackMC;
        if ((position & LeftMid) != 0)
            return FallbackLeftMid;
        if ((position & RightMid) != 0)
            return FallbackRightMid;
        if ((position & 4) != 0)
            return FallbackDC;
        if ((position & 2048) != 0)
            return FallbackAMC;
        if ((position & 16384) != 0)
            return FallbackFC;
        if ((position & LeftBack) != 0)
            return FallbackLB;
        if ((position & RightBack) != 0)
            return FallbackRB;
        if ((position & 8192) != 0)
            return FallbackLW;
        return (position & 32768) != 0 ? FallbackRW : FallbackDefault;
    }

    public static string GetName(int ID)
    {
        if (ID >= 0 && ID < FormationNames.Length)
            return FormationNames[ID];
        Log.Warning($"Formation {ID} is unknown; {FormationNames[0]} is named.");
        return FormationNames[0];
    }

    public static string GetRoleName(int instruction)
    {
        if (instruction == 0)
            return "Empty";
        string name = MatchdayHelpers.GetPlayerDescriptionString(instruction);
        return string.IsNullOrEmpty(name) ? "Missing" : name;
    }

    public static int[] GetAllPlayerPositions()
    {
        int[] positions = new int[16];
        for (int bit = 0; bit < positions.Length; bit++)
            positions[bit] = 1 << bit;
        return positions;
    }

    /// <summary>A formation as a grid and the cells of its eleven players.</summary>
    public class FormationDataFor2DPitch
    {
        public int numrows;
        public int numcols;
        public FormationPosData[] positions = [];
    }
}
