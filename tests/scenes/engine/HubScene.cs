/*
 * Tries out the engine's events on a page with two listening panels, an output slot without a
 * handler and three short matches. Both panels listen for PlayerScoredEvent on the page's own
 * event manager and share the counter heard, so their texts reveal the order in which they were
 * called. The matches use the managers of a loader of their own and report how many listeners
 * exist before and after it is destroyed. The steps above the page press its buttons and compare
 * the texts, so the wording in both places must agree.
 */
using ME;
using ME.Data;
using ME.MatchdayEvent;
using Platform;

namespace VelderSpace;

/// <summary>Two panels that hear of a goal in the order they were opened, and a question that nobody answers yet.</summary>
public sealed class HubScene : TestScene
{
    public HubScene()
    {
        Step("send a goal to both panels", driver =>
        {
            driver.Press("Goal");
            driver.Expect((driver.Read("First"), driver.Read("Second")) == ("Heard as number 1", "Heard as number 2"),
                "the first panel hears it first");
        });
        Step("close the first panel and send another", driver =>
        {
            driver.Press("Close the first");
            driver.Press("Goal");
            // The second panel is now number 1, because Score sets the counter back before each
            // goal.
            driver.Expect((driver.Read("First"), driver.Read("Second")) == ("Closed", "Heard as number 1"),
                "only the second hears it");
        });
        Step("ask what nobody answers", driver =>
        {
            driver.Press("Ask an empty slot");
            // "False" is the default of bool written as text; the rest is the message that Ask
            // caught from the log.
            driver.Expect(driver.Read("Answer") == "False, and: Handler not set! Ensure Register() is called first.",
                "the default and the reason are shown");
        });
        Step("play three matches in a row", driver =>
        {
            driver.Press("Three matches");
            // Splits at the separator that PlayThree joins with, so the text of a single match
            // must not contain a full stop followed by a space.
            string[] matches = driver.Read("Answer").Split(". ");
            driver.Expect(matches.Length == 3 && matches.All(match => match.EndsWith("40 listeners, then 0")),
                "each match leaves nobody listening");
        });
    }

    public override void Build(Scene scene) => scene.Add(new HubPage());

    private sealed class HubPage : Widget
    {
        private readonly MatchdayEventManager events = new();
        private readonly DelegateHandlerOut<bool> emptySlot = new();
        private readonly Text first, second, answer;
        private int heard;

        public HubPage()
        {
            Content =
            [
                new Ground(),
                new Column
                {
                    Margin = (Look.PageMargin, 64), Gap = 24,
                    Content =
                    [
                        new Row
                        {
                            Content = [Panel("First panel", "First", out first), Panel("Second panel", "Second", out second)]
                        },
                        new Row
                        {
                            Content =
                            [
                                new Button("Goal", ButtonKind.Main, clicked: Score) { Grow = 1 },
                                new Button("Close the first", clicked: CloseFirst) { Grow = 1 },
                                new Button("Ask an empty slot", clicked: Ask) { Grow = 1 },
                                new Button("Three matches", clicked: PlayThree) { Grow = 1 },
                            ],
                        },
                        new Text("", Look.Small) { Name = "Answer", MaxLines = 2 }.As(out answer),
                    ],
                },
            ];
            // The order of these two calls is what the first step checks: whoever is added first
            // should hear first.
            events.AddListener<PlayerScoredEvent>(TellFirst);
            events.AddListener<PlayerScoredEvent>(TellSecond);
        }

        private static Card Panel(string title, string name, out Text words) => new()
        {
            Grow = 1,
            Content = [new Text(title, Look.Section), new Text("Waiting for a goal", Look.Body) { Name = name }.As(out words)],
        };

        private void Score()
        {
            // Each goal is counted afresh; without this the second goal would be heard as number 3
            // and up.
            heard = 0;
            events.Emit(new PlayerScoredEvent(TeamID.HOME, playerID: 9, playerNumber: 9));
        }

        private void TellFirst(PlayerScoredEvent goal) => first.Value = $"Heard as number {++heard}";

        private void TellSecond(PlayerScoredEvent goal) => second.Value = $"Heard as number {++heard}";

        private void CloseFirst()
        {
            // Delegates made from the same method of the same object are equal, so naming the
            // method again is enough to find the listener.
            events.RemoveListener<PlayerScoredEvent>(TellFirst);
            first.Value = "Closed";
        }

        /// <summary>
        /// Uses the seeds 1, 2 and 3. Select is lazy, so each match is played and torn down before
        /// the next one begins.
        /// </summary>
        private void PlayThree() => answer.Value = string.Join(". ", Enumerable.Range(1, 3).Select(PlayOne));

        /// <summary>
        /// Plays 20 steps of 1 with the loader's events registered. The listeners are counted once
        /// after registering and again after Destroy; the second count shows whether anything
        /// stayed behind.
        /// </summary>
        private static string PlayOne(int seed)
        {
            var match = new HeadlessMatch(FixtureMaker.Make(seed));
            var loader = new MatchDayLoaderBase();
            loader.RegisterMatchdayEvents();
            int listeners = Listeners();
            for (int second = 0; second < 20; second++)
                match.Step(1);
            // Read before the loader is destroyed, so the text shows the clock of the match as
            // played.
            float clock = match.Match.clockTime;
            loader.Destroy();
            return $"Clock at {clock:0} s with {listeners} listeners, then {Listeners()}";

            // Looks the counts up on each call, which is why the same function can serve before
            // and after Destroy.
            int Listeners() => loader.events.DelegateLookupCount + loader.uiEvents.DelegateLookupCount;
        }

        private void Ask()
        {
            string reason = "";
            void Note(string text, string stackTrace, LogLevel level) => reason = text;
            // Listens to the log for this one call only, so reason holds the last text written
            // during Execute, or stays empty if nothing is written.
            Log.Written += Note;
            bool value = emptySlot.Execute();
            Log.Written -= Note;
            answer.Value = $"{value}, and: {reason}";
        }
    }
}
