namespace VisualEngine;

public enum Axis { X, Y, Z }
