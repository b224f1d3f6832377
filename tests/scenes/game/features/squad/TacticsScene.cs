/*
 * Changes the line-up by dragging, by keys and through dialogs, and checks after the changes that
 * page and data agree. The steps build on one another: formations, captain and line-up carry over,
 * are stored by the server, are read again after a restart and at last are compared with the side
 * that takes the field. LineUp holds player ids by place, 0 for the goal, up to 10 for the pitch
 * and from 11 for the bench. ExpectCardsInPlace compares the page with it, while TryFormations
 * runs the same trial once with the pointer and once with PressByKeys.
 */
using System.Numerics;
using ME;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>The line-up is changed by pointer and by keys, and is what the server has and what takes the field.</summary>
public sealed class TacticsScene : ClubScene
{
    public TacticsScene()
    {
        Step("open the tactics", static driver =>
        {
            Press(driver, "Tactics");
            // Places count from 0, so this is the last of the sixteen cards.
            WaitFor(driver, () => driver.Sees("TacticsCard15"));
        });
        Step("drag the captain onto a substitute", static driver =>
        {
            // The search begins at 1, past the goal, and the one on the bench at 11; keepers are
            // skipped in both, so that two outfield players change places.
            int captain = Array.FindIndex(LineUp, 1, static id => !IsKeeper(id));
            TacticsController.GetInstance().AssignInstructionRole(TacticsConstants.TacticsInstructionRole.CAPTAIN, captain);
            int seat = Array.FindIndex(LineUp, 11, static id => !IsKeeper(id)), substitute = LineUp[seat];
            driver.Drag($"TacticsCard{captain}", $"TacticsCard{seat}");
            driver.Wait(0.5);
            // The armband belongs to the place, so whoever is put there becomes captain.
            driver.Expect(LineUp[captain] == substitute && Team.inst.captainid == substitute, "the substitute is captain");
            driver.Expect(driver.Read("CAPTAIN") == NameOf(substitute), "the page says so");
            driver.Expect(!driver.Sees("SwapPlayerModal"), "the drop was no click");
            ExpectCardsInPlace(driver);
        });
        Step("try to put a striker in goal", static driver =>
        {
            int[] before = [.. LineUp];
            // Place 10 holds an outfield player and place 0 is the goal, so the drop must be
            // refused and the card must go home.
            driver.Drag("TacticsCard10", "TacticsCard0");
            driver.Wait(0.5);
            driver.Expect(LineUp.SequenceEqual(before), "nothing has changed");
            ExpectCardsInPlace(driver);
        });
        Step("lift a card by keys and go to another", static driver =>
        {
            driver.Find("TacticsCard6").Focus();
            driver.Press(Key.Space);
            driver.Press(Key.Up);
            driver.Wait(0.3);
        });
        Step("put it down there", static driver =>
        {
            (int lifted, int target) = (LineUp[6], InterfaceHost.Focused!.Get<TacticsPlayer>()!.LineupIndex);
            // The lifted player and the focused place are noted before this press, since
            // afterwards place 6 holds somebody else.
            driver.Press(Key.Space);
            driver.Wait(0.5);
            // Had the focus stayed on 6, the second half would hold without any swap; the first
            // half rules that out.
            driver.Expect(target != 6 && LineUp[target] == lifted, "the two have changed places");
            ExpectCardsInPlace(driver);
        });
        Step("look at the formations, and think better of one", static driver =>
        {
            Press(driver, "FormationButton", "Formation3", "CloseButton");
            driver.Expect(Team.inst.formationid == 0, "only confirming changes it");
            // Chosen but not confirmed: the next step confirms both the formation and the
            // attacking mentality, which the match at the end must still have.
            Press(driver, "FormationButton", "Formation2", "Attacking");
        });
        Step("confirm one", static driver =>
        {
            Press(driver, "ConfirmButton");
            driver.Expect(driver.Read("FormationButton") == "4-2-3-1" && driver.Sees("Mentality4"), "the page shows it");
        });
        Step("try all the others", static driver =>
        {
            TryFormations(driver, Press);
            // Storing runs behind the page, so the server is given time to catch up with the last
            // formation tried.
            WaitFor(driver, static () => Stored().Formation == Team.inst.formationid);
        });
        Step("try them again by keys alone", static driver => TryFormations(driver, PressByKeys));
        Step("have the best picked by keys", static driver =>
        {
            PressByKeys(driver, "AutoPickButton");
            WaitFor(driver, () => !driver.Sees("LoadSpinnerModal"));
            ExpectCardsInPlace(driver);
        });
        Step("ask who else could play in a place", static driver =>
        {
            Press(driver, "TacticsCard12");
            // The candidates come in later, and FirstOffer needs at least one.
            WaitFor(driver, () => driver.Find("Container").Children.Count > 0);
        });
        Step("choose one", static driver => Press(driver, FirstOffer(driver).Name));
        Step("confirm him", static driver =>
        {
            int before = LineUp[12];
            Press(driver, "ConfirmButton2");
            driver.Expect(LineUp[12] != before && ModalController.Instance.ModalCount == 0, "he sits on the bench");
        });
        Step("take the captain out and press play", static driver =>
        {
            Press(driver, $"TacticsCard{Team.inst.captain.value}", "RemovePlayer", "PlayMatchBtn");
            // A single place is empty, hence the 1 in the message. Its card is called TacticsCard
            // without a number, and by that name the next step presses it.
            driver.Expect(driver.Read("Toast").Contains('1') && driver.Sees("TacticsCard"), "the empty place is named");
        });
        Step("look for somebody to fill it", static driver => Press(driver, "TacticsCard"));
        Step("fill it", static driver =>
        {
            Press(driver, FirstOffer(driver).Name, "ConfirmButton2");
            // The one value is a place and the other a player's id: the newcomer must stand in the
            // captain's place and be named captain.
            driver.Expect(LineUp[Team.inst.captain] == Team.inst.captainid, "the armband has stayed with the place");
        });
        Step("have the best picked, and swap two of them", static driver =>
        {
            Press(driver, "AutoPickButton");
            WaitFor(driver, () => !driver.Sees("LoadSpinnerModal"));
            driver.Drag("TacticsCard1", "TacticsCard9");
            // The restart below reads what is stored, so the swap has to arrive there first.
            WaitFor(driver, static () => Stored().LineUp.SequenceEqual(LineUp));
        });
        Step("find them so after a restart", static driver =>
        {
            int[] before = [.. LineUp];
            ComeBack(driver);
            Press(driver, "Tactics");
            WaitFor(driver, () => driver.Sees("TacticsCard15"));
            // 3-5-2 is formation 6, the last one that TryFormations confirms.
            driver.Expect(LineUp.SequenceEqual(before) && driver.Read("FormationButton") == "3-5-2", "nothing was lost");
        });
        Step("swap two more and play at once", static driver =>
        {
            driver.Drag("TacticsCard2", "TacticsCard10");
            // Pressed without waiting for the swap to be stored, to see that the match still gets
            // the newest line-up.
            driver.Press("PlayMatchBtn");
            WaitForFrame(driver, () => driver.Sees("TeamContainer") && !driver.Sees("Team2Searching"));
            // The first entry of the side is no part of the line-up; the rest follow its order,
            // place by place.
            IEnumerable<int> fielded = OfflineMatchLoader.instance.fixInfo.Data.home.players.Skip(1).Select(static man => man.id);
            driver.Expect(fielded.SequenceEqual(LineUp), "those who were picked take the field");
            ME.Data.cTactics.Instructions told = OfflineMatchLoader.instance.fixInfo.Data.home.inst;
            driver.Expect(told.mentality.value == ME.Data.Tactics.MentalityAtt, "they attack, as was chosen");
            // The match is told places, while the account keeps ids, so each place is looked up in
            // the line-up before the two are compared.
            driver.Expect(LineUp[told.captain.value] == Team.inst.captainid
                && LineUp[told.penaltytaker.value] == Team.inst.penaltytakerid, "with the captain and the taker who were shown");
            driver.Expect(Errors.Count == 0, $"the log has no error, not {string.Join(", ", Errors)}");
            driver.Wait(0.5);
        });
    }

