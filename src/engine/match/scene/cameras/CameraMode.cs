namespace ME;

/// <summary>The scene's way of showing play. The user's choice is <see cref="MatchdayConstants.CameraMode"/>.</summary>
public enum CameraMode { TV, Panoramic, Overview, Stand, Vorn, Vorn_REPLAY }
