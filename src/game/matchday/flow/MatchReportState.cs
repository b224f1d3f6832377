/*
 * Holds a report's outcome; an unset value is Waiting.
 */
namespace Zavo;

public enum MatchReportState { Waiting, Booked, Refused }
