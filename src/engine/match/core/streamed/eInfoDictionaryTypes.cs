namespace ME;

/// <summary>How a value of a streamed information map is written.</summary>
public enum eInfoDictionaryTypes
{
    Null, Bool, Int, IntArr, IntList, Float, FloatArr, String, v2d, v3d, cPlayerID, cPlayerIDArr, cFoul, cRange,
    fkType, gkType, kkType, celebType,
}
