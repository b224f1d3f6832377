/*
 * Builds the page on which a newly won card is uncovered, with the two animation clips that can
 * run on it. The constructor lays out rays, flames, two round clues, an empty card holder and the
 * rating, and keeps in fields the pieces that are filled or moved later. Both clips start from
 * Reveal, which holds their common steps; InitModal then fills the pieces and starts one clip by
 * its name.
 */
using static Zavo.AudioController;

namespace Zavo;

public sealed partial class PlayerRevealModal
{
    /// <summary>
    /// Seconds into a clip at which the card turns over. The steps from the turn onwards are timed
    /// from it, so they move together when it changes; the pops at 0.7, 1.4 and 2.1 do not.
    /// </summary>
    private const float TurnsAt = 3.2f;

    private readonly Sunburst rays;
    private readonly PackFireParticleEffect flames;
    private readonly Widget cardHolder;
    private readonly Panel circleOne, circleTwo;
    private readonly Image nationality, rating;
    private readonly Text positionText, ratingText;
    private readonly Button collectButton;
    /// <summary>
    /// Set by InitModal before a clip starts; the flames step reads it only when it runs.
    /// </summary>
    private CardConstants.PlayerCardType cardType;

    private PlayerRevealModal(out Widget page)
    {
        page = new Widget
        {
            Content =
            [
                new Sunburst().As(out rays),
                new PackFireParticleEffect().As(out flames),
                new Text(Translation.GetText("zavo-challenge-completed"), Look.Title)
                {
                    Name = "Title", Anchor = Anchor.TopCentre, Margin = 48
                },
                new Text(Translation.GetText("player-signed-words"), Look.Body)
                {
                    Name = "HowToPlayHim", Anchor = Anchor.TopCentre, Margin = 136
                },
                circleOne = Circle("CircleOne", -480,
                    new Image { Name = "Nationality", Width = 132, Height = 88, Corner = 8, WaitsForPicture = true }
                    .As(out nationality)),
                circleTwo = Circle("CircleTwo", 480, new Text("", Look.Title) { Name = "Position" }.As(out positionText)),
                new Widget { Name = "CardContainer", Anchor = Anchor.Centre, Interactable = false }.As(out cardHolder),
                new Image
                {
                    Name = "Rating", Width = 240, Height = 240, Anchor = Anchor.Centre, WaitsForPicture = true, Opacity = 0,
                    Content = [new Text("", Look.BigNumber) { Name = "Text", Anchor = Anchor.Centre }.As(out ratingText)],
                }.As(out rating),
                PackWidgets.CollectButton(CloseModal).As(out collectButton).Hidden(),
            ],
        };
        // The circles and the rating start at opacity 0, and only the second clip has steps that
        // pop them up.
        page.Add(new ObjectClipPlayer(
            Reveal(EliteClip).Trembles(cardHolder, 0.6f, TurnsAt).Sounds(TurnsAt, SoundEffect.CROWD_CHEER),
            Reveal(OtherClip).Pops(circleOne, 0.7f).Pops(circleTwo, 1.4f).Pops(rating, 2.1f)
                .Call(TurnsAt, () => rating.SetActive(false))));
    }

    public static Widget Create() => new PlayerRevealModal(out Widget page) { ModalID = UIConstants.Modal.PlayerReveal }.On(page);

    /// <summary>
    /// Corners of 120 on a side of 240 make a full circle; x counts from the centre, negative to
    /// the left.
    /// </summary>
    private static Panel Circle(string name, float x, Widget clue) => new()
    {
        Name = name, Width = 240, Height = 240, Corner = 120, EdgeWidth = 6, Anchor = Anchor.Centre,
        ContentAnchor = Anchor.Centre,
        Offset = new Vector2(x, 0), Opacity = 0, Content = [clue],
    };

    /// <summary>
    /// The scale rises from 0.8 to 1 in 0.4 s, holds until 3.2, peaks at 1.32 at 3.55 and settles
    /// at 1.2 at 3.8.
    /// </summary>
    private ObjectClip Reveal(string name) => new ObjectClip(name, CollectAfterSeconds)
        .Keys(scale => cardHolder.Scale = scale, (0, 0.8f), (0.4f, 1), (TurnsAt, 1), (TurnsAt + 0.35f, 1.32f),
            (TurnsAt + 0.6f, 1.2f))
        .Flips(cardHolder, TurnsAt)
        .Shines(rays, TurnsAt + 0.15f)
        .Call(0, PlayCardAssemble)
        .Call(TurnsAt, PlayExplosionSound)
        .Call(TurnsAt + RevealMovements.FlipSeconds, PlayCardReveal)
        .Call(TurnsAt + 0.2f, () => flames.InitParticleEffect(cardType));
}
