/*
 * Grades the emotion in EmotionData; an unset one reads as High.
 */
namespace VisualEngine;

public enum Severity { High, Lows }
