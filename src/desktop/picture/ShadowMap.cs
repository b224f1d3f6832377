using System.Numerics;
using Platform;

namespace Desktop;

/// <summary>What the sun sees of the part of the scene that the view is about.</summary>
internal sealed unsafe class ShadowMap
{
    private const float Depth = 160;

    private readonly uint target;
    private readonly int size;

    public ShadowMap(int size)
    {
        this.size = size;
        Texture = Gl.Make(Gl.GenTextures);
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindTexture(Gl.Texture2D, Texture);
        Gl.TexImage2D(Gl.Texture2D, 0, (int)Gl.DepthComponent24, size, size, 0, Gl.DepthComponent, Gl.UnsignedInt, null);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMinFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureMagFilter, (int)Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureWrapS, (int)Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureWrapT, (int)Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.TextureCompareMode, (int)Gl.CompareRefToTexture);

        target = Gl.Make(Gl.GenFramebuffers);
        Gl.BindFramebuffer(Gl.Framebuffer, target);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.DepthAttachment, Gl.Texture2D, Texture, 0);
        Gl.DrawBuffer(0);
        Gl.ReadBuffer(0);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    public uint Texture { get; }

    /// <summary>How far the samples of a soft edge lie apart, in fractions of the map.</summary>
    public float Softness => 1.1f / size;

    /// <summary>How far round the middle of the last view there are shadows, in metres.</summary>
    public float Reach { get; private set; }

    /// <summary>
    /// How far towards the sun a place on somebody asks for his own shadow, in metres: past the steps of a coarse map, and past
    /// his whole body where the steps are as large as an arm.
    /// </summary>
    public float StepOnPerson => Reach * 2 / size < 0.035f ? Reach * 2 / size * 3.5f : 0.6f;

    /// <summary>Turns drawing to the map and gives the way from the scene to a place in it.</summary>
    public Matrix4x4 Begin(Camera camera, Daylight light, out Matrix4x4 toScreen, out Vector3 centre)
    {
        // A lens that is set to somebody near shows little of the scene, so the map can be as much finer.
        Reach = camera.FocusMetres > 0 ? Math.Clamp(camera.FocusMetres * 1.6f + 2, 7, light.ShadowReach) : light.ShadowReach;
        centre = MiddleOfView(camera, Reach);
        Quaternion turn = Rotations.Look(-light.TowardsSun, Vector3.UnitY);
        Matrix4x4 look = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(turn));
        Vector3 seen = Vector3.Transform(centre, look);
        // The map moves by whole texels, or the edges of standing shadows would crawl with the camera.
        float texel = Reach * 2 / size;
        seen = new Vector3(MathF.Round(seen.X / texel) * texel, MathF.Round(seen.Y / texel) * texel, seen.Z - Depth / 2);
        toScreen = look * Matrix4x4.CreateTranslation(-seen)
            * Matrix4x4.CreateOrthographicLeftHanded(Reach * 2, Reach * 2, 0, Depth)
            * ToFullDepth;

        Gl.BindFramebuffer(Gl.Framebuffer, target);
        Gl.Viewport(0, 0, size, size);
        Gl.DepthMask(1);
        Gl.Clear(Gl.DepthBufferBit);
        // All beyond the map reads its edge, so the edge stays clear: a man on it would cast a shadow across the pitch.
        Gl.Enable(Gl.ScissorTest);
        Gl.Scissor(1, 1, size - 2, size - 2);
        Gl.Enable(Gl.PolygonOffsetFill);
        Gl.PolygonOffset(1.5f, 3);
        return toScreen * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);
    }

    public void End()
    {
        Gl.Disable(Gl.PolygonOffsetFill);
        Gl.Disable(Gl.ScissorTest);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    /// <summary>.NET's projections give depths from 0 to 1, OpenGL wants -1 to 1.</summary>
    public static readonly Matrix4x4 ToFullDepth = Matrix4x4.CreateScale(1, 1, 2) * Matrix4x4.CreateTranslation(0, 0, -1);

    private static Vector3 MiddleOfView(Camera camera, float reach)
    {
        Vector3 eye = camera.Object.Position, forward = camera.Object.Forward;
        float toGround = forward.Y < -0.01f ? eye.Y / -forward.Y : reach;
        // A view over the ground is about what is near.
        float away = camera.FocusMetres > 0 ? camera.FocusMetres + reach / 3 : reach * 1.5f;
        return eye + forward * Math.Min(toGround, away);
    }
}