    private static void TryFormations(Driver driver, Action<Driver, string[]> press)
    {
        // The list never begins with the formation in force: the first run starts from 2 and the
        // second from 6. Each confirmation is therefore a real change.
        foreach (int formation in (int[])[0, 1, 3, 4, 5, 7, 2, 6])
        {
            press(driver, ["FormationButton", $"Formation{formation}", "ConfirmButton"]);
            driver.Expect(Team.inst.formationid == formation, $"the side plays {FormationData.GetName(formation)}");
            ExpectCardsInPlace(driver);
        }
    }

    private static void PressByKeys(Driver driver, params string[] buttons)
    {
        foreach (string button in buttons)
        {
            // The server may still be taking in the last choice.
            WaitForFrame(driver, () => driver.Sees(button));
            // Tab is pressed until the button has the focus. Sixty presses are allowed, so a
            // button that keys can't reach fails the step instead of looping for ever.
            for (int i = 0; InterfaceHost.Focused != driver.Find(button); i++)
            {
                driver.Expect(i < 60, $"the keys lead to {button}");
                driver.Press(Key.Tab);
            }
            driver.Press(Key.Enter);
            driver.Wait(0.6);
        }
    }

    private static ME.Data.cTactics Team => ZavoController.Zavoaccount.Tactics;

