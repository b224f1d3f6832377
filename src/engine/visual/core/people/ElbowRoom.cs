using System.Runtime.InteropServices;
using ME;

namespace VisualEngine;

/// <summary>
/// The simulation lets people run through each other. So that nobody is seen inside somebody else, they are drawn aside: where
/// each will be is known a little ahead, and who has no ball to meet goes round who has.
/// </summary>
internal sealed class ElbowRoom(BallRoom besideBall)
{
    private const float Farthest = 0.9f, RefereeFarthest = 2;

    /// <summary>
    /// Between the middles of two trunks, so that their arms and legs don't meet; around the referee, who has no business near
    /// anybody; and around a hurt man, over whom only the physio bends.
    /// </summary>
    private const float Room = 0.7f, RefereeRoom = 1.5f, PatientRoom = 1.6f;

    /// <summary>Who is nearer than this may meet in the time that is looked ahead.</summary>
    private const float Near = 5;

    /// <summary>Places are asked for only at each fourth step of the way ahead; between them people go straight on.</summary>
    private const int StepsApart = 4, Places = (WayRound.Steps - 1) / StepsApart + 1;

    private const int MostSpots = WayRound.Steps * (2 * BodyAhead.Spots - 1);

    /// <summary>Who pass each other with so much more room are not pushed into each other either.</summary>
    private const float SpareRoom = 1;

    /// <summary>Who has to meet the ball so soon can't make room now.</summary>
    private const float SoonSeconds = 0.15f;

    /// <summary>A push at one man may bring him near a third.</summary>
    private const int Rounds = 4;

    /// <summary>How quickly they step aside. A press may leave them little time to be back where they meet the ball.</summary>
    private const float Haste = 14, FastestStep = 2.4f, QuickestChange = 40, FastestReturn = 5;

    /// <summary>So long before and after he meets the ball a man keeps his place.</summary>
    private const float BeforeTouch = 0.05f, AfterTouch = 0.1f;

    /// <summary>More time than this between two frames means another moment of the match.</summary>
    private const float LongestFrame = 0.3f;

    private readonly List<Standing> people = [];
    private readonly List<Meeting> meetings = [];

    private readonly BodyAhead bodyAhead = new();

    /// <summary>For each man and moment, where his spots will be, and the room around the ends among them.</summary>
    private Vector3[] ways = [];
    private float[] rooms = [];

    /// <summary>For each meeting, the one's way as the other sees it.</summary>
    private WayRound.Spot[] paths = [];
    private int pathsEnd;

    private float shownTime;
    private EntityId? patient, physio;

    public void Make(Dictionary<EntityId, AnimationPlayerNode>.ValueCollection nodes, float time)
    {
        float passed = MathF.Abs(time - shownTime);
        shownTime = time;
        if (passed == 0)
            return;
        besideBall.LookAhead(time);
        cPhysio? treats = SeController.instance?.quon?.match?.physio;
        (patient, physio) = (treats?.Patient?.m_Pointer.Id, treats?.m_Pointer.Id);
        people.Clear();
        foreach (AnimationPlayerNode node in nodes)
        {
            if (node.PlayerTransform.IsActive)
                people.Add(new Standing(node, besideBall.StepAside(node)));
        }
        Span<Standing> all = CollectionsMarshal.AsSpan(people);
        FindMeetings(all, time);
        for (int round = 0; round < Rounds; round++)
        {
            foreach (Meeting meeting in meetings)
                Part(ref all[meeting.One], ref all[meeting.Other], new WayRound(paths.AsSpan(meeting.Path)));
        }
        foreach (Standing person in people)
        {
            AnimationPlayerNode node = person.Node;
            Vector3 wanted = person.OffBall + person.Push;
            if (passed > LongestFrame)
                (node.Aside, node.AsideVelocity) = (Ways.Shorten(wanted, ReachOf(node, time)), default);
            else
                StepAside(node, wanted, time, passed);
        }
    }

    /// <summary>Once they are posed: whoever is in the ball's way all the same gives way at once.</summary>
    public void GiveWay()
    {
        foreach (Standing person in people)
            besideBall.GiveWay(person.Node);
    }

