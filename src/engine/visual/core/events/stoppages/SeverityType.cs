/*
 * Orders severity from light to heavy; an unset field means light.
 */
namespace VisualEngine;

public enum SeverityType { LightSeverity = 0, MildSeverity = 1, HeavySeverity = 2 }
