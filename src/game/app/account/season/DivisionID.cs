/*
 * Names the division ids in rising rank: Division10 is 0, Division1 is 9 and Champions1 is 12.
 */
namespace Zavo;

public enum DivisionID
{
    Division10, Division9, Division8, Division7, Division6, Division5, Division4, Division3, Division2, Division1,
    Champions3, Champions2, Champions1,
}
