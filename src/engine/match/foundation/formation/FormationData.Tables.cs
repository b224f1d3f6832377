namespace ME;

public static partial class FormationData
{
    /// <summary>Row 0 lies at the own goal line, column 0 on the right.</summary>
    public static readonly FormationPositionGrid ZavoGridPositionMap = new(new[,]
    {
        { 1, 1, 1, 1, 1, 1, 1 },
        { 72, 72, 4, 4, 4, 18, 18 },
        { 72, 72, 4, 4, 4, 18, 18 },
        { 72, 72, 32, 32, 32, 18, 18 },
        { 72, 72, 32, 32, 32, 18, 18 },
        { 37376, 37376, 256, 256, 256, 9344, 9344 },
        { 37376, 37376, 256, 256, 256, 9344, 9344 },
        { 37376, 37376, 2048, 2048, 2048, 9344, 9344 },
        { 37376, 37376, 16384, 16384, 16384, 9344, 9344 },
        { 37376, 37376, 16384, 16384, 16384, 9344, 9344 },
    });

    public static readonly int[] FallbackDefault = [126, 8176, 57344, 1];
    public static readonly int[] FallbackDMC = [256, 8176, 4, 126, 57344];
    public static readonly int[] FallbackMC = [2048, 8176, 4, 126, 57344];
    public static readonly int[] FallbackDC = [32, 90, 126, 8176, 57344];
    public static readonly int[] FallbackAMC = [256, 16384, 9344, 37376, 57344, 8176, 126];
    public static readonly int[] FallbackFC = [2048, 9344, 37376, 896, 126];
    public static readonly int[] FallbackLB = [72, 4, 16, 32, 126];
    public static readonly int[] FallbackRB = [18, 4, 64, 32, 126];
    public static readonly int[] FallbackLeftMid = [512, 18, 72, 256, 9344, 8176, 126, 57344];
    public static readonly int[] FallbackRightMid = [128, 72, 18, 256, 37376, 8176, 126, 57344];
    public static readonly int[] FallbackLW = [37376, 2048, 18, 57344, 8176, 126];
    public static readonly int[] FallbackRW = [9344, 2048, 72, 57344, 8176, 126];
    public static readonly int[] FallbackMidfielder = [2048, 8176, 256, 896, 128, 512, 7168, 2048, 1024, 4096, 32, 16, 64, 112];
    public static readonly int[] FallbackDefender = [126, 4, 14, 2, 112, 32, 16, 64, 8, 32, 16, 64, 112, 72, 18];
    public static readonly int[] FallbackForward = [2048, 57344, 16384, 8192, 32768, 7168, 2048, 1024, 4096];

    public static readonly List<int> PositionsList =
        [65535, 1, 4, 72, 18, 32, 256, 4608, 1152, 2048, 9344, 37376, 16384, 126, 8176, 57344];
    public static readonly List<int> FormationPositionList = [1, 18, 4, 72, 32, 256, 9344, 2048, 37376, 16384];
    public static readonly int gridPositionCount = PositionsList.Count;

    /// <summary>A player's role is stored as an index into his position's list; the first is the default.</summary>
    public static readonly Dictionary<TacticalPos, PlayerRoles[]> AvailableRoles = new()
    {
        [TacticalPos.UNKNOWN] = [PlayerRoles.EMPTY],
        [TacticalPos.GK] = [PlayerRoles.KEEPER, PlayerRoles.MODERN_KEEPER],
        [TacticalPos.DC] = [PlayerRoles.GENERAL_DEF, PlayerRoles.STOPPER, PlayerRoles.BALL_PLAYING_DEF],
        [TacticalPos.DLR] = [PlayerRoles.FULL_BACK, PlayerRoles.WING_BACK, PlayerRoles.WIDE_MID],
        [TacticalPos.DM] = [PlayerRoles.BALL_WINNING_MID, PlayerRoles.DEEP_LYING_PLAYMAKER, PlayerRoles.BOX_TO_BOX],
        [TacticalPos.MC] =
        [
            PlayerRoles.GENERAL_MID, PlayerRoles.BALL_WINNING_MID, PlayerRoles.BOX_TO_BOX,
            PlayerRoles.PLAYMAKER, PlayerRoles.ADV_PLAYMAKER
        ],
        [TacticalPos.MLR] =
        [
            PlayerRoles.WIDE_MID, PlayerRoles.WINGER, PlayerRoles.WING_BACK, PlayerRoles.PLAYMAKER,
            PlayerRoles.ADV_PLAYMAKER, PlayerRoles.WIDE_FORWARD, PlayerRoles.GENERAL_FORWARD
        ],
        [TacticalPos.AM] = [PlayerRoles.ADV_PLAYMAKER, PlayerRoles.SUPPORT_STRIKER],
        [TacticalPos.FC] =
            [PlayerRoles.GENERAL_FORWARD, PlayerRoles.TARGET_MAN, PlayerRoles.FINISHER, PlayerRoles.DEEP_LYING_FORWARD],
    };

