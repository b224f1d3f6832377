/*
 * Builds an OpenGL program from embedded shader text and lists the uniforms that can be set by
 * name. The constructor composes both sources, has Link compile them, ties the frame block and the
 * shadow map to fixed slots, and lets FindProperties fill the two lists. Use has to come before
 * Place, Dress and Set, because OpenGL writes uniforms to the program in use. Dress then walks the
 * lists for a whole material, while Show and Set change one entry.
 */
using System.Numerics;
using System.Reflection;
using System.Text;
using Platform;

namespace Desktop;

/// <summary>What a program is built for besides its shader's name.</summary>
[Flags]
internal enum ShaderVariant
{
    /// <summary>
    /// Each flag is a bit of its own and reaches the shaders under its name: Textured | Smooth
    /// gives "#define TEXTURED" and "#define SMOOTH". Renaming a flag therefore changes what the
    /// shader text has to test.
    /// </summary>
    None = 0, Copies = 1, Textured = 2, NoShadows = 4, Smooth = 8, Graded = 16, Focused = 32,

    /// <summary>Shadows with a soft edge, for graphics cards.</summary>
    Soft = 64,
}

/// <summary>
/// A linked shader. Its pictures, and its own uniforms of four numbers, are the properties
/// that materials set by name; what a material leaves out has the value written in the shader.
/// </summary>
internal sealed unsafe class ShaderProgram
{
    /// <summary>
    /// The uniform buffer with the frame's values has to be bound to this same index.
    /// </summary>
    private const uint FrameBlock = 0;
    /// <summary>
    /// Unit 0 belongs to the shadow map.
    /// </summary>
    private const int FirstPictureUnit = 1;

    private readonly uint id;
    private readonly List<(string Name, int Location, Vector4 Default)> values = [];
    private readonly List<(string Name, int Unit)> pictures = [];
    /// <summary>
    /// It is -1 where the shader has no such uniform, and OpenGL ignores writes to that location.
    /// </summary>
    private readonly int toWorld;

    public ShaderProgram(string shader, ShaderVariant variant)
    {
        // HasFlag is true of zero for any variant, so None has to be left out.
        string defines = string.Concat(Enum.GetValues<ShaderVariant>().Where(flag => flag != 0 && variant.HasFlag(flag))
            .Select(flag => $"#define {Word(flag)}\n"));
        // A shader file colours pixels; after "#vertex" it may also change corners, or do all of the corners' work itself.
        string[] halves = Read(shader).Split("#vertex");
        bool hasCorners = halves.Length > 1, isWhole = hasCorners && halves[1].Contains("void main");
        // The preprocessor reads downwards, so "light" and all after it can test the defines, but
        // "frame" can't.
        string start = Read("frame") + defines + Read("light");
        // Three cases: a whole shader brings its own vertex text, one with a corner part has it
        // appended to the shared text, and any other takes the shared text alone.
        string vertex = isWhole ? halves[1] : hasCorners ? "#define HAS_CORNER\n" + Read("vertex") + halves[1] : Read("vertex");
        string fragment = isWhole || shader == "Depth" ? halves[0] : Read("fragment") + halves[0];
        id = Link(shader, start + vertex, start + fragment);

        // Needed before the Uniform1i calls here and in FindProperties.
        Gl.UseProgram(id);
        uint frame = Name("Frame", name => Gl.GetUniformBlockIndex(id, (byte*)name));
        // OpenGL gives this value when the linked program has no such block in use.
        if (frame != uint.MaxValue)
            Gl.UniformBlockBinding(id, frame, FrameBlock);
        toWorld = Find("toWorld");
        int shadowMap = Find("shadowMap");
        if (shadowMap >= 0)
            Gl.Uniform1i(shadowMap, 0);
        FindProperties();
    }

    public void Use() => Gl.UseProgram(id);

    public void Place(in Matrix4x4 world)
    {
        // .NET keeps the translation in the fourth row. Read column by column, without
        // transposing, it becomes the fourth column, as shaders that multiply matrix by vector
        // need it.
        fixed (Matrix4x4* matrix = &world)
            Gl.UniformMatrix4fv(toWorld, 1, 0, (float*)matrix);
    }

    public void Dress(Material material)
    {
        // Every value is written each time, or one from the material before would remain.
        foreach ((string name, int location, Vector4 standard) in values)
        {
            Vector4 value = material.Values.TryGetValue(name, out Vector4 own) ? own : standard;
            Gl.Uniform4fv(location, 1, (float*)&value);
        }
        foreach ((string name, int unit) in pictures)
            GpuTexture.Bind(unit, material.Pictures.GetValueOrDefault(name));
    }

