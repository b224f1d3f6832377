/*
 * Shows up to three player cards before a match, each with a button that starts a rewarded advert
 * for that player. The constructor builds the page, and Offer records each card's widgets in
 * panels under the player's ID. OnCreated then loads the cards into those holders and marks the
 * players who are already boosted. Leaving goes through CloseModalSafely, which passes control to
 * AdsController and from there on to the match.
 */
namespace Zavo;

/// <summary>Offers each of the three best on the pitch a point more for an advert. Closing it leads on to the match.</summary>
public sealed class PreMatchAdModal : BaseModalUI
{
    private const int Boost = 1;

    /// <summary>
    /// Field initialisers run before the constructor's body, which needs this list to build the
    /// offers. The choice is made once, so the keys of panels and this list stay in step.
    /// </summary>
    private readonly List<Player> top3PlayersInLineup = GetTop3RatedPlayers();
    private readonly Dictionary<int, (Widget Holder, Button Button, Text Title)> panels = [];

    /// <summary>
    /// The page leaves by an out parameter because Create needs both the modal and its page to join
    /// them.
    /// </summary>
    private PreMatchAdModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_400)
            {
                Content =
                [
                    new Text(Translation.WithNumber("qev-give-players-boost", Boost), Look.Body with { Colour = Look.Quiet })
                    {
                        Name = "ContentText", MaxLines = 2,
                    },
                    new Row { Name = "Offers", Gap = 48, Gather = 0.5f, Content = [.. top3PlayersInLineup.Select(Offer)] },
                    new QuonButton(Translation.GetText("advert-to-match"), ButtonKind.Main, clicked: CloseModalSafely)
                    {
                        Name = "ToMatchButton", IsFirstFocus = true, Margin = (0, 8, 0, 0),
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new PreMatchAdModal(out Widget page) { ModalID = UIConstants.Modal.PreMatchAd, CanClick = false }.On(page);

    /// <summary>
    /// Cuts the line-up to those on the pitch before sorting, so a better player on the bench isn't
    /// offered. A shorter line-up gives fewer than three.
    /// </summary>
    public static List<Player> GetTop3RatedPlayers() =>
    [
        .. Account.GetPlayers(Account.Tactics.lineUp.Take(TacticsConstants.OnThePitch))
            .OrderByDescending(static card => card.PlayerData.AdjustedRating).Take(3),
    ];

    /// <summary>
    /// Can be called repeatedly, as it sets fixed states from PreMatchBoost. If a holder has no
    /// card yet, the button and title still change and only the rating is passed over.
    /// </summary>
    public void UpdateBoostUI()
    {
        foreach (Player card in top3PlayersInLineup.Where(static card => card.PreMatchBoost))
        {
            (Widget holder, Button button, Text title) = panels[card.PlayerID];
            button.SetActive(false);
            title.Colour = Look.Good;
            holder.GetInChildren<PlayerCardBase>()?.SetUpgradedRating(Boost);
        }
    }

    public override void CloseModalSafely()
    {
        base.CloseModalSafely();
        AdsController.Instance.ShowInterstitial();
    }

    protected override async void OnCreated()
    {
        base.OnCreated();
        SetModalTitle(Translation.GetText("qev-boost-your-players"));
        // The cards must be in their holders before UpdateBoostUI looks for them there. The modal
        // may be closed during the wait, hence the check on IsAlive afterwards.
        await Task.WhenAll(top3PlayersInLineup.Select(SetPlayerBoost));
        if (IsAlive)
            UpdateBoostUI();
    }

    private Task SetPlayerBoost(Player card) => AddressablesController.Instance.CreatePlayerOwnedCard(
        card, CardConstants.CardSize.Large, panels[card.PlayerID].Holder);

    private static void ShowRewardForPlayer(int playerID) => AdsController.Instance.ShowPlayerBoostAd(playerID);

    private Column Offer(Player card, int index)
    {
        var offer = new Column
        {
            Name = $"Offer{index}", Width = 378, Gap = 16,
            Content =
            [
                new Text(Translation.WithNumber("qev-boost-rating", Boost), Look.BodyStrong) { Align = 0.5f }.As(out Text title),
                new Widget { Name = "CardHolder", Height = 532, IgnoresPointer = true }.As(out Widget holder),
                new QuonButton(
                    Translation.GetText("qev-boost"), icon: Icons.Play,
                    clicked: () => ShowRewardForPlayer(card.PlayerID))
                {
                    Name = $"Boost{index}",
                }.As(out QuonButton button),
            ],
        };
        // SetPlayerBoost and UpdateBoostUI index panels directly, so every offered player must be
        // entered here while the page is built.
        panels[card.PlayerID] = (holder, button, title);
        return offer;
    }
}
