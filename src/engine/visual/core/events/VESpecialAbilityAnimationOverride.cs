/*
 * Names a special animation for a pass or shot; an unset field means None.
 */
namespace VisualEngine;

public enum VESpecialAbilityAnimationOverride { None = 0, AcrobatPass = 1, AerialShot = 2 }
