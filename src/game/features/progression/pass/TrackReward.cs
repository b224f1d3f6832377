using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>A place on one of the two tracks of <see cref="BattlePassModal"/>; without a reward it only keeps the room.</summary>
internal sealed class TrackReward : Card
{
    public const float Side = 216;

    private const string RankUpClip = "SeasonPassRankUp";

    private readonly Widget lockedOverlay, tick;
    private readonly Button openPackButton;

    public TrackReward(string name, RewardItem? reward, Colour colour)
    {
        (Name, Reward, Width, Height, Floats, Padding, Gap) = (name, reward, Side, 320, false, 12, 4);
        Fill = reward == null ? Colour.Clear : Fill.Down(Colour.Lerp(Look.Raised, colour, 0.25f), Look.Raised);
        Edge = reward == null ? Colour.Clear : colour.WithAlpha(0.5f);

        AddChild(new Widget
        {
            Grow = 1,
            Content =
            [
                new RewardPicture(160).As(out RewardPicture picture),
                lockedOverlay = new Disc(Icons.Lock, Look.Premium, 48) { Name = "Locked", Anchor = Anchor.TopRight }.Hidden(),
            ],
        });
        AddChild(Centred("Amount", IsMoney(reward) ? AmountOf(reward) : "", Look.BodyStrong));
        AddChild(new Widget
        {
            Height = Look.ControlHeight,
            Content =
            [
                tick = new Disc(Icons.Check, Look.Good) { Name = "Tick" }.Hidden(),
                new QuonButton(Translation.GetText("zavo-openpack"), ButtonKind.Main, clicked: OpenPack)
                {
                    Name = "OpenPackButton", Padding = 8,
                }.As(out openPackButton).Hidden(),
            ],
        });
        Add(new ObjectClipPlayer(new ObjectClip(RankUpClip, 0.4f).Change(1.3f, 1, size => picture.Scale = size)));
        Opened = () => picture.Show(reward);
    }

    public RewardItem? Reward { get; }

    public bool IsLocked { set => lockedOverlay.SetActive(value && Reward != null); }

    /// <summary>A pack that the club still holds unopened is offered in place of the tick.</summary>
    public void ShowGranted()
    {
        bool isUnopened = Reward is PackReward pack
            && ZavoController.Zavoaccount.Packs.GetValueOrDefault(pack.GetPackIdentifier(isSeasonPass: true)) > 0;
        openPackButton.SetActive(isUnopened);
        tick.SetActive(Reward != null && !isUnopened);
    }

    public void PlayRankUp() => Get<ObjectClipPlayer>()!.Play(RankUpClip);

    private void OpenPack()
    {
        if (SquadCapState.HasRoomOrSaysSo())
            ((PackReward)Reward!).OpenPack();
    }
}
