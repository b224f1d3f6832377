/*
 * Pairs an emotion with its severity; unset, they read Angry and High.
 */
namespace VisualEngine;

public sealed class EmotionData : QueryData
{
    public Emotion m_myEmotion;
    public Severity m_emotionSeverity;

    public override string GetDataTypeName() => $"Emotion: {m_myEmotion} Severity:{m_emotionSeverity}";
}
