using System.Globalization;

namespace Zavo;

/// <summary>
/// Keeps writing how long something still runs, for as long as its object shows, and tells when it is over. What is over
/// already when the object appears is told at once.
/// </summary>
/// <param name="write">Is given the time in words whenever they change, and "0s" at the end.</param>
public sealed class Countdown(Func<TimeSpan> left, Action<string>? write = null, Action? ended = null) : Component
{
    private const long Over = -1;

    /// <summary>In ticks, cut to what the words tell, so that nothing is made in a frame that changes none of them.</summary>
    private long written;

    /// <summary>None before the first words.</summary>
    private CultureInfo? language;

    private bool wasTold;

    /// <summary>Tells of the end once more, if the time still is over.</summary>
    public void Restart() => (language, wasTold) = (null, false);

    protected override void OnEnabled()
    {
        Restart();
        Write(left());
    }

    protected override void OnUpdate()
    {
        TimeSpan time = left();
        Write(time);
        bool isNews = !wasTold && time < TimeSpan.Zero;
        wasTold = time < TimeSpan.Zero;
        if (isNews)
            ended?.Invoke();
    }

    private void Write(TimeSpan time)
    {
        long shown = time < TimeSpan.Zero ? Over : time.Ticks - time.Ticks % Helpers.SmallestUnit(time).Ticks;
        if (written == shown && language == Writing.Culture)
            return;
        (written, language) = (shown, Writing.Culture);
        write?.Invoke(Helpers.FormatTimeWithIdentifiers(new TimeSpan(Math.Max(0, shown))));
    }
}
