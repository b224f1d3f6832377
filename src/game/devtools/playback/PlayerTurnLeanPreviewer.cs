/*
 * Drives a locomotion blend tree from the speed and lean fields, through a mixer that feeds the
 * skeleton. OnStart builds the graph; each update sets time, weights and lean, flushes them and
 * only then evaluates, so that the pose shows the values of the same frame.
 */
namespace VisualEngine;

/// <summary>Lets a figure run on the spot and lean into a turn.</summary>
public sealed class PlayerTurnLeanPreviewer : Component
{
    public LocomotionBlendTree m_LocomotionBlendTree = null!;
    public float m_Speed, m_Lean;
    public bool m_LimitLeanBySpeed = true;

    private PoseGraph? m_PlayableGraph;

    protected override void OnStart()
    {
        m_PlayableGraph = new PoseGraph("PlayerTurnLeanPreviewer");
        var mixer = new Mixer();
        m_PlayableGraph.AddOutput("PlayerAnimName", m_LocomotionBlendTree.Get<Skeleton>()!).Source = mixer;
        mixer.AddInput(m_LocomotionBlendTree.GetOrCreatePlayable(m_PlayableGraph)!, 1);
    }

    protected override void OnUpdate()
    {
        m_LocomotionBlendTree.Time = (float)Clock.Time;
        // The sideways part is 0, so the figure runs straight.
        m_LocomotionBlendTree.UpdateWeights(new Vector2(0, m_Speed));
        m_LocomotionBlendTree.SetLean(m_Lean, m_LimitLeanBySpeed);
        m_LocomotionBlendTree.FlushChanges();
        m_PlayableGraph!.Evaluate();
    }

    /// <summary>
    /// The graph is still null if the component goes before OnStart has run.
    /// </summary>
    protected override void OnDestroyed() => m_PlayableGraph?.Destroy();
}
