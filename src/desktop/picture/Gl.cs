/*
 * Gives the renderer direct access to OpenGL through constants and static function pointers. The
 * pointers are filled by the static initialisers, each of which calls Find, and Find asks the
 * platform's own library for the address. One missing function therefore makes the whole type fail
 * to initialise, not just the call that needs it. A context should be current before a pointer
 * field is first touched, because Windows looks addresses up for the current context. Make and
 * Free wrap the generate and delete functions, which work on arrays, for the common case of a
 * single id.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Desktop;

/// <summary>The part of OpenGL 3.3 that the renderer uses, by its own names.</summary>
internal static unsafe class Gl
{
    /// <summary>
    /// Bit flags that can be joined for Clear or BlitFramebuffer: depth and colour together are
    /// 0x4100.
    /// </summary>
    public const uint DepthBufferBit = 0x100, ColorBufferBit = 0x4000;
    public const uint Triangles = 4, Lines = 1;
    public const uint LessOrEqual = 0x203;
    /// <summary>
    /// Factors for BlendFunc, source first. With SrcAlpha, OneMinusSrcAlpha and FuncAdd, a source
    /// alpha of 0.25 gives a quarter of the new colour plus three quarters of the old.
    /// </summary>
    public const uint SrcAlpha = 0x302, OneMinusSrcAlpha = 0x303, DstColor = 0x306, Zero = 0, One = 1, FuncAdd = 0x8006;
    /// <summary>
    /// OpenGL takes counter-clockwise triangles as front faces until FrontFace is given Clockwise.
    /// </summary>
    public const uint Front = 0x404, Back = 0x405, Clockwise = 0x900;
    public const uint CullFace = 0xB44, DepthTest = 0xB71, Blend = 0xBE2, ScissorTest = 0xC11, StencilTest = 0xB90;
    public const uint PolygonOffsetFill = 0x8037, FramebufferSrgb = 0x8DB9;
    public const uint UnsignedByte = 0x1401, UnsignedInt = 0x1405, Float = 0x1406;
    /// <summary>
    /// Texture units count up from Texture0, so unit 2 is Texture0 + 2, or 0x84C2.
    /// </summary>
    public const uint Texture2D = 0xDE1, Texture0 = 0x84C0;
    /// <summary>
    /// Row length is in pixels, where 0 means the width of the upload. Alignment is in bytes and
    /// starts at 4, so a row of three one-byte pixels is read as four bytes unless it is lowered.
    /// </summary>
    public const uint UnpackRowLength = 0x0CF2, UnpackAlignment = 0x0CF5;
    /// <summary>
    /// Rgba8 and DepthComponent24 say how the driver stores pixels; Rgba, Bgra and DepthComponent
    /// describe the caller's memory. TexImage2D takes one of each kind.
    /// </summary>
    public const uint Rgba = 0x1908, Bgra = 0x80E1, Rgba8 = 0x8058, DepthComponent = 0x1902, DepthComponent24 = 0x81A6;
    public const uint TextureMagFilter = 0x2800, TextureMinFilter = 0x2801, TextureWrapS = 0x2802, TextureWrapT = 0x2803;
    /// <summary>
    /// With this mode set, sampling a depth texture yields the result of a comparison instead of
    /// the stored depth.
    /// </summary>
    public const uint TextureCompareMode = 0x884C, CompareRefToTexture = 0x884E;
    /// <summary>
    /// LinearMipmapLinear is valid only as a minifying filter, and needs the mipmap levels to
    /// exist.
    /// </summary>
    public const uint Nearest = 0x2600, Linear = 0x2601, LinearMipmapLinear = 0x2703, ClampToEdge = 0x812F;
    public const uint ArrayBuffer = 0x8892, ElementArrayBuffer = 0x8893, UniformBuffer = 0x8A11;
    public const uint StaticDraw = 0x88E4, DynamicDraw = 0x88E8;
    /// <summary>
    /// CompileStatus is asked of a shader through GetShaderiv; LinkStatus and ActiveUniforms are
    /// asked of a program through GetProgramiv.
    /// </summary>
    public const uint FragmentShader = 0x8B30, VertexShader = 0x8B31, CompileStatus = 0x8B81, LinkStatus =
        0x8B82, ActiveUniforms = 0x8B86;
    public const uint Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, Renderbuffer = 0x8D41;
    /// <summary>
    /// Sampler2D and FloatVec4 are among the type codes that GetActiveUniform reports.
    /// </summary>
    public const uint ColorAttachment0 = 0x8CE0, DepthAttachment = 0x8D00, Sampler2D = 0x8B5E, FloatVec4 = 0x8B52;
    public const uint Renderer = 0x1F01;

    /// <summary>
    /// Each signature must match the C function exactly, in both the field type and the cast.
    /// Nothing checks it at run time, so a wrong width or count passes garbage to the driver.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> Enable = (delegate* unmanaged<uint, void>)Find("glEnable");
    public static readonly delegate* unmanaged<uint, void> Disable = (delegate* unmanaged<uint, void>)Find("glDisable");
    public static readonly delegate* unmanaged<uint, void> Clear = (delegate* unmanaged<uint, void>)Find("glClear");
    public static readonly delegate* unmanaged<float, float, float, float, void> ClearColor =
        (delegate* unmanaged<float, float, float, float, void>)Find("glClearColor");
    public static readonly delegate* unmanaged<uint, void> DepthFunc = (delegate* unmanaged<uint, void>)Find("glDepthFunc");
    /// <summary>
    /// OpenGL's boolean is one byte, hence byte with 0 or 1. The mask also governs Clear: while it
    /// is 0, clearing the depths changes nothing.
    /// </summary>
    public static readonly delegate* unmanaged<byte, void> DepthMask = (delegate* unmanaged<byte, void>)Find("glDepthMask");
    public static readonly delegate* unmanaged<byte, byte, byte, byte, void> ColorMask =
        (delegate* unmanaged<byte, byte, byte, byte, void>)Find("glColorMask");
    public static readonly delegate* unmanaged<uint, void> FrontFace = (delegate* unmanaged<uint, void>)Find("glFrontFace");
    /// <summary>
    /// Named apart from glCullFace because CullFace is already the constant that Enable takes.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> CullFaceSide = (delegate* unmanaged<uint, void>)Find("glCullFace");
    public static readonly delegate* unmanaged<uint, uint, void> BlendFunc =
        (delegate* unmanaged<uint, uint, void>)Find("glBlendFunc");
    public static readonly delegate* unmanaged<uint, void> BlendEquation =
        (delegate* unmanaged<uint, void>)Find("glBlendEquation");
    /// <summary>
    /// Takes effect on filled triangles only while PolygonOffsetFill is enabled. The first number
    /// scales with the triangle's slope, the second is a constant step.
    /// </summary>
    public static readonly delegate* unmanaged<float, float, void> PolygonOffset =
        (delegate* unmanaged<float, float, void>)Find("glPolygonOffset");
    public static readonly delegate* unmanaged<int, int, int, int, void> Viewport =
        (delegate* unmanaged<int, int, int, int, void>)Find("glViewport");
    /// <summary>
    /// The rectangle starts from the bottom left corner. While ScissorTest is enabled it also
    /// limits Clear and BlitFramebuffer.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, void> Scissor =
        (delegate* unmanaged<int, int, int, int, void>)Find("glScissor");
    public static readonly delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels =
        (delegate* unmanaged<int, int, int, int, uint, uint, void*, void>)Find("glReadPixels");
    /// <summary>
    /// The text belongs to the driver and must not be freed.
    /// </summary>
    public static readonly delegate* unmanaged<uint, byte*> GetString = (delegate* unmanaged<uint, byte*>)Find("glGetString");

    public static readonly delegate* unmanaged<int, uint*, void> GenTextures =
        (delegate* unmanaged<int, uint*, void>)Find("glGenTextures");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteTextures =
        (delegate* unmanaged<int, uint*, void>)Find("glDeleteTextures");
    public static readonly delegate* unmanaged<uint, uint, void> BindTexture =
        (delegate* unmanaged<uint, uint, void>)Find("glBindTexture");
    /// <summary>
    /// Takes Texture0 + n, whereas BindSampler takes the plain number n.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> ActiveTexture =
        (delegate* unmanaged<uint, void>)Find("glActiveTexture");
    public static readonly delegate* unmanaged<uint, uint, void> BindSampler =
        (delegate* unmanaged<uint, uint, void>)Find("glBindSampler");
    /// <summary>
    /// Null pixels reserve storage without filling it, as Canvas does. The storage format is an int
    /// here, so the constants need a cast.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexImage2D =
        (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)Find("glTexImage2D");
    /// <summary>
    /// Overwrites a rectangle inside storage that TexImage2D has already reserved; it cannot
    /// enlarge the texture.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexSubImage2D =
        (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)Find("glTexSubImage2D");
    public static readonly delegate* unmanaged<uint, uint, int, void> TexParameteri =
        (delegate* unmanaged<uint, uint, int, void>)Find("glTexParameteri");
    /// <summary>
    /// The setting stays in force for later uploads until it is changed again.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, void> PixelStorei =
        (delegate* unmanaged<uint, int, void>)Find("glPixelStorei");

    public static readonly delegate* unmanaged<int, uint*, void> GenBuffers =
        (delegate* unmanaged<int, uint*, void>)Find("glGenBuffers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteBuffers =
        (delegate* unmanaged<int, uint*, void>)Find("glDeleteBuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindBuffer =
        (delegate* unmanaged<uint, uint, void>)Find("glBindBuffer");
    /// <summary>
    /// The index in the middle is the one a program's block is tied to with UniformBlockBinding.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, uint, void> BindBufferBase =
        (delegate* unmanaged<uint, uint, uint, void>)Find("glBindBufferBase");
    /// <summary>
    /// The size is in bytes. Each call replaces the buffer's whole store, and null data leaves the
    /// contents undefined.
    /// </summary>
    public static readonly delegate* unmanaged<uint, nint, void*, uint, void> BufferData =
        (delegate* unmanaged<uint, nint, void*, uint, void>)Find("glBufferData");
    public static readonly delegate* unmanaged<int, uint*, void> GenVertexArrays =
        (delegate* unmanaged<int, uint*, void>)Find("glGenVertexArrays");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteVertexArrays =
        (delegate* unmanaged<int, uint*, void>)Find("glDeleteVertexArrays");
    /// <summary>
    /// The vertex array remembers the attribute layout and the bound ElementArrayBuffer, so it must
    /// be bound before either is set.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> BindVertexArray =
        (delegate* unmanaged<uint, void>)Find("glBindVertexArray");
    public static readonly delegate* unmanaged<uint, void> EnableVertexAttribArray =
        (delegate* unmanaged<uint, void>)Find("glEnableVertexAttribArray");
    /// <summary>
    /// Reads from the ArrayBuffer bound at the time of this call. The last argument is a byte
    /// offset into it, and a stride of 0 means tightly packed.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, byte, int, nint, void> VertexAttribPointer =
        (delegate* unmanaged<uint, int, uint, byte, int, nint, void>)Find("glVertexAttribPointer");
    /// <summary>
    /// A divisor of 1 moves the attribute on once per instance; 0 moves it on once per vertex.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, void> VertexAttribDivisor =
        (delegate* unmanaged<uint, uint, void>)Find("glVertexAttribDivisor");
    /// <summary>
    /// The last argument is an offset in bytes, not indices: starting at the sixth UnsignedInt
    /// index after the first means 24.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, nint, void> DrawElements =
        (delegate* unmanaged<uint, int, uint, nint, void>)Find("glDrawElements");
    public static readonly delegate* unmanaged<uint, int, uint, nint, int, void> DrawElementsInstanced =
        (delegate* unmanaged<uint, int, uint, nint, int, void>)Find("glDrawElementsInstanced");
    public static readonly delegate* unmanaged<uint, int, int, void> DrawArrays =
        (delegate* unmanaged<uint, int, int, void>)Find("glDrawArrays");

    public static readonly delegate* unmanaged<int, uint*, void> GenFramebuffers =
        (delegate* unmanaged<int, uint*, void>)Find("glGenFramebuffers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteFramebuffers =
        (delegate* unmanaged<int, uint*, void>)Find("glDeleteFramebuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindFramebuffer =
        (delegate* unmanaged<uint, uint, void>)Find("glBindFramebuffer");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, int, void> FramebufferTexture2D =
        (delegate* unmanaged<uint, uint, uint, uint, int, void>)Find("glFramebufferTexture2D");
    public static readonly delegate* unmanaged<int, uint*, void> GenRenderbuffers =
        (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteRenderbuffers =
        (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindRenderbuffer =
        (delegate* unmanaged<uint, uint, void>)Find("glBindRenderbuffer");
    public static readonly delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferStorageMultisample =
        (delegate* unmanaged<uint, int, uint, int, int, void>)Find("glRenderbufferStorageMultisample");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, void> FramebufferRenderbuffer =
        (delegate* unmanaged<uint, uint, uint, uint, void>)Find("glFramebufferRenderbuffer");
    /// <summary>
    /// Both rectangles are given as two corners, not as a corner and a size. The source comes from
    /// ReadFramebuffer and the destination from DrawFramebuffer.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> BlitFramebuffer =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)Find("glBlitFramebuffer");
    /// <summary>
    /// Passing 0 turns colour output off, which a framebuffer with only depths needs in version 3.3
    /// to be complete.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> DrawBuffer = (delegate* unmanaged<uint, void>)Find("glDrawBuffer");
    public static readonly delegate* unmanaged<uint, void> ReadBuffer = (delegate* unmanaged<uint, void>)Find("glReadBuffer");

    public static readonly delegate* unmanaged<uint, uint> CreateShader = (delegate* unmanaged<uint, uint>)Find("glCreateShader");
    /// <summary>
    /// Takes an array of strings and their lengths; null lengths mean each string ends with a zero
    /// byte.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource =
        (delegate* unmanaged<uint, int, byte**, int*, void>)Find("glShaderSource");
    public static readonly delegate* unmanaged<uint, void> CompileShader =
        (delegate* unmanaged<uint, void>)Find("glCompileShader");
    /// <summary>
    /// A shader still attached to a program is only marked, and goes once it is detached.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> DeleteShader = (delegate* unmanaged<uint, void>)Find("glDeleteShader");
    public static readonly delegate* unmanaged<uint, uint, int*, void> GetShaderiv =
        (delegate* unmanaged<uint, uint, int*, void>)Find("glGetShaderiv");
    public static readonly delegate* unmanaged<uint, int, int*, byte*, void> GetShaderInfoLog =
        (delegate* unmanaged<uint, int, int*, byte*, void>)Find("glGetShaderInfoLog");
    public static readonly delegate* unmanaged<uint> CreateProgram = (delegate* unmanaged<uint>)Find("glCreateProgram");
    public static readonly delegate* unmanaged<uint, uint, void> AttachShader =
        (delegate* unmanaged<uint, uint, void>)Find("glAttachShader");
    public static readonly delegate* unmanaged<uint, uint, void> DetachShader =
        (delegate* unmanaged<uint, uint, void>)Find("glDetachShader");
    public static readonly delegate* unmanaged<uint, void> LinkProgram = (delegate* unmanaged<uint, void>)Find("glLinkProgram");
    public static readonly delegate* unmanaged<uint, void> UseProgram = (delegate* unmanaged<uint, void>)Find("glUseProgram");
    public static readonly delegate* unmanaged<uint, uint, int*, void> GetProgramiv =
        (delegate* unmanaged<uint, uint, int*, void>)Find("glGetProgramiv");
    public static readonly delegate* unmanaged<uint, int, int*, byte*, void> GetProgramInfoLog =
        (delegate* unmanaged<uint, int, int*, byte*, void>)Find("glGetProgramInfoLog");
    /// <summary>
    /// The second argument is a running index below ActiveUniforms, not a location;
    /// GetUniformLocation turns the reported name into one.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, int, int*, int*, uint*, byte*, void> GetActiveUniform =
        (delegate* unmanaged<uint, uint, int, int*, int*, uint*, byte*, void>)Find("glGetActiveUniform");
    /// <summary>
    /// Gives -1 for a name the linked program does not use, and the Uniform functions ignore that
    /// location.
    /// </summary>
    public static readonly delegate* unmanaged<uint, byte*, int> GetUniformLocation =
        (delegate* unmanaged<uint, byte*, int>)Find("glGetUniformLocation");
    public static readonly delegate* unmanaged<uint, byte*, uint> GetUniformBlockIndex =
        (delegate* unmanaged<uint, byte*, uint>)Find("glGetUniformBlockIndex");
    public static readonly delegate* unmanaged<uint, uint, uint, void> UniformBlockBinding =
        (delegate* unmanaged<uint, uint, uint, void>)Find("glUniformBlockBinding");
    public static readonly delegate* unmanaged<uint, int, float*, void> GetUniformfv =
        (delegate* unmanaged<uint, int, float*, void>)Find("glGetUniformfv");
    /// <summary>
    /// Sets a value in the program currently in use, so UseProgram comes first. For a sampler the
    /// value is the plain unit number, without Texture0.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, void> Uniform1i =
        (delegate* unmanaged<int, int, void>)Find("glUniform1i");
    public static readonly delegate* unmanaged<int, int, float*, void> Uniform4fv =
        (delegate* unmanaged<int, int, float*, void>)Find("glUniform4fv");
    /// <summary>
    /// The byte asks for transposing; 0 means the sixteen floats of each matrix are read column by
    /// column.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, byte, float*, void> UniformMatrix4fv =
        (delegate* unmanaged<int, int, byte, float*, void>)Find("glUniformMatrix4fv");

    /// <summary>
    /// Asks for exactly one id. The local variable lives on the stack, so its address needs no
    /// pinning.
    /// </summary>
    public static uint Make(delegate* unmanaged<int, uint*, void> generate)
    {
        uint id;
        generate(1, &id);
        return id;
    }

    /// <summary>
    /// Passes the address of its own copy of the id, so the caller's variable keeps the old number.
    /// OpenGL ignores an id of 0 here.
    /// </summary>
    public static void Free(delegate* unmanaged<int, uint*, void> delete, uint id) => delete(1, &id);

    /// <summary>
    /// Asks the driver on each read, and gives an empty string when it returns no text.
    /// </summary>
    public static string RendererName => Marshal.PtrToStringUTF8((nint)GetString(Renderer)) ?? "";

    /// <summary>
    /// Returns a usable address or throws, so no field ends up holding zero. On macOS GetExport
    /// itself throws for a missing name; the other two ways report it as zero, which becomes the
    /// exception below.
    /// </summary>
    private static nint Find(string name)
    {
        nint found = OperatingSystem.IsWindows() ? FindOnWindows(name)
            : OperatingSystem.IsMacOS()
                ? NativeLibrary.GetExport(NativeLibrary.Load("/System/Library/Frameworks/OpenGL.framework/OpenGL"), name)
            : FindOnLinux(name);
        return found != 0
            ? found
            : throw new EntryPointNotFoundException($"This machine's OpenGL has no {name}; version 3.3 is needed.");
    }

    /// <summary>
    /// Goes through the library's own lookup function instead of its export table, since extension
    /// functions need not be exported.
    /// </summary>
    private static nint FindOnLinux(string name)
    {
        var getAddress = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(NativeLibrary.Load("libGL.so.1"),
            "glXGetProcAddressARB");
        // The lookup expects C text, so a zero byte is added: glClear becomes 8 bytes. The array
        // is pinned so that it cannot move during the call.
        fixed (byte* text = Encoding.ASCII.GetBytes(name + "\0"))
            return getAddress(text);
    }

    /// <summary>
    /// Tries the driver's lookup first and the library's exports second, because neither covers all
    /// the functions. The lookup depends on the current context.
    /// </summary>
    private static nint FindOnWindows(string name)
    {
        nint library = NativeLibrary.Load("opengl32.dll");
        var getAddress = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, "wglGetProcAddress");
        fixed (byte* text = Encoding.ASCII.GetBytes(name + "\0"))
        {
            // For glClear the lookup gives 0 and the export is used; glGenBuffers is found at
            // once. If both fail, the 0 goes back to Find, which throws.
            nint found = getAddress(text);
            // The functions of the first version stand in the library itself.
            return found != 0 || !NativeLibrary.TryGetExport(library, name, out nint old) ? found : old;
        }
    }
}
