/*
 * Names the gauge pictures; each member name doubles as a lookup key.
 */
namespace Zavo;

public enum ChargeSprite { _full = 0, _half = 1, _twoHalfs = 2, _oneThird = 3, _twoThirds = 4, _threeThirds = 5 }
