namespace ME.Data;

public static class MatchdayPlayerData
{
    [Flags]
    public enum PlayerPosition
    {
        GK = 1, DL = 2, DC = 4, DR = 8, DML = 16, DMC = 32, DMR = 64, ML = 128, MC = 256, MR = 512,
        AML = 1024, AMC = 2048, AMR = 4096, FL = 8192, FC = 16384, FR = 32768,
        Def = 14, DM = 112, Mid = 896, AM = 7168, Fwd = 57344,
        AnyDef = 126, AnyMid = 8176, Left = 9362, Centre = 18724, Right = 37448,
    }
}
