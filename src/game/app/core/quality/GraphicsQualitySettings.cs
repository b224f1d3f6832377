namespace Zavo;

/// <summary>How much the picture may cost: chosen from the machine at the first start, by the user afterwards.</summary>
public sealed partial class GraphicsQualitySettings : Component
{
    public enum GraphicsQualitySetting { Low, Medium, High, Mobile, None }

    public GraphicsQualitySetting currentQuality { get; private set; }

    public void SwitchQualitySetting(GraphicsQualitySetting setting) => throw new NotImplementedException();

    public int GetFramerateTarget() => currentQuality == GraphicsQualitySetting.High ? 60 : 30;

    public bool IsSetToLowQuality() => currentQuality == GraphicsQualitySetting.Low;

    public GraphicsQualitySetting GetCurrentSettings() => currentQuality;

    public static GraphicsQualitySetting SetQualityBasedOnFramerate(float framesPerSecond) => framesPerSecond switch
    {
        < 30 => GraphicsQualitySetting.Low,
        < 45 => GraphicsQualitySetting.Medium,
        _ => GraphicsQualitySetting.High,
    };
}
