/*
 * Speed classes that PlayerMovementModel turns into speeds; InstantTeleport has none there.
 */
namespace ME;

public enum RunSpeedType { InstantTeleport, Walk, Jog, Sprint }
