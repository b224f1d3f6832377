namespace ME.Crowds;

public sealed class MatchPyroObject(SceneObject obj, float lifespan)
{
    public readonly SceneObject m_objectInstance = obj;
    public readonly float m_lifespan = lifespan;
    public float m_timeAlive;
    public bool shouldPlay;

    private readonly ParticleModel smoke = obj.Get<ParticleModel>()!;

    public void Start()
    {
        m_objectInstance.SetActive(true);
        (m_timeAlive, shouldPlay) = (0, true);
        smoke.Play();
    }

    public void Stop()
    {
        smoke.Stop();
        // Or it would hang in the air at the next goal.
        smoke.Living.Clear();
        m_objectInstance.SetActive(false);
        shouldPlay = false;
    }

    public void OnUpdate(float deltaTime)
    {
        if (shouldPlay && (m_timeAlive += deltaTime) >= m_lifespan)
            Stop();
    }
}
