using System.Numerics;
using Platform;

public class LayoutTests : Fresh
{
    private static Widget Box(float width, float height, float grow = 0) => new() { Width = width, Height = height, Grow = grow };

    [Fact]
    public void A_row_shares_what_is_left()
    {
        Widget growing = new() { Grow = 1 }, growingMore = new() { Grow = 3 }, fixedOne = Box(200, 50);
        Show(new Row
        {
            Width = 1000, Height = 100, Gap = 20, Padding = 10, Anchor = Anchor.TopLeft,
            Content = [growing, Box(300, 90).Hidden(), fixedOne, growingMore],
        });
        Assert.Equal(new Rect(10, 10, 185, 80), growing.Area);
        Assert.Equal(new Rect(215, 25, 200, 50), fixedOne.Area);
        Assert.Equal(new Rect(435, 10, 555, 80), growingMore.Area);
    }

    public static TheoryData<Anchor, Rect> Places => new()
    {
        { Anchor.TopLeft, new Rect(10, 20, 100, 50) },
        { Anchor.Centre, new Rect(910, 515, 100, 50) },
        { Anchor.BottomRight, new Rect(1790, 990, 100, 50) },
        { Anchor.Fill, new Rect(910, 515, 100, 50) },
        { Anchor.At(0.25f, 0), new Rect(455, 20, 100, 50) },
    };

    [Theory]
    [MemberData(nameof(Places))]
    public void An_anchor_holds_a_widget_in_its_parent(Anchor anchor, Rect expected)
    {
        Widget held = Box(100, 50);
        (held.Anchor, held.Margin) = (anchor, anchor == Anchor.Fill || anchor == Anchor.Centre ? 0 : (10, 20, 30, 40));
        Show(new Widget { Content = [held] });
        Assert.True(Vector2.Distance(expected.Position, held.Area.Position) < 0.01f, $"{held.Area}");
        Assert.Equal(expected.Size, held.Size);
    }

    [Fact]
    public void A_grid_follows_the_order_of_its_cells()
    {
        Widget[] cells = [Box(10, 100), Box(10, 60), Box(10, 40)];
        Grid grid = Show(new Grid
        {
            Width = 420, Columns = 2, Gap = 20, Anchor = Anchor.TopLeft, ContentAnchor = Anchor.TopLeft, Content = cells,
        });
        Assert.Equal([new(0, 0), new(220, 0), new(0, 120)], cells.Select(static cell => cell.Area.Position));
        Assert.Equal(160, grid.Size.Y);
        cells[2].SiblingIndex = 0;
        Step();
        Assert.Equal([new(220, 0), new(0, 120), new(0, 0)], cells.Select(static cell => cell.Area.Position));
    }

    [Theory]
    [InlineData(1280, 720, 1920, 1080)]
    [InlineData(2560, 1080, 2560, 1080)]
    [InlineData(1024, 768, 1920, 1440)]
    public void The_canvas_has_always_room_for_a_page(int width, int height, float canvasWidth, float canvasHeight)
    {
        Widget page = Show(new Widget());
        InterfaceHost.Resize(width, height);
        Step();
        Assert.True(Vector2.Distance(new Vector2(canvasWidth, canvasHeight), page.Size) < 0.01f, $"{page.Size}");
    }

    [Fact]
    public void Text_wraps_shrinks_and_ends_in_an_ellipsis()
    {
        Text whole = new("Okafor"), tight = new("Okafor and Lindqvist");
        Text cut = new("Okafor, Lindqvist and the whole team of Moretti");
        Text wrapped = new("One two three four five six seven eight") { MaxLines = 2 };
        float width = new TextLayout("Okafor and Lindqvist", Look.Body).Size.X * 0.9f;
        Show(new Column { Width = width, Anchor = Anchor.TopLeft, Content = [whole, tight, cut, wrapped] });
        Assert.False(tight.IsCut);
        Assert.True(cut.IsCut);
        Assert.True(wrapped.Size.Y > whole.Size.Y * 1.9f);
    }

    [Theory]
    [InlineData("one two", 5, "one|two")]
    [InlineData("one  two", 5, "one|two")]
    [InlineData("a\nb\n", 9, "a|b|")]
    [InlineData("abcdefgh", 4, "abc|def|gh")]
    [InlineData("semi-final", 6, "semi-|final")]
    [InlineData("no e-mail", 6, "no|e-mail")]
    [InlineData("half\u00ADback", 6, "half-|back")]
    [InlineData("half\u00ADback", 9, "half\u00ADback")]
    [InlineData("", 5, "")]
    public void Lines_break_where_a_reader_would_break_them(string text, int room, string lines)
    {
        // Without the real typeface every letter here is 0.58 of the size wide.
        var layout = new TextLayout(text, new TextStyle(10, FontWeight.Regular, Colour.White), room * 5.8f - 5);
        Assert.Equal(lines, string.Join('|', layout.Lines.Select(layout.WordsOf)));
    }

    [Theory]
    [InlineData("aaa bbb ccc d", 11, "aaa bbb|ccc d")]
    [InlineData("aaa bbb ccc d", 20, "aaa bbb ccc d")]
    [InlineData("aaaaaaaaa b c", 11, "aaaaaaaaa|b c")]
    public void Lines_in_the_middle_are_about_as_long(string text, int room, string lines)
    {
        var layout = new TextLayout(text, new TextStyle(10, FontWeight.Regular, Colour.White), room * 5.8f);
        layout.Even();
        Assert.Equal(lines, string.Join('|', layout.Lines.Select(line => text[line.Start..line.End])));
    }

    [Fact]
    public void No_room_makes_a_word_break_that_fits()
    {
        const string Words = "Promotion safe";
        float whole = new TextLayout(Words, Look.BodyStrong).Size.X, word = new TextLayout("Promotion", Look.BodyStrong).Size.X;
        for (float room = word; room < whole; room++)
        {
            var layout = new TextLayout(Words, Look.BodyStrong, room);
            layout.Even();
            Assert.Equal("Promotion|safe", string.Join('|', layout.Lines.Select(line => Words[line.Start..line.End])));
        }
    }

    [Fact]
    public void A_long_word_shrinks_before_it_breaks()
    {
        float room = new TextLayout("Mannschaftswertung", Look.BodyStrong).Size.X * 0.9f;
        Text words = new("Die Mannschaftswertung", Look.BodyStrong) { MaxLines = 2 };
        Text two = new("A\nB", Look.BodyStrong) { MaxLines = 2 };
        Show(new Column { Width = room, Anchor = Anchor.TopLeft, Content = [words, two] });
        Assert.False(words.IsCut);
        Assert.True(words.Size.Y < two.Size.Y, "its letters are smaller");
    }

    [Theory]
    [InlineData("<color=#FF0000FF>red</color> rest", "red rest", 0, 3)]
    [InlineData("a <color=green>b</color>", "a b", 2, 3)]
    [InlineData("open <color=#00FF00>end", "open end", 5, 8)]
    [InlineData("<color=nonsense>x</color>", "<color=nonsense>x</color>", -1, -1)]
    [InlineData("1 < 2 <b>", "1 < 2 <b>", -1, -1)]
    public void Colour_marks_are_taken_out_of_the_text(string text, string plain, int start, int end)
    {
        MarkedText read = MarkedText.Read(text);
        Assert.Equal(plain, read.Plain);
        Assert.Equal(start < 0 ? [] : [(start, end)], read.Marks.Select(static mark => (mark.Start, mark.End)));
    }
}
