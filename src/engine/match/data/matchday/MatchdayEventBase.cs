/*
 * Base of the matchday events, which gives them a shared log text built by reflection.
 */
using System.Globalization;
using System.Reflection;
using System.Text;

namespace ME.Data;

public abstract class MatchdayEventBase
{
    public override string ToString() => Describe(this);

    /// <summary>An event by its name and its fields, for the log.</summary>
    public static string Describe(object raised)
    {
        var text = new StringBuilder(raised.GetType().Name).Append(".ToString() - ");
        // Reads public instance fields only, not properties. ShowScoreboardEvent(true) gives
        // "ShowScoreboardEvent.ToString() - show:True " with a trailing space.
        foreach (FieldInfo field in raised.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            text.Append(CultureInfo.InvariantCulture, $"{field.Name}:{field.GetValue(raised)} ");
        return text.ToString();
    }
}
