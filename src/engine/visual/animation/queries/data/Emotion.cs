/*
 * Lists the emotions for EmotionData, where an unset one reads as Angry.
 */
namespace VisualEngine;

public enum Emotion { Angry, Disappointed, Frustrated, Happy, Relieved, Sad, Surprised, Denial }
