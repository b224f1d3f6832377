/*
 * Names how much of the body a celebration plays on.
 */
namespace VisualEngine;

public enum AnimationBody { Whole, Upper }
