namespace ME.Data;

public sealed class MatchdayPlayerAttributes
{
    public float AerialAbility, Pace, Strength, Aggression, Composure, Concentration, Creativity, Leadership, Movement,
        Positioning, WorkRate, Distribution, Handling, Flair, Marking, Tackling, Finishing, Dribbling, Longshots, Crossing,
        Control, LongPassing, Passing, Corners, Freekicks, Penalties, Stamina, Volleying, Workrate, CommandOfArea, OneOnOnes,
        ShotStopping, SavingPenalties;

    public void AddOutfieldAttributes(
        float AerialAbility, float Pace, float Strength, float Aggression, float Composure, float Concentration,
        float Creativity, float Leadership, float Movement, float Positioning, float WorkRate, float Distribution,
        float Handling, float Flair, float Marking, float Tackling, float Finishing, float Dribbling, float Longshots,
        float Crossing, float Control, float LongPassing, float Passing, float Corners, float Freekicks, float Penalties,
        float Stamina, float Volleying, float Workrate)
    {
        this.AerialAbility = AerialAbility;
        this.Pace = Pace;
        this.Strength = Strength;
        this.Aggression = Aggression;
        this.Composure = Composure;
        this.Concentration = Concentration;
        this.Creativity = Creativity;
        this.Leadership = Leadership;
        this.Movement = Movement;
        this.Positioning = Positioning;
        this.WorkRate = WorkRate;
        this.Distribution = Distribution;
        this.Handling = Handling;
        this.Flair = Flair;
        this.Marking = Marking;
        this.Tackling = Tackling;
        this.Finishing = Finishing;
        this.Dribbling = Dribbling;
        this.Longshots = Longshots;
        this.Crossing = Crossing;
        this.Control = Control;
        this.LongPassing = LongPassing;
        this.Passing = Passing;
        this.Corners = Corners;
        this.Freekicks = Freekicks;
        this.Penalties = Penalties;
        this.Stamina = Stamina;
        this.Volleying = Volleying;
        this.Workrate = Workrate;
    }

    public void AddKeeperAttributes(float CommandOfArea, float OneOnOnes, float ShotStopping, float SavingPenalties)
    {
        this.CommandOfArea = CommandOfArea;
        this.OneOnOnes = OneOnOnes;
        this.ShotStopping = ShotStopping;
        this.SavingPenalties = SavingPenalties;
    }
}
