/*
 * Shirt patterns; kit data stores their numbers, so the order matters.
 */
namespace Assets.Character;

public enum ClubKitStyle { Block, Stripes, Sleeves, HalfHalf, Hoops }
