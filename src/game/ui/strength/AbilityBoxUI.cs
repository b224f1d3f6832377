/*
 * Lists a player's abilities in two fixed rows that are made once and shown or hidden as needed.
 * Both SetupAbilities methods hide the rows first and then fill as many as there are abilities.
 * The one for PlayerData also decides on the explanation of shiny cards.
 */
namespace Zavo;

/// <summary>What makes a footballer special: at most two abilities, and a word on shiny cards where one is wanted.</summary>
public sealed class AbilityBoxUI : Column
{
    private readonly AbilityRow[] rows = [new() { Name = "Ability1" }, new() { Name = "Ability2" }];
    private readonly Widget shinyExplanation;
    private readonly Text shinyText;

    public AbilityBoxUI(bool isExplanationIncluded = false)
    {
        this.isExplanationIncluded = isExplanationIncluded;
        Gap = 16;
        foreach (AbilityRow row in rows)
            AddChild(row.Hidden());
        AddChild(new Panel(Look.Raised)
        {
            Name = "ShinyExplanationBox", Padding = (20, 16), Corner = Look.SmallCorner,
            Content = [new Text("", Look.Small) { Name = "ContentText", MaxLines = 3 }.As(out shinyText)],
        }.As(out Panel explanation).Hidden());
        shinyExplanation = explanation;
    }

    public bool isExplanationIncluded { get; }

    /// <summary>
    /// Takes the abilities active at present, where the overload for PlayerData takes the permanent
    /// ones.
    /// </summary>
    public void SetupAbilities(Player player)
    {
        HideAbilityBoxes();
        SetAbilitiesDesc(player.GetActiveAbilitiesList());
    }

    public void SetupAbilities(PlayerData player, bool isShiny)
    {
        // Needed because filling only ever shows rows: going from two abilities to one would
        // otherwise leave the old second row standing.
        HideAbilityBoxes();
        SetAbilitiesDesc(player.GetPermanentAbilities());
        // The card must be shiny and the owner must have asked for the explanation in the
        // constructor.
        bool explains = isShiny && isExplanationIncluded;
        if (explains)
            shinyText.Value = Translation.GetText("qev-shiny-explanation");
        shinyExplanation.SetActive(explains);
    }

    public void HideAbilityBoxes()
    {
        foreach (AbilityRow row in rows)
            row.SetActive(false);
    }

    /// <summary>
    /// Zip stops at the shorter side: a third ability is left out, and with a single one the second
    /// row stays hidden.
    /// </summary>
    private void SetAbilitiesDesc(List<TrainedAbility> abilities)
    {
        foreach ((AbilityRow row, TrainedAbility ability) in rows.Zip(abilities))
            row.Show(ability.AbilityID);
    }
}
