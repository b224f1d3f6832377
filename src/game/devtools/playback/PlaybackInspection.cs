namespace VisualEngine;

/// <summary>The inspector over a running match, with playback's own displays in its tree while it is open.</summary>
[OutlivesMatch]
public static class PlaybackInspection
{
    private static SceneObject? displays;
    private static Zavo.Inspector? inspector;

    public static void Toggle(Widget canvas)
    {
        if (displays.Exists())
        {
            Close();
            return;
        }
        displays = Scenes.Active!.Add(new SceneObject("Playback displays"));
        displays.Add<PlayableActionDisplay>();
        displays.Add<HoldingBallDisplay>();
        displays.Add<HoldBallDisplay>();
        displays.Add<BallPathDebugDrawrer>();
        foreach (AnimationPlayerNode node in Nodes)
            node.PlayerTransform.GetOrAdd<PlayableGraphListDisplay>();
        inspector = canvas.AddChild(new Zavo.Inspector(displays));
    }

    private static AnimationPlayerNode[] Nodes =>
        [.. VisualEngineManager.instance?.m_AnimationPlayerNodeRepository.GetNodes().Values.ToArray() ?? []];

    private static void Close()
    {
        displays!.Destroy();
        inspector?.Destroy();
        (displays, inspector) = (null, null);
        foreach (AnimationPlayerNode node in Nodes)
            node.PlayerTransform.Get<PlayableGraphListDisplay>()?.Remove();
        PageSlots.Instance.AddVisualEngineState = null;
    }
}
