using System.Globalization;
using System.Numerics;
using Content;
using Desktop;
using Newtonsoft.Json.Linq;
using Platform;
using SkiaSharp;
using Zavo;

public class PaintingTests
{
    /// <summary>What changed is painted alone, and must then look as if all had been painted.</summary>
    [Fact]
    public void Painting_only_the_changes_gives_the_same_picture()
    {
        var scene = new WidgetsScene();
        Driver driver = Showing.Open(scene, 1280, 720);
        using SKBitmap kept = Blank(), whole = Blank();
        using SKCanvas keptCanvas = new(kept), wholeCanvas = new(whole);
        using SkiaPainter painter = new();
        for (int i = 0; i < scene.Steps.Count; i++)
        {
            painter.Begin(keptCanvas);
            InterfaceHost.PaintChanges(painter);
            scene.Steps[i].Action(driver);
            painter.Begin(keptCanvas);
            InterfaceHost.PaintChanges(painter);

            wholeCanvas.Clear();
            painter.Begin(wholeCanvas);
            InterfaceHost.Paint(painter);
            (int count, string where) = Differences(kept, whole);
            Assert.True(count == 0, $"After \"{scene.Steps[i].Words}\" {count} pixels differ, {where}.");
        }
    }

    [Fact]
    public void A_crew_leaves_no_seams_between_its_bands()
    {
        Showing.Open(new WidgetsScene(), 1280, 720);
        using SKBitmap shared = Blank(), whole = Blank();
        using SKSurface surface = SKSurface.Create(shared.PeekPixels());
        using SKCanvas wholeCanvas = new(whole);
        using SkiaPainter painter = new(wholeCanvas);
        InterfaceHost.Paint(painter);
        using var crew = new PaintingCrew(surface);
        crew.Paint(canvas =>
        {
            painter.Begin(canvas);
            InterfaceHost.Paint(painter);
        });
        // A curve that a band cuts is softened a little differently; a seam would be a whole row.
        Assert.InRange(Differences(shared, whole).Count, 0, whole.Width / 2);
    }

    [Fact]
    public void Pictures_that_find_no_time_come_in_later_paints()
    {
        Showing.Open(new CardsScene(), 1280, 720);
        using SKBitmap hurried = Blank(), whole = Blank();
        using SKCanvas hurriedCanvas = new(hurried), wholeCanvas = new(whole);
        using SkiaPainter painter = new() { TimeForKept = TimeSpan.Zero }, patient = new(wholeCanvas);
        int paints = 0;
        do
        {
            hurriedCanvas.Clear();
            painter.Begin(hurriedCanvas);
            InterfaceHost.Paint(painter);
        }
        while (painter.HasPutOff && ++paints < 1000);

        InterfaceHost.Paint(patient);
        Assert.InRange(paints, 1, 999);
        Assert.Equal(0, Differences(hurried, whole).Count);
    }

    [Fact]
    public void A_texture_keeps_its_colour_down_to_one_pixel()
    {
        var orange = new Colour(1, 0.5f, 0, 0.5f);
        List<SKBitmap> levels = PictureLevels.Of(new DrawnPicture(20, 5, painter => painter.Box(new Rect(0, 0, 20, 5), orange)));
        Assert.Equal([(20, 5), (10, 2), (5, 1), (2, 1), (1, 1)], levels.Select(static level => (level.Width, level.Height)));
        // The shaders want red first, and the colour without its alpha multiplied in.
        Assert.All(levels,
            static level =>
                Assert.Equal<byte>([255, 128, 0, 128], level.Bytes[..4], static (byte a, byte b) => Math.Abs(a - b) <= 2));
    }

    /// <summary>A Persian system has another minus and another decimal point.</summary>
    [Fact]
    public void The_pictures_of_the_menus_can_be_drawn_on_any_system()
    {
        GameStart.RegisterContent();
        InterTypeface.Install();
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("fa-IR");
        using SKBitmap bitmap = Blank();
        using SKCanvas canvas = new(bitmap);
        using SkiaPainter painter = new(canvas);
        foreach (string name in Resources.Names.Where(
            static name => name.EndsWith(']') || name.StartsWith("COUNTRYFLAGS/") || name.StartsWith("default")))
            (Resources.Load<object>(name) as DrawnPicture)?.Draw(painter);
        foreach (HairStyle hair in Enum.GetValues<HairStyle>())
            foreach (BeardStyle beard in Enum.GetValues<BeardStyle>())
                ((DrawnPicture)Portrait.Make(new PersonLook { HairStyle = hair, Beard = beard }, Colour.White, Colour.Black))
                    .Draw(painter);
    }

