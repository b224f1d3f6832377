using Assets.Character;

namespace ME;

/// <summary>Puts the state that is being shown into one line, and keeps a record of it for the match's sounds.</summary>
public partial class cCommentary
{
    public readonly cCommentaryRes comRes = new();
    public readonly TeamColourDictionary teamColours = new();
    public readonly Colour32[] ycColours = Pair("ffff00", "000000"), rcColours = Pair("ff0000", "ffffff");

    /// <summary>What a line does not set stays from the lines before.</summary>
    public readonly Dictionary<string, string> replacements = [];
    public cSoccerEngine soccerEngine = null!;
    public FixtureInformation fixInfo = null!;

    /// <summary>The start of the last state that got its line.</summary>
    public float lastMatchTime;
    public bool showingCommentary;

    /// <summary>The goal type of the last state made live.</summary>
    public int gt;

    /// <summary>It starts every line where the simulation's generator stands, which so is never touched.</summary>
    private readonly DeterministicRandom dice = new(1);

    public cCommentary() { }

    public cCommentary(cSoccerEngine soccerEngine)
    {
        (this.soccerEngine, fixInfo) = (soccerEngine, soccerEngine.seController.fixtureInfo!);
        // A match without a scene has no kits.
        KitData kits = soccerEngine.seController.fixtureKitHelper ?? new KitData();
        comRes.colours = teamColours[TeamID.HOME] = [kits.homeColour1.ToBytes(), kits.homeColour2.ToBytes()];
        teamColours[TeamID.AWAY] = [kits.awayColour1.ToBytes(), kits.awayColour2.ToBytes()];
    }

    private cMatch match => soccerEngine.match;

    /// <summary>Nothing while the state stays the same; a substitution is looked at anew each time.</summary>
    public cCommentaryRes? updateCommentary(float time)
    {
        if (match.playerOnBall == 0 || lastMatchTime == match.time && !IsInSubState())
            return null;
        (lastMatchTime, dice.seed) = (match.time, soccerEngine.rand.seed);
        bool isGoal = match.engineStateVal == engineStates.GOAL;
        if (isGoal && soccerEngine.seController.IsInReplay)
            MatchAudio.Instance?.ForceByReplay = true;

        Line line = ChooseLine(time);
        string text = line.Key == "" ? "" : MatchdayData.instance.GetTranslation.Execute("string-" + line.Key);
        SetNames(line);
        comRes.text = MatchdayData.instance.TemplateReplace.Execute(
            new DelegateStructs.StringReplace(text, replacements)) ?? "";
        (comRes.colours, comRes.flashing, showingCommentary) = (line.Colours, line.Flashes, comRes.text != "");
        comRes.weight = line.Flashes || line.Colours == ycColours || line.Colours == rcColours ? cCommentaryRes.Weight.News
            : line.Key == OnTheBall ? cCommentaryRes.Weight.Name
            : match.engineStateVal == engineStates.PLAYER_IN_CONTROL && match.action != actions.SHOOT
                ? cCommentaryRes.Weight.Play
                : cCommentaryRes.Weight.Incident;
        if (line.Colours is [var ground, var letters] && ground == letters)
            line.Colours[1] = (ground.R + ground.G + ground.B < 383 ? Colour.White : Colour.Black).ToBytes();
        return comRes;
    }

    public void setCommentary(cMatch match, cState state, int goalType) { }

    /// <summary>Black or white letters instead of the second colour of a kit.</summary>
    public void SetupHomeAwayColours(Colour home, Colour away)
    {
        (teamColours[TeamID.HOME], teamColours[TeamID.AWAY]) = (Legible(home), Legible(away));

        static Colour32[] Legible(Colour side) =>
            [
                side.ToBytes(),
                (side.Luma() >= 0.7f ? Colour.Black : Colour.White).ToBytes()
            ];
    }

    public void AddOrEditReplacement(string key, string value) => replacements[key] = value;

    public bool IsInSubState() => match.engineStateVal is engineStates.SUB_START or engineStates.SUB_END;

    /// <summary>Every key of every fitting entry has the same chance.</summary>
    /// <param name="unsaid">What no line may speak of, neither that it is so nor that it isn't.</param>
    public string getComment(int flags, cNewComm[] entries, int unsaid = 0)
    {
        int count = 0;
        foreach (cNewComm entry in entries)
            count += Fits(entry) ? entry.keys.Length : 0;
        int left = count == 0 ? 0 : dice.Int(count);
        foreach (cNewComm entry in entries)
        {
            if (!Fits(entry))
                continue;
            if (left < entry.keys.Length)
                return entry.keys[left];
            left -= entry.keys.Length;
        }
        return "";

        bool Fits(cNewComm entry) => (flags & entry.mask) == entry.flags && (unsaid & entry.mask) == 0;
    }

    public string getPlayerName(TeamID team, int number)
    {
        PlayerData[] side = RecordOf(team).players;
        return side[number > 100 ? number - 100 : number].NameAmong(side);
    }

    public string getTeamName(TeamID team) => RecordOf(team).name;

    private FixtureInformation.TeamData RecordOf(TeamID team) => team == TeamID.AWAY ? fixInfo.Data.away : fixInfo.Data.home;

    private void SetNames(in Line line)
    {
        if (line.Player1 > 0)
            Name(getPlayerName(line.Swaps ? line.Team2 : line.Team1, line.Player1), "Player1", "Player Name 1", "Player Name");
        Name(getTeamName(line.Team1), "Team1", "Club Name");
        if (line.Keeper > 0)
            Name(getPlayerName(line.Team2, line.Keeper), "Player2", "Goalkeeper Name");
        if (line.Player2 > 0)
            Name(getPlayerName(line.Swaps ? line.Team1 : line.Team2, line.Player2), "Player2", "Player Name 2");
        if (line.Player3 > 0)
            Name(getPlayerName(line.Team1, line.Player3), "Player3", "Player Name 3");
    }

    private void Name(string name, params ReadOnlySpan<string> placeholders)
    {
        foreach (string placeholder in placeholders)
            AddOrEditReplacement(placeholder, name);
    }

    private static Colour32[] Pair(string ground, string letters) =>
        [MatchdayHelpers.HexToColour(ground).ToBytes(), MatchdayHelpers.HexToColour(letters).ToBytes()];
}