    private static void StepAside(AnimationPlayerNode node, Vector3 wanted, float time, float passed)
    {
        Vector3 speed = Ways.Shorten((wanted - node.Aside) * Haste, FastestStep);
        speed = node.AsideVelocity + Ways.Shorten(speed - node.AsideVelocity, QuickestChange * passed);
        Vector3 allowed = Ways.Shorten(node.Aside + speed * passed, ReachOf(node, time));
        Vector3 step = Ways.Shorten(allowed - node.Aside, FastestReturn * passed);
        node.Aside += step;
        node.AsideVelocity = step / passed;
    }

    private void FindMeetings(Span<Standing> all, float time)
    {
        meetings.Clear();
        pathsEnd = 0;
        if (rooms.Length < all.Length * Places)
            (ways, rooms) = (new Vector3[all.Length * Places * BodyAhead.Spots], new float[all.Length * Places]);
        for (int i = 1; i < all.Length; i++)
        {
            for (int j = 0; j < i; j++)
            {
                if (Vector3.DistanceSquared(all[i].Place, all[j].Place) > Near * Near)
                    continue;
                LookAhead(ref all[i], i, time);
                LookAhead(ref all[j], j, time);
                Foresee(all, i, j);
            }
        }
    }

    private void LookAhead(ref Standing person, int index, float time)
    {
        if (person.IsKnownAhead)
            return;
        AnimationPlayerNode node = person.Node;
        // As far as he trails his plan now, he will a moment later.
        Vector3 behind = person.Place - node.GetRunPosition(time) + person.OffBall;
        for (int i = 0; i < Places; i++)
        {
            float then = time + i * StepsApart * WayRound.StepSeconds;
            int moment = index * Places + i;
            Span<Vector3> spots = ways.AsSpan(moment * BodyAhead.Spots, BodyAhead.Spots);
            rooms[moment] = bodyAhead.Find(node, time, then, spots);
            Vector3 place = behind + node.GetRunPosition(then);
            foreach (ref Vector3 spot in spots)
                spot += place;
        }
        person.IsKnownAhead = true;
        person.Ease = EaseOf(node, time, isLow: rooms[index * Places] == BodyAhead.LowRoom);
    }

    private void Foresee(ReadOnlySpan<Standing> all, int i, int j)
    {
        float leastRoom = LeastRoom(all[i].Node, all[j].Node);
        if (paths.Length < pathsEnd + MostSpots)
            Array.Resize(ref paths, 2 * (pathsEnd + MostSpots));
        (int start, float spare) = (pathsEnd, float.MaxValue);
        for (int step = 0; step < WayRound.Steps; step++)
        {
            (float ends, float otherEnds) = (RoomAt(i, step), RoomAt(j, step));
            float room = leastRoom > 0 ? leastRoom : MathF.Max(ends, otherEnds) == BodyAhead.LowRoom ? BodyAhead.LowRoom : Room;
            Vector3 trunk = WayOf(i, 0, step), otherTrunk = WayOf(j, 0, step);
            Add(trunk - otherTrunk, room);
            for (int spot = 1; spot < BodyAhead.Spots; spot++)
            {
                AddEnd(WayOf(i, spot, step) - trunk, ends);
                AddEnd(otherTrunk - WayOf(j, spot, step), otherEnds);
            }

            // What doesn't reach out of the trunk's room needs none of its own.
            void AddEnd(Vector3 reach, float needed)
            {
                if (needed > 0 && reach.Length() + needed > room)
                    Add(trunk - otherTrunk + reach, needed);
            }

            void Add(Vector3 between, float needed)
            {
                spare = MathF.Min(spare, between.Length() - needed);
                paths[pathsEnd++] = new WayRound.Spot(new Vector2(between.X, between.Z), needed * WayRound.ShareOfRoom(step));
            }
        }
        if (spare > SpareRoom)
            pathsEnd = start;
        else
            meetings.Add(new Meeting(i, j, start..pathsEnd));
    }

