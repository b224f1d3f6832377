/*
 * Builds a large squad without a club from the server and keeps it scrolling and turning its
 * pages. Build makes the cards and then adds a Reader, which opens the squad when it starts and
 * works it on each update. The single step only watches the page number until the Reader has
 * reached the third page.
 */
using Platform;
using Zavo;
using static Zavo.CardConstants;

namespace Desktop;

/// <summary>A squad of 1,000 cards that is scrolled and leafed through without end.</summary>
public sealed class SquadScene : TestScene
{
    /// <summary>
    /// The squad shows these as 34 pages, which means 30 to a page: 33 full ones and a last one
    /// with 10.
    /// </summary>
    private const int Cards = 1_000;

    public SquadScene() => Step("wait for the third page", static driver =>
    {
        // Gives up after twenty waits of half a second, ten seconds in all, and the check below
        // then fails.
        for (int tries = 0; tries < 20 && driver.Read("NumberofPages") != "3 / 34"; tries++)
            driver.Wait(0.5);
        driver.Expect(driver.Read("NumberofPages") == "3 / 34", "the third page is shown");
    });

    public override void Build(Scene scene)
    {
        MenuStage.Build(scene);
        for (int i = 0; i < Cards; i++)
            MenuStage.MakePlayer(i, (PlayerCardType)(i % 5));
        // Added after the cards, so that the squad it opens finds them.
        scene.Add(new SceneObject { Name = "Reader" }).Add(new Reader());
    }

    /// <summary>Runs down each page and turns to the next; after the last one he begins again.</summary>
    private sealed class Reader : Component
    {
        private const float PageSeconds = 1;

        /// <summary>
        /// Seconds spent on the current page; it stands still while the squad is not yet there.
        /// </summary>
        private float onPage;

        protected override void OnStart() => ZavoController.Instance.Events.Emit(new SquadModalOpts(static (_, _) => { }));

        protected override void OnUpdate()
        {
            if (Scenes.FindFirst<SquadModal>() is not { } squad
                || squad.Object.FindAnywhere("ScrollView") is not ScrollView scroll)
                return;
            onPage += Clock.Delta;
            // Runs from 0 to 1 within PageSeconds, and can pass 1 a little in the frame that turns
            // the page.
            scroll.NormalisedPosition = onPage / PageSeconds;
            if (onPage < PageSeconds)
                return;
            onPage = 0;
            // On the last page the next button can't be pressed, and resetting the filters leads
            // back to the first.
            var next = (Button)squad.Object.FindAnywhere("NextPageButton")!;
            (next.Interactable ? next : (Button)squad.Object.FindAnywhere("ResetFiltersButton")!).Press();
        }
    }
}
