/*
 * Says who a celebration is for and how it plays on the body; the label leaves out the play mode.
 */
namespace VisualEngine;

public sealed class CelebrationMetadata : QueryData
{
    public CelebrationType CelebrationType;
    public AnimationBody ToPlayOn;
    public CelebrationPlayMode CelebrationPlayMode;

    public override string GetDataTypeName() => $"Celebration type {CelebrationType} on body {ToPlayOn}";
}
