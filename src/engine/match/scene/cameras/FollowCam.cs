namespace ME;

/// <summary>Marks a rig that follows play.</summary>
public sealed class FollowCam : Component;
