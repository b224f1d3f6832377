using static Zavo.SeasonWidgets;

namespace Zavo;

/// <summary>A friend's club: its colours, its honours and its best scorer.</summary>
public sealed class GroupMemberProfileModal : BaseModalUI
{
    private readonly Image crest, badge, nameplate, kit;
    private readonly Column figures;
    private readonly Widget topScorer;
    private readonly CardSpace topScorerCard;
    private readonly Text topScorerLabel, topScorerGoals, clubName;
    private readonly Button removeButton;
    private GroupMember groupMember = null!;
    private bool isAdmin;

    private GroupMemberProfileModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1640, 760)
            {
                Content =
                [
                    new Row
                    {
                        Name = "Content", Grow = 1,
                        Content =
                        [
                            new Floodlit(Look.Information)
                            {
                                Width = 560, Horizon = 0.55f, Gather = 0.7f,
                                Content =
                                [
                                    new Row
                                    {
                                        Gap = 0,
                                        Content =
                                        [
                                            Square("Badge", 110).As(out badge), Square("Kit", 276).As(out kit),
                                            Square("Crest", 110).As(out crest),
                                        ],
                                    },
                                    new Image
                                    {
                                        Name = "Nameplate", Width = 480, Height = 80, WaitsForPicture = true, KeepsAspect = false,
                                        Content = [Centred("ClubName", "", Look.BodyStrong).As(out clubName)],
                                    }.As(out nameplate),
                                ],
                            },
                            new Column
                            {
                                Grow = 1,
                                Content =
                                [
                                    new Column { Name = "Figures", Grow = 1 }.As(out figures),
                                    new QuonButton(Translation.GetText("qev-remove-group-member"), clicked: OnRemove)
                                    {
                                        Name = "RemoveButton",
                                    }.As(out removeButton),
                                ],
                            },
                            topScorer = new Column
                            {
                                Name = "TopScorer", Width = 240, Gap = 4, Gather = 0.5f,
                                Content =
                                [
                                    new CardSpace(304).As(out topScorerCard),
                                    Centred("Value", "", Look.Figure).As(out topScorerGoals),
                                    Centred("Label", Translation.GetText("zavo-top-goal-scorer"), Look.Small with { Size = 24 })
                                        .As(out topScorerLabel),
                                ],
                            },
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new GroupMemberProfileModal(out Widget page) { ModalID = UIConstants.Modal.GroupMemberProfile }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (GroupMemberProfileOpts)opts;
        (groupMember, isAdmin) = (request.GroupMember, request.IsAdmin);
        removeButton.SetActive(isAdmin && groupMember.UID != CustomerDataController.Instance.GetCurUserID());
        SetModalName(clubName.Value = groupMember.ClubName);

        var statsCalculator = new DivisionStats(groupMember.DivisionHistory);
        int highestUserDivision = Math.Max(statsCalculator.GetUserHighestDivision(), groupMember.DivisionID);
        UIController ui = UIController.Instance;
        ui.LoadDivisionCrest(crest, highestUserDivision + 1);
        ui.PopulateEmblem(badge, groupMember.BadgeID, ZavoConstants.CosmeticType.Badge);
        ui.PopulateNameplate(nameplate, groupMember.NameplateID);
        ui.PopulateKit(kit, groupMember.KitID);

        ShowFigures(statsCalculator);
        ShowTopScorer(groupMember.TopScorer);
    }

    public void OnRemove()
    {
        if (isAdmin)
            Events.Emit(new ConfirmRemoveGroupMemberOpts(
                groupMember.ClubName, groupMember.BadgeID, () => Request(new RemoveGroupMember(groupMember.UID, OnMemberGone))));
    }

    private static Column Count(string name, int number, string key) =>
        Tally(name, Helpers.FormatNumberString(number), Translation.GetText(key));

    private void ShowFigures(DivisionStats stats)
    {
        SeasonalData season = groupMember.SeasonalData;
        figures.Replace(
            Inset(
                "OverallRecord", new Text(Translation.GetText("zavo-overall-record"), Look.BodyStrong),
                Record(season.Wins, season.Draws, season.Losses)),
            Inset("Honours", new Grid
            {
                Columns = 2, Gap = 8,
                Content =
                [
                    Count("Titles", stats.GetUserNumberOfTitles(), "zavo-titles"),
                    Count("TotalGoals", groupMember.GoalsScored, "zavo-goals-scored"),
                    Count("Promotions", stats.GetNumberOfPromotions(), "zavo-promotions"),
                    Count("Relegations", stats.GetNumberOfRelegations(), "zavo-relegations"),
                ],
            }));
    }

    private async void ShowTopScorer(TopScorer scorer)
    {
        if (scorer.PlayerData != null)
            StaticData.AddPlayerData(scorer.PlayerData);

        topScorer.SetActive(scorer.GoalsScored > 0);
        if (scorer.GoalsScored <= 0 || await topScorerCard.Show(scorer.PlayerData) is not { } card)
            return;
        // The mark would speak of the user's own eleven, and the shirt too.
        card.Get<PlayerCardBase>()!.DisableXIIcon();
        PlayerPortrait.Load(scorer.PlayerData!, ((PlayerCardFace)card).Portrait, kit: Kit.Of(groupMember.KitID));
        topScorerLabel.Value = Translation.WithNumber("zavo-goals-scored", scorer.GoalsScored);
        topScorerGoals.Value = $"{scorer.GoalsScored}";
    }

    private void OnMemberGone(object group)
    {
        Events.Emit(new OnGroupMemberRemoved((GroupData)group));
        CloseModal();
    }
}
