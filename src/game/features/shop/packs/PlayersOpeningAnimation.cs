using static Zavo.AudioController;

namespace Zavo;

/// <summary>
/// Turns a pack's cards over one at a time, the best one last. Five wait in a fan, the front one in the fifth holder;
/// the others wait unseen in a pile.
/// </summary>
public sealed class PlayersOpeningAnimation : MenuPart
{
    private const string Deck = "ShowFullDeck", Cycle = "Cycle5", Special = "Cycle2SpecialCard";
    private const int Holders = 5;
    private const float FanScale = 0.72f, FanLeft = -620;

    /// <summary>A large pack hurries through its first cards and slows down towards the best.</summary>
    private const float MostSpeed = 4, CardsAtEase = 4;

    private readonly Widget cardArea, pile;
    private readonly Widget[] holders;
    private readonly Sunburst rays;
    private readonly PackFireParticleEffect flames;
    private readonly StateAnimator animator;
    private readonly Dictionary<SceneObject, int> revealIndex = [];
    private List<Player> players = [];
    private bool skippedAnimation, cardCycledComplete;
    private Routine? reveal;

    public PlayersOpeningAnimation(Widget cardArea, Sunburst rays, PackFireParticleEffect flames, StateAnimator animator)
    {
        (this.cardArea, this.rays, this.flames, this.animator) = (cardArea, rays, flames, animator);
        pile = cardArea.AddChild(new Widget { Name = "Pile" }.Hidden());
        holders = [.. Enumerable.Range(1, Holders)
            .Select(k => cardArea.AddChild(new Widget { Name = $"LargeCardHolder{k}", Anchor = Anchor.Centre }))];
        animator.With(Deck, DeckClip()).With(Cycle, CycleClip()).With(Special, SpecialClip());
    }

    private Widget Front => holders[^1];

    public void SetPlayers(IEnumerable<Player> cards) =>
        players = [.. cards.OrderBy(static card => card.PlayerData.AdjustedRating)];

    public async void CreateLargeCardForPlayer(Player player, int index)
    {
        Widget holder = index < Holders ? holders[Holders - 1 - index] : pile;
        if (await AddressablesController.Instance.CreatePlayerOwnedCard(player, CardConstants.CardSize.Large,
            holder) is not PlayerCardFace card)
            return;

        card.FlipDegrees = 180;
        revealIndex[card] = index;
    }

    public void StartPlayersAnimation()
    {
        // Cards are made in the background and may have come in any order.
        foreach (SceneObject card in pile.Children.OrderByDescending(card => revealIndex.GetValueOrDefault(card)).ToArray())
            card.SiblingIndex = 0;
        cardArea.SetActive(true);
        reveal = StartRoutine(Reveal());
    }

    public void StopPlayersAnimation() => reveal?.Stop();

    public void CyclePlayersPositionInAnimation()
    {
        // A tap and the clip's end may meet in one frame.
        if (cardCycledComplete)
            return;

        RevealMovements.CardIn(Front)?.Destroy();
        for (int k = Holders - 2; k >= 0; k--)
            RevealMovements.CardIn(holders[k])?.SetParent(holders[k + 1]);
        pile.Children.FirstOrDefault()?.SetParent(holders[0]);
        cardCycledComplete = true;
    }

    protected override void OnEnabled()
    {
        HearWhileShown<SkippedPackOpening>(OnSkippedOpening);
        HearWhileShown<SkippedRewardAnimation>(OnTapped);
    }

    private void OnSkippedOpening(SkippedPackOpening _)
    {
        cardArea.SetActive(false);
        StopPlayersAnimation();
        animator.Speed = 1;
    }

    private void OnTapped(SkippedRewardAnimation _) => skippedAnimation = true;

    private IEnumerable<Wait> Reveal()
    {
        Play(Deck);
        yield return Wait.Seconds(animator.Length);

        skippedAnimation = false;
        for (int i = 0; i < players.Count; i++)
        {
            int left = players.Count - 1 - i;
            bool isLast = left == 0;
            if (isLast)
                RevealMovements.CardIn(Front)?.SetParent(holders[0]);
            cardCycledComplete = false;
            rays.Colour = PackWidgets.LightOf(players[i].CardType);
            animator.Speed = Math.Clamp(left / CardsAtEase, 1, MostSpeed);
            Play(isLast ? Special : Cycle);
            AudioController.Instance.PlaySFX(SoundEffect.PACK_RECEIEVE_CARD);
            yield return Wait.Until(() => skippedAnimation || animator.Progress >= 1);

            skippedAnimation = false;
            if (!isLast)
                CyclePlayersPositionInAnimation();
        }
        Events.Emit(new ShowSummary());
    }

    private void Play(string state)
    {
        animator.Play(state);
        animator.Evaluate();
    }

    /// <summary>The cards come out of the middle, where the pack was, and spread.</summary>
    private ObjectClip DeckClip() => new ObjectClip(Deck, 0.55f).Change(0, 1, share =>
    {
        for (int k = 0; k < Holders; k++)
        {
            int behind = Holders - 1 - k;
            holders[k].Offset = new Vector2(FanLeft - 30 * behind, 5 * behind * behind) * share;
            (holders[k].Scale, holders[k].TurnDegrees) = (FanScale, -5 * behind * share);
        }
    });

    private ObjectClip CycleClip() => new ObjectClip(Cycle, 1.6f)
        .Keys(x => Front.Offset = new Vector2(x, 0), (0, FanLeft), (0.35f, 0), (1.35f, 0), (1.8f, 900))
        .Keys(scale => Front.Scale = scale, (0, FanScale), (0.35f, 1.2f))
        .Keys(opacity => Front.Opacity = opacity, (1.4f, 1), (1.6f, 0))
        .Keys(reach => rays.Reach = reach, (0.35f, 0), (0.6f, 0.7f), (1.3f, 0.7f), (1.5f, 0))
        .Flips(Front, 0.2f)
        .Call(1.6f, CyclePlayersPositionInAnimation);

    private ObjectClip SpecialClip() => new ObjectClip(Special, 3.4f)
        .Keys(x => holders[0].Offset = new Vector2(x, 0), (0, FanLeft), (0.4f, 0))
        .Keys(scale => holders[0].Scale = scale, (0, FanScale), (0.4f, 1.1f), (1.1f, 1), (1.45f, 1.5f), (1.7f, 1.35f))
        .Trembles(holders[0], 0.4f, 1.1f)
        .Flips(holders[0], 1.1f)
        .Shines(rays, 1.25f)
        .Sounds(1.3f, SoundEffect.FIREWORKS)
        .Call(1.3f, () => flames.InitParticleEffect(players[^1].CardType));
}
