namespace ME;

public class cRotSectionCache : ObjectCache<cRotSection>
{
    /// <summary>What comes back is stored blank.</summary>
    public override void Add(cRotSection item) => base.Add(default);
}
