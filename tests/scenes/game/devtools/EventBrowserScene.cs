/*
 * Plays one seeded match headless to its end with the pitch tools switched on, then works the
 * events panel and the heat maps over what was recorded. Build picks the seed and makes the match,
 * and the steps set up in the constructor share those fields. Their order matters: the first step
 * leaves the events and the hash that later steps read. The last step plays the same fixture again
 * once the panel is closed and compares the hashes, which shows that the tools don't change a
 * result.
 */
using Desktop;
using ME;
using ME.Data;
using Platform;

namespace Zavo;

/// <summary>The events and heat maps of a whole match in the developers' panel.</summary>
public sealed class EventBrowserScene : TestScene
{
    private HeadlessMatch game = null!;
    private int seed;
    private ulong hash;

    public EventBrowserScene()
    {
        Step("play the match with every tool open", driver =>
        {
            // A toggle flips its tool, so this loop and the one after the match belong together as
            // on and off.
            foreach ((_, Func<bool> toggle) in PitchTools.All)
                toggle();
            while (!game.IsOver)
            {
                game.Step(1);
                driver.Step();
            }
            hash = game.Hash;
            foreach ((string words, Func<bool> toggle) in PitchTools.All)
            {
                // The stats panel stays open because the following steps press its buttons.
                if (words != "Stats")
                    toggle();
            }
            driver.Expect(driver.Read("statsDisplay").StartsWith("HOME | "), "the sides are named");
        });
        Step("choose the visitors' shots, and go to the last", driver =>
        {
            driver.Press("Events");
            // The type's number is shifted by one because entry 0 of the list stands before the
            // types: a type numbered 4 is entry 5.
            driver.Find<DropDown>("eventTypeToRender").Chosen = 1 + (int)MatchEventType.Shot;
            driver.Step();
            driver.Press("Show Away Team");
            List<MatchEvent> shots = MatchEventManager.Instance.GetEventsOfTypeInRange(MatchEventType.Shot, 0, 9999, TeamID.AWAY);
            // The slider counts from 0, so with 6 shots the last is 5. The seed was chosen for a
            // visitors' shot, so the list has a last element.
            driver.Find<Slider>("eventToRender").Value = shots.Count - 1;
            driver.Step();
            MatchEvent shot = shots[^1];
            // The same text is looked for in the details and is the name of the ball's mark, so it
            // must not vary with the machine's culture.
            string time = shot.Time.ToString(System.Globalization.CultureInfo.InvariantCulture);
            driver.Expect(driver.Read("eventInfoDisplay").Contains("Time of Event: " + time), "its details are told");
            driver.Expect(driver.Find("PitchUI").Find<Widget>(time)!.Offset.X == shot.BallPosition.X * 10,
                "the ball's mark is where it was");
        });
        Step("hide the players, and show them", driver =>
        {
            int all = Marks(driver);
            driver.Press("Hide Players");
            driver.Step();
            // More than 15 marks must go: of 30, at most 14 may stay.
            driver.Expect(Marks(driver) is var few && few + 15 < all, "only the shot is left");
            driver.Press("Show Players");
            driver.Step();
            driver.Expect(Marks(driver) == all, "they are back");
        });
        Step("see their passes", driver =>
        {
            driver.Find<DropDown>("eventTypeToRender").Chosen = 1 + (int)MatchEventType.Pass;
            driver.Find<Slider>("eventToRender").Value = 3;
            driver.Step();
            driver.Expect(driver.Read("eventInfoDisplay").Contains("Event Team: AWAY"), "the visitors pass");
        });
        Step("see a player's heat map", driver =>
        {
            driver.Press("Heat maps");
            driver.Press("Home 9 Heatmap");
            driver.Step();
            driver.Expect(driver.Find<Image>("heatmapDisplay").Picture != null, "the map lies on the pitch");
        });
        Step("close the panel", driver =>
        {
            driver.Press("Close");
            driver.Step();
            driver.Expect(!StatsDebugDisplay.IsOpen, "it is gone");
            // The same seed gives the same fixture, so only the tools could make the two hashes
            // differ.
            var untouched = new HeadlessMatch(FixtureMaker.Make(seed));
            untouched.Play(1);
            driver.Expect(untouched.Hash == hash, "a match without any tool ends alike");
        });
    }

    public override void Build(Scene scene)
    {
        MenuStage.ResetGame();
        GameStart.RegisterContent();
        seed = PlayedMatch.With(static match => match.HasAwayShot).Seed;
        game = new HeadlessMatch(FixtureMaker.Make(seed));
        SeController.instance.debugMatch = new cDebugMatch();
        scene.Add(new Ground());
    }

    private static int Marks(Driver driver) => driver.Find("PitchUI").Children.Count;
}