    [Fact]
    public void A_steady_page_is_not_painted_and_allocates_nothing()
    {
        Showing.Open(new SteadyPage());
        using SKBitmap bitmap = new(1920, 1080);
        using SKCanvas canvas = new(bitmap);
        using SkiaPainter painter = new(canvas);
        for (int i = 0; i < 60; i++)
        {
            GameLoop.Step(1 / 60f);
            InterfaceHost.PaintChanges(painter);
        }
        bool neededPaint = false;
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
        {
            GameLoop.Step(1 / 60f);
            neededPaint |= InterfaceHost.NeedsPaint;
        }
        long allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        Assert.False(neededPaint);
        Assert.Equal(0, allocated);
    }

    [Fact]
    public void Figures_are_equally_wide_where_they_count()
    {
        InterTypeface.Install();
        TextStyle figures = Look.Body with { Figures = true };
        Assert.Equal(new TextLayout("1,111", figures).Size.X, new TextLayout("8,888", figures).Size.X, 2);
        Assert.NotEqual(new TextLayout("1,111", Look.Body).Size.X, new TextLayout("8,888", Look.Body).Size.X, 2);
    }

    [Theory]
    [InlineData("Şehir Gücü", true)]
    [InlineData("สโมสรกล้วยไม้", true)]
    [InlineData("Town \u0378", false)]
    public void A_name_is_refused_that_would_show_empty_boxes(string name, bool canBeDrawn)
    {
        InterTypeface.Install();
        Assert.Equal(canBeDrawn, Typeface.Current.CanDraw(name));
    }

    [Fact]
    public void Thai_breaks_between_words()
    {
        GameStart.RegisterContent();
        InterTypeface.Install();
        string words = (string)JObject.Parse(Resources.Load<string>("Translation_File_th_TH")!)["privacy-delete"]!;
        var layout = new TextLayout(words, Look.Body, room: 300);
        Assert.True(layout.Lines.Count > 5);
        Assert.All(layout.Lines.SkipLast(1), line => Assert.True(words[line.End - 1] == '\u200B' || words[line.End] == ' '));
    }

    [Theory]
    [InlineData("ยู", 2)]
    [InlineData("⚽", 1)]
    [InlineData("😀", 2)]
    public void The_caret_parts_no_letter_from_its_marks(string letter, int behind)
    {
        InterTypeface.Install();
        var layout = new TextLayout(letter + "a", Look.Body);
        float width = new TextLayout(letter, Look.Body).Size.X;
        Assert.Equal(0, layout.IndexAt(new Vector2(width * 0.4f, 0)));
        Assert.Equal(behind, layout.IndexAt(new Vector2(width * 0.6f, 0)));
    }

    private static SKBitmap Blank() => new(new SKImageInfo(1280, 720, SKColorType.Rgba8888, SKAlphaType.Premul));

    private static (int Count, string Where) Differences(SKBitmap a, SKBitmap b)
    {
        int count = 0;
        Vector2 least = new(float.MaxValue), most = new(-1);
        ReadOnlySpan<byte> first = a.GetPixelSpan(), second = b.GetPixelSpan();
        for (int i = 0; i < first.Length; i++)
        {
            // Soft edges may round differently by a hair where a clip cuts through them.
            if (Math.Abs(first[i] - second[i]) <= 3)
                continue;
            count++;
            var at = new Vector2(i / 4 % a.Width, i / 4 / a.Width);
            (least, most) = (Vector2.Min(least, at), Vector2.Max(most, at));
        }
        return (count, $"from {least} to {most}");
    }

    private sealed class SteadyPage : TestScene
    {
        public override void Build(Scene scene) => scene.Add(new LoadingPicture("Percentage"));
    }
}
