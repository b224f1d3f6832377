namespace Zavo;

/// <summary>One of the user's best players, large; or another one as long as he has none.</summary>
public sealed class ShowcasePlayer : QuonButton
{
    /// <summary>In the shirt of the user's club he would be looked for in the squad.</summary>
    private static readonly Kit strange = new() { HomePrimaryColour = "F4F6FA", HomeSecondaryColour = "14161A" };

    private readonly Widget portrait;
    private readonly Image cardType, playerImage;
    private readonly Text rating, position, name;
    private readonly Badge stranger;

    public ShowcasePlayer(Action pressed) : base(kind: ButtonKind.Quiet, clicked: pressed)
    {
        Name = "Player";
        (Padding, Clips, Corner) = (0, true, 28);
        AddChild(new Image { WaitsForPicture = true, Name = "CardType", KeepsAspect = false }.As(out cardType));
        // A little wider than the panel, so that the shoulders reach its edges.
        AddChild(portrait = new Widget
        {
            Name = "Portrait", Width = 500, Height = 500 * 320 / 300f, Anchor = Anchor.BottomCentre, Margin = (0, 0, 0, 120),
            Pivot = new Vector2(0.5f, 1),
            Content = [new Image { WaitsForPicture = true, Name = "PlayerImage", Anchor = Anchor.Fill }.As(out playerImage)],
        });
        AddChild(new Column
        {
            Name = "Figures", Gap = 0, Anchor = Anchor.TopLeft, Margin = (32, 20, 0, 0),
            Content =
            [
                new Text("", Look.BigNumber) { Name = "ButtonText" }.As(out rating),
                new Text("", Look.Section) { Name = "Position", Margin = (4, -12, 0, 0) }.As(out position),
            ],
        });
        AddChild(stranger = new Badge("") { Name = "Stranger", Anchor = Anchor.BottomCentre, Margin = (0, 0, 0, 136) }.Hidden());
        AddChild(new Panel(Look.GroundTop.WithAlpha(0.77f))
        {
            Name = "NameBar", Corner = 0, Height = 120, Anchor = Anchor.BottomEdge, Padding = 24, CatchesPointer = false,
            Content =
            [
                new Text("", Look.Section with { Size = 40, Weight = FontWeight.Bold })
                {
                    Name = "PlayerName", Align = 0.5f,
                }.As(out name),
            ],
        });
    }

    /// <summary>An offer below may take some of the height; the head must stay whole.</summary>
    protected override void ArrangeContent()
    {
        base.ArrangeContent();
        portrait.Scale = MathF.Min(1, (Size.Y - portrait.Margin.Bottom) / portrait.Size.Y);
    }

    protected override void Paint(Painter painter)
    {
        var area = new Rect(Vector2.Zero, Size);
        painter.Box(area, Fill.Down(Look.Raised, Look.Surface), Corner);
        painter.Box(
            area, Fill.Glow(
                Look.Information.WithAlpha(0.28f), Look.Information.WithAlpha(0), new Vector2(0.5f, 0.42f),
                new Vector2(0.8f, 0.5f)), Corner);
        painter.Save();
        painter.Clip(area, Corner);
        for (int i = 1; i < 6; i++)
            painter.Arc(
                new Rect(Size.X / 2 - i * 70, Size.Y * 0.42f - i * 70, i * 140, i * 140), 0, 360, Colour.White.WithAlpha(0.05f),
                3);
        painter.Restore();
    }

    protected override void PaintOver(Painter painter)
    {
        painter.Frame(
            new Rect(Vector2.Zero, Size), Fill.Slant(Colour.White.WithAlpha(0.5f), Colour.White.WithAlpha(0.12f)), 3, Corner);
        base.PaintOver(painter);
    }

    /// <summary>Only a user's own player has his card behind him and his rating beside him.</summary>
    public bool IsOwned { get; private set; }

    public void SetPromoPlayer(PlayerData player, bool isOwned)
    {
        IsOwned = Interactable = isOwned;
        name.Value = $"{player.Forename} {player.GetSurname(false)}";
        rating.Value = isOwned ? $"{player.AdjustedRating}" : "";
        position.Value = isOwned ? Helpers.GetPlayerPosString((ME.Data.PlayerPosition)player.Position) : "";
        stranger.SetActive(!isOwned);
        stranger.Label.Value = Translation.GetText("landing-star-of-the-league");
        cardType.SetActive(isOwned);
        if (isOwned)
            UIController.Instance.LoadPlayerCardBackingImage(cardType, (CardConstants.PlayerCardType)player.CardType);
        PlayerPortrait.Load(player, playerImage, isAction: true, isOwned ? null : strange);
    }
}
