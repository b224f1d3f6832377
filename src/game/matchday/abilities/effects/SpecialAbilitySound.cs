/*
 * Keys for the sounds of abilities; SpecialEffectsController.AudioClipNames gives the clip name
 * for each.
 */
namespace Zavo;

public enum SpecialAbilitySound
{
    CannonShot = 0, FireBurning = 1, SuperSpeed = 2, CurledShot = 3, SuperTackle = 4, DribbleBoost = 5, CrunchingTackle = 6,
    FarThrow = 7, SuperKeeper = 8, DrilledPass = 9, AcrobatPass = 10, WhippedCross = 11, AcrobatShot = 12, AerialShot = 13,
    HollywoodBall = 14,
}
