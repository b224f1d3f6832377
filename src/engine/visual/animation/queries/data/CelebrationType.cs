/*
 * Tells the scorer's celebration from background ones; Scorer is the default value.
 */
namespace VisualEngine;

public enum CelebrationType { Scorer, Background }