    /// <summary>Gives it a picture that only the graphics memory holds.</summary>
    public void Show(string name, uint texture)
    {
        // The name has to be among the listed pictures. The unit stays the active one afterwards.
        Gl.ActiveTexture(Gl.Texture0 + (uint)pictures.Find(picture => picture.Name == name).Unit);
        Gl.BindTexture(Gl.Texture2D, texture);
    }

    /// <summary>
    /// Lasts until the next Dress, which writes every value again, so it has to follow Dress.
    /// </summary>
    public void Set(string name, Vector4 value) =>
        Gl.Uniform4fv(values.Find(own => own.Name == name).Location, 1, (float*)&value);

    private void FindProperties()
    {
        int count;
        Gl.GetProgramiv(id, Gl.ActiveUniforms, &count);
        byte* text = stackalloc byte[256];
        for (uint i = 0; i < count; i++)
        {
            int length, size;
            uint type;
            Gl.GetActiveUniform(id, i, 256, &length, &size, &type, text);
            string name = Encoding.ASCII.GetString(text, length);
            int location = Find(name);
            // Members of a uniform block have no location, and other types, such as the matrix,
            // are set elsewhere.
            if (location < 0 || type is not (Gl.FloatVec4 or Gl.Sampler2D))
                continue;
            if (type == Gl.Sampler2D)
            {
                // The first picture gets unit 1, the second unit 2. The sampler keeps its unit, so
                // Dress only has to bind textures.
                int unit = FirstPictureUnit + pictures.Count;
                Gl.Uniform1i(location, unit);
                pictures.Add((name, unit));
                continue;
            }
            Vector4 standard;
            // Just after linking this is still the shader's own initial value, so it must be read
            // before anything sets it.
            Gl.GetUniformfv(id, location, (float*)&standard);
            values.Add((name, location, standard));
        }
    }

    private int Find(string name) => Name(name, text => Gl.GetUniformLocation(id, (byte*)text));

    /// <summary>
    /// Passes the name as zero-terminated bytes, pinned only during the call. The pointer travels
    /// as nint because pointer types can't be type arguments.
    /// </summary>
    private static T Name<T>(string name, Func<nint, T> call)
    {
        fixed (byte* text = Encoding.ASCII.GetBytes(name + "\0"))
            return call((nint)text);
    }

    private static string Word(ShaderVariant flag) =>
        flag == ShaderVariant.NoShadows ? "NO_SHADOWS" : flag.ToString().ToUpperInvariant();

    private static string Read(string name)
    {
        using Stream stream = Assembly.GetExecutingAssembly().GetManifestResourceStream($"shader/{name}")
            ?? throw new InvalidOperationException($"There is no shader \"{name}\".");
        return new StreamReader(stream).ReadToEnd();
    }

    /// <summary>
    /// Throws with the driver's log when a stage doesn't compile or the two don't fit together.
    /// </summary>
    private static uint Link(string name, string vertex, string fragment)
    {
        uint program = Gl.CreateProgram();
        List<uint> shaders = [];
        foreach ((uint kind, string source) in new[] { (Gl.VertexShader, vertex), (Gl.FragmentShader, fragment) })
        {
            uint shader = Gl.CreateShader(kind);
            // No length is passed, so the driver reads up to the terminating zero.
            fixed (byte* text = Encoding.UTF8.GetBytes(source + "\0"))
                Gl.ShaderSource(shader, 1, &text, null);
            Gl.CompileShader(shader);
            int done;
            Gl.GetShaderiv(shader, Gl.CompileStatus, &done);
            if (done == 0)
                throw new InvalidOperationException(
                    $"Shader \"{name}\": " + Complaint(text => Gl.GetShaderInfoLog(shader, 4096, null, (byte*)text)));
            Gl.AttachShader(program, shader);
            shaders.Add(shader);
        }
        Gl.LinkProgram(program);
        foreach (uint shader in shaders)
        {
            // As long as they are attached, the driver keeps their text and all that it made of it.
            Gl.DetachShader(program, shader);
            Gl.DeleteShader(shader);
        }
        int linked;
        Gl.GetProgramiv(program, Gl.LinkStatus, &linked);
        if (linked == 0)
            throw new InvalidOperationException(
                $"Shader \"{name}\": " + Complaint(text => Gl.GetProgramInfoLog(program, 4096, null, (byte*)text)));
        return program;
    }

    /// <summary>
    /// The buffer lives on the stack and holds the 4096 bytes that both callers allow, so the text
    /// is copied to a string before returning.
    /// </summary>
    private static string Complaint(Action<nint> read)
    {
        byte* text = stackalloc byte[4096];
        read((nint)text);
        return System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)text) ?? "";
    }
}
