namespace Zavo;

/// <summary>Shows what a player has learnt, and has it written on his card.</summary>
public sealed class TrainingDrillDoneModal : BaseModalUI
{
    private readonly Widget cardContainer;
    private readonly Image abilityImage;
    private readonly Text abilityName, effect;
    private TrainingDrillDoneModalOpts request = null!;

    private TrainingDrillDoneModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_120)
            {
                Content =
                [
                    new Row
                    {
                        Name = "Content", Gap = 48,
                        Content =
                        [
                            new Widget { Name = "PlayerCard", Width = 378, Height = 532 }.As(out cardContainer),
                            new Column
                            {
                                Name = "DrillDetails", Grow = 1, Gap = 16, Gather = 0.5f, ContentAnchor = Anchor.TopCentre,
                                Content =
                                [
                                    new Image { WaitsForPicture = true, Name = "DrillImage", Width = 192, Height = 192 }
                                        .As(out abilityImage),
                                    new Text("", Look.Section with { Capitals = true }) { Name = "Name", Margin = (0, 16, 0, 0) }
                                        .As(out abilityName),
                                    new Text("", Look.Body with { Colour = Look.Quiet })
                                    {
                                        Name = "Effect", Align = 0.5f, MaxLines = 3,
                                    }.As(out effect),
                                    new Text(TrainingDrillsSelectionModal.MatchCount, Look.BodyStrong with { Colour = Look.Good })
                                    {
                                        Name = "MatchCount",
                                    },
                                ],
                            },
                        ],
                    },
                    new QuonButton(Translation.GetText("zavo-complete"), ButtonKind.Main, clicked: Complete)
                    {
                        Name = "CompleteButton", Margin = (0, 16, 0, 0), IsFirstFocus = true,
                    },
                ],
            },
        ],
    };

    public static Widget Create() =>
        new TrainingDrillDoneModal(out Widget page) { ModalID = UIConstants.Modal.TrainingDrillDone }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        request = (TrainingDrillDoneModalOpts)opts;
        AbilityInfo ability = ZavoConstants.AbilityInfoLists[request.AbilityID];
        SetModalTitle(Translation.GetText("zavo-drill-completed"));
        abilityName.Value = Translation.GetText(ability.Title);
        effect.Value = Translation.GetText(ability.Description);
        _ = AddressablesController.Instance.LoadAddressableByType(
            AddressableData.AddressableSpriteType.SpecialAbilities, request.AbilityID, abilityImage);
        ShowCard();
    }

    /// <summary>Who paid to finish has pressed the price already, so every way out finishes the drill.</summary>
    public override void CloseModalSafely()
    {
        if (request.PayToFinish)
            Complete();
        else
            CloseModal();
    }

    private async void ShowCard()
    {
        await AddressablesController.Instance.CreatePlayerOwnedCard(
            Account.GetPlayer(request.PlayerID), CardConstants.CardSize.Large, cardContainer, showsAction: false);
        cardContainer.GetInChildren<PlayerCardBase>()?.PlayUpgradeReadySFX();
    }

    private void Complete()
    {
        CloseModal();
        AudioController.Instance?.PlaySFX(AudioController.SoundEffect.PLAYER_UPGRADE_CARD);
        Request(new CompleteTrainingDrill(request.SlotID, request.PayToFinish, null));
    }
}
