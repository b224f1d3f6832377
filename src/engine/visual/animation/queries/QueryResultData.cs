namespace VisualEngine;

/// <summary>The outcome of an angle check; angles in degrees.</summary>
public readonly record struct QueryResultData(
    bool IsValidIntoAngle, bool IsValidOutroAngle, float HorizontalAngleWeight, float VerticalAngleWeight, float VerticalAngle,
    float HorizontalAngle);
