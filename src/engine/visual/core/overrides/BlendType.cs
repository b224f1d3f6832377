/*
 * Tells whether an override is gaining its hold or losing it.
 */
namespace VisualEngine;

public enum BlendType { BlendIn = 0, BlendOut = 1 }
