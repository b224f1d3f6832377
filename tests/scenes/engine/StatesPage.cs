/*
 * Plays a match in pieces of ten seconds and lets its saved states be looked into. Play steps the
 * game, shows the latest events that Note collected and puts the newest states on the buttons;
 * Open lists the keys of one state and the events rebuilt from them. The lists made and saved
 * carry the data from one to the other. Apart from the match, two panels count goals sent through
 * the page's own event manager, and Ask tries a slot without a handler.
 */
using ME;
using ME.Data;
using ME.MatchdayEvent;
using Platform;

namespace VelderSpace;

internal sealed class StatesPage : Widget
{
    private const int States = 12, FeedLines = 14;

    private readonly HeadlessMatch game = new(FixtureMaker.Make(7));
    /// <summary>
    /// Separate from the match: the panels hear only the goals sent with the button, not those
    /// scored in the game.
    /// </summary>
    private readonly MatchdayEventManager events = new();
    /// <summary>
    /// Collects texts for as long as the page lives; the feed shows just the last 14.
    /// </summary>
    private readonly List<string> made = [];
    /// <summary>
    /// Oldest first, and in step with the buttons: states[i] opens saved[i].
    /// </summary>
    private readonly List<cState> saved = [];
    private readonly Button[] states;
    private readonly Text feed, keys, first, second, slot;
    private int firstHeard, secondHeard;

    public StatesPage()
    {
        TextStyle small = Look.Small with { Size = 20 };
        states =
        [
            .. Enumerable.Range(0, States)
            .Select(
                i => new Button($"State {i + 1}", ButtonKind.Quiet, clicked: () => Open(i))
                {
                    Name = $"State {i + 1}", MinHeight = 52, Padding = (12, 4), Style = small
                })
        ];
        Content =
        [
            new Ground(),
            new Row
            {
                Margin = 40,
                Content =
                [
                    new Column
                    {
                        Grow = 1, Gap = 12,
                        Content =
                        [
                            new Button("Play 10 s", ButtonKind.Main, clicked: Play),
                            new Card
                            {
                                Gap = 8,
                                Content =
                                [
                                    new SectionTitle("Events as they are made"),
                                    new Text("", small) { Name = "Feed", MaxLines = FeedLines, MinHeight = 380 }.As(out feed)
                                ]
                            },
                            new Row
                            {
                                Content =
                                [
                                    new Button("Send a goal",
                                        clicked: () => events.Emit(new PlayerScoredEvent(TeamID.HOME, 1009, 9))),
                                    new Button("Close the first",
                                        clicked: () => events.RemoveListener<PlayerScoredEvent>(HearFirst))
                                ]
                            },
                            new Text("First panel: 0 goals") { Name = "First panel" }.As(out first),
                            new Text("Second panel: 0 goals") { Name = "Second panel" }.As(out second),
                            new Button("Ask an empty slot", clicked: Ask),
                            new Text("", Look.Small) { Name = "Slot", MaxLines = 2 }.As(out slot),
                        ],
                    },
                    new Card { Width = 640, Gap = 4, Content = [new SectionTitle("Saved states"), .. states] },
                    new Card
                    {
                        Width = 600,
                        Content = [new SectionTitle("Keys and events"), new Text("Choose a state.", small)
                        {
                            Name = "Keys", MaxLines = 34, AlignDown = 0, Grow = 1
                        }.As(out keys)]
                    },
                ],
            },
        ];
        events.AddListener<PlayerScoredEvent>(HearFirst);
        events.AddListener<PlayerScoredEvent>(HearSecond);
        // Subscribed before the first Play, or the events of the first ten seconds would be
        // missing from the feed.
        MEEventManager.OnMEEventGenerated += Note;
        // The event belongs to the engine, not to this page, so the handler must be taken off when
        // the page is destroyed; otherwise it would keep the page alive and go on collecting.
        Add(new Ending(() => MEEventManager.OnMEEventGenerated -= Note));
        Play();
    }

    /// <summary>
    /// Turned into text at once, so the feed shows the event as it was when it was made.
    /// </summary>
    private void Note(MEEvent happened) => made.Add(happened.ToString());

    private void Play()
    {
        // The end is fixed once, ten seconds from the present time, which takes about 300 steps of
        // 1/30 s. If the match is over sooner, the loop stops early, and after that further
        // presses play nothing.
        for (float end = game.Time + 10; game.Time < end && !game.IsOver;)
            game.Step(1 / 30f);
        feed.Value = string.Join("\n", made.TakeLast(FeedLines));
        saved.Clear();
        saved.AddRange(game.Match.stateHistory.TakeLast(States));
        // Runs over the states, not the buttons: with only five saved states, the last seven
        // buttons keep the text they had.
        for (int i = 0; i < saved.Count; i++)
            states[i].Text = saved[i].ToString();
    }

    private void Open(int index)
    {
        // A button without a state behind it does nothing, which can happen while the history is
        // shorter than twelve.
        if (index >= saved.Count)
            return;
        SerializableDictionaries.ESI info = saved[index].engineStateInfo;
        List<string> lines = [];
        foreach ((string key, object? value) in info)
            lines.Add($"{key} = {value}");
        lines.Add("");
        lines.AddRange(MatchEventESIConverter.Instance.ReadEvents(info).Select(rebuilt => rebuilt.ToString()));
        // The blank line between keys and events is always there, so a count of 1 means that
        // neither was found; two keys and one event make 4 lines.
        keys.Value = lines.Count == 1 ? "This state has no keys." : string.Join("\n", lines);
    }

    /// <summary>
    /// Each panel has its own count, so after the first is closed its number stands still while the
    /// second goes on.
    /// </summary>
    private void HearFirst(PlayerScoredEvent goal) => first.Value = $"First panel: {++firstHeard} goals";

    private void HearSecond(PlayerScoredEvent goal) => second.Value = $"Second panel: {++secondHeard} goals";

    private void Ask()
    {
        string said = "";
        void Listen(string text, string stackTrace, LogLevel level) => said = text;
        Log.Written += Listen;
        // A new slot on every press, so no handler can have been registered on it. The listener is
        // on the log only around this call and keeps the last text written.
        int answer = new DelegateHandlerOut<int>().Execute();
        Log.Written -= Listen;
        slot.Value = $"Answer: {answer}. Log: {said}";
    }

    /// <summary>
    /// Ties an action to the life of a widget: added as a component, it runs the action when it is
    /// destroyed.
    /// </summary>
    private sealed class Ending(Action end) : Component
    {
        protected override void OnDestroyed() => end();
    }
}
