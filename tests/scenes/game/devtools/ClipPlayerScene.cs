using Desktop;
using Platform;
using VisualEngine.StandalonePlayer;

namespace Zavo;

/// <summary>The player of recorded clips, on those in your documents' folder.</summary>
public sealed class ClipPlayerScene : TestScene
{
    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        ClipPlayerStage.Build(scene);
    }
}
