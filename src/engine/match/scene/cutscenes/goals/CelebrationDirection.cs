namespace ME;

public enum CelebrationDirection { Left, Right }
