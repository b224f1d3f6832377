using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>Some footballers, of whom the user keeps one. He comes with the season's pack.</summary>
public sealed class PlayerPickModal : BaseModalUI
{
    private readonly Row offers;

    private PlayerPickModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1400)
            {
                Content =
                [
                    new Floodlit(Look.Premium)
                    {
                        Name = "Content", Horizon = 0.6f,
                        Content =
                        [
                            new Row { Name = "Offers", Gap = 56, Margin = (0, 24, 0, 0) }.As(out offers),
                            Centred("Hint", Translation.GetText("season-pick-words"), QuietBody),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new PlayerPickModal(out Widget page) { ModalID = UIConstants.Modal.PlayerPick }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        PlayerPicks pick = ((PlayerPickModalOpts)opts).playerPick;
        List<PlayerPicks> all = Account.endOfSeasonData.PlayerPicks;
        int index = all.IndexOf(pick);
        SetModalTitle(Translation.WithNumber("season-pick-title", index + 1).Replace("{Total}", $"{all.Count}"));

        foreach ((int i, PlayerData player) in pick.PlayerData.Index())
        {
            StaticData.AddPlayerData(player);
            offers.AddChild(new Column
            {
                Content =
                [
                    new CardSpace(460, CardConstants.CardSize.Large).As(out CardSpace card),
                    new QuonButton(Translation.GetText("season-pick"), ButtonKind.Premium, clicked: () => Pick(index, player))
                    {
                        Name = $"Pick{i}",
                    },
                ],
            });
            _ = card.Show(player);
        }
    }

    private void Pick(int index, PlayerData player) => Request(new AddPlayerPick(index, player.PlayerID, CloseModal));
}
