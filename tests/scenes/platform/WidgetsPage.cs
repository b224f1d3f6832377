namespace Platform;

/// <summary>The page of <see cref="WidgetsScene"/>, and the model for building others.</summary>
internal sealed class WidgetsPage : Widget
{
    private const string LongName = "Wolverhampton-Kidderminster Wanderers and Albion United";

    private const string Story = "The floodlights are on and the grass is wet. A short pass to the left back, who looks up, "
        + "sees the run and plays it long into the corner. Twenty thousand people rise, and nobody is sure who touched it last.";

    private readonly Text counted;
    private int count;

    public WidgetsPage()
    {
        AddChild(new Ground());
        AddChild(new ScrollView
        {
            Name = "Page",
            Scrolled = new Column
            {
                Padding = Look.PageMargin, Gap = 40,
                Content =
                [
                    new PageTitle("Widgets", Application.Quit,
                        new Balance(12_500, Currency.Cash, Count), new Balance(340, Currency.Credits)),
                    new Grid
                    {
                        Columns = 3, Gap = 32,
                        Content =
                        [
                            Buttons(out counted), Choices(), Writing(),
                            Words(), Squad(), Offers(),
                            Season(), Strengths(), Points(),
                            Missing(), Waiting(), Results(),
                            Goals(), Thumb(),
                        ],
                    },
                ],
            },
        });
    }

    private Card Buttons(out Text counted) => new()
    {
        Name = "Buttons",
        Content =
        [
            new SectionTitle("Buttons", "See all", seeAll: Count),
            new Row
            {
                Content =
                [
                    new Button("Count", ButtonKind.Main, clicked: Count) { Name = "Count", Grow = 1 },
                    new Text("0", Look.Figure) { Name = "Counted", Width = 96, Align = 0.5f }.As(out counted),
                ],
            },
            new Grid
            {
                Columns = 2, Gap = 16,
                Content =
                [
                    new Button("Rest"), new Button("Pointer").As(out Button lit),
                    new Button("Pressed").As(out Button sunk), new FocusedButton("Focused"),
                    new Button("Not available", clicked: Count) { Interactable = false },
                    new Button("Chosen") { IsChosen = true },
                    new Button("Premium", ButtonKind.Premium, Icons.Star), new Button("Danger", ButtonKind.Danger, Icons.Bin),
                ],
            },
            new Button($"Persuade the captain of {LongName}", icon: Icons.Pencil),
            new Button("Ask a question", icon: Icons.Chat, clicked: Ask) { Name = "Ask" },
        ],
        Opened = () =>
        {
            lit.SetOver(true);
            sunk.PressDown();
        },
    };

    private static Card Choices() => new()
    {
        Name = "Choices",
        Content =
        [
            new SectionTitle("Choices"),
            new TabStrip(["Squad", "Tactics", "Training"]) { Name = "Tabs" },
            new Toggle("Sound", true) { Name = "Sound" },
            new Toggle("Music"),
            new Toggle("Not available", true) { Name = "Locked toggle", Interactable = false },
            new Row
            {
                ContentAnchor = Anchor.MiddleAcross,
                Content =
                [
                    new Text("Volume"),
                    new Slider(0, 100, 40) { Name = "Volume", Grow = 1, IsWhole = true }.As(out Slider volume),
                    new Text("40", Look.Body with { Figures = true }) { Width = 56, Align = 1 }.As(out Text percent),
                ],
            },
            new Slider(0, 100, 70) { Interactable = false },
            new DropDown(["4-4-2", "4-3-3", "3-5-2", "5-3-2", "4-2-3-1"]) { Name = "Formation" }.As(out DropDown formation),
            new DropDown { Placeholder = "Nothing to choose", Interactable = false },
        ],
        Opened = () =>
        {
            volume.Changed = value => percent.Value = $"{value}";
            formation.SetLocked(3, true);
        },
    };

    private static Card Writing() => new()
    {
        Name = "Writing",
        Content =
        [
            new SectionTitle("Writing"),
            new TextField("", "Name of your club") { Name = "Club name", MaxLength = 24 },
            new TextField("2026", "Only figures") { Filter = static (_, _, typed) => char.IsDigit(typed) ? typed : '\0' },
            new TextField("a secret") { IsSecret = true },
            new TextField("okafor.example.org") { HasError = true },
            new Text("An address has an @ in it.", Look.Small with { Colour = Look.Bad }),
            new TextField("Not available") { Interactable = false },
            new TextField($"{LongName} Football Club"),
        ],
    };

    private static Card Words() => new()
    {
        Name = "Words",
        Content =
        [
            new SectionTitle("Words", "Quiet word"),
            new Text("96", Look.BigNumber with { Colour = Look.Accent }),
            new Text("Marks: <color=#3DDC97FF>won 3</color>, <color=#9DB0CEFF>drew 1</color>, <color=#FF5D5DFF>lost 1</color>"),
            new Text(LongName, Look.BodyStrong),
            new Text(Story, Look.Body with { Colour = Look.Quiet }) { MaxLines = 4 },
            new Row
            {
                Gap = 8,
                Content =
                [
                    new Badge("W", Look.Good), new Badge("W", Look.Good), new Badge("D", Look.Quiet), new Badge("L", Look.Bad),
                    new Badge("New"), new Badge("Elite", Look.Premium),
                ],
            },
        ],
    };

