using ME;
using ME.Data;
using Newtonsoft.Json.Linq;
using Platform;
using Zavo;
using static ME.engineStates;
using ESI = ME.Data.SerializableDictionaries.ESI;

public sealed class CommentaryTests : IDisposable
{
    private readonly ShownMatch shown = new();

    [Fact]
    public void Every_key_has_a_line_that_names_only_those_whom_its_incident_knows()
    {
        (cNewComm[] Table, string[] Unknown)[] incidents =
        [
            (cActionCommentary.Save, ["{Player"]), (cActionCommentary.Goal, ["Name 2"]), (cActionCommentary.Miss, ["Name 2"]),
            (cActionCommentary.Shot, ["Name 2", "{Goalkeeper"]), (cActionCommentary.Pass, ["{Goalkeeper"]),
            (cActionCommentary.Foul, ["{Goalkeeper"]),
        ];
        Desktop.GameStart.RegisterContent();
        Translation.LoadTranslationFromFile();
        foreach ((cNewComm[] table, string[] unknown) in incidents)
        {
            foreach (string key in table.SelectMany(static entry => entry.keys))
                Assert.True(Translation.HasText(key) && !unknown.Any(Translation.GetText(key).Contains), key);
        }
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void No_line_is_cut_beside_the_signs_of_a_change(string language)
    {
        const float Room = 700;
        Settings.Set(Constants.PREF_LANG, language);
        Translation.LoadTranslationFromFile();
        Text bar = new CommenteryUI().CommenteryText;
        var names = new Dictionary<string, string>
        {
            ["Club Name"] = "Kestrel Bay Albion", ["Goalkeeper Name"] = "Iwarsson", ["Player Name"] = "Malinowiak",
            ["Player Name 1"] = "Malinowiak", ["Player Name 2"] = "Cifuentes", ["Player Name 3"] = "Aschenbrenner",
        };
        IEnumerable<string> cut = JObject.Parse(Resources.Load<string>("Commentary_" + language)!).Properties()
            .Select(line => Translation.TemplateReplace((string)line.Value!, names))
            .Where(line => line.Contains('{') || new TextLayout(line, bar.Style, Room, bar.MaxLines).IsCut);
        Assert.Empty(cut);
    }

    public static TheoryData<string> Languages => [.. Constants.AVAILABLE_LANGUAGES.Keys];

    [Fact]
    public void Each_incident_names_its_own_people_and_leaves_the_match_alone()
    {
        shown.Load(seed: 11);
        (cMatch match, cCommentary commentary) = (shown.Match, shown.Match.commentary);
        string Home(int number) => commentary.getPlayerName(TeamID.HOME, number);
        string Away(int number) => commentary.getPlayerName(TeamID.AWAY, number);
        MatchdayData.instance.GetTranslation.Register(static key => key["string-".Length..] + " {Team1}");
        (string home, string away) = (match.fixtureInfo.home.name, match.fixtureInfo.away.name);
        int seed = match.soccerEngine.rand.seed;

        var scorer = new ESI { ["players"] = new[] { new cPlayerID(4, TeamID.HOME) } };
        Assert.Equal($"comm-g-a-1 {home}", Say(GOAL, scorer).text);
        scorer["goalType"] = 4;
        Assert.True(Say(GOAL, scorer).flashing);
        Assert.Equal(($"comm-g-a-1 {away}", Home(4)), (commentary.comRes.text, commentary.replacements["Player1"]));
        Assert.Same(commentary.teamColours[TeamID.AWAY], commentary.comRes.colours);
        Assert.Null(commentary.updateCommentary(match.time));

        Assert.Same(commentary.rcColours, Say(RED_CARD, new ESI { ["team"] = 1, ["playerNum"] = 5 }).colours);
        Assert.Equal(Away(5), commentary.replacements["Player1"]);
        Assert.Equal($"comm-bar-a-1 {home}", Say(HITTING_POST, new ESI { ["post"] = 2 }).text);
        (match.prevEngineState, match.prevEngineStateInfo) = (HITTING_POST, new ESI { ["post"] = 2 });
        Assert.Equal($"comm-barmiss-a-1 {home}", Say(OUT_OF_PLAY, new ESI { ["post"] = -1 }).text);
        Assert.Equal($"comm-kop-a-1 {home}", Say(KICK_OFF_PREPARE, []).text);
        ESI Change(params int[] off) =>
            new() { ["team"] = 1, ["playersOff"] = off.ToList(), ["playersOn"] = new List<int> { 12, 13 } };
        Assert.Equal("", Say(SUB_END, Change(2)).text);
        Assert.Equal($"comm-sub-on-1-2 {away}", Say(SUB_END, Change(2, 3)).text);
        Assert.Equal(Away(13), commentary.replacements["Player2"]);
        ESI followed = Change(2, 3);
        followed["doneTeam"] = 0;
        Assert.Equal($"comm-sub-on-2-2 {away}", Say(SUB_END, followed).text);

        // The other side may have a larger squad than the keeper's.
        match.prevPlayerOnBall = 99;
        Assert.Contains(home, Say(KEEPER_MAKING_SAVE, []).text);

        // Who fetches his own pass has found nobody.
        (match.action, match.nextTeamInPlay, match.nextPlayerOnBall) = (actions.PASS, TeamID.HOME, 7);
        Assert.StartsWith("comm-p-", Say(PLAYER_IN_CONTROL, []).text);
        match.action = actions.LONG_BALL;
        Assert.Equal("", Say(PLAYER_IN_CONTROL, []).text);
        match.nextPlayerOnBall = 8;
        Assert.StartsWith("comm-3-", Say(PLAYER_IN_CONTROL, []).text);

        var foul = new cFoul { tackledPlayer = match.AwayTeam.teamPos[9], tackler = match.HomeTeam.teamPos[3] };
        (match.nextEngineStateVal, match.nextEngineStateInfo) = (FREE_KICK_PREPARE, new ESI { ["foulPos"] = v3d.zero });
        Assert.EndsWith(away, Say(PLAYER_IN_CONTROL, new ESI { ["checkFoul"] = foul }).text);
        Assert.Equal((Home(foul.tackler.playerNum), Away(foul.tackledPlayer.playerNum)),
            (commentary.replacements["Player1"], commentary.replacements["Player2"]));
        match.nextEngineStateInfo["foulPos"] = new v3d(40 * match.AwayTeam.goalDirection, 0, 0);
        Assert.Equal($"comm-20-1 {away}", Say(PLAYER_IN_CONTROL, new ESI { ["checkFoul"] = foul }).text);
        (match.nextEngineStateVal, match.nextEngineStateInfo) = (SHOOTOUT_CELEBRATE, new ESI { ["winners"] = (int)TeamID.AWAY });
        Assert.Equal($"comm-pens-a-1 {away}", Say(SHOOTOUT_IN_PLAY, []).text);
        Assert.Equal(seed, match.soccerEngine.rand.seed);

        ME.Data.PlayerData[] side = match.fixtureInfo.home.players;
        side[5].surName = side[4].surName;
        Assert.Equal($"{side[4].foreName[0]}. {side[4].surName}", Home(4));

        cCommentaryRes Say(int state, ESI info)
        {
            (match.engineStateVal, match.engineStateInfo, match.teamVal, match.playerOnBall) = (state, info, TeamID.HOME, 7);
            return commentary.updateCommentary(++match.time)!;
        }
    }

    [Fact]
    public void A_penalty_keeps_its_line_while_the_kick_is_awaited()
    {
        shown.Load(seed: 11);
        cMatch match = shown.Match;
        MatchdayData.instance.GetTranslation.Register(static key => key);
        HashSet<string> lines = [];
        for (int step = 1; step <= 8; step++)
        {
            (match.engineStateVal, match.playerOnBall, match.soccerEngine.rand.seed) = (PENALTY_PREPARE, 7, step * 7654321);
            match.prevEngineState = PENALTY_PREPARE;
            match.time++;
            match.saveState();
            lines.Add(match.commentary.updateCommentary(match.time)!.text);
        }

        Assert.NotEqual("", Assert.Single(lines));
    }

    /// <summary>The table knows high and low. Whoever catches a ball then holds it at his chest, however it came.</summary>
    [Fact]
    public void A_line_tells_how_high_the_ball_came_and_from_how_far_and_of_a_save_only_after_a_shot()
    {
        const float High = 1.4f, Low = 0.6f;
        (string Key, bool IsSave, bool? IsHigh)[] heights =
        [
            .. Keys(cActionCommentary.Save, (int)cCommentary.saveFlags.High, isSave: true),
            .. Keys(cActionCommentary.Shot, (int)cCommentary.shotFlags.GoalTop, isSave: false),
        ];
        var known = heights.ToDictionary(static line => line.Key);
        HashSet<string> distant =
        [
            .. from entry in cActionCommentary.Shot
            where (entry.flags & (int)cCommentary.shotFlags.LongRange) != 0
            from key in entry.keys
            select key,
        ];
        int saves = 0;
        for (int seed = 10; saves < 6; seed++)
        {
            shown.Load(seed, framesASecond: 10, prepare: static () => MatchdayData.instance.ShouldStripCutscenes = () => true);
            MatchdayData.instance.GetTranslation.Register(static key => key["string-".Length..]);
            (cMatch match, float last) = (shown.Match, 0);
            shown.Watch = () =>
            {
                if (match.time == last || shown.Scene.IsInReplay)
                    return;
                last = match.time;
                if (!known.TryGetValue(match.commentary.comRes.text, out var line))
                    return;
                float end = line.IsSave ? match.time : match.nextStateTime;
                if (line.IsHigh is { } isHigh)
                    Assert.InRange(match.ball.getPositionAbs(end - 0.03f).vz, isHigh ? High : -1, isHigh ? 99 : Low);
                if (distant.Contains(line.Key))
                    Assert.False(match.soccerEngine.inPenaltyArea(match.ball.getPositionAbs(match.time),
                        match.teams[match.teamVal].goalDirection));
                if (line.IsSave)
                    Assert.True(match.prevAction == actions.SHOOT || match.prevEngineState == HITTING_POST);
                saves += line.IsSave ? 1 : 0;
            };
            shown.Until(() => match.engineStateVal == MATCH_END_DEPART);
        }

        static IEnumerable<(string, bool, bool?)> Keys(cNewComm[] table, int high, bool isSave) =>
            from entry in table
            from key in entry.keys
            select (key, isSave, (entry.mask & high) == 0 ? (bool?)null : (entry.flags & high) != 0);
    }

    [Fact]
    public void Lines_go_soon_after_their_moment_and_a_name_alone_sooner_and_never_after_a_line_with_it()
    {
        shown.Load(seed: 11);
        cCommentary commentary = shown.Match.commentary;
        HashSet<string> names = [.. from side in (TeamID[])[TeamID.HOME, TeamID.AWAY]
            from number in Enumerable.Range(1, 11) select commentary.getPlayerName(side, number)];
        List<(string Text, double Since)> lines = [("", Clock.RealTime)];
        Dictionary<string, double> lastSaid = [];
        shown.Watch = () =>
        {
            if (CommenteryUI.Instance!.CommenteryText.Value is var text && text != lines[^1].Text)
            {
                Assert.True(lines[^1].Text == "" || Clock.RealTime - lastSaid[lines[^1].Text] < 2, lines[^1].Text);
                lines.Add((text, Clock.RealTime));
            }
            lastSaid[commentary.comRes.text] = Clock.RealTime;
        };
        shown.Wait(100);

        int alone = 0;
        string before = "";
        foreach (((string text, double since), (_, double end)) in lines.Zip(lines.Skip(1)))
        {
            if (names.Contains(text.TrimEnd('.')))
            {
                alone++;
                Assert.InRange(end - since, 0, 1.6);
                Assert.DoesNotContain(text.TrimEnd('.'), before);
            }
            before = text == "" ? before : text;
        }
        Assert.NotEqual(0, alone);
    }

    public void Dispose() => shown.Dispose();
}
