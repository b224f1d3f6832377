namespace Zavo;

/// <summary>One page of the landing page's carousel: a title, a line about it, and a picture at the right.</summary>
public abstract class LandingCarouselAdvert : QuonButton
{
    private readonly string titleKey, wordsKey;
    private readonly Colour colour;
    private readonly Text advertText, words;

    protected LandingCarouselAdvert(string titleKey, string wordsKey, Colour colour)
    {
        (Name, this.titleKey, this.wordsKey, this.colour) = (GetType().Name, titleKey, wordsKey, colour);
        (Padding, Clips) = ((32, 0, 24, 0), true);
        AddChild(new Row
        {
            Content =
            [
                new Column
                {
                    Name = "TextBG", Gap = 2, Grow = 1, Gather = 0.5f,
                    Content =
                    [
                        new Text("", Look.Section with { Size = 32, Capitals = true }) { Name = "ButtonText" }.As(out advertText),
                        new Text("", Look.Small) { Name = "Words", MaxLines = 2 }.As(out words),
                    ],
                },
                Pictures,
            ],
        });
        Add(new Life(this));
    }

    protected Row Pictures { get; } = new() { Name = "Pictures", Gap = -28, ContentAnchor = Anchor.MiddleLeft };

    /// <summary>Each time that it is shown.</summary>
    protected virtual void InitAdvert() { }

    protected Image AddPicture(string name) =>
        Pictures.AddChild(new Image { Name = name, WaitsForPicture = true, Width = 160, Height = 128 });

    protected override void Paint(Painter painter)
    {
        base.Paint(painter);
        painter.Box(
            new Rect(Vector2.Zero, Size),
            Fill.Glow(colour.WithAlpha(0.32f), colour.WithAlpha(0), new Vector2(0.88f, 0.7f), new Vector2(0.5f, 1.6f)), Corner);
    }

    private void UpdateTranslations(UpdateTranslations? _) =>
        (advertText.Value, words.Value) = (Translation.GetText(titleKey), Translation.GetText(wordsKey));

    private sealed class Life(LandingCarouselAdvert advert) : Component
    {
        protected override void OnCreated()
        {
            ZavoController.Instance.Events.AddListener<UpdateTranslations>(advert.UpdateTranslations);
            advert.UpdateTranslations(null);
        }

        protected override void OnEnabled() => advert.InitAdvert();

        protected override void OnDestroyed() =>
            ZavoController.Instance.Events.RemoveListener<UpdateTranslations>(advert.UpdateTranslations);
    }
}