    /// <summary>By formation id: the cells of the eleven slots, the keeper first.</summary>
    public static readonly FormationPosData[][] zavo_formations =
    [
        [new(3, 0), new(0, 2), new(2, 2), new(4, 2), new(6, 2), new(0, 5), new(2, 5), new(4, 5), new(6, 5), new(2, 8), new(4, 8)],
        [new(3, 0), new(2, 2), new(4, 2), new(0, 3), new(6, 3), new(3, 4), new(1, 5), new(5, 5), new(3, 7), new(2, 8), new(4, 8)],
        [new(3, 0), new(2, 2), new(4, 2), new(0, 3), new(6, 3), new(2, 5), new(4, 5), new(3, 7), new(1, 7), new(5, 7), new(3, 8)],
        [new(3, 0), new(2, 2), new(4, 2), new(0, 3), new(6, 3), new(2, 4), new(4, 4), new(1, 6), new(5, 6), new(2, 8), new(4, 8)],
        [new(3, 0), new(2, 2), new(4, 2), new(0, 3), new(6, 3), new(1, 5), new(3, 5), new(5, 5), new(1, 7), new(5, 7), new(3, 8)],
        [new(3, 0), new(1, 2), new(3, 2), new(5, 2), new(0, 5), new(2, 5), new(4, 5), new(6, 5), new(1, 7), new(5, 7), new(3, 8)],
        [new(3, 0), new(2, 2), new(3, 2), new(4, 2), new(0, 4), new(3, 4), new(6, 4), new(2, 7), new(4, 7), new(2, 8), new(4, 8)],
        [new(3, 0), new(2, 2), new(3, 2), new(4, 2), new(0, 4), new(3, 4), new(6, 4), new(1, 6), new(3, 7), new(5, 6), new(3, 8)],
    ];

    /// <summary>The last two have a name but no layout.</summary>
    public static readonly string[] FormationNames =
        ["4-4-2", "4-3-1-2", "4-2-3-1", "4-2-2-2", "4-3-3", "3-4-3", "3-5-2", "3-3-3-1", "3-4-1-2", "3-5-2"];

    /// <summary>By formation id: the pairs of slots that are linked.</summary>
    public static readonly FormationChemistryPos[][] zavo_ChemistryGroups =
    [
        [
            new(0, 2), new(0, 3), new(1, 2), new(1, 7), new(2, 3), new(2, 5), new(3, 4), new(3, 6),
            new(4, 8), new(5, 6), new(5, 7), new(6, 8), new(7, 9), new(8, 10), new(9, 10)
        ],
        [
            new(0, 2), new(0, 3), new(1, 2), new(1, 6), new(2, 3), new(2, 5), new(3, 4), new(3, 5), new(4, 7),
            new(5, 6), new(5, 7), new(6, 7), new(6, 8), new(7, 9), new(8, 10), new(9, 10), new(8, 9)
        ],
        [
            new(0, 2), new(0, 3), new(1, 2), new(1, 5), new(2, 3), new(2, 5), new(3, 4), new(3, 6), new(4, 6), new(5, 6),
            new(5, 7), new(5, 8), new(6, 7), new(6, 9), new(7, 8), new(7, 9), new(7, 10), new(8, 10), new(9, 10)
        ],
        [
            new(0, 2), new(0, 3), new(1, 2), new(1, 5), new(2, 3), new(2, 5), new(3, 4), new(3, 6), new(4, 6),
            new(5, 6), new(5, 7), new(5, 8), new(6, 8), new(6, 9), new(7, 9), new(7, 10), new(9, 8), new(9, 10)
        ],
        [
            new(0, 2), new(0, 3), new(1, 2), new(1, 5), new(2, 3), new(2, 5), new(3, 4), new(3, 6), new(4, 6),
            new(5, 6), new(5, 7), new(5, 8), new(6, 8), new(6, 9), new(7, 9), new(7, 10), new(9, 8), new(9, 10)
        ],
        [
            new(0, 2), new(0, 3), new(0, 4), new(1, 2), new(1, 6), new(2, 3), new(2, 6), new(3, 4), new(3, 6), new(3, 7),
            new(4, 5), new(4, 7), new(5, 7), new(6, 7), new(6, 8), new(7, 8), new(8, 9), new(8, 10), new(9, 10)
        ],
        [
            new(0, 2), new(0, 3), new(0, 4), new(1, 2), new(1, 6), new(1, 8), new(2, 3), new(2, 6), new(3, 4), new(3, 6),
            new(3, 7), new(4, 5), new(4, 7), new(5, 7), new(5, 9), new(6, 7), new(6, 8), new(7, 9), new(8, 10), new(9, 10)
        ],
        [
            new(0, 2), new(0, 3), new(1, 2), new(1, 6), new(2, 3), new(2, 5), new(3, 4), new(3, 5), new(4, 7), new(5, 6),
            new(5, 7), new(5, 8), new(6, 8), new(6, 9), new(7, 8), new(7, 10), new(8, 9), new(8, 10), new(9, 10)
        ],
        [
            new(0, 2), new(0, 3), new(0, 4), new(1, 2), new(1, 6), new(1, 9), new(2, 3), new(2, 6), new(3, 4), new(3, 6),
            new(3, 7), new(4, 5), new(4, 7), new(5, 7), new(5, 10), new(6, 7), new(6, 8), new(7, 9), new(8, 10), new(9, 10)
        ],
        [
            new(0, 2), new(0, 3), new(0, 4), new(1, 2), new(1, 6), new(1, 7), new(1, 9), new(2, 3), new(2, 6), new(3, 4),
            new(3, 6), new(4, 5), new(4, 6), new(5, 6), new(5, 8), new(5, 10), new(6, 7), new(6, 8), new(7, 8), new(9, 10)
        ],
    ];

