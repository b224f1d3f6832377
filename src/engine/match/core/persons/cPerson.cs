namespace ME;

/// <summary>
/// A simulated person. It never moves frame by frame: its run and rotation timelines say where it is and where it
/// faces at any time, and code moves it by appending to them. An "interval" is seconds from
/// <see cref="Match.SimTime"/>; times called absolute are simulation times.
/// </summary>
public partial class cPerson
{
    public static int collisionCount;
    public static bool InLoadState;
    [OutlivesMatch] public static float interceptTimeToDestination;
    [OutlivesMatch] public static float interceptTimeDelta;
    [OutlivesMatch] public static readonly InterceptPointResult interceptResult = new();

    public readonly EntityId Id;

    /// <summary>The entry in the registry shared with the picture.</summary>
    public Person m_Pointer = null!;
    public cMatchList indyList;
    public runStates runState;
    public personTypes personType;
    public cPersonCollisionInfo collisionInfo = new();
    public cNewRun newRun = null!;
    public cRot rot = new();
    [NotCarried] public readonly cNewRot newRot = new();
    public v3d startPosition;
    public v3d startVelocity;
    [WhenShown] public v3d m_livePosition = new(0f, 0f, -100f);
    [WhenShown] public v3d liveVelocity = new(0f, 0f, -100f);

    /// <summary>The person has been given a run in the current state.</summary>
    public bool moved;
    public bool overrideFormations;
    public bool runFromFormation;

    public float maxiAccel = 10f;
    public float maxiSpeed = 9.1f;
    public float maxInterceptSpeed = 9.1f;

    /// <summary>Share of the top speed that the runs of this state ask for.</summary>
    public float effort;

    public RotationData currRotationData = new();
    public RotationData prevRotationData = new();
    public InterceptCachedData interceptCachedData;

    [WhenShown] private cNewRun? m_stashedRun;
    private cMatch? m_Match;

    public cPerson()
    {
        indyList = new cMatchList(new cIndySection(indyTypes.NONE, 0f, 0f));
        Id = EntityId.CreateInstance();
        SeController.instance.AddPersonToDictionary(this);
        match.persons.Add(this);
        collisionInfo.index = collisionCount++;
    }

    public cMatch match => m_Match ??= cMatch.instance;
    public v3d livePosition { get => m_livePosition; set => m_livePosition = value; }
    public float runStop => newRun.stop;

    public virtual void update(float time, cPersonEvent ev) { }
    public virtual v3d getVelocity(float interval) => newRun.velocity(interval);
    public virtual v3d getPosition(float interval) => newRun.position(interval);
    public virtual float getRotation(float interval) => rot.angle(interval);
    public virtual bool isPOB() => false;
    public virtual bool isNextPOB() => false;
    public virtual void alert(alerts type, float liveTime) { }
    public virtual int getPlayerNum() => 0;
    public virtual cTeam getTeam() => match.teams[TeamID.HOME];
}
