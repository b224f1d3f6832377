/*
 * Names the special animations a listener can ask for; None is zero, so an event's override field
 * starts as None.
 */
namespace ME;

public enum MESpecialAbilityAnimationOverride { None = 0, AcrobatPass = 1, AerialShot = 2 }