    /// <summary>
    /// This is the account's own array, which swaps change, so steps that compare with an earlier
    /// state copy it first.
    /// </summary>
    private static int[] LineUp => Team.lineUp;

    /// <summary>
    /// Needs the id of a player the club has; an empty place has no data to ask.
    /// </summary>
    private static bool IsKeeper(int id) => ZavoController.Zavoaccount.GetPlayerData(id)!.PlayerIsGoalKeeper();

    private static string NameOf(int id) => ZavoController.Zavoaccount.GetPlayerData(id)!.GetSurname(true);

    /// <summary>
    /// The list must have been filled before this is called.
    /// </summary>
    private static SceneObject FirstOffer(Driver driver) => driver.Find("Container").Children[0];

    /// <summary>
    /// Needs a full line-up, because an empty place has no numbered card to find. It checks each
    /// card's player, that it lies within its area, that it overlaps no other and, on the pitch,
    /// that it has reached its place.
    /// </summary>
    private static void ExpectCardsInPlace(Driver driver)
    {
        var pitch = driver.Find<TacticsPitch>("TacticPitch");
        Widget[] cards = [.. Enumerable.Range(0, LineUp.Length).Select(slot => driver.Find($"TacticsCard{slot}"))];
        foreach ((int slot, Widget card) in cards.Index())
        {
            string which = $"card {slot} of {FormationData.GetName(Team.inst.formationid)}";
            Rect area = card.AreaOnCanvas, room = (slot < 11 ? pitch : driver.Find("Subs")).AreaOnCanvas;
            // Only the last word of the surname has to match, as the card may shorten the rest:
            // for van Berg it is enough that the text ends in Berg.
            driver.Expect(card.Get<TacticsPlayer>()!.PlayerID == LineUp[slot]
                && ((Text)card.FindAnywhere("PlayerName")!).Value.EndsWith(NameOf(LineUp[slot]).Split(' ')[^1]),
                $"{which} shows its player");
            // With two opposite corners inside, the whole card is inside.
            driver.Expect(room.Contains(area.Position) && room.Contains(area.Position + area.Size),
                $"{which} is where it belongs");
            driver.Expect(cards.All(other => other == card || !other.AreaOnCanvas.Meets(area)), $"{which} covers no other");
            // Cards glide to their places, so a gap of less than one unit counts as arrived. Those
            // on the bench have no place in a formation and are passed over.
            driver.Expect(
                slot >= 11 || Vector2.Distance(card.Offset, pitch.PlaceOf(Team.inst.formationid, slot)) < 1,
                $"{which} has arrived");
        }
    }
}
