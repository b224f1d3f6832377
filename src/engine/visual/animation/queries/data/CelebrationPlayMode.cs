/*
 * Tells looping celebrations from AtEnd ones; Looping is the default value.
 */
namespace VisualEngine;

public enum CelebrationPlayMode { Looping, AtEnd }
