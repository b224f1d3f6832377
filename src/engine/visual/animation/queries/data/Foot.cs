/*
 * Names the foot meant; the zero value is Right, not Both.
 */
namespace VisualEngine;

public enum Foot { Right, Left, Both, Neither }
