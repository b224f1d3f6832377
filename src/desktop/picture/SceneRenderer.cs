/*
 * Draws a frame from the active scene: Draw frees unused graphics memory, resets the state, and
 * then either rehearses a camera that is not ready or draws the shadows, the views and the
 * finishing pass. DrawPicture takes the same shadow and view steps into a canvas of its own and
 * reads the pixels back. Shadows come before views, since SetFrame and the shaders use what
 * BeginShadows left in the frame. Collect fills the item list that DrawView draws and empties, and
 * the current program is set to null wherever it must be put in use again.
 */
using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform;

namespace Desktop;

/// <summary>
/// Draws what the cameras see. Everything is drawn once for the shadows near the view and once for each camera.
/// </summary>
internal sealed unsafe partial class SceneRenderer
{
    /// <summary>
    /// Copied byte for byte into the uniform buffer, so the order of fields must match the shaders'
    /// block. Two matrices of 64 bytes and eight vectors of 16 make 256 bytes without gaps.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Frame
    {
        /// <summary>
        /// ToScreen holds the matrix from ShadowMap.Begin while shadows are drawn, and the camera's
        /// from SetFrame on; ToShadow stays for the views.
        /// </summary>
        public Matrix4x4 ToScreen, ToShadow;
        /// <summary>
        /// Some W parts carry extra numbers: the time in Eye, the inverse squared haze distance in
        /// TowardsSun, the shadow softness in Sun and StepOnPerson in SkyLight.
        /// </summary>
        public Vector4 Eye, TowardsSun, Sun, SkyLight, BounceLight, Haze, SkyTop, RoofOpening;
    }

    /// <summary>The radius of a far point that is out of focus, as a share of the picture's height.</summary>
    private const float BlurShare = 0.0075f;

    /// <summary>A lens set to more than this blurs less; else a whole stadium looks like a toy.</summary>
    private const float SharpestNearMetres = 4.5f;

    /// <summary>
    /// Distance runs from the eye to the near side of the model's bounds, and is negative when the
    /// eye is inside them.
    /// </summary>
    private record struct Item(Model Model, Mesh Mesh, int Part, Material Material, float Distance);

    private readonly Dictionary<(string Shader, ShaderVariant Variant), ShaderProgram> programs = [];
    private readonly List<Item> items = [];
    private readonly ShadowMap shadows;
    /// <summary>
    /// Serves the sky, the finishing pass, which takes its first three corners, and the rehearsal
    /// of facing models.
    /// </summary>
    private readonly Mesh sky = MakeSky();
    private readonly Material skyMaterial = new("Sky") { IsTwoSided = true };
    /// <summary>
    /// The uniform buffer that holds Frame, not a target to draw into. It is made outside GpuNames,
    /// so FreeAll leaves it alone.
    /// </summary>
    private readonly uint frameBuffer = Gl.Make(Gl.GenBuffers);
    private readonly int samples;

    private Scene? scene;
    private Canvas? canvas, plain;
    private Frame frame;
    /// <summary>
    /// The program that Use put in use last; null makes the next Use do it again.
    /// </summary>
    private ShaderProgram? current;

    /// <summary>Several samples cost too much where the processor draws; a single picture may take its time.</summary>
    public SceneRenderer(bool forSinglePicture)
    {
        IsSoftware = Gl.RendererName.Contains("llvmpipe") || Gl.RendererName.Contains("softpipe");
        samples = IsSoftware && !forSinglePicture ? 0 : 4;
        shadows = new ShadowMap(samples > 0 ? 2048 : 1024);
        RenderedPicture.Device = DrawPicture;
        Camera.NeedsRehearsal = !forSinglePicture;
    }

    public bool IsSoftware { get; }

    public void Draw(int width, int height)
    {
        GpuNames.FreeForgotten();
        // Things of the new scene, and those kept from the old one, find their names freed and are
        // sent anew when next bound.
        if (scene != Scenes.Active)
            GpuNames.FreeAll();
        scene = Scenes.Active;
        if (Camera.Main is not { } main)
            return;
        PrepareState();
        bool smooths = samples == 0 && Daylight.Current.SmoothsEdges, grades = main.UsesPostProcessing;
        // Target 0 is the window itself. It is drawn to directly when there are no samples to
        // merge and no finishing pass, and Finish then returns at once.
        uint target = samples > 0 || smooths || grades ? Fitting(ref canvas, width, height, samples).Id : 0;
        if (!main.IsReady)
        {
            Rehearse(main, target, (float)width / height);
            return;
        }
        // One shadow map, laid out for the main camera, serves the other cameras of the frame too.
        DrawShadows(main);
        for (int i = 0; i < Camera.Shown.Count; i++)
        {
            if (Camera.Shown[i].Target == null)
                DrawWithOverlays(Camera.Shown[i], target, width, height);
        }
        Finish(main, target, width, height, smooths, grades);
    }

