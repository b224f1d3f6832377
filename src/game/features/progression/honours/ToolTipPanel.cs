namespace Zavo;

/// <summary>Fills the text on which it sits with one tip, drawn by chance.</summary>
public sealed class ToolTipPanel : Component
{
    protected override void OnCreated() => ((Text)Object).Value = StaticData.GetRandomToolTip();
}
