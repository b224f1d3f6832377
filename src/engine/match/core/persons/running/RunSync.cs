/*
 * Run event that adds no data to kind, performer and time.
 */
namespace ME;

public class RunSync(EntityId performing, float time) : MERunEvent(MERunEventType.RunSync, performing, time);
