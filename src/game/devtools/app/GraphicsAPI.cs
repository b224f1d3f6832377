/*
 * Writes a readable name of the drawing interface into the given text when the component starts,
 * and doesn't update it afterwards.
 */
namespace Zavo;

/// <summary>Says by which interface the picture is drawn.</summary>
public sealed class GraphicsAPI(Text ApiText) : Component
{
    protected override void OnStart() => ApiText.Value = LabelOf(Application.GraphicsInterface);

    /// <summary>
    /// An interface without a case of its own gets the last label, where a switch without that arm
    /// would throw.
    /// </summary>
    public static string LabelOf(GraphicsInterface api) => api switch
    {
        GraphicsInterface.Direct3D11 => "D3D11",
        GraphicsInterface.Null => "Null",
        GraphicsInterface.OpenGLES2 => "OpenGL ES 2",
        GraphicsInterface.OpenGLES3 => "OpenGL ES 3",
        GraphicsInterface.Metal => "Metal",
        GraphicsInterface.OpenGLCore => "OpenGL Core",
        GraphicsInterface.Direct3D12 => "D3D12",
        GraphicsInterface.Vulkan => "Vulkan",
        _ => "Unknown API",
    };
}
