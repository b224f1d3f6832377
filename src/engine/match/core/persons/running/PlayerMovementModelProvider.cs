namespace ME;

/// <summary>Brings the movement model of a match scene. A match without a scene plays by the model's own values.</summary>
public sealed class PlayerMovementModelProvider : Component
{
    internal static PlayerMovementModelProvider? s_Instance;

    public PlayerMovementModel m_PlayerMovementModel = new();

    public static PlayerMovementModel GetModel() =>
        (s_Instance ??= Scenes.FindFirst<PlayerMovementModelProvider>())?.m_PlayerMovementModel ?? new PlayerMovementModel();

    protected override void OnCreated() => s_Instance = this;

    /// <summary>A newer scene may have brought its own by now.</summary>
    protected override void OnDestroyed()
    {
        if (s_Instance == this)
            s_Instance = null;
    }
}
