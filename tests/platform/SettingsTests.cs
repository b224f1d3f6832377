using Platform;

public class SettingsTests : Fresh
{
    private readonly string file = Path.Combine(Path.GetTempPath(), $"brisvale-{Guid.NewGuid():N}", "settings.json");

    public override void Dispose()
    {
        Settings.Open(null);
        Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void Keeps_numbers_and_texts_from_one_start_to_the_next()
    {
        Settings.Open(file);
        Settings.Set("SFX", 1);
        Settings.Set("PrefLang", "tr_TR");
        Settings.Set("Gone", 5);
        Settings.Delete("Gone");
        Settings.Save();
        Settings.Open(file);
        Assert.Equal(
            (1, "tr_TR", 7, false),
            (Settings.GetInt("SFX"), Settings.GetText("PrefLang"), Settings.GetInt("Gone", 7), Settings.Has("Gone")));
    }

    [Fact]
    public void What_a_second_window_has_changed_meanwhile_stays()
    {
        Settings.Open(file);
        Settings.Set("SFX", 1);
        Settings.Set("Music", 1);
        Settings.Set("Gone", 1);
        Settings.Save();
        File.WriteAllText(file, """{"SFX": 0, "Music": 1, "Gone": 1, "PrefLang": "tr_TR"}""");
        Settings.Set("Music", 0);
        Settings.Delete("Gone");
        Application.End();
        Settings.Open(file);
        Assert.Equal(
            (0, 0, false, "tr_TR"),
            (Settings.GetInt("SFX", 7), Settings.GetInt("Music", 7), Settings.Has("Gone"), Settings.GetText("PrefLang")));
    }

    [Fact]
    public void A_file_that_was_lost_while_the_game_ran_comes_back_whole()
    {
        Settings.Open(file);
        Settings.Set("SFX", 1);
        Settings.Save();
        foreach (Action<string> lose in (Action<string>[])[File.Delete, static file => File.WriteAllText(file, "{\"SFX\"")])
        {
            lose(file);
            Settings.Set("Music", Settings.GetInt("Music") + 1);
            Settings.Save();
            Assert.Contains("\"SFX\": 1", File.ReadAllText(file));
        }
    }

    [Fact]
    public void What_found_no_room_is_written_at_the_end()
    {
        string folder = Path.GetDirectoryName(file)!;
        File.WriteAllText(folder, "in the way");
        Settings.Open(file);
        Settings.Set("SFX", 1);
        Settings.Save();
        File.Delete(folder);
        Application.End();
        Settings.Open(file);
        Assert.Equal(1, Settings.GetInt("SFX"));
    }

    [Fact]
    public void A_broken_file_is_kept_and_the_defaults_hold()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, "{\"SFX\": 1");
        Settings.Open(file);
        Assert.Equal(3, Settings.GetInt("SFX", 3));
        Assert.Equal("{\"SFX\": 1", File.ReadAllText(file + ".unreadable"));
        Assert.Single(logged);
    }
}
