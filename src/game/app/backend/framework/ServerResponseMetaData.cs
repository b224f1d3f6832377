/*
 * Filled by ServerResponse.SetMetaData from the reply's timer data; a number missing there stays
 * 0.
 */
namespace Zavo;

public sealed class ServerResponseMetaData
{
    public long SeasonPassEndDate { get; set; }
    public long SeasonPassFinishDate { get; set; }
    public long ServerTime { get; set; }
}
