namespace Zavo;

public partial class Toast
{
    private Text messageText = null!;
    private Panel toastImage = null!;

    /// <summary>The strip, hidden until there is something to say.</summary>
    public static Widget Create(out Toast toast)
    {
        toast = new Toast();
        var strip = new Panel
        {
            Name = UIConstants.Toast, Order = Platform.Toast.ToastOrder, IgnoresPointer = true, Padding = (36, 20),
            MaxWidth = 1_200,
            Anchor = Anchor.At(0.5f, 0.14f),
            Content = [new Text("", Look.BodyStrong with { Colour = Look.GroundTop })
            {
                Name = "Text", Align = 0.5f, MaxLines = 3
            }.As(out toast.messageText)],
        }.As(out toast.toastImage).Hidden();
        strip.Add(toast);
        return strip;
    }
}
