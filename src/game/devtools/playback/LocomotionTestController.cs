namespace VisualEngine;

/// <summary>Lets a figure run at any speed, forwards and to the side, and at any moment of its cycle.</summary>
public sealed class LocomotionTestController : Component
{
    public float ForwardSpeed, Strafe, CurrentTime;
    public LocomotionBlendTree? LocomotionBlendTree;
    public Skeleton? Animator;

    private PoseGraph? m_PlayableGraph;

    protected override void OnStart()
    {
        m_PlayableGraph = new PoseGraph("LocomotionTester");
        m_PlayableGraph.AddOutput("PlayerAnimName", Animator!).Source = LocomotionBlendTree!.GetOrCreatePlayable(m_PlayableGraph);
    }

    protected override void OnUpdate()
    {
        if (LocomotionBlendTree == null)
            return;
        LocomotionBlendTree.Time = CurrentTime;
        LocomotionBlendTree.UpdateWeights(new Vector2(Strafe, ForwardSpeed));
        LocomotionBlendTree.FlushChanges();
        m_PlayableGraph?.Evaluate();
    }

    protected override void OnDestroyed() => m_PlayableGraph?.Destroy();
}
