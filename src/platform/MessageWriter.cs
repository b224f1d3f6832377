using System.Text;

namespace Platform;

/// <summary>For what is only told: a line that a full disk or a closed terminal doesn't take is lost, and all goes on.</summary>
public sealed class MessageWriter(TextWriter target) : TextWriter
{
    public override Encoding Encoding => target.Encoding;

    public override void Write(char letter) => Write($"{letter}");

    public override void Write(string? text)
    {
        try
        {
            target.Write(text);
        }
        catch (Exception refused) when (refused is IOException or ObjectDisposedException)
        {
            // There is nowhere left to say so.
        }
    }

    public override void WriteLine(string? text) => Write(text + NewLine);

    protected override void Dispose(bool disposing)
    {
        try
        {
            target.Dispose();
        }
        catch (IOException)
        {
            // What a full disk didn't take is tried once more here.
        }
    }
}
