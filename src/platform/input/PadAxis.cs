namespace Platform;

public enum PadAxis { LeftX, LeftY, RightX, RightY, LeftTrigger, RightTrigger }
