using System.Globalization;

namespace Assets.Character;

/// <summary>Draws texts into the textures that wait for them: one a frame, in order, all in the size of the first.</summary>
public sealed class RenderTextureGenerator : Component
{
    private sealed record RequestTicket(
        DrawnPicture output, string text, Vector2 dimensions, Colour textColour, bool useOutline, Colour outlineColour);

    private static readonly TextInfo turkish = CultureInfo.GetCultureInfo("tr").TextInfo;

    private readonly Queue<RequestTicket> pendingRequests = [];
    private RequestTicket? activeTicket;
    private Vector2? targetSize;

    public bool isRequestPending => pendingRequests.Count > 0;

    /// <summary>The size of the type, as a share of the texture's height.</summary>
    public float TypeShare { get; init; } = 1;

    public void RequestTexture(
        string outputText, Vector2 dimensions, DrawnPicture output, Colour textColour, bool useOutline, Colour outlineColour) =>
        pendingRequests.Enqueue(new RequestTicket(output, outputText, dimensions, textColour, useOutline, outlineColour));

    protected override void OnUpdate()
    {
        if (activeTicket != null)
            PopulateTexture(pendingRequests.Dequeue(), targetSize!.Value);
        if (pendingRequests.TryPeek(out activeTicket))
            targetSize ??= activeTicket.dimensions;
    }

    /// <summary>A ğ or an ı is in Turkish names only, and there an i keeps its dot and an ı gets none.</summary>
    internal static string InCapitals(string name) =>
        name.AsSpan().ContainsAny("ğı") ? turkish.ToUpper(name) : name.ToUpperInvariant();

    /// <summary>In capitals, and narrowed when too long, as on a real shirt.</summary>
    private void PopulateTexture(RequestTicket ticket, Vector2 size)
    {
        var style = new TextStyle(size.Y * TypeShare, FontWeight.Bold, ticket.textColour);
        var text = new TextLayout(InCapitals(ticket.text), style, marks: false);
        float narrowing = MathF.Min(0.9f, size.X * 0.88f / MathF.Max(text.Size.X, 1));
        ticket.output.Redraw(size, painter =>
        {
            painter.Transform(Matrix3x2.CreateScale(narrowing, 1) * Matrix3x2.CreateTranslation(size / 2));
            painter.Text(text, -text.Size / 2, ticket.textColour, ticket.useOutline ? ticket.outlineColour : default);
        });
    }
}
