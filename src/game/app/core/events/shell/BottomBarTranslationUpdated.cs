/*
 * Signals updated bottom bar translations; the texts aren't included.
 */
namespace Zavo;

public sealed class BottomBarTranslationUpdated : EventBase;
