namespace Zavo;

/// <summary>The language changed: whoever shows a translated text reads it again.</summary>
public sealed class UpdateTranslations : EventBase;
