/*
 * Builds a side panel of players, animations and events, and fills it from the events that
 * playback interprets. The first ShowHide that finds a manager subscribes Note, which stores lines
 * for each player; they reach the two lists only when RenderData runs, as it does on a click on
 * the player's button. Follow, hung on EveryFrame, refreshes the names, the marker and the line
 * with the time. displayData and playerButtons have the same keys, because AddPlayer fills both
 * together.
 */
using System.Globalization;

namespace VisualEngine;

/// <summary>Notes that tools take about each player, and a ball over the head of the one who is chosen.</summary>
public sealed class InMatchDebugger : Panel
{
    private const string ObjectName = "InMatchDebugger";
    private const float MarkerHeight = 2;

    /// <summary>
    /// Turned on by the first ShowHide and left on, even when the panel is hidden again.
    /// </summary>
    private static bool record;

    public readonly Button ShowDebuggerButton, PlayPauseButton, HidePause;
    public readonly Column PlayerParent, AnimationParent, EventParent;
    public readonly Text miscDisplay;
    public string currentPlayer = "";
    public EntityId currentID;

    private readonly Dictionary<EntityId, PlayerInMatchDebugData> displayData = [];
    private readonly Dictionary<EntityId, Button> playerButtons = [];
    /// <summary>
    /// The manager that Note is subscribed to, or null until ShowHide has found one.
    /// </summary>
    private VisualEngineManager? noted;

    /// <param name="opener">Stands outside the panel, so that it can be shown again.</param>
    public InMatchDebugger(Button opener) : base(Look.Surface.WithAlpha(0.92f))
    {
        Name = ObjectName;
        (Anchor, Width, Margin, Padding) = (Anchor.RightEdge, 960, (16, 130, 16, 16), 16);
        ShowDebuggerButton = opener;
        // Added with += so that handlers already on the opener are kept.
        ShowDebuggerButton.Clicked += ShowHide;
        Content =
        [
            new Column
            {
                Gap = 8,
                Content =
                [
                    new Row
                    {
                        Gap = 8,
                        Content =
                        [
                            new Button("Pause", clicked: PlayPause) { Name = "PlayPauseButton", MinHeight = 48 }
                                .As(out PlayPauseButton),
                            new Button("Overview", clicked: ShowHideMatchMenu) { Name = "HidePause", MinHeight = 48 }
                                .As(out HidePause),
                        ],
                    },
                    new Text("", Look.Small) { Name = "miscDisplay" }.As(out miscDisplay),
                    new Row
                    {
                        Gap = 12, Grow = 1,
                        Content =
                        [
                            List("Players", out PlayerParent), List("Animations", out AnimationParent),
                            List("Events", out EventParent),
                        ],
                    },
                ],
            },
        ];
        Add(new EveryFrame(Follow));
        // Starts hidden, so the first click on the opener shows it.
        SetActive(false);
    }

    /// <summary>
    /// Searches by name on each access; an object of that name but of another type gives null.
    /// </summary>
    public static InMatchDebugger? Instance => Scenes.Find(ObjectName) as InMatchDebugger;

    public SceneObject? PlayerSelectedMarker
    {
        get
        {
            // Made on the first access that finds an active scene, and made again once the old
            // marker no longer exists.
            if (!field.Exists() && Scenes.Active is { } scene)
            {
                field = scene.Add(new SceneObject("PlayerSelectedMarker"));
                field.Add(new MeshModel(new MeshBuilder().Ball(Vector3.Zero, new Vector3(0.5f), 16, 10).Build("marker"),
                    new Material("Plain").Set("_Color", Look.Accent)));
            }
            return field;
        }
    }

    public static bool ConditionMet() => record;

    public static bool ShouldPopulateDebugger() => false;

    public void AddEventData(EntityId id, string data) => DataOf(id).eventData.Add(data);

    public void AddAnimationData(EntityId id, string data) => DataOf(id).animationData.Add(data);

    /// <summary>
    /// A player not seen before is listed under his id until Follow finds his node and puts its
    /// name there.
    /// </summary>
    public void MakeSureIdExists(EntityId id)
    {
        if (!displayData.ContainsKey(id))
            AddPlayer(id, $"{id}");
    }

    public void AddPlayer(EntityId id, string name)
    {
        // Only a new id gets data and a button; a repeated call just renames the button.
        if (displayData.TryAdd(id, new PlayerInMatchDebugData()))
        {
            playerButtons[id] = CreatePlayerDisplau();
            playerButtons[id].Clicked = () =>
            {
                RenderData(id);
                // The text is read when the button is clicked, so a name that Follow has changed
                // since is the one used.
                currentPlayer = playerButtons[id].Text;
            };
        }
        playerButtons[id].Text = name;
    }

