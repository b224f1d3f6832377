/*
 * Shows a grid of colour swatches under a title that says which of the colours is asked for.
 * Create builds the grid; InitModal then takes the request, keeps its cosmetic and sets the title.
 * A press on a swatch closes the modal.
 */
namespace Zavo;

/// <summary>Offers colours for the club. The chosen one is kept nowhere yet.</summary>
public sealed class ColourSelectModal : BaseModalUI
{
    public enum SelectionColourType { Primary, Secondary, Tertiary }

    /// <summary>
    /// Swatch IDs run from 1 to 10, which fills two rows of five.
    /// </summary>
    private const int Swatches = 10;

    /// <summary>
    /// Null until InitModal has run.
    /// </summary>
    public UserCosmetic? CreationObject { get; private set; }

    public static Widget Create()
    {
        var modal = new ColourSelectModal { ModalID = UIConstants.Modal.ColourSelect };
        var swatches = new Grid
        {
            Name = "ColourList", Columns = 5, CellHeight = 128, Content = [.. Enumerable.Range(1, Swatches).Select(modal.Swatch)]
        };
        return modal.On(new Widget { Content = [new ModalFrame(880) { Content = [swatches] }] });
    }

    public override void InitModal(BaseModalEvent opts)
    {
        // The cast throws for a request of another type.
        var request = (ColourSelectModalOpts)opts;
        CreationObject = request.CreationObject;
        SetModalTitle($"Select {request.Type} Colour");
    }

    private Button Swatch(int id) => new(clicked: CloseModal)
    {
        Name = $"Swatch{id}", Padding = 12,
        Content = [new Image { Name = "Image", Colour = StadiumCosmetic.GetCosmeticColour(id), Corner = Look.SmallCorner }],
    };
}
