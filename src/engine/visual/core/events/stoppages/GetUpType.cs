/*
 * Orders the ways of getting up from injured to fast.
 */
namespace VisualEngine;

public enum GetUpType { Injured = 0, SlowSpeed = 1, ModerateSpeed = 2, FastSpeed = 3 }
