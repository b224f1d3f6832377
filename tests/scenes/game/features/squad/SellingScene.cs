/*
 * Sells the captain alone, then twenty-five silver cards at once, and follows the coins and the
 * squad through both. The first step notes the cash and the price, and the steps after it measure
 * every outcome against them: a cancelled sale, one with the server stopped, one that succeeds and
 * one looked up after coming back. The batch sale notes the cash anew. The captain's place stays
 * empty until the last step has the best picked, and a match then shows that it was filled.
 */
using Platform;
using Zavo;

namespace Desktop;

/// <summary>Cards are sold one by one and in batches, and the server pays what was promised.</summary>
public sealed class SellingScene : ClubScene
{
    /// <summary>
    /// The player himself is kept, because once he is sold the account no longer leads to him.
    /// </summary>
    private Player captain = null!;
    /// <summary>
    /// Both are taken before the sale. The balance expected afterwards is their sum, and cash is
    /// set again for the batch.
    /// </summary>
    private long cash, price;

    public SellingScene()
    {
        Step("open the captain's profile", driver =>
        {
            captain = Account.GetPlayer(Account.Tactics.inst.captainid)!;
            (cash, price) = (Account.ZavoCash, Helpers.CalculateClubValueForPlayers(captain));
            driver.Press("Tactics");
            WaitFor(driver, () => driver.Sees(CardOf(captain)));
            Press(driver, CardOf(captain), "ViewProfile");
            driver.Wait(1);
        });
        Step("ask to sell him", driver =>
        {
            driver.Press("ReleasePlayerBtn");
            driver.Wait(1);
            string question = driver.Read("ContentText");
            driver.Expect(question.Contains(captain.PlayerData.GetSurname(true)), "he is named");
            // The price has to stand in the question and, with a plus sign, once more on its own.
            string written = Writing.Whole(price);
            driver.Expect(question.Contains(written) && driver.Sees($"+{written}"), "his price is named");
        });
        Step("think better of it", driver =>
        {
            GoBack(driver);
            driver.Expect(Account.HasPlayer(captain.PlayerID) && driver.Sees("ReleasePlayerBtn"), "he stays");
        });
        Step("sell him while the server is away", driver =>
        {
            // The server stops before the sale is confirmed, so the request fails and both the
            // card and the coins must stay.
            StopServer();
            Press(driver, "ReleasePlayerBtn", "ConfirmButton");
            WaitForToast(driver, "qev-something-went-wrong");
            driver.Expect(Account.HasPlayer(captain.PlayerID) && Account.ZavoCash == cash, "nothing changes");
        });
        Step("sell him when it is back", driver =>
        {
            StartServer();
            // The question may still be open after the failed sale or may have closed. Either way
            // he is sold just once.
            if (driver.Sees("ConfirmButton"))
                Press(driver, "ConfirmButton");
            else
                Press(driver, "ReleasePlayerBtn", "ConfirmButton");
            WaitFor(driver, () => driver.Sees("TacticPitch") && !driver.Sees("LoadSpinnerModal"));
            driver.Wait(1.5);
            driver.Expect(driver.Sees("EmptytacticsCard"), "his place is empty");
            driver.Expect(driver.Sees(Writing.Whole(cash + price)), "the coins are up by exactly his price");
        });
        Step("come back and look at what else could be sold", driver =>
        {
            // Coming back without a change to the account shows that the sale was stored and not
            // only made on the page.
            ComeBack(driver);
            driver.Expect(!Account.HasPlayer(captain.PlayerID) && Account.ZavoCash == cash + price, "the sale was kept");
            // The captain's id must point to somebody the club still has, though his old place is
            // empty.
            driver.Expect(Account.HasPlayer(Account.Tactics.inst.captainid), "there is a new captain");
            Press(driver, "Tactics", "ViewSquadButton", "SellPlayersButton");
            driver.Expect(!SellButton(driver, "Gold", 5).CanInteract, "what the club hasn't got can't be sold");
        });
        Step("come back with thirty silver cards more and sell twenty-five", driver =>
        {
            // The gifts leave enough silver cards outside the line-up to sell twenty-five. The
            // notes below are taken after them, and the line-up is copied so that a later change
            // to it would show.
            ComeBack(driver, static account => GiveCards(account, Server.CardType.Silver, 30));
            (cash, int owned, int[] lineUp) = (Account.ZavoCash, Account.Players.Count, [.. Account.Tactics.lineUp]);
            Press(driver, "Tactics", "ViewSquadButton", "SellPlayersButton");
            driver.Press(SellButton(driver, "Silver", 25));
            driver.Wait(0.6);
            // The batch is only laid out for confirmation here; the squad must not shrink before
            // ConfirmButton.
            driver.Expect(driver.Find("Cards").Children.Count == 25 && Account.Players.Count == owned, "they are shown first");
            driver.Press("ConfirmButton");
            WaitFor(driver, () => Account.Players.Count == owned - 25);
            // Twenty-five times the value of a silver card, on top of the cash noted after coming
            // back.
            long paid = cash + 25 * ZavoMetaData.MetaData.CardCashValues.Silver;
            driver.Expect(driver.Sees(Helpers.FormatNumberString(paid)), "each was paid for");
            // A place holding -1 is empty, as the sold captain's still is, and so passes.
            driver.Expect(lineUp.All(static id => id == -1 || Account.HasPlayer(id)), "nobody of the line-up has gone");
        });
        Step("go back to the squad", driver =>
        {
            GoBack(driver);
            // Cards that are hidden may remain as children, so only the active ones are counted.
            int shown = driver.Find("SquadPanel").Children.Count(static card => card.ActiveSelf);
            driver.Expect(shown == Account.Players.Count, "the sold ones are gone from it");
        });
        Step("go to the next match", driver =>
        {
            GoBack(driver);
            GoBack(driver);
            // This fills the place left by the captain, which the last check depends on.
            Press(driver, "Tactics", "AutoPickButton");
            WaitFor(driver, () => !driver.Sees("LoadSpinnerModal"));
            Press(driver, "BackButton");
            BeginMatch(driver);
            // The first team of the match is the club's own. Entries can be null and are skipped,
            // and the sixteen who must be left are eleven on the pitch and five substitutes.
            IEnumerable<Zavo.PlayerData?> side = OfflineMatchLoader.instance.teamData[0].PlayerData!;
            driver.Expect(
                side.Count(static player => player != null && Account.HasPlayer(player.PlayerID)) == 16,
                "the empty place was filled");
        });
    }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    /// <summary>
    /// The buttons bear the same names in each colour's row, so the row is found first: Gold and 5
    /// lead to Sell5 within Gold.
    /// </summary>
    private static Widget SellButton(Driver driver, string type, int count) =>
        (Widget)driver.Find("CustomSell").Find(type)!.FindAnywhere($"Sell{count}")!;
}
