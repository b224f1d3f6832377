/*
 * Tells the hands apart; an unset field reads as Right.
 */
namespace VisualEngine;

public enum HandUsed { Right, Left }
