using Desktop;

public sealed class NotificationTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("notifications").FullName;
    private readonly string? path = Environment.GetEnvironmentVariable("PATH");

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("PATH", path);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task The_desktop_is_told_word_for_word()
    {
        if (!OperatingSystem.IsLinux())
            return;
        string told = Path.Combine(folder, "told"), program = Path.Combine(folder, "notify-send");
        await File.WriteAllTextAsync(program, $"#!/bin/sh\nprintf '%s\\n' \"$@\" > '{told}.part' && mv '{told}.part' '{told}'\n");
        File.SetUnixFileMode(program, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        Environment.SetEnvironmentVariable("PATH", folder + Path.PathSeparator + path);

        Assert.True(await DesktopNotifications.Ask());
        DesktopNotifications.Show("Brisvale", "--help", "O'Neil; $(reboot) has finished his drill.");

        for (int i = 0; i < 200 && !File.Exists(told); i++)
            await Task.Delay(50);
        Assert.Equal(
            ["--app-name=Brisvale", "--", "--help", "O'Neil; $(reboot) has finished his drill."],
            await File.ReadAllLinesAsync(told));
    }
}
