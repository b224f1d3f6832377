/*
 * Grades a throw-in's length; Short is zero, but ThrowInData starts at Mid.
 */
namespace VisualEngine;

public enum ThrowInDistance { Short, Mid, Long }
