namespace Server;

/// <summary>A player reports what another one has written. It is kept for whoever runs the server.</summary>
public static class Reports
{
    private const int LongestMessage = 1_000, MostInADay = 20;

    private static readonly string[] kinds = ["profanity"];

    public static object Take(Call call)
    {
        string offender = call.Body.Text("offenderUid"), message = call.Body.Text("messageContent", LongestMessage);
        string kind = call.Body.Text("reportType");
        if (!kinds.Contains(kind))
            throw new Refusal("Nobody looks into such reports.", Refusal.Unreadable);
        if (offender == call.User || call.Store.Read(offender) == null)
            throw new Refusal("This account is not here.");
        if (call.Store.CountReports(call.User, call.Now - (long)TimeSpan.FromDays(1).TotalMilliseconds) >= MostInADay)
            throw new Refusal("You have reported enough for today.");
        call.Store.AddReport(call.User, offender, kind, message, call.Now);
        return new { };
    }
}
