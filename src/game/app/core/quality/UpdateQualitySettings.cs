/*
 * Carries a newly set graphics quality to listeners, who hear of each switch twice.
 */
namespace Zavo;

public sealed class UpdateQualitySettings(GraphicsQualitySettings.GraphicsQualitySetting qualitySetting) : EventBase
{
    public readonly GraphicsQualitySettings.GraphicsQualitySetting QualitySetting = qualitySetting;
}
