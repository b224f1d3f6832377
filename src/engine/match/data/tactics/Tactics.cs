namespace ME.Data;

/// <summary>The values that the tactics options take, and the words for them and for the places on the pitch.</summary>
public static class Tactics
{
    public const byte WidthNarrow = 1, WidthNormal = 2, WidthWide = 3;
    public const byte MentalityVeryDef = 1, MentalityDef = 2, MentalityNormal = 3, MentalityAtt = 4, MentalityVeryAtt = 5;
    public const byte TempoSlow = 1, TempoNormal = 2, TempoFast = 3;
    public const byte CreativityDisciplined = 1, CreativityNormal = 2, CreativityAdventurous = 3;
    public const byte PassingStyleShort = 1, PassingStyleMixed = 2, PassingStyleDirect = 3, PassingStyleLongBall = 4;
    public const byte AttackingStyleMixed = 1, AttackingStyleBothFlanks = 2, AttackingStyleLeftFlank =
        3, AttackingStyleRightFlank = 4, AttackingStyleMiddle = 5;
    public const byte ForwardsMixed = 1, ForwardsWorkIntoBox = 2, ForwardsShootOnSight = 3;
    public const byte WingersMixed = 1, WingersOverlappingRuns = 2, WingersEarlyCrosses = 3, WingersWorkIntoBox = 4;
    public const byte MidfieldersMixed = 1, MidfieldersThroughBalls = 2, MidfieldersRunAtDefence = 3;
    public const byte PressingOwnArea = 1, PressingOwnHalf = 2, PressingAllOver = 3;
    public const byte TacklingStyleNormal = 3, TacklingStyleHard = 4, TacklingStyleAggressive = 5;
    public const byte BacklineDeep = 1, BacklineNormal = 2, BacklineVeryHigh = 3;
    public const byte WorkrateLow = 1, WorkrateNormal = 2, WorkrateHigh = 3;
    public const byte FormationFluidityLow = 1, FormationFluidityNormal = 2, FormationFluidityHigh = 3;
    public const byte BuildUpPlaySlow = 1, BuildUpPlayNormal = 2, BuildUpPlayFast = 3;
    public const byte TimeWastingLow = 1, TimeWastingMedium = 2, TimeWastingHigh = 3;
    public const byte CounterAttackOn = 2, CounterAttackOff = 3;
    public const byte SweeperKeeperOn = 1, SweeperKeeperOff = 2;

    public static readonly IReadOnlyDictionary<byte, string>
        tacklingStyles = Labels(TacklingStyleNormal, "inst-tacklingstyle-3", "inst-tacklingstyle-4", "inst-tacklingstyle-5"),
        passingStyles = Labels(
            PassingStyleShort, "inst-passingstyleid-1", "inst-passingstyleid-2", "inst-passingstyleid-3",
            "inst-passingstyleid-4"),
        tempoStyle = Labels(TempoSlow, "inst-tempoid-1", "qev-normal-mentality", "inst-tempoid-3"),
        widthStyle = Labels(WidthNarrow, "inst-width-1", "inst-width-3", "inst-width-5"),
        mentalityStyle = Labels(
            MentalityVeryDef, "inst-mentality-1", "inst-mentality-2", "inst-mentality-3", "qev-attacking-mentality",
            "inst-mentality-5"),
        attackingStyle = Labels(
            AttackingStyleMixed, "inst-attackingstyle-1", "inst-attackingstyle-2", "inst-attackingstyle-3",
            "inst-attackingstyle-4", "inst-attackingstyle-5"),
        pressingStyle = Labels(PressingOwnArea, "inst-pressingid-1", "inst-pressingid-2", "inst-pressingid-3"),
        creativeStyle = Labels(CreativityDisciplined, "inst-creativity-1", "inst-creativity-2", "inst-creativity-3"),
        forwardsInstruction = Labels(ForwardsMixed, "inst-attackingstyle-1", "inst-att-forwards-2", "inst-att-forwards-1"),
        midfieldersInstruction = Labels(
            MidfieldersMixed, "inst-attackingstyle-1", "inst-att-midfielders-2", "inst-att-midfielders-1"),
        wingersInstruction = Labels(
            WingersMixed, "inst-attackingstyle-1", "inst-att-wingers-3", "inst-att-wingers-1", "inst-att-forwards-2"),
        backLineStyle = Labels(BacklineDeep, "qev-low", "inst-backline-3", "qev-high");

    /// <summary>
    /// Only names places; who fits one is decided by a coarser grid. Row 0 is the own goal line, column 0 the right.
    /// </summary>
    public static readonly int[,] formationPositions =
    {
        {     1,     1,     1,     1,     1,    1,    1 },
        {     8,     4,     4,     4,     4,    4,    2 },
        {     8,     4,     4,     4,     4,    4,    2 },
        {    64,    32,    32,    32,    32,   32,   16 },
        {    64,    32,    32,    32,    32,   32,   16 },
        {   512,   256,   256,   256,   256,  256,  128 },
        {  4096,  2048,  2048,  2048,  2048, 2048, 1024 },
        {  4096,  4096,  2048,  2048,  2048, 1024, 1024 },
        { 32768, 32768, 16384, 16384, 16384, 8192, 8192 },
        { 32768, 32768, 16384, 16384, 16384, 8192, 8192 },
    };

    /// <summary>Text keys between blanks.</summary>
    public static readonly string[,] formationPositionNames = NamePlaces();

    /// <summary>Text keys for values that follow each other.</summary>
    private static Dictionary<byte, string> Labels(byte first, params string[] keys) =>
        keys.Index().ToDictionary(label => (byte)(first + label.Index), static label => label.Item);

    private static string[,] NamePlaces()
    {
        string[] lines = ["d", "dm", "m", "am", "f"], sides = ["l", "c", "r"];
        string[,] names = new string[formationPositions.GetLength(0), formationPositions.GetLength(1)];
        for (int row = 0; row < names.GetLength(0); row++)
        {
            for (int column = 0; column < names.GetLength(1); column++)
            {
                int place = int.TrailingZeroCount(formationPositions[row, column]) - 1;
                names[row, column] = place < 0 ? "zavo-pos-gk" : $"zavo-pos-{lines[place / 3]} zavo-pos-{sides[place % 3]}";
            }
        }
        return names;
    }
}
