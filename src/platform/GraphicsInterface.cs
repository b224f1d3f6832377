namespace Platform;

/// <summary>How a program reaches the graphics card. One without a window has none.</summary>
public enum GraphicsInterface
{
    Null, Direct3D11, OpenGLES2, OpenGLES3, Metal, OpenGLCore, Direct3D12, Vulkan, Other,
}