    /// <summary>
    /// Compares the size alone, so each field must be asked for with the same samples and depths
    /// every time. A new size frees the old canvas.
    /// </summary>
    private static Canvas Fitting(ref Canvas? canvas, int width, int height, int samples, bool keepsDepths = false)
    {
        if (canvas is { } fitting && fitting.Width == width && fitting.Height == height)
            return fitting;
        canvas?.Free();
        return canvas = new Canvas(width, height, samples, keepsDepths);
    }

    private void DrawWithOverlays(Camera camera, uint target, int width, int height)
    {
        DrawView(camera, target, width, height);
        foreach (Camera overlay in camera.Overlays)
        {
            // One that is on draws by itself.
            if (overlay is { IsAlive: true, IsActiveAndEnabled: false, Layers: not { Count: 0 } })
                DrawView(overlay, target, width, height);
        }
    }

    private void Finish(Camera main, uint drawn, int width, int height, bool smooths, bool grades)
    {
        if (drawn == 0)
            return;
        if (!smooths && !grades)
        {
            canvas!.CopyTo(0, width, height);
            return;
        }
        Canvas source = canvas!;
        // Without a graphics card this would take as long as all the rest of a frame.
        bool focuses = grades && samples > 0 && main.FocusMetres > 0;
        // The finishing shader reads a plain texture, so the samples are merged into a second
        // canvas first. Without samples the first canvas is read directly.
        if (samples > 0)
        {
            source = Fitting(ref plain, width, height, 0, keepsDepths: true);
            canvas!.CopyTo(source.Id, width, height);
            if (focuses)
                canvas.CopyDepthsTo(source);
        }
        // Smooth and Focused can't meet: one needs zero samples, the other more than zero.
        PassOver(source, main, (smooths ? ShaderVariant.Smooth : 0) | (grades ? ShaderVariant.Graded : 0)
            | (focuses ? ShaderVariant.Focused : 0));
    }

    /// <summary>Smoothing here is much cheaper than several samples where the processor draws.</summary>
    private void PassOver(Canvas drawn, Camera camera, ShaderVariant variant)
    {
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(0, 0, drawn.Width, drawn.Height);
        Gl.Disable(Gl.Blend);
        Gl.Disable(Gl.CullFace);
        Gl.Disable(Gl.DepthTest);
        ShaderProgram finish = Program("Finish", null, variant);
        finish.Use();
        finish.Show("_Picture", drawn.Texture);
        if (variant.HasFlag(ShaderVariant.Focused))
        {
            finish.Show("_Depths", drawn.DepthTexture);
            // The last number is the blur radius in pixels. At a height of 1080 it is 8.1 for a
            // focus up to 4.5 metres, about 6.1 at 6 metres, and about 4.5 from roughly 8.2 metres
            // on, where the clamp holds. FocusMetres is above zero here, as Finish checked.
            finish.Set("_Lens", new Vector4(camera.FocusMetres, camera.Near, camera.Far, drawn.Height * BlurShare
                * Math.Clamp(SharpestNearMetres / camera.FocusMetres, 0.55f, 1)));
        }
        GpuMesh.Bind(sky);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
        Gl.BindVertexArray(0);
    }

    private void DrawPicture(Camera camera, RenderedPicture picture)
    {
        PrepareState();
        var own = new Canvas(picture.Width, picture.Height, 4);
        // Pixels can't be read from a canvas with several samples, so they are merged into this
        // one first.
        var plain = new Canvas(picture.Width, picture.Height, 0);
        DrawShadows(camera);
        DrawView(camera, own.Id, picture.Width, picture.Height);
        own.CopyTo(plain.Id, picture.Width, picture.Height);
        plain.Read(picture.Pixels);
        own.Free();
        plain.Free();
    }

