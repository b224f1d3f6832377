using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Platform;
using Raylib_cs;

namespace Desktop;

/// <summary>Brings the mixed sounds to the loudspeakers. On a machine without any, the game goes on in silence.</summary>
internal sealed unsafe partial class SoundDevice : IDisposable
{
    private const int SamplesPerSecond = 44_100;

    private AudioStream stream;

    public SoundDevice() => Open();

    /// <summary>Again later, for headphones that were switched on meanwhile.</summary>
    public void Open()
    {
        if (SoundMixer.HasDevice)
            return;
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        SilenceComplaints();
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        SoundMixer.HasDevice = Raylib.IsAudioDeviceReady();
        if (!SoundMixer.HasDevice)
            return;
        stream = Raylib.LoadAudioStream(SamplesPerSecond, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    public void Dispose()
    {
        if (!SoundMixer.HasDevice)
            return;
        SoundMixer.HasDevice = false;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Linux's sound library writes dozens of lines to the console where there is no loudspeaker.</summary>
    private static void SilenceComplaints()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetErrorHandler(&Ignore);
        }
        catch (DllNotFoundException)
        {
            // Then it can't complain either.
        }
    }

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static partial int SetErrorHandler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* target, uint frames) =>
        SoundMixer.Mix(new Span<float>(target, (int)frames * 2), SamplesPerSecond);
}
