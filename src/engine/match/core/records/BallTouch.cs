namespace ME;

public record BallTouch(v3d posOfTouch, TeamID teamTouch, int teamMember, float timeOfTouch);