    /// <summary>
    /// The id must already have been added, because the lookups in displayData throw on a missing
    /// key. Lines that arrive later do not show until this runs again.
    /// </summary>
    public void RenderData(EntityId id)
    {
        Cleanup();
        currentID = id;
        foreach (string line in displayData[id].animationData)
            CreateAnimationDataDisplau().Value = line;
        foreach (string line in displayData[id].eventData)
            CreateEventDataDisplau().Value = line;
    }

    public Button CreatePlayerDisplau() =>
        PlayerParent.AddChild(new Button("", ButtonKind.Quiet)
        {
            MinHeight = 40, Padding = (8, 2), Style = Look.Small, KeepsLetters = true,
        });

    public Text CreateAnimationDataDisplau() => AnimationParent.AddChild(new Text("", Look.Small));

    public Text CreateEventDataDisplau() => EventParent.AddChild(new Text("", Look.Small));

    /// <summary>Their titles stay.</summary>
    public void Cleanup()
    {
        // The rows are copied into an array first, so that destroying them cannot disturb the walk
        // over Children.
        foreach (SceneObject row in (SceneObject[])[.. AnimationParent.Children.Skip(1), .. EventParent.Children.Skip(1)])
            row.Destroy();
    }

    public void ShowHide()
    {
        SetActive(!ActiveSelf);
        record = true;
        // Subscribes once only, or each event would be noted twice. If there is no manager yet, a
        // later click tries again.
        if (noted != null || VisualEngineManager.instance is not { } manager)
            return;
        noted = manager;
        manager.OnEventInterpreted += Note;
    }

    /// <summary>
    /// Any speed above 0 becomes 0, and otherwise it becomes 1, so a match paused at speed 2 goes
    /// on at speed 1.
    /// </summary>
    public static void PlayPause() => MatchdayData.instance.SetDebugSpeedHandler.Execute(
        MatchdayData.instance.GetDebugSpeedHandler.Execute() > 0 ? 0 : 1);

    public static void ShowHideMatchMenu()
    {
        if (MatchdayData.instance.GetOverviewParentHandler.Execute() is { } overview)
            overview.SetActive(!overview.ActiveSelf);
    }

    /// <summary>What playback has made of an event: its kind, and the clip that was chosen for it.</summary>
    private void Note(ActionEvent interpreted)
    {
        // Passes over events without a subject, RefObserve events and players without a node.
        // ShowHide sets noted before it subscribes, so it is not null here.
        if (interpreted.Subject is not { EntityID: var id } || interpreted.EventType is ActionEventType.RefObserve
            || noted!.AnimationPlayer.GetNode(id) is not { } node)
            return;
        AddEventData(id, string.Create(CultureInfo.InvariantCulture, $"{interpreted.EventType}:{interpreted.StartTime:F2}"));
        if (node.GetLastAnimationToPlay() is { Clip: { } clip } last)
            AddAnimationData(id, string.Create(CultureInfo.InvariantCulture, $"{clip.Name}:{last.StartTime:F2}"));
    }

    private PlayerInMatchDebugData DataOf(EntityId id)
    {
        MakeSureIdExists(id);
        return displayData[id];
    }

    private void Follow()
    {
        if (VisualEngineManager.instance is not { } manager)
            return;
        // A player without a node keeps the text he had.
        foreach ((EntityId id, Button row) in playerButtons)
            row.Text = manager.AnimationPlayer.GetNode(id)?.PlayerTransform.Name ?? row.Text;
        // currentPlayer is empty until a player has been chosen, which keeps an unset currentID
        // from being looked up.
        if (currentPlayer == "" || manager.AnimationPlayer.GetNode(currentID) is not { } node)
            return;
        float time = MatchdayData.instance.GetSeControllerTimeHandler.Execute();
        // A run position of (3, 0, 5) puts the marker at (3, 2, 5).
        PlayerSelectedMarker?.Position = node.GetRunPosition(time) + MarkerHeight * Vector3.UnitY;
        miscDisplay.Value = string.Create(CultureInfo.InvariantCulture, $"{currentPlayer} time: {time}");
    }

    /// <summary>
    /// The title is the first child of the rows' column, which is why Cleanup skips one child.
    /// </summary>
    private static ScrollView List(string title, out Column rows) => new()
    {
        Grow = 1, Scrolled = new Column { Gap = 4, Content = [new Text(title, Look.SmallStrong)] }.As(out rows),
    };
}
