/*
 * Tells listeners which figures to show, those for club creation or for the captain's choice.
 */
namespace Zavo;

public sealed class PlayerModelSceneLoaded(OnboardingPlayerModelController.ScreenModeModelType screenModeModelType) : EventBase
{
    public readonly OnboardingPlayerModelController.ScreenModeModelType screenModeModelType = screenModeModelType;
}