    /// <summary>The interface's painter leaves its own state behind, so nothing is taken for granted.</summary>
    private static void PrepareState()
    {
        Gl.Disable(Gl.ScissorTest);
        Gl.Disable(Gl.StencilTest);
        Gl.Disable(Gl.FramebufferSrgb);
        Gl.Enable(Gl.DepthTest);
        Gl.DepthFunc(Gl.LessOrEqual);
        Gl.DepthMask(1);
        Gl.ColorMask(1, 1, 1, 1);
        Gl.BlendEquation(Gl.FuncAdd);
        Gl.BlendFunc(Gl.SrcAlpha, Gl.OneMinusSrcAlpha);
        Gl.PixelStorei(Gl.UnpackAlignment, 4);
        Gl.PixelStorei(Gl.UnpackRowLength, 0);
        Gl.FrontFace(Gl.Clockwise);
        Gl.CullFaceSide(Gl.Back);
        // A bound sampler would override the filter and edge settings that GpuTexture gives its
        // textures.
        for (uint unit = 0; unit < 8; unit++)
            Gl.BindSampler(unit, 0);
    }

    private void DrawShadows(Camera camera)
    {
        Daylight light = Daylight.Current;
        if (light.ShadowReach <= 0)
            return;
        Vector3 centre = BeginShadows(camera);
        for (int i = 0; i < Model.Shown.Count; i++)
        {
            Model model = Model.Shown[i];
            if (!model.CastsShadow || !camera.Sees(model.Object))
                continue;
            (Vector3 at, float radius) = model.Bounds;
            // The view cone is not asked, since a thing outside the view can throw its shadow into
            // it. With a reach of 40 and a radius of 5, a model counts up to 65 from the centre.
            if (Vector3.Distance(at, centre) <= shadows.Reach * 1.5f + radius)
                DrawShadow(model, MeshOf(model));
        }
        shadows.End();
    }

    /// <summary>Gives the middle of the ground that has shadows.</summary>
    private Vector3 BeginShadows(Camera camera)
    {
        frame.ToShadow = shadows.Begin(camera, Daylight.Current, out frame.ToScreen, out Vector3 centre);
        SendFrame();
        Gl.Disable(Gl.Blend);
        Gl.Disable(Gl.CullFace);
        current = null;
        return centre;
    }

    private void DrawShadow(Model model, Mesh mesh)
    {
        // Zero instead of the size on screen that Collect passes, so the level does not depend on
        // the view.
        mesh = mesh.LevelFor(0);
        Use(Program("Depth", model, ShaderVariant.None), model);
        DrawMesh(model, mesh, 0, mesh.Triangles.Length);
    }

    private void DrawView(Camera camera, uint target, int width, int height)
    {
        int left = (int)(camera.Area.X * width), top = (int)(camera.Area.Y * height);
        int wide = (int)(camera.Area.Z * width), high = (int)(camera.Area.W * height);
        float aspect = (float)wide / Math.Max(high, 1);
        Gl.BindFramebuffer(Gl.Framebuffer, target);
        // Area counts from the top, the viewport from the bottom: at a height of 1000, a top of
        // 250 and a height of 250 give a lower edge of 500.
        Gl.Viewport(left, height - top - high, wide, high);
        Gl.DepthMask(1);
        if (camera.Ground == CameraGround.Colour)
        {
            Colour ground = camera.GroundColour;
            Gl.ClearColor(ground.R * ground.A, ground.G * ground.A, ground.B * ground.A, ground.A);
        }
        // Clearing ignores the viewport; without the scissor it would wipe the areas of other
        // cameras.
        Gl.Enable(Gl.ScissorTest);
        Gl.Scissor(left, height - top - high, wide, high);
        Gl.Clear(Gl.DepthBufferBit | (camera.Ground == CameraGround.Colour ? Gl.ColorBufferBit : 0));
        Gl.Disable(Gl.ScissorTest);

        // Must come before Collect, which builds its view cone from frame.ToScreen.
        SetFrame(camera, aspect);
        Collect(camera, high);
        bool drewSky = camera.Ground != CameraGround.Sky;
        foreach (ref readonly Item item in CollectionsMarshal.AsSpan(items))
        {
            // The sky comes after all that hides it and before what shines through.
            if (!drewSky && item.Material.Queue >= Material.BackdropQueue)
            {
                DrawSky(camera);
                drewSky = true;
            }
            DrawItem(item);
        }
        if (!drewSky)
            DrawSky(camera);
        // Else the last frame of a match would keep all of it alive until the next one is drawn.
        items.Clear();
        Gl.DepthMask(1);
        Gl.BindVertexArray(0);
    }

