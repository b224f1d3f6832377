namespace Zavo;

public sealed class ClubStadium
{
    private static readonly int[] creditsOfLevel = [0, 0, 25, 50, 100, 300, 600, 1200, 2400];

    public string Name { get; set; } = "Lantern Road";
    public int Level { get; set; } = 1;

    /// <summary>When the work under way is done; -1 without any.</summary>
    public long BuildTime { get; set; } = -1;

    public int UpgradeTargetLevel { get; set; } = -1;
    public string Colour { get; set; } = "000000";
    public PitchStyle Pitch { get; set; }

    /// <summary>Follows from the stands; see <see cref="SetStadiumCapacity"/>.</summary>
    [JsonIgnore]
    public int Capacity { get; set; }

    public List<StadiumPiece> StadiumPieces = [];

    public ClubStadium() { }

    public ClubStadium(string name, string colour, int capacity, PitchStyle pitchStyle)
    {
        Name = name;
        Colour = colour;
        Capacity = capacity;
        Pitch = pitchStyle;
    }

    /// <summary>The price of building from the present level up to another.</summary>
    public double GetStartStadiumCost(ZavoController.PurchaseTypeZavo purchaseType, int targetLevel)
    {
        IEnumerable<int> levels = Enumerable.Range(Level + 1, Math.Max(0, targetLevel - Level));
        return purchaseType switch
        {
            ZavoController.PurchaseTypeZavo.premiumCurrency => levels.Sum(static level => creditsOfLevel[level]),
            ZavoController.PurchaseTypeZavo.FreeCurrency => levels.Sum(static level => Math.Pow((level - 1) * 500.0, 2)),
            ZavoController.PurchaseTypeZavo.EntirelyFree or ZavoController.PurchaseTypeZavo.RealCurrency =>
                throw new InvalidOperationException("Dissallowed purchase type for Start Stadium Upgrade"),
            _ => throw new InvalidOperationException("Purchase type not found Start Stadium Upgrade"),
        };
    }

    public void AddDefaultStadiumPieces()
    {
        foreach (ZavoConstants.StadiumPosition position in Enum.GetValues<ZavoConstants.StadiumPosition>())
        {
            if (StadiumPieces.All(piece => piece.PieceLocation != position))
                StadiumPieces.Add(new StadiumPiece(position, Level));
        }
    }

    public bool BuildStarted() => BuildTime > 0;

    public void SetStadiumCapacity() =>
        Capacity = StadiumPieces.Sum(piece => StadiumCapacityData.GetStandCapacity(piece.Part, Level));
}
