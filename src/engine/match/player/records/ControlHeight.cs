namespace ME;

/// <summary>The part of the body that meets a ball of some height.</summary>
public enum ControlHeight { FOOT = 0, KNEE = 1, CHEST = 2, HEAD = 3 }
