/*
 * Carries no data; the type alone is the message.
 */
namespace ME.MatchdayEvent;

public sealed class MatchEditorOpened : MatchdayEventBase;
