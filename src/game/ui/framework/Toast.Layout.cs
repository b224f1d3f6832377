namespace Zavo;

public partial class Toast
{
    private Text messageText = null!;
    private Panel toastImage = null!;

    /// <summary>The strip, hidden until there is something to say.</summary>
    public static Widget Create(out Toast toast)
    {
        toast = new Toast();
        return toast.On(new Panel
        {
            Name = UIConstants.Toast, Order = Platform.Toast.ToastOrder, IgnoresPointer = true, Padding = (28, 14),
            MaxWidth = 640, MinHeight = Look.ControlHeight,
            Pivot = new Vector2(0.5f, 0), Margin = (0, 20, 0, 0),
            Content = [new Text("", Look.BodyStrong with { Colour = Look.GroundTop })
            {
                Name = "Text", Align = 0.5f, MaxLines = 4, Anchor = Anchor.MiddleAcross,
            }.As(out toast.messageText)],
        }.As(out toast.toastImage).Hidden());
    }
}
