namespace ME;

/// <summary>What a person turns by in a section. The engine plans every turn by speed and acceleration.</summary>
public enum sectionModes { newtonian, faceBall, facePlayer }
