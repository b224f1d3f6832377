using static Zavo.TacticsValidation;
using MatchType = Zavo.ZavoConstants.MatchType;

namespace Zavo;

/// <summary>Lists why the line-up may not start the match that was asked for last.</summary>
public sealed class TacticsValidationModal : BaseModalUI
{
    private readonly Text emptySlotText = new Text { Name = "EmptySlotsText", MaxLines = 18 }.Hidden();
    private readonly Column playerContainer = new() { Name = "Container" };
    private Widget playerList = null!;

    public List<InvalidLineupSlot> invalidLineupSlots { get; private set; } = [];

    public InvalidTournamentReasons invalidTournamentReasons { get; private set; } = new();

    public static Widget Create()
    {
        var modal = new TacticsValidationModal { ModalID = UIConstants.Modal.TacticsInvalid };
        modal.playerList = new ScrollView { Name = "Lineup", Height = 480, Scrolled = modal.playerContainer }.Hidden();
        return modal.On(new Widget
        {
            Content =
            [
                new ModalFrame(880)
                {
                    Content = [new Column { Name = "Content", Content = [modal.emptySlotText, modal.playerList] }]
                },
            ],
        });
    }

    public void GetTacticsInvalidations()
    {
        if (MatchDayFlow.Type is MatchType.Division or MatchType.Offline)
            ShowDivisionRules(GetInvalidDivisionTactics());
        else if (MatchDayFlow.Type == MatchType.Tournament)
            ShowTournamentRules();
    }

    protected override void OnStart()
    {
        SetModalTitle(Translation.GetText("tactics-not-ready"));
        GetTacticsInvalidations();
    }

    private static Player? CardIn(InvalidLineupSlot slot) => Account.GetPlayer(Account.Tactics.lineUp[slot.LineupIndex]);

    private async void ShowDivisionRules(List<InvalidLineupSlot> slots)
    {
        invalidLineupSlots = slots;
        int empty = slots.Count(static slot => slot.IsEmpty);
        emptySlotText.Value = DescribeEmptySlots(empty);
        emptySlotText.SetActive(empty > 0);
        playerList.SetActive(slots.Count > empty);
        foreach (InvalidLineupSlot slot in slots.Where(static slot => !slot.IsEmpty))
        {
            playerContainer.AddChild(new Row
            {
                Name = "PlayerRow",
                Content =
                [
                    new Widget { Name = "CardContainer" }.As(out Widget holder),
                    new Text(string.Concat(slot.Reasons.Select(static reason => $"{reason}\n")))
                    {
                        Name = "InvalidReasonText", MaxLines = 4
                    },
                ],
            });
            if (await AddressablesController.Instance.CreatePlayerOwnedCard(CardIn(slot),
                CardConstants.CardSize.Small, holder) == null)
                return;
        }
    }

    private void ShowTournamentRules()
    {
        invalidTournamentReasons = GetInvalidTournamentTactics();
        foreach (InvalidLineupSlot slot in invalidTournamentReasons.InvalidLineupSlots)
        {
            string? name = CardIn(slot)?.PlayerData.GetSurname(true);
            emptySlotText.Value += $"\n Player {name}IS INVALID : {string.Concat(slot.Reasons)}";
        }
        foreach (InvalidTournamentReason rule in invalidTournamentReasons.invalidations)
            emptySlotText.Value += $"\n Tournament :{rule} not met";
        emptySlotText.SetActive(emptySlotText.Value.Length > 0);
    }
}