    private void SetFrame(Camera camera, float aspect)
    {
        Daylight light = Daylight.Current;
        Vector3 eye = camera.Object.Position;
        frame.ToScreen = camera.View * camera.Projection(aspect) * ShadowMap.ToFullDepth;
        // The time starts again after 3600, so 3725 becomes 125; a float would lose its fine steps
        // as the number grew.
        frame.Eye = new Vector4(eye, (float)(Clock.Time % 3600));
        frame.TowardsSun = new Vector4(Vector3.Normalize(light.TowardsSun), 1 / (light.HazeDistance * light.HazeDistance));
        // A zero in W also tells DrawItem to choose shaders without shadows.
        frame.Sun = Linear(light.Sun, light.SunStrength) with { W = light.ShadowReach > 0 ? shadows.Softness : 0 };
        frame.SkyLight = Linear(Colour.Lerp(light.SkyTop, light.Horizon, 0.55f), light.SkyStrength) with
        {
            W = shadows.StepOnPerson,
        };
        frame.BounceLight = Linear(light.Bounce, light.SkyStrength);
        frame.Haze = Linear(light.Horizon, 1);
        frame.SkyTop = Linear(light.SkyTop, 1);
        frame.RoofOpening = light.RoofOpening;
        SendFrame();
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindTexture(Gl.Texture2D, shadows.Texture);
        current = null;
    }

    private void SendFrame()
    {
        Gl.BindBuffer(Gl.UniformBuffer, frameBuffer);
        fixed (Frame* data = &frame)
            Gl.BufferData(Gl.UniformBuffer, sizeof(Frame), data, Gl.DynamicDraw);
        Gl.BindBufferBase(Gl.UniformBuffer, 0, frameBuffer);
    }

    /// <summary>
    /// Lists what the camera sees: solid things from near to far, so that little is drawn twice, then the rest from far to near.
    /// </summary>
    private void Collect(Camera camera, int pixelsHigh)
    {
        items.Clear();
        Vector3 eye = camera.Object.Position;
        var cone = new ViewCone(frame.ToScreen);
        for (int i = 0; i < Model.Shown.Count; i++)
        {
            Model model = Model.Shown[i];
            if (!camera.Sees(model.Object) || model.Materials.Length == 0)
                continue;
            (Vector3 centre, float radius) = model.Bounds;
            if (!cone.Touches(centre, radius))
                continue;
            // Turned for each view anew, before its mesh is taken and drawn.
            if (model is FacingModel facing)
                facing.Face(camera.Object);
            Mesh mesh = MeshOf(model).LevelFor(pixelsHigh / camera.SeenHeightAt(centre));
            float distance = Vector3.Distance(eye, centre) - radius;
            for (int part = 0; part < mesh.PartEnds.Length; part++)
                items.Add(new Item(model, mesh, part, model.MaterialOf(part), distance));
        }
        // DrawView relies on rising queues to find the place for the sky. Within a queue,
        // distances 3 and 8 are drawn in that order when solid, and as 8, 3 from BackdropQueue on.
        // Equal distances have no fixed order.
        CollectionsMarshal.AsSpan(items).Sort(static (a, b) =>
        {
            int byQueue = a.Material.Queue.CompareTo(b.Material.Queue);
            if (byQueue != 0)
                return byQueue;
            return a.Material.Queue >= Material.BackdropQueue
                ? b.Distance.CompareTo(a.Distance)
                : a.Distance.CompareTo(b.Distance);
        });
    }

    private void DrawItem(in Item item)
    {
        Material material = item.Material;
        bool isTransparent = material.Queue >= Material.BackdropQueue;
        Switch(Gl.Blend, isTransparent);
        // Multiplies what is already there by the new colour, so it can darken but not brighten.
        if (material.Darkens)
            Gl.BlendFunc(Gl.DstColor, Gl.Zero);
        else if (isTransparent)
            Gl.BlendFunc(Gl.SrcAlpha, Gl.OneMinusSrcAlpha);
        // Transparent things are still hidden by nearer solid ones, but leave no depth that would
        // hide what is drawn after them.
        Gl.DepthMask((byte)(isTransparent ? 0 : 1));
        Switch(Gl.CullFace, !material.IsTwoSided);
        ShaderVariant variant = material.Pictures.ContainsKey("_BaseMap") ? ShaderVariant.Textured : ShaderVariant.None;
        if (frame.Sun.W == 0)
            variant |= ShaderVariant.NoShadows;
        else if (samples > 0)
            variant |= ShaderVariant.Soft;
        ShaderProgram program = Program(material.Shader, item.Model, variant);
        Use(program, item.Model);
        program.Dress(material);
        // PartEnds holds running ends in the triangle list: with ends 36 and 60, part 1 starts at
        // 36 and has 24 indexes.
        int start = item.Part == 0 ? 0 : item.Mesh.PartEnds[item.Part - 1];
        DrawMesh(item.Model, item.Mesh, start, item.Mesh.PartEnds[item.Part] - start);
    }

