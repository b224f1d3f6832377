/*
 * Names a throw-in's steps; HoldBall is zero, but ThrowInData starts at Throw.
 */
namespace VisualEngine;

public enum ThrowInStep { HoldBall, Feint, Throw }
