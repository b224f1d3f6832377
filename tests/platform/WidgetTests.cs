using System.Numerics;
using Platform;

public class WidgetTests : Fresh
{
    private readonly Driver driver = new();
    private readonly List<object> told = [];

    [Fact]
    public void A_field_is_written_in_selected_copied_and_filtered()
    {
        TextField field = new()
        {
            Name = "Name",
            MaxLength = 8,
            Filter = static (_, _, typed) => typed == 'x' ? '\0' : char.ToUpperInvariant(typed),
        };
        field.Submitted = told.Add;
        Show(new Column { Content = [field] });
        driver.Press("Name");
        driver.Type("abx cdefghij");
        Assert.Equal("AB CDEFG", field.Value);
        driver.Press(Key.LeftControl, Key.Left);
        driver.Press(Key.LeftShift, Key.End);
        Assert.Equal("CDEFG", field.SelectedText);
        driver.Press(Key.LeftControl, Key.X);
        driver.Press(Key.Home);
        driver.Press(Key.LeftControl, Key.V);
        Assert.Equal("CDEFGAB ", field.Value);
        driver.Press(Key.Delete);
        driver.Press(Key.Backspace, times: 2);
        driver.Press(Key.Enter);
        Assert.Equal(["CDEB "], told);
    }

    [Fact]
    public void Two_halves_of_one_character_stay_together()
    {
        TextField field = Show(new TextField("a😀") { Name = "Name" });
        field.Focus();
        field.Caret = 3;
        driver.Press(Key.Left);
        Assert.Equal(1, field.Caret);
        driver.Press(Key.Delete);
        Assert.Equal("a", field.Value);
        driver.Type("⚽😀");
        Assert.Equal("a⚽😀", field.Value);
        field.MaxLength = 5;
        driver.Type("😀b");
        Assert.Equal("a⚽😀b", field.Value);
    }

    [Fact]
    public void Thai_words_are_taken_whole_and_without_unseen_breaks()
    {
        TextField field = TypeBehind("ทีม เชียงใหม่");
        driver.Press(Key.LeftControl, Key.Backspace);
        field.Insert("ไทย\u200Bลีก");
        Assert.Equal("ทีม ไทยลีก", field.Value);
        field.Insert(" ⚽\uFE0F");
        driver.Press(Key.LeftControl, Key.Backspace);
        Assert.Equal("ทีม ", field.Value);
    }

    [Fact]
    public void Thai_letters_are_passed_and_deleted_with_their_marks()
    {
        TextField field = TypeBehind("เมืองยู");
        driver.Press(Key.Left);
        Assert.Equal(5, field.Caret);
        driver.Press(Key.Delete);
        field.Caret = 1;
        driver.Press(Key.Delete);
        Assert.Equal("เอง", field.Value);
        field.Insert("มื");
        driver.Press(Key.Backspace);
        Assert.Equal("เมอง", field.Value);
    }

    /// <summary>The flag of Wales and a family, whose parts are joined by marks, and a Persian word that needs one.</summary>
    [Fact]
    public void Marks_that_shape_a_letter_stay()
    {
        const string text = "🏴󠁧󠁢󠁷󠁬󠁳󠁿 👨‍👩‍👧 می\u200Cروم";
        TextField field = Show(new TextField());
        field.Insert(text);
        Assert.Equal(text, field.Value);
    }

    [Fact]
    public void Choices_tell_only_of_a_real_change()
    {
        Slider slider = new(0, 10, 4, value => told.Add(value)) { IsWhole = true };
        Toggle toggle = new("Sound", true, value => told.Add(value));
        DropDown list = new(["One", "Two"], 0, value => told.Add(value));
        Show(new Column { Content = [slider, toggle, list] });
        slider.Value = 4.3f;
        slider.SetQuietly(7);
        toggle.Value = true;
        toggle.SetQuietly(false);
        list.Chosen = 0;
        list.SetQuietly(1);
        Assert.Empty(told);
        (slider.Value, toggle.Value, list.Chosen) = (99, true, 0);
        Assert.Equal([10f, true, 0], told);
    }

    [Fact]
    public void A_list_opens_by_keys_and_a_locked_option_cant_be_chosen()
    {
        DropDown list = Show(
            new DropDown(["4-4-2", "4-3-3", "3-5-2"])
            {
                Name = "Formation",
                Height = 72,
                Anchor = Anchor.TopLeft,
                Width = 400,
            }
        );
        list.SetLocked(1, true);
        driver.Press(Key.Tab);
        driver.Press(Key.Enter);
        Assert.True(list.IsOpen);
        Assert.True(driver.Sees("List/Panel"));
        driver.Press("4-3-3");
        Assert.True(list.IsOpen && list.IsOver);
        driver.Press(Key.Down, times: 2);
        driver.Press(Key.Enter);
        Assert.Equal((2, false), (list.Chosen, list.IsOpen));
        driver.Press(Key.Enter);
        driver.Press(Key.Escape);
        Assert.Equal((2, false), (list.Chosen, list.IsOpen));
        Input.Feed(new InputEvent(InputKind.PointerMove, new Vector2(1900, 1000)));
        Step();
        Assert.False(list.IsOver);
    }

