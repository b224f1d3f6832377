/*
 * Pairs a tab's name, kept by the base record, with its icon.
 */
namespace Zavo;

public sealed record OverviewButtonContent(string ButtonName, Shape ButtonIcon) : ButtonContent(ButtonName);
