using static Server.Positions;

namespace Server;

/// <summary>Draws footballers: name and look from their country, skills from their position and level.</summary>
public sealed class FootballerMaker(Random chance, Country[] countries, Dictionary<string, People> peoples)
{
    private static readonly (int Positions, string Strong, string Weak)[] Traits =
    [
        (Keeper,
            "Concentration Positioning Composure LongPassing",
            "Finishing Dribbling Crossing Pace Tackling"),
        (CentreBack,
            "Tackling Marking Strength AerialAbility Positioning Concentration",
            "Finishing Dribbling Flair Crossing Longshots Corners Freekicks"),
        (LeftBack | RightBack,
            "Tackling Pace Stamina Crossing WorkRate Marking",
            "Finishing AerialAbility Longshots"),
        (DefensiveMidfielder,
            "Tackling Passing Strength WorkRate Positioning Aggression",
            "Finishing Crossing Flair"),
        (Midfielder,
            "Passing LongPassing Control Stamina Creativity Composure",
            "Finishing AerialAbility"),
        (AttackingMidfielder,
            "Creativity Passing Control Flair Longshots Freekicks",
            "Tackling Marking AerialAbility Strength"),
        (LeftWinger | RightWinger,
            "Pace Dribbling Crossing Flair Control Corners",
            "Tackling Marking AerialAbility Strength"),
        (LeftForward | RightForward,
            "Pace Dribbling Finishing Movement Flair",
            "Tackling Marking Positioning"),
        (Striker,
            "Finishing Movement Volleying Composure Penalties Strength",
            "Tackling Marking Crossing Positioning"),
    ];

    private readonly HashSet<string> names = [];
    private readonly int shares = countries.Sum(country => country.Share);
    private int lastId = 1000;

    /// <summary>The card's colour follows from the level it shows.</summary>
    public Footballer Make(int position, int level, IEnumerable<Footballer> mates) => Make(position, level, level switch
    {
        < 60 => CardType.Silver,
        < 70 => CardType.Green,
        < 80 => CardType.Blue,
        < 89 => CardType.Purple,
        _ => CardType.Gold,
    }, mates);

    public Footballer Make(int position, int level, CardType type, IEnumerable<Footballer> mates)
    {
        Country country = DrawCountry();
        People people = peoples[country.People];
        (string forename, string surname) = DrawName(people, [.. mates.Select(mate => mate.Surname)]);
        int skin = Pick(people.Skins);
        int age = 17 + (int)(18 * Math.Pow(chance.NextDouble(), 1.3));
        bool isTall = (position & (Keeper | CentreBack | Striker)) != 0;
        int height = chance.Next(isTall ? 182 : 170, isTall ? 199 : 187);
        return new Footballer
        {
            PlayerID = ++lastId,
            CountryDataID = country.ID,
            Position = position,
            Rating = level + type.Deduction(),
            Forename = forename,
            Surname = surname,
            Foot = FootOf(position),
            Height = height,
            Weight = (int)(height * height / 10000f * (21.5f + 3 * chance.NextSingle())),
            SkinColour = skin,
            HairColour = age > 33 && chance.Next(6) == 0 ? 8 : Pick(people.Hairs),
            HairStyle = chance.Next(1, 13),
            FacialHair = age < 20 ? chance.Next(1, 3) : chance.Next(1, 7),
            CardType = type,
            Value = (int)(Math.Pow(1.11, level) * 100) / 50 * 50,
            DOB = Calendar.ToMilliseconds(new DateTime(2026 - age, chance.Next(1, 13), chance.Next(1, 29))),
            Skills = DrawSkills(position, level),
            MainAbility = DrawAbility(position, type),
        };
    }

    private Country DrawCountry()
    {
        int place = chance.Next(shares);
        return countries.First(country => (place -= country.Share) < 0);
    }

    /// <summary>Between two team-mates of one surname nobody could tell who has the ball.</summary>
    private (string Forename, string Surname) DrawName(People people, HashSet<string> taken)
    {
        while (true)
        {
            (string forename, int place) = (Pick(people.Forenames), chance.Next(people.Surnames.Length));
            string surname = people.Surnames.Skip(place).Concat(people.Surnames).First(name => !taken.Contains(name));
            if (names.Add(forename + surname))
                return (forename, surname);
        }
    }

    /// <summary>0 right, 1 left, 2 both.</summary>
    private int FootOf(int position)
    {
        if (chance.Next(12) == 0)
            return 2;
        bool playsLeft = (position & (LeftBack | LeftWinger | LeftForward)) != 0;
        return chance.Next(10) < (playsLeft ? 8 : 2) ? 1 : 0;
    }

    private byte[] DrawSkills(int position, int level)
    {
        (_, string traits, string gaps) = Traits.First(row => (row.Positions & position) != 0);
        string[] strong = traits.Split(' '), weak = gaps.Split(' ');
        bool isKeeper = position == Keeper;
        IEnumerable<byte> field = Skills.OfTheField.Select(skill =>
            Around(level - (isKeeper ? 12 : 0) + (strong.Contains(skill) ? 5 : weak.Contains(skill) ? -14 : -3)));
        IEnumerable<byte> keeper = Skills.OfTheKeeper.Select(_ => isKeeper ? Around(level + 2) : (byte)chance.Next(6, 15));
        return [.. field, .. keeper];
    }

    private byte Around(int value) => (byte)Math.Clamp(value + chance.Next(-5, 6), 5, 99);

    /// <summary>Better colours bring an ability more often; a gold card always does.</summary>
    private int DrawAbility(int position, CardType type)
    {
        int[] abilities = Abilities(position);
        bool has = type >= CardType.Gold || chance.Next(10) < 3 * (int)type - 1;
        return has && abilities.Length > 0 ? Pick(abilities) : Footballer.NoAbility;
    }

    private T Pick<T>(T[] values) => values[chance.Next(values.Length)];
}
