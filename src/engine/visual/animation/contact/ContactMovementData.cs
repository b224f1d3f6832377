/*
 * Distinguishes three movement cases, of which NoMovement is the default value.
 */
namespace VisualEngine;

public enum ContactMovementData { NoMovement, Movement, Both }