    [Fact]
    public void A_list_of_any_length_scrolls_to_each_row()
    {
        Column rows = new()
        {
            Gap = 0,
            Content = [.. Enumerable.Range(0, 50).Select(static i => new Button($"Row {i}") { Name = $"Row {i}", Height = 100 })],
        };
        ScrollView view = Show(
            new ScrollView
            {
                Scrolled = rows,
                Height = 500,
                Width = 400,
                Anchor = Anchor.Centre,
            }
        );
        view.ScrollTo((Widget)rows.Children[20]);
        Assert.Equal(2000, view.ScrollPosition);
        view.ScrollTo((Widget)rows.Children[49]);
        Assert.Equal((4500, 1), (view.ScrollPosition, view.NormalisedPosition));
        driver.Press("Row 3");
        Assert.InRange(view.ScrollPosition, 0, 300);
        rows.Children[10].SetActive(false);
        view.NormalisedPosition = 1;
        Step();
        Assert.Equal(4400, view.ScrollPosition);
    }

    [Fact]
    public void A_list_scrolls_no_further_than_to_show_a_row_whole()
    {
        Column rows = new() { Gap = 0, Content = [.. Enumerable.Range(0, 50).Select(static _ => new Panel { Height = 100 })] };
        ScrollView view = Show(new ScrollView { Scrolled = rows, Height = 500, Width = 400, Anchor = Anchor.Centre });
        Assert.Equal(2000, AfterRevealing(22));
        Assert.Equal(2600 + Look.Gap, AfterRevealing(30));
        Assert.Equal(1500 - Look.Gap, AfterRevealing(15));

        float AfterRevealing(int row)
        {
            view.ScrollTo((Widget)rows.Children[20]);
            view.Reveal((Widget)rows.Children[row]);
            Step(20);
            return view.ScrollPosition;
        }
    }

    [Fact]
    public void A_list_that_fades_scrolls_from_where_it_is_and_goes_on_fading()
    {
        ScrollView view = Show(new ScrollView
        {
            Name = "List", Scrolled = new Panel { Height = 5000 }, Width = 400, Height = 500, Anchor = Anchor.Centre,
        });
        view.ScrollPosition = 300;
        view.FadeTo(0.5f, seconds: 2);
        driver.Scroll("List", -1);
        driver.Wait(0.5);
        Assert.Equal(420, view.ScrollPosition);
        view.ScrollPosition = 0;
        driver.Wait(2);
        Assert.Equal(0.5f, view.Opacity);
    }

    [Fact]
    public void A_carousel_that_is_dragged_goes_on_fading()
    {
        Carousel carousel = Show(new Carousel { Name = "Offers", Width = 600, Height = 300, Anchor = Anchor.Centre });
        carousel.Fill(["a", "b", "c"], static text => new Text(text));
        carousel.FadeTo(0.5f, seconds: 2);
        driver.Drag("Offers", new Vector2(-200, 0));
        driver.Wait(2);
        Assert.Equal((1, 0.5f), (carousel.Current, carousel.Opacity));
    }

    [Fact]
    public void A_carousel_runs_round_and_goes_on_by_itself()
    {
        Carousel carousel = Show(
            new Carousel
            {
                Name = "Offers",
                Width = 600,
                Height = 300,
                Anchor = Anchor.Centre,
                IsLooped = true,
                AutoScrollSeconds = 2,
                Changed = value => told.Add(value),
            }
        );
        carousel.Fill(["a", "b", "c"], static text => new Text(text));
        Step(25);
        Assert.Equal([1], told);
        driver.Drag("Offers", new Vector2(-200, 0));
        driver.Wait(0.5);
        driver.Drag("Offers", new Vector2(-200, 0));
        driver.Wait(0.5);
        Assert.Equal([1, 2, 0], told);
        driver.Drag("Offers", new Vector2(200, 0));
        driver.Wait(0.5);
        Assert.Equal(2, carousel.Current);
    }

    [Fact]
    public void A_press_on_a_carousels_dots_turns_to_the_cell_and_does_not_press_the_one_shown()
    {
        int pressed = 0;
        Carousel carousel = Show(new Carousel { Width = 600, Height = 300, Anchor = Anchor.Centre, Clicked = () => pressed++ });
        carousel.Fill(["a", "b", "c"], static text => new Text(text));
        Step(1);
        driver.Press("Dots");
        driver.Wait(0.5);
        Assert.Equal((1, 0), (carousel.Current, pressed));
    }

    private TextField TypeBehind(string text)
    {
        TextField field = Show(new TextField(text));
        field.Focus();
        field.Caret = text.Length;
        return field;
    }
}