    private void DrawSky(Camera camera)
    {
        Gl.Disable(Gl.Blend);
        Gl.Disable(Gl.CullFace);
        Gl.DepthMask(0);
        current = null;
        ShaderProgram program = Program("Sky", null, ShaderVariant.NoShadows);
        program.Use();
        // Centred on the eye, with sides at 0.55 of the far distance. The corners lie √3 times
        // further, about 0.95, so the far plane does not cut them off.
        program.Place(Matrix4x4.CreateScale(camera.Far * 0.55f) * Matrix4x4.CreateTranslation(camera.Object.Position));
        program.Dress(skyMaterial);
        GpuMesh.Bind(sky);
        Gl.DrawElements(Gl.Triangles, sky.Triangles.Length, Gl.UnsignedInt, 0);
    }

    private void Use(ShaderProgram program, Model model)
    {
        if (program != current)
            program.Use();
        current = program;
        // Copies bring their places as attributes from their own buffer, so no single matrix is
        // set.
        if (model is CopiesModel)
            return;
        program.Place((model is SkinnedModel { Skeleton: { } skeleton } ? skeleton.Object : model.Object).WorldMatrix);
    }

    private static void DrawMesh(Model model, Mesh mesh, int start, int count)
    {
        if (count == 0)
            return;
        if (model is CopiesModel copies)
        {
            GpuMesh.Bind(copies);
            // The offset is in bytes: a start of 36 becomes 144.
            Gl.DrawElementsInstanced(Gl.Triangles, count, Gl.UnsignedInt, start * sizeof(int), copies.Copies.Length);
            return;
        }
        if (model is SkinnedModel skinned)
            GpuSkin.Bind(skinned, mesh);
        else
            GpuMesh.Bind(mesh);
        Gl.DrawElements(Gl.Triangles, count, Gl.UnsignedInt, start * sizeof(int));
    }

    private ShaderProgram Program(string shader, Model? model, ShaderVariant variant)
    {
        // Added here so that callers need not know of it; it is part of the key, and copies get a
        // program of their own.
        if (model is CopiesModel)
            variant |= ShaderVariant.Copies;
        if (!programs.TryGetValue((shader, variant), out ShaderProgram? program))
        {
            programs.Add((shader, variant), program = new ShaderProgram(shader, variant));
            current = null;
        }
        return program;
    }

    private static Mesh MeshOf(Model model) => model switch
    {
        MeshModel mesh => mesh.Mesh,
        FacingModel facing => facing.Mesh,
        SkinnedModel skinned => skinned.Mesh,
        CopiesModel copies => copies.Mesh,
        _ => throw new UnreachableException(),
    };

    /// <summary>
    /// Squaring approximates the step from screen colours to linear light: 0.5 becomes 0.25 before
    /// the strength is applied. Callers replace the W of 1 where they need it.
    /// </summary>
    private static Vector4 Linear(Colour colour, float strength) =>
        new(colour.R * colour.R * strength, colour.G * colour.G * strength, colour.B * colour.B * strength, 1);

    private static void Switch(uint state, bool isOn)
    {
        if (isOn)
            Gl.Enable(state);
        else
            Gl.Disable(state);
    }

    private static Mesh MakeSky()
    {
        var mesh = new Mesh("sky");
        Vertex[] corners = new Vertex[8];
        // The three low bits of i choose the signs of X, Y and Z: corner 5 is (1, -1, 1).
        for (int i = 0; i < 8; i++)
            corners[i].Position = new Vector3((i & 1) * 2 - 1, (i >> 1 & 1) * 2 - 1, (i >> 2 & 1) * 2 - 1);
        // Two triangles for each of the six sides. Their winding does not matter to DrawSky, which
        // turns culling off.
        mesh.Set(corners,
            [0, 1, 3, 0, 3, 2, 4, 6, 7, 4, 7, 5, 0, 4, 5, 0, 5, 1, 2, 3, 7, 2, 7, 6, 0, 2, 6, 0, 6, 4, 1, 5, 7, 1, 7, 3]);
        return mesh;
    }
}
