namespace ME.Data;

/// <summary>The values that the tactics options take.</summary>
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
}
