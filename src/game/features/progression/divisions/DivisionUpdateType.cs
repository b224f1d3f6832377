/*
 * Forms the base of the end-of-season panels and is itself the one for a club that stays. Init
 * runs the fixed sequence: InitReferences copies the previous season's figures, AddLastResult
 * corrects them, then the record, the crests and the text are drawn. Derived classes override
 * single steps and use AddNewDivision or AddTrophy for the extra pictures. EndOfDivisionModal
 * creates the panels hidden and calls Init on the one that fits the outcome.
 */
using static Zavo.SeasonWidgets;
using static Zavo.ZavoConstants;

namespace Zavo;

/// <summary>How a season in a division ended. As it stands here the club stays; the other outcomes derive from it.</summary>
internal class DivisionUpdateType : Column
{
    /// <summary>A little more than it takes to appear.</summary>
    private const float OldSignSeconds = 1.2f;

    /// <summary>
    /// Copied from the previous division by InitReferences, then raised by AddLastResult, so they
    /// are final only after both.
    /// </summary>
    protected long prevSeasonPoints;
    protected int prevSeasonWins, prevSeasonDraws, prevSeasonLosses;

    /// <summary>The numbers of the pictures, which are one above the divisions' own.</summary>
    protected int newDivID, prevDivID;

    protected readonly Text displayText;
    protected readonly Image previousDivisionImage;
    protected readonly Row pictures;
    protected readonly Floodlit stage;

    /// <summary>
    /// Runs for derived panels too, and GetType() then gives the name of the derived class.
    /// </summary>
    public DivisionUpdateType()
    {
        Name = GetType().Name;
        AddChild(new Floodlit(Look.Information)
        {
            Height = 480, Horizon = 0.62f,
            Content =
            [
                new Row
                {
                    Grow = 1, Gap = 40, ContentAnchor = Anchor.MiddleLeft,
                    Content = [Square("PreviousDivision", 280).As(out previousDivisionImage)],
                }.As(out pictures),
                Centred("DisplayText", "", Look.Section, lines: 2).As(out displayText),
            ],
        }.As(out stage));
    }

    protected static UsersDivision Current => ZavoController.Zavoaccount.Division;

    /// <summary>
    /// Without a previous division the current one stands in, and prevDivID and newDivID come out
    /// equal.
    /// </summary>
    protected static UsersDivision Previous => ZavoController.Zavoaccount.PreviousDivision ?? Current;

    /// <summary>
    /// An override must call this first, because AddNewDivision already loads a crest by prevDivID.
    /// For a rise from id 3 to id 4 the picture numbers are 4 and 5.
    /// </summary>
    public virtual void InitReferences()
    {
        (prevSeasonPoints, prevSeasonWins) = (Previous.TotalPoints, Previous.Wins);
        (prevSeasonDraws, prevSeasonLosses) = (Previous.Draws, Previous.Losses);
        (prevDivID, newDivID) = (Previous.DivisionID + 1, Current.DivisionID + 1);
    }

    /// <summary>
    /// Adds a record row on each call, so it should run once per panel.
    /// </summary>
    public virtual void Init()
    {
        InitReferences();
        SetActive(true);
        // Must follow InitReferences, which would overwrite the correction, and precede the record
        // row, which prints the numbers as they are at that moment.
        AddLastResult();

        Row record = AddChild(Record(prevSeasonWins, prevSeasonDraws, prevSeasonLosses));
        string points = $"{prevSeasonPoints} {Helpers.PointsUnit(prevSeasonPoints)}";
        record.AddChild(Tally("Points", points, Translation.GetText("season-total"), Look.Accent));

        SetDivisionImages();
        SetDisplayText();
        // float.Lerp does not clamp, so an easing value above 1 takes the pictures past full size
        // before they settle.
        Tween.Run(pictures, 0.5f, t => pictures.Scale = float.Lerp(0.5f, 1, t), Ease.Overshoot);
    }

    public virtual void SetDivisionImages() => UIController.Instance.LoadDivisionCrest(previousDivisionImage, prevDivID);

    public virtual void SetDisplayText() => Say("zavo-stayed-in-division", Previous);

    public virtual int GetTitleDiv() => Previous.GetDivisionNumber();

    /// <summary>
    /// The placeholder is matched by case: "{x}" is filled in, "{X}" would stay in the text.
    /// </summary>
    protected void Say(string key, UsersDivision division) =>
        displayText.Value = Translation.GetText(key).Replace("{x}", $"{division.GetDivisionNumber()}");

    /// <summary>The old crest steps back, and an arrow leads to where it gives way to the new one.</summary>
    protected Image AddNewDivision(Shape arrow, Colour colour)
    {
        (previousDivisionImage.Width, previousDivisionImage.Height, previousDivisionImage.Opacity) = (170, 170, 0.75f);
        stage.Light = colour;
        pictures.AddChild(new Disc(arrow, colour, 96));
        // Only the outgoing picture is loaded here; the incoming one is returned empty, and the
        // caller loads its crest in SetDivisionImages.
        Image gone = Square("OldDivision", 290), come = Square("NewDivision", 290);
        UIController.Instance.LoadDivisionCrest(gone, prevDivID);
        come.Add(new DisolveController { isFadingIn = true });
        var signs = pictures.AddChild(new Widget { Width = 290, Height = 290, Content = [come, gone] });
        // The effect component is added at once; only its start waits for the delay.
        Tween.Delay(signs, OldSignSeconds, signs.Add(new VFXController { showFromZero = true }).VFXDesolveStart);
        return come;
    }

    /// <summary>
    /// Shrinks the crest to make room and returns the trophy without a picture, which the caller
    /// has to load.
    /// </summary>
    protected Image AddTrophy()
    {
        (previousDivisionImage.Width, previousDivisionImage.Height) = (170, 170);
        stage.Light = Look.Premium;
        displayText.Add(new TextGradientChanger { From = Look.Ink, To = Look.Premium, colourChangeDuration = 1.5f });
        Image trophy = pictures.AddChild(Square("Trophy", 330));
        pictures.AddChild(OwnBadge(170));
        return trophy;
    }

    /// <summary>The record was taken before the season's last match.</summary>
    private void AddLastResult()
    {
        // Takes the first fixture in the list. A record of 4-2-3 with 14 points becomes 5-2-3 with
        // 17 after a win, 4-3-3 with 15 after a draw, and 4-2-4 with 14 after a defeat. With no
        // fixture the result is null, no case matches and the record stays.
        switch (ZavoController.Zavoaccount.LastFixtures.FirstOrDefault()?.Result)
        {
            case MatchResult.Win:
                (prevSeasonWins, prevSeasonPoints) = (prevSeasonWins + 1, prevSeasonPoints + 3);
                break;
            case MatchResult.Draw:
                (prevSeasonDraws, prevSeasonPoints) = (prevSeasonDraws + 1, prevSeasonPoints + 1);
                break;
            case MatchResult.Lose:
                prevSeasonLosses++;
                break;
        }
    }
}
