/*
 * Names four areas by top or bottom and left or right.
 */
namespace ME;

public enum PatrolArea { TOP_LEFT, TOP_RIGHT, BOTTOM_LEFT, BOTTOM_RIGHT }
