namespace ME;

public class RotationSync(EntityId performing, float time) : MERunEvent(MERunEventType.RotationSync, performing, time);
