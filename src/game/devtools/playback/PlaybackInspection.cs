namespace VisualEngine;

/// <summary>The inspector over a running match, with playback's own displays in its tree while it is open.</summary>
public static class PlaybackInspection
{
    private const string DisplaysName = "Playback displays";

    private static AnimationPlayerNode[] Nodes =>
        [.. VisualEngineManager.instance?.m_AnimationPlayerNodeRepository.GetNodes().Values.ToArray() ?? []];

    public static void Toggle(Widget canvas)
    {
        if (Scenes.Find(DisplaysName) is { } open)
        {
            Close(canvas, open);
            return;
        }
        Zavo.DebugLineView.Open();
        SceneObject displays = Scenes.Active!.Add(new SceneObject(DisplaysName));
        displays.Add<PlayableActionDisplay>();
        displays.Add<HoldingBallDisplay>();
        displays.Add<HoldBallDisplay>();
        displays.Add<BallPathDebugDrawrer>();
        // It looks at every pair of players, so it waits until it is switched on.
        displays.Add(new RunIntersectTest { Enabled = false });
        foreach (AnimationPlayerNode node in Nodes)
            node.PlayerTransform.GetOrAdd<PlayableGraphListDisplay>();
        canvas.AddChild(new Zavo.Inspector(displays));
    }

    private static void Close(Widget canvas, SceneObject displays)
    {
        displays.Destroy();
        canvas.Find("Inspector")?.Destroy();
        foreach (AnimationPlayerNode node in Nodes)
            node.PlayerTransform.Get<PlayableGraphListDisplay>()?.Remove();
        PageSlots.Instance.AddVisualEngineState = null;
    }
}
