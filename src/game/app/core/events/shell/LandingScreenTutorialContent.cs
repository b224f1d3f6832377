/*
 * Tells by one flag whether the landing screen is the tutorial's.
 */
namespace Zavo;

public sealed class LandingScreenTutorialContent(bool isTutorialScreen) : EventBase
{
    public readonly bool IsTutorialScreen = isTutorialScreen;
}