    // Marker by row and opponent by column, both from centre back to wide forward.
    private static readonly int[,] MarkingPriorities =
    {
        { 1, 1, 2, 2, 3, 3, 5, 4, 6, 5 },
        { 1, 3, 2, 3, 3, 4, 4, 5, 5, 6 },
        { 0, 0, 1, 1, 2, 2, 5, 4, 6, 3 },
        { 0, 3, 1, 3, 2, 4, 4, 5, 4, 6 },
        { 0, 0, 1, 1, 2, 2, 3, 3, 4, 4 },
        { 0, 5, 1, 6, 2, 6, 3, 5, 4, 5 },
        { 0, 0, 0, 0, 0, 0, 2, 2, 3, 3 },
        { 0, 0, 0, 0, 0, 0, 2, 2, 3, 3 },
        { 0, 0, 0, 0, 0, 0, 2, 2, 3, 3 },
        { 0, 0, 0, 0, 0, 0, 2, 2, 3, 3 },
    };

    /// <summary>How well a position bit fits a cell, by row and column.</summary>
    public static readonly byte[,,] ChemistryPositionGrid = BuildChemistryPositionGrid();

    private static byte[,,] BuildChemistryPositionGrid()
    {
        byte[,,] grid = new byte[16, GRID_NUM_ROWS, GRID_NUM_COLS];
        for (int bit = 0; bit < 16; bit++)
            Fill(bit, 0, 8, PoorPosScore, PoorPosScore, PoorPosScore);

        Fill(0, 0, 0, 10, 10, 10);
        foreach (int bit in (int[])[1, 4])
        {
            Fill(bit, 1, 3, 9, 5, 10);
            for (int row = 4; row <= 8; row++)
                grid[bit, row, 6] = 5;
        }
        foreach (int bit in (int[])[3, 6])
        {
            Fill(bit, 1, 3, 10, 5, 9);
            for (int row = 4; row <= 8; row++)
                grid[bit, row, 0] = 5;
        }
        Fill(2, 1, 2, 5, 10, 5);
        Fill(2, 3, 3, 5, 9, 5);
        Fill(5, 1, 2, 3, 9, 3);
        Fill(5, 3, 4, 3, 10, 3);
        Fill(5, 5, 5, 3, 9, 3);
        Fill(8, 3, 4, 3, 9, 3);
        Fill(8, 5, 5, 3, 10, 3);
        Fill(8, 6, 6, 3, 9, 3);
        foreach (int bit in (int[])[7, 10, 13])
        {
            Fill(bit, 1, 3, 3, 3, 5);
            Fill(bit, 4, 5, 9, 3, 10);
            Fill(bit, 6, 8, 9, 5, 10);
        }
        foreach (int bit in (int[])[9, 12, 15])
        {
            Fill(bit, 1, 3, 5, 3, 3);
            Fill(bit, 4, 5, 10, 3, 9);
            Fill(bit, 6, 8, 10, 5, 9);
        }
        Fill(11, 4, 4, 5, 3, 5);
        Fill(11, 5, 5, 5, 9, 5);
        Fill(11, 6, 6, 5, 10, 5);
        Fill(11, 7, 8, 5, 9, 5);
        Fill(14, 4, 5, 5, 3, 5);
        Fill(14, 6, 6, 5, 9, 5);
        Fill(14, 7, 8, 5, 10, 5);
        return grid;

        void Fill(int bit, int fromRow, int toRow, byte right, byte centre, byte left)
        {
            for (int row = fromRow; row <= toRow; row++)
            {
                for (int column = 0; column < GRID_NUM_COLS; column++)
                    grid[bit, row, column] = column < 2 ? right : column < 5 ? centre : left;
            }
        }
    }
}
