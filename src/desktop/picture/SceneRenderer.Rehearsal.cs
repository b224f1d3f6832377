using System.Diagnostics;
using Platform;

namespace Desktop;

// The first draw of a thing paints its pictures and builds its shaders, half a second for a match. So a new camera shows
// nothing until all in its scene, the hidden things too, was drawn once unseen, a few in each frame.
internal sealed unsafe partial class SceneRenderer
{
    private static readonly TimeSpan rehearsalOfAFrame = TimeSpan.FromMilliseconds(6);

    private readonly List<Model> unrehearsed = [];
    private Camera? rehearsing;
    private int countToRehearse;

    private void Rehearse(Camera camera, uint target, float aspect)
    {
        long start = Stopwatch.GetTimestamp();
        if (rehearsing != camera)
        {
            rehearsing = camera;
            unrehearsed.Clear();
            camera.Object.Scene!.Root.CollectInChildren(unrehearsed);
            countToRehearse = unrehearsed.Count;
        }
        if (unrehearsed.Count == 0)
        {
            DrawShadows(camera);
            DrawSky(camera);
            (camera.Readiness, rehearsing) = (1, null);
        }
        else
            camera.Readiness = 1 - (float)unrehearsed.Count / countToRehearse;
        foreach (Model model in unrehearsed.FindAll(HasItsPictures))
        {
            if (Stopwatch.GetElapsedTime(start) > rehearsalOfAFrame)
                break;
            unrehearsed.Remove(model);
            if (model.IsAlive && model.Materials.Length > 0)
                DrawUnseen(model, camera, target, aspect);
        }

        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.ClearColor(Look.GroundTop.R, Look.GroundTop.G, Look.GroundTop.B, 1);
        Gl.Clear(Gl.ColorBufferBit);
    }

    /// <summary>Asks for every one, so that all are painted side by side.</summary>
    private static bool HasItsPictures(Model model) =>
        model.Materials.SelectMany(static material => material.Pictures.Values)
            .Count(static picture => !GpuTexture.Prepare(picture)) == 0;

    private void DrawUnseen(Model model, Camera camera, uint target, float aspect)
    {
        // Particles have no corners before their first burst; any will do for their shader.
        Mesh mesh = model is FacingModel ? sky : MeshOf(model);
        if (model.CastsShadow && Daylight.Current.ShadowReach > 0)
        {
            BeginShadows(camera);
            DrawShadow(model, mesh);
            shadows.End();
        }
        Gl.BindFramebuffer(Gl.Framebuffer, target);
        Gl.Viewport(0, 0, 8, 8);
        SetFrame(camera, aspect);
        for (int part = 0; part < mesh.PartEnds.Length; part++)
            DrawItem(new Item(model, mesh, part, model.MaterialOf(part), 0));
        Gl.DepthMask(1);
    }
}
