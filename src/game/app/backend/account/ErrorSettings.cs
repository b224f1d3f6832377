/*
 * Holds two lists of error texts under JSON names of their own, empty when the JSON lacks them.
 */
namespace Zavo;

public sealed class ErrorSettings
{
    [JsonProperty("ErrorsToIgnore")]
    public List<string> ErrorIgnoreList { get; set; } = [];

    [JsonProperty("ErrorsForReportBugModal")]
    public List<string> ErrorsReportBugModalToggleList { get; set; } = [];
}
