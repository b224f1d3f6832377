namespace VisualEngine;

public enum VEStatType { None = 0, Posession = 1, Passes = 2, Shots = 3, Corners = 4 }
