using System.Globalization;

namespace Zavo;

/// <summary>How the developers' panels write and fold their parts.</summary>
internal static class DebugWords
{
    public static readonly TextStyle Small = Look.SmallStrong with { Size = 20 };

    public static string Words(this float number) => number.ToString(CultureInfo.InvariantCulture);

    public static T MakeSmall<T>(this T button) where T : Button
    {
        (button.MinHeight, button.Padding, button.Style) = (44, (12, 4), Small);
        return button;
    }

    /// <summary>An invisible group lets the pointer through.</summary>
    public static void DisableUIGroup(this Widget group) => (group.Opacity, group.Interactable) = (0, false);

    public static void ShowUIGroup(this Widget group) => (group.Opacity, group.Interactable) = (1, true);
}