    private Vector3 WayOf(int person, int spot, int step)
    {
        int place = Math.Min(step / StepsApart, Places - 2), at = (person * Places + place) * BodyAhead.Spots + spot;
        return Vector3.Lerp(ways[at], ways[at + BodyAhead.Spots], (float)step / StepsApart - place);
    }

    private float RoomAt(int person, int step)
    {
        int moment = person * Places + Math.Min(step / StepsApart, Places - 2);
        return MathF.Max(rooms[moment], rooms[moment + 1]);
    }

    private static void Part(ref Standing one, ref Standing other, in WayRound wayRound)
    {
        Vector3 seen = one.Node.Aside - one.OffBall - other.Node.Aside + other.OffBall, pushed = one.Push - other.Push;
        Vector2 missing = wayRound.Find(new Vector2(pushed.X, pushed.Z), new Vector2(seen.X, seen.Z));
        float ease = one.Ease + other.Ease;
        if (missing == default || ease == 0)
            return;
        Vector3 way = new Vector3(missing.X, 0, missing.Y) / ease;
        one.Push = Ways.Shorten(one.Push + way * one.Ease, FarthestOf(one.Node));
        other.Push = Ways.Shorten(other.Push - way * other.Ease, FarthestOf(other.Node));
    }

    /// <summary>The share that he takes in making room: the referee all of it, who is on the ground hardly any.</summary>
    private static float EaseOf(AnimationPlayerNode node, float time, bool isLow)
    {
        float reach = ReachOf(node, time + SoonSeconds);
        return isLow ? 0.01f : reach * reach * (IsReferee(node) ? 20 : 1);
    }

    /// <summary>How far from his place somebody may be seen: not at all when he meets the ball.</summary>
    private static float ReachOf(AnimationPlayerNode node, float time)
    {
        float reach = FarthestOf(node);
        foreach (OverrideRunTimeline.Run path in node.OverrideRunTimeline.Runs)
        {
            if (!MeetsBall(node, path.AssociatedActionEvent))
                continue;
            float seconds = MathF.Max(path.EventTime - BeforeTouch - time, time - path.EventTime - AfterTouch);
            reach = MathF.Min(reach, FastestStep * MathF.Max(seconds, 0));
        }
        return reach;
    }

    /// <summary>0 where it goes by what the two do.</summary>
    private float LeastRoom(AnimationPlayerNode one, AnimationPlayerNode other)
    {
        if (IsReferee(one) || IsReferee(other))
            return RefereeRoom;
        if (patient is not { } hurt || !one.EntityID.Equals(hurt) && !other.EntityID.Equals(hurt))
            return 0;
        return physio is { } helper && (one.EntityID.Equals(helper) || other.EntityID.Equals(helper)) ? 0 : PatientRoom;
    }

    private static float FarthestOf(AnimationPlayerNode node) => IsReferee(node) ? RefereeFarthest : Farthest;

    private static bool IsReferee(AnimationPlayerNode node) => node.OverrideRunTimeline.isReferee;

    /// <summary>Of two in a tackle or at one ball, only he who gets it.</summary>
    private static bool MeetsBall(AnimationPlayerNode node, ActionEvent? action) => action switch
    {
        TackleActionEvent tackle => tackle.TackleLoss != tackle.Subject?.EntityID.Equals(node.EntityID),
        InterceptActionEvent { Subject: { } first } => first.EntityID.Equals(node.EntityID),
        // Both are where the one fouls the other.
        IFoul foul => foul.Fouler != null,
        FouledActionEvent => false,
        _ => true,
    };

    /// <param name="Path">Where the one's way, as the other sees it, is among the paths.</param>
    private readonly record struct Meeting(int One, int Other, Range Path);

    /// <param name="OffBall">How far he is out of the ball's way.</param>
    private record struct Standing(AnimationPlayerNode Node, Vector3 OffBall)
    {
        public readonly Vector3 Place = Node.PlayerTransform.Position;

        public Vector3 Push;
        public float Ease;
        public bool IsKnownAhead;
    }
}