    private static Card Squad() => new()
    {
        Name = "Squad card",
        Content =
        [
            new SectionTitle("A list", "25 players"),
            new ScrollView
            {
                Name = "Squad", Height = 480,
                Scrolled = new Column { Gap = 8, Content = [.. Enumerable.Range(1, 25).Select(Player)] },
            },
        ],
    };

    private static ListRow Player(int number)
    {
        bool isKeeper = number % 12 == 1;
        var shirt = new Disc(Icons.Shirt, isKeeper ? Look.Premium : Look.Information);
        var rating = new Text($"{90 - number}", Look.BodyStrong with { Figures = true });
        return new ListRow($"Player {number}", isKeeper ? "Goalkeeper" : "Striker", shirt, rating, static () => { })
        {
            IsChosen = number == 2,
        };
    }

    private static Card Offers() => new()
    {
        Name = "Offers card",
        Content =
        [
            new SectionTitle("A carousel"),
            new Carousel { Name = "Offers", Height = 320, IsLooped = true }.As(out Carousel offers),
            new Tile("Shop", "2 new offers", Icons.Shop, Look.Premium),
        ],
        Opened = () => offers.Fill(
            [("Starter pack", 500, Look.Good), ("Silver pack", 2_500, Look.Quiet), ("Gold pack", 10_000, Look.Premium)], Offer),
    };

    private static Widget Offer((string Name, int Price, Colour Colour) offer) => new Panel
    {
        Fill = Fill.Slant(Colour.Lerp(Look.Raised, offer.Colour, 0.5f), Look.Raised), Padding = 32,
        Content =
        [
            new Text(offer.Name, Look.Section) { Anchor = Anchor.TopLeft },
            new Price(offer.Price, Currency.Cash) { Anchor = Anchor.BottomLeft },
        ],
    };

    private static Card Season() => new()
    {
        Name = "Season",
        Content =
        [
            new SectionTitle("Season", "12 days left"),
            new Row
            {
                Content =
                [
                    new Figure(9, "Played") { Grow = 1 }, new Figure(5, "Won") { Grow = 1 },
                    new Figure(2, "Drawn") { Grow = 1 }, new Figure(17, "Points", Look.Accent) { Grow = 1 },
                ],
            },
            new Text("3 points to promotion", Look.SmallStrong) { Margin = (0, 16, 0, 0) },
            new ProgressBar(0.85f) { Mark = 0.85f },
            new Text("Season pass", Look.SmallStrong) { Margin = (0, 16, 0, 0) },
            new ProgressBar(0.3f) { Fill = Look.Premium, Height = 12 },
        ],
    };

    private static Card Strengths() => new()
    {
        Name = "Strengths",
        Content =
        [
            new SectionTitle("Strengths"),
            new RadarChart { Height = 360, Labels = ["Pace", "Shooting", "Passing", "Dribbling", "Defence", "Strength"] }
                .With("Okafor", 84, 79, 71, 82, 38, 74)
                .With("Moretti", 55, 40, 68, 52, 86, 80),
        ],
    };

    private static Card Points() => new()
    {
        Name = "Points",
        Content =
        [
            new SectionTitle("Points"),
            new LineChart { Height = 360, Labels = ["Aug", "Oct", "Dec", "Feb", "Apr"] }
                .With("You", 0, 3, 6, 7, 10, 13, 13, 16, 17)
                .With("Leader", 0, 1, 4, 7, 8, 11, 14, 17, 20),
        ],
    };

    private static Card Missing() => new()
    {
        Name = "Missing",
        Content =
        [
            Notice.Empty("No friends yet", "Send your club's code to someone you would like to beat.", "Copy the code",
                static () => { }, Icons.People),
        ],
    };

    private static Card Waiting() => new()
    {
        Name = "Waiting",
        Content = [Notice.Waiting("Looking for an opponent", "This takes a few seconds.")],
    };

    private static Card Results() => new()
    {
        Name = "Results",
        Content = [new SectionTitle("Results"), new PieChart { Height = 280 }.With("Won", 5).With("Drawn", 2).With("Lost", 2)],
    };

    private static Card Goals() => new()
    {
        Name = "Goals",
        Content =
        [
            new SectionTitle("Goals"),
            new BarChart { Height = 280, Labels = ["Aug", "Sep", "Oct", "Nov"] }
                .With("For", 4, 7, 3, 9)
                .With("Against", 2, 3, 5, 1),
        ],
    };

    private static Card Thumb() => new()
    {
        Name = "Thumb",
        Content = [new SectionTitle("For thumbs"), new Stick("Movement") { Anchor = Anchor.Centre }],
    };

    private void Count() => counted.Value = $"{++count}";

    private void Ask() => Scene!.Add(new Dialog("Sell Moretti?")
    {
        Body = [new Text("You get 1,200 coins. He will not come back.", Look.Body with { Colour = Look.Quiet }) { MaxLines = 3 }],
        Buttons = [new Button("Keep him") { Name = "Keep" }, new Button("Sell", ButtonKind.Main) { Name = "Sell" }],
    });

    private sealed class FocusedButton(string text) : Button(text)
    {
        protected override bool ShowsRing => true;
    }
}
