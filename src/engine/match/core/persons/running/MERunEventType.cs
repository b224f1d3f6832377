/*
 * Kinds of run event; subclasses such as RunScale pass theirs to MERunEvent.
 */
namespace ME;

public enum MERunEventType { RunModifyStopTime, RunAccelleration, RunScale, RunChopTimeline, RunSync, RotationSync }
