namespace ME;

public enum RotationMethod { VELOCITY, BALL, POINT, PLAYER, REFEREE, TARGET, GOAL }
