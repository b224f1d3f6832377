namespace ME;

/// <summary>How long a keeper's movements last, as the simulation counts on it.</summary>
public sealed class PlayerAnimationData
{
    public static readonly PlayerAnimationData instance = new();

    public readonly KeeperDiveLength keeperDiveLength = new(low: [0.8f, 1.0f, 1.2f], high: [0.9f, 1.1f, 1.3f]);
    public readonly KeeperDiveLength keeperGetUpLength = new(low: [0.5f, 0.9f, 1.2f], high: [0.4f, 1.0f, 1.3f]);
}
