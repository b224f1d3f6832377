namespace Server;

public static class LineUps
{
    /// <summary>Fills the slots whose players are gone with the best who fit, so that a match can begin.</summary>
    public static void Complete(Call call)
    {
        Account account = call.Account;
        int[] lineUp = account.LineUp;
        if (lineUp.All(account.Cards.ContainsKey))
            return;
        int[] positions = Positions.LineUp(account.Formation);
        IEnumerable<Footballer> others = account.Cards.Keys.Except(lineUp).Select(id => call.World.Footballer(id)!);
        List<Footballer> free = [.. others.OrderByDescending(footballer => footballer.ShownRating)];
        for (int slot = 0; slot < lineUp.Length; slot++)
        {
            if (account.Cards.ContainsKey(lineUp[slot]))
                continue;
            Footballer? best = free.MinBy(footballer => Positions.Distance(footballer.Position, positions[slot]));
            lineUp[slot] = best?.PlayerID ?? Account.EmptySlot;
            free.Remove(best!);
        }
        account.LineUp = lineUp;
    }
}
