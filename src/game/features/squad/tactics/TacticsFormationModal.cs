/*
 * Lets the user choose a formation and a mentality, holding both in fields until ConfirmSelection
 * writes them to the account. InitModal loads the fields from the current instructions and draws
 * the tiles and tabs from them. A formation choice comes in as a ChangedFormationEvent, a style
 * choice through the click handler set on each tab. Confirming rearranges the line-up if the
 * formation differs, stores both values, schedules a save and announces the change. The stages of
 * the tutorial are the exception: they set the formation as the modal opens.
 */
using InitialSetup = Zavo.TacticsFormationModalOpts.InitialSetup;

namespace Zavo;

/// <summary>Formation and style of play. Nothing changes until both are confirmed.</summary>
public sealed class TacticsFormationModal : BaseModalUI
{
    /// <summary>What the tutorial's stages show as chosen.</summary>
    private const int FirstFormation = 0, TaughtFormation = 4;

    /// <summary>
    /// The constructor makes one tab for each entry, and InitModal pairs tabs and entries by
    /// position, so this order is also the order on screen.
    /// </summary>
    private static readonly (string Name, byte Value, string Key)[] styles =
    [
        ("VeryDefensive", Tactics.MentalityVeryDef, "inst-mentality-1"),
        ("Defensive", Tactics.MentalityDef, "inst-defensive"),
        ("Normal", Tactics.MentalityNormal, "qev-normal-mentality"),
        ("Attacking", Tactics.MentalityAtt, "qev-attacking-mentality"),
        ("VeryAttacking", Tactics.MentalityVeryAtt, "inst-mentality-5"),
    ];

    private readonly Grid tacticsContainer;
    private readonly Row playStylePanel;
    /// <summary>
    /// The tabs' click handlers are set in DrawPlayStyleOption, which passes the click on to
    /// OnTabClick itself.
    /// </summary>
    private readonly TabSelection tabs = new() { setClicksInScript = true };
    /// <summary>
    /// The pending choice. Closing without confirming leaves the account as it was, and the next
    /// InitModal overwrites these.
    /// </summary>
    private byte formationIDSelected, currentMentality;

    private TacticsFormationModal(out Widget page)
    {
        tacticsContainer = new Grid
        {
            Name = "Formations", Columns = 4, CellHeight = 256, Gap = 16,
            Content = [.. Enumerable.Range(0, FormationData.zavo_formations.Length).Select(FormationBox.Create)],
        };
        playStylePanel = new Row
        {
            Name = "Tabs", Gap = 16,
            Content =
            [
                .. styles.Select(
                    static style => new Button(" ") { Name = style.Name, Grow = 1, Padding = 12, Style = Look.SmallStrong })
            ],
        };
        playStylePanel.Add(tabs);
        TextStyle heading = Look.SmallStrong with { Colour = Look.Quiet, Capitals = true };
        page = new Widget
        {
            Content =
            [
                new ModalFrame(1408)
                {
                    Gap = 16,
                    Content =
                    [
                        new Text(Translation.GetText("zavo-formation-unlock-text"), heading) { Name = "ContentText" },
                        tacticsContainer,
                        new Text(Translation.GetText("tactics-play-style"), heading) { Name = "Style", Margin = (0, 8, 0, 0) },
                        playStylePanel,
                        new QuonButton(Translation.GetText("confirm"), ButtonKind.Main, clicked: ConfirmSelection)
                        {
                            Name = "ConfirmButton", Margin = (0, 16, 0, 0),
                        },
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// Looked up anew on each use, so it gives the account's present instructions even if the
    /// tactics object has been replaced.
    /// </summary>
    private static cTactics.Instructions Instructions => Account.Tactics.inst;

    public static Widget Create() =>
        new TacticsFormationModal(out Widget page) { ModalID = UIConstants.Modal.TacticsFormation }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        InitialSetup stage = ((TacticsFormationModalOpts)opts).initialSetupStage;
        // The stage's formation goes into the account before the fields are read from it, so it
        // opens as the chosen one: SelectingFormation gives 0, any other stage but None gives 4.
        // Only the id is set here; the men keep their slots.
        if (stage != InitialSetup.None)
            TacticsController.GetInstance()
                .SetFormationID(stage == InitialSetup.SelectingFormation ? FirstFormation : TaughtFormation);
        (formationIDSelected, currentMentality) = (Instructions.formationid, Instructions.mentality.value);
        SetModalTitle(Translation.GetText("tactics"));
        Hear<ChangedFormationEvent>(SetupNewFormation);
        foreach (SceneObject tile in tacticsContainer.Children)
            tile.Get<FormationBox>()!.PopulateFormation();
        // Runs after currentMentality has been read, because drawing a tab also selects it if its
        // value matches.
        foreach ((SceneObject tab, (_, byte value, string key)) in playStylePanel.Children.Zip(styles))
            DrawPlayStyleOption((Button)tab, value, key);
        Events.Emit(new UpdateNotificationBlob(ZavoConstants.NotificationBlobType.TacticsUpgrade));
        // For a new user the formation is announced at once, without waiting for a confirmation,
        // and then the tutorial's highlight is requested.
        if (ZavoController.Instance.GetCurrentGamestate() != GameStatePending.NewUser)
            return;
        Events.Emit(new TacticsChange(formationIDSelected));
        Events.Emit(new TutorialHighlightEvent());
    }

    public void SetupNewFormation(ChangedFormationEvent e) => formationIDSelected = (byte)e.newFormationID;

    public void DrawPlayStyleOption(Button tab, int value, string key)
    {
        tab.Text = Translation.GetText(key);
        // Each handler captures its own tab and value. A press changes only the pending mentality
        // and the highlight.
        tab.Clicked = () =>
        {
            currentMentality = (byte)value;
            tabs.OnTabClick(tab);
        };
        if (value == currentMentality)
            tabs.OnTabClick(tab);
    }

    public void ConfirmSelection()
    {
        if (formationIDSelected != Instructions.formationid)
        {
            AnalyticsEventLogger.LogEvent("formation", "formationName", FormationData.GetName(formationIDSelected), false);
            // Needs the old formation id to know where each man stood, so it must run before the
            // id is overwritten below. Going from 0 to 4, it moves the men from the places of 0 to
            // those of 4, and only then does the id become 4. With the formation unchanged, the
            // line-up is left alone.
            Places.ChangeFormation(Account.Tactics.lineUp, Instructions.formationid, formationIDSelected);
        }
        Instructions.mentality.ModifyValue(currentMentality);
        Instructions.formationid = formationIDSelected;
        // Comes after the men have moved, since it brings the stored slots of captain and takers
        // in step with the line-up. The save it schedules is sent only if the tactics then differ
        // from the last saved ones or an earlier send is still unconfirmed.
        TacticsController.GetInstance().KeepChange();
        Events.Emit(new TacticsChange(formationIDSelected));
        CloseModalSafely();
    }
}
